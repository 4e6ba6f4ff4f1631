import { createContext, use } from 'react';

import type { ResultOf } from '@/frame/data/graphql';

import type { Anniversaries } from '../records/anniversaries';
import type { getVacationScheduleForDateFragment } from '../records/trip-fragments';

interface CalendarList {
  anniversaries: Anniversaries;
  /** Without deleted ones. */
  vacationScheduleList: readonly ResultOf<typeof getVacationScheduleForDateFragment>[];
}

/** What a calendar tells its days and its day sheet. */
export const CalendarListContext = createContext<CalendarList>({
  anniversaries: new Map(),
  vacationScheduleList: [],
});

export const useCalendarListContext = () => use(CalendarListContext);
