/*
 * Holds the chosen day for the week strip and its header, and offers hooks that read the day, its
 * month as text, or the action that changes it.
 */
import { createProvidedStore } from '@/frame/storage/provided';
import { dayOnDevice } from '@/service-calendar/day-keys';

import { formatMonth } from '../calendar/day-texts';

interface WeekCalendar {
  /** The day of the shown week that counts as the chosen one, "yyyy-MM-dd". */
  currentDate: string;
  actions: { setCurrentDate: (currentDate: string) => void };
}

/**
 * Starts on the device's own today; later midnights are left to whoever calls setCurrentDate.
 */
const { Provider, useSelect } = createProvidedStore<WeekCalendar>(
  'Missing WeekCalendarStoreProvider',
  () => (set) => ({
    currentDate: dayOnDevice(Date.now()),
    actions: { setCurrentDate: (currentDate) => set({ currentDate }) },
  }),
);

export const WeekCalendarStoreProvider = Provider;
export const useCurrentDate = () => useSelect(({ currentDate }) => currentDate);
export const useCurrentMonth = () => useSelect(({ currentDate }) => formatMonth(currentDate));
export const useWeekCalendarActions = () => useSelect(({ actions }) => actions);
