import { createProvidedContext } from '@/frame/storage/provided';

import type { Service } from './day-state';

interface RepSoldier {
  startDate: Date;
  endDate: Date;
}

export const [RepSoldierContext, useRepSoldierContext] = createProvidedContext<RepSoldier>(
  'Missing RepSoldierContextProvider',
);

/** What colours the days, worked out once for all the months. */
export const [CalendarListContext, useCalendarListContext] = createProvidedContext<Service>(
  'Missing CalendarListContextProvider',
);
