/*
 * Joins the month calendar of the home tab to the trips and to the sheet that shows a day. The
 * trips are turned into marks keyed by date string, and each rendered day picks its own mark from
 * them. The providers wrap both the calendar and the sheet container, as a press on a day reaches
 * the sheet through them.
 */
import { View } from 'react-native';

import { ScrollIfLow } from '@/design/scroll/scroll-if-low';
import { useWindowSize } from '@/design/window-size';
import { useToday } from '@/frame/clock/use-today';
import type { ResultOf } from '@/frame/data/graphql';

import { MonthCalendarList } from '../calendar/month-calendar-list';
import { DefaultCalendarListProps, VacationHomeCalendarTheme } from '../calendar/themes';
import { DayDetailBottomSheetContainer } from '../day-sheet/day-detail-bottom-sheet';
import {
  DayDetailBottomSheetRefProvider,
  DayDetailBottomSheetStoreProvider,
} from '../day-sheet/day-detail-bottom-sheet-providers';
import type { calendarListFragment } from '../records/trip-fragments';
import { getMarkedDates } from '../records/trips';

import { CalendarDay, LOW_WINDOW } from './calendar-day';

export function CalendarList({ data }: { data: readonly ResultOf<typeof calendarListFragment>[] }) {
  const markedDates = getMarkedDates({ data });
  const today = useToday();
  // The width goes to the calendar, the height only decides on scrolling. It is held against the
  // same limit at which the day cells stop shrinking, so the two have to change together.
  const { width, height } = useWindowSize();
  return (
    <DayDetailBottomSheetStoreProvider>
      <DayDetailBottomSheetRefProvider>
        <View className="flex-1 overflow-hidden">
          <ScrollIfLow isLow={height < LOW_WINDOW}>
            <MonthCalendarList
              {...DefaultCalendarListProps}
              initialDay={today}
              width={width}
              theme={VacationHomeCalendarTheme}
              renderDay={(date, state) => (
                <CalendarDay date={date} state={state} marking={markedDates[date.dateString]} />
              )}
            />
          </ScrollIfLow>
        </View>
        <DayDetailBottomSheetContainer />
      </DayDetailBottomSheetRefProvider>
    </DayDetailBottomSheetStoreProvider>
  );
}
