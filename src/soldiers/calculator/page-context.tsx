import { useLocalSearchParams } from 'expo-router';
import { type PropsWithChildren, useState } from 'react';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { createProvidedContext } from '@/frame/storage/provided';

import { INITIAL_PAGE } from './layout-constants';

export const calculatorScreenPageContextFragment = graphql(`
  fragment CalculatorScreenPageContextFragment on SoldierV2 {
    id
  }
`);

interface CalculatorPage {
  /** Position of the soldier in view. */
  page: number;
  setPage: (index: number) => void;
}

const [CalculatorScreenPageContext, useCalculatorScreenPageContext] = createProvidedContext<CalculatorPage>(
  'Missing CalculatorScreenPageContextProvider',
);
export { useCalculatorScreenPageContext };

interface CalculatorScreenPageContextProviderProps extends PropsWithChildren {
  /** The soldiers in the order of their pages. */
  data: readonly FragmentOf<typeof calculatorScreenPageContextFragment>[];
}

/** Opens on the soldier of the address. From there on only the pager turns the pages. */
export function CalculatorScreenPageContextProvider({
  children,
  data,
}: CalculatorScreenPageContextProviderProps) {
  const { soldierId } = useLocalSearchParams<{ soldierId?: string }>();
  const [page, setPage] = useState(() => {
    const soldiers = readFragment(calculatorScreenPageContextFragment, data);
    const asked = soldiers.findIndex(({ id }) => String(id) === soldierId);
    return asked === -1 ? INITIAL_PAGE : asked;
  });
  return <CalculatorScreenPageContext value={{ page, setPage }}>{children}</CalculatorScreenPageContext>;
}
