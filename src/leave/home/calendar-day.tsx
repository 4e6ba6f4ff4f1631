/*
 * Draws one cell of the month calendar: the day's number, a bar for trips and the emojis of its
 * anniversaries. The date, state and marking come in as props, while the anniversaries are looked
 * up by date string in the calendar list context. A press logs the tap and then hands the same
 * date string to the day sheet, so the cell has to stand inside the providers of both.
 */
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { cn } from '@/design/cn';
import { Text } from '@/design/text/text';
import { useWindowSize } from '@/design/window-size';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';

import { dayTextStateVariants, getDayTextVariantsProps } from '../calendar/day-text-state';
import { getDayLabel, getEmojis } from '../calendar/day-texts';
import type { CalendarDate, CalendarDayState } from '../calendar/month-calendar-list';
import { TripBar } from '../calendar/trip-bar';
import { useCalendarListContext } from '../day-sheet/calendar-list-context';
import { useShowDay } from '../day-sheet/day-detail-bottom-sheet-providers';
import type { DayMark } from '../records/trips';

/** Below this height of the window the days would overlap. */
export const LOW_WINDOW = 480;

/** The app bar, the month's title, the weekdays, the strip and the tab bar. */
const OTHER_ROWS = 56 + 48 + 34 + 80 + 49;

interface CalendarDayProps {
  date: CalendarDate;
  state: CalendarDayState;
  /**
   * Undefined on a day without an entry. The spoken label goes by whether there is an entry, the
   * bar by its marked flag.
   */
  marking: DayMark | undefined;
}

export function CalendarDay({ date: { dateString, day }, state, marking }: CalendarDayProps) {
  const { top, bottom } = useSafeAreaInsets();
  // A day without anniversaries gets an empty list, so the label and the length check below need
  // no case of their own.
  const anniversaries = useCalendarListContext().anniversaries.get(dateString) ?? [];
  const showDay = useShowDay();
  const { height } = useWindowSize();

  // Six rows share what the other rows and the insets leave. With a height of 800 and insets of 47
  // and 34 that is (800 - 267 - 81) / 6, about 75; under 480 the cells stop shrinking.
  return (
    <Pressable
      role="button"
      aria-label={getDayLabel(dateString, anniversaries, marking !== undefined)}
      className="items-center gap-0.5 pt-1 active:bg-semantic-fill-interactive-quaternary"
      style={{ height: (Math.max(height, LOW_WINDOW) - OTHER_ROWS - top - bottom) / 6 }}
      onPress={() => {
        void logEvent(LogEvent.cl.vacaCalDetail);
        showDay(dateString);
      }}
    >
      <View
        className={cn(
          'size-7 items-center justify-center rounded-full',
          state === 'today' && 'bg-semantic-icon-primary',
        )}
      >
        <Text
          className={cn(
            'text-center font-medium text-title3',
            dayTextStateVariants[getDayTextVariantsProps(dateString, state)],
          )}
        >
          {day}
        </Text>
      </View>
      {marking?.marked && <TripBar marking={marking} />}
      {anniversaries.length > 0 && <Text className="text-caption1">{getEmojis(anniversaries)}</Text>}
    </Pressable>
  );
}
