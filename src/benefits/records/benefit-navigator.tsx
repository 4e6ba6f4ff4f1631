import type { ReactNode } from 'react';

import { DragSafePressable } from '@/design/drag-safe-pressable';
import { openBrowser } from '@/frame/browser/open-browser';
import { isTrustedAddress } from '@/frame/browser/trusted-address';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { type BenefitStatSource, useAddBenefitStat } from './benefit-stat';

export const useBenefitNavigatorFragment = graphql(`
  fragment UseBenefitNavigatorFragment on BenefitV2 {
    id
    clickAction
    url
  }
`);

interface BenefitNavigatorOptions {
  data: FragmentOf<typeof useBenefitNavigatorFragment>;
  /** The placement that the press is counted for. Without it nothing is counted, on the detail page either. */
  source?: BenefitStatSource | undefined;
  /** Runs when the person is back from the in-app browser. */
  onBrowserClose?: (() => void) | undefined;
}

/** The one way in which a benefit is opened, from wherever it is shown. */
export function useBenefitNavigator({ data, source, onBrowserClose }: BenefitNavigatorOptions) {
  const { id, clickAction, url } = readFragment(useBenefitNavigatorFragment, data);
  const addStat = useAddBenefitStat();
  const openScreen = useOpenScreen();

  const onPress = () => {
    if (source) addStat(id, source, 'CLICK_COUNT');
    if (clickAction === 'IN_APP_BROWSER') {
      if (isTrustedAddress(url)) openBrowser({ url }).then(onBrowserClose, () => undefined);
    } else {
      openScreen({ pathname: '/benefit/[id]', params: { id: String(id), ...(source && { source }) } });
    }
  };
  return { onPress };
}

const benefitNavigatorFragment = graphql(
  `
    fragment BenefitNavigatorFragment on BenefitV2 {
      id
      ...UseBenefitNavigatorFragment
    }
  `,
  [useBenefitNavigatorFragment],
);

interface ContainerProps {
  data: FragmentOf<typeof benefitNavigatorFragment>;
  source?: BenefitStatSource;
  children: ReactNode;
}

function Container({ data, source, children }: ContainerProps) {
  const { onPress } = useBenefitNavigator({ data: readFragment(benefitNavigatorFragment, data), source });
  return <DragSafePressable onPress={onPress}>{children}</DragSafePressable>;
}

/** Makes a card or a row open its benefit. */
export const BenefitNavigator = { Container, fragment: benefitNavigatorFragment };
