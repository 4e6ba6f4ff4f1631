/*
 * Carries the user's schedule records through a context to the components that compute figures
 * from them, so that cards deep in the tree need no extra props. The fragment gathers what the
 * separate calculations ask for; data queried with it goes into the provider and comes out of the
 * hook unchanged.
 */
import type { ReactNode } from 'react';

import { type FragmentOf, graphql } from '@/frame/data/graphql';
import { createProvidedContext } from '@/frame/storage/provided';

import { getRemainingWorkDayFragment } from './figures';
import { getNextOutingDayFragment, getNextPassDayFragment, getNextVacationDayFragment } from './leave-trips';

/**
 * A calculation that needs more fields adds them to its own fragment, and they arrive here through
 * the spread. The fragment must also be in the array below, or its name can't be resolved.
 */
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

const [VacationScheduleDataContext, useVacationScheduleDataContext] = createProvidedContext<{
  vacationScheduleData: VacationScheduleData;
}>('Missing VacationScheduleDataContextProvider');
export { useVacationScheduleDataContext };

/** Hands the user's leave trips to the figures that count them. */
export function VacationScheduleDataProvider(props: { data: VacationScheduleData; children: ReactNode }) {
  return (
    <VacationScheduleDataContext value={{ vacationScheduleData: props.data }}>
      {props.children}
    </VacationScheduleDataContext>
  );
}
