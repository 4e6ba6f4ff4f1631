import { createContext, type ReactNode, use } from 'react';

import { type FragmentOf, graphql } from '@/frame/data/graphql';

import { getRemainingWorkDayFragment } from './figures';
import { getNextOutingDayFragment, getNextPassDayFragment, getNextVacationDayFragment } from './leave-trips';

export const vacationScheduleDataContextFragment = graphql(
  `
    fragment VacationScheduleDataContextFragment on UserSchedule @_unmask {
      id
      ...GetNextVacationDayFragment
      ...GetNextPassDayFragment
      ...GetNextOutingDayFragment
      ...GetRemainingWorkDayFragment
    }
  `,
  [getNextVacationDayFragment, getNextPassDayFragment, getNextOutingDayFragment, getRemainingWorkDayFragment],
);

type VacationScheduleData = readonly FragmentOf<typeof vacationScheduleDataContextFragment>[];

const VacationScheduleDataContext = createContext<{ vacationScheduleData: VacationScheduleData } | null>(
  null,
);

/** Hands the user's leave trips to the figures that count them. */
export function VacationScheduleDataProvider(props: { data: VacationScheduleData; children: ReactNode }) {
  return (
    <VacationScheduleDataContext value={{ vacationScheduleData: props.data }}>
      {props.children}
    </VacationScheduleDataContext>
  );
}

export function useVacationScheduleDataContext() {
  const value = use(VacationScheduleDataContext);
  if (!value) throw new Error('Missing VacationScheduleDataContextProvider');
  return value;
}
