/*
 * Draws one week as a row of seven or fewer pressable days, each with its weekday, number,
 * anniversary emojis and trip bar. The row compares each day with today and looks up its mark,
 * then hands both down; a day fetches its own anniversaries from the context and opens its details
 * when pressed. Day strings tie it together: they are the React keys, the lookup keys and the
 * argument to the day sheet.
 */
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { cn } from '@/design/cn';
import { Text } from '@/design/text/text';
import { useToday } from '@/frame/clock/use-today';
import { dayOfMonth, isWeekend } from '@/service-calendar/day-keys';

import { getDayLabel, getEmojis, getWeekdayText } from '../calendar/day-texts';
import { TripBar } from '../calendar/trip-bar';
import { useCalendarListContext } from '../day-sheet/calendar-list-context';
import { useShowDay } from '../day-sheet/day-detail-bottom-sheet-providers';
import type { DayMark, MarkedDates } from '../records/trips';

interface CalendarWeekProps {
  week: readonly string[];
  /**
   * Must be keyed by the same day strings as week, as getMarkedDates does.
   */
  markedDates: MarkedDates;
  style: StyleProp<ViewStyle>;
}

/**
 * Days are used as keys, so week must not hold the same day twice.
 */
export function CalendarWeek({ week, markedDates, style }: CalendarWeekProps) {
  const today = useToday();
  return (
    <View className="flex-row" style={style}>
      {week.map((day) => (
        <CalendarDay key={day} dateString={day} isToday={day === today} marking={markedDates[day]} />
      ))}
    </View>
  );
}

interface CalendarDayProps {
  dateString: string;
  isToday: boolean;
  /**
   * Undefined on a day without a trip, which also settles what the label for screen readers says
   * about trips.
   */
  marking: DayMark | undefined;
}

function CalendarDay({ dateString, isToday, marking }: CalendarDayProps) {
  // Days without an anniversary have no entry in the map, so the label and the emojis get an empty
  // list.
  const anniversaries = useCalendarListContext().anniversaries.get(dateString) ?? [];
  const showDay = useShowDay();

  return (
    <Pressable
      role="button"
      aria-label={getDayLabel(dateString, anniversaries, marking !== undefined)}
      className="flex-1 items-center justify-center gap-1 active:bg-semantic-fill-interactive-quaternary"
      onPress={() => showDay(dateString)}
    >
      <Text className="text-caption1 text-semantic-text-alternative">{getWeekdayText(dateString)}</Text>
      <View
        className={cn(
          'size-8 items-center justify-center rounded-full',
          isToday && 'bg-semantic-fill-primary',
        )}
      >
        <Text
          className={cn(
            'font-medium text-title3',
            isWeekend(dateString) && 'text-semantic-text-alternative',
            isToday && 'text-semantic-text-inverse',
          )}
        >
          {dayOfMonth(dateString)}
        </Text>
      </View>
      <Text className="h-4 text-caption1">{getEmojis(anniversaries)}</Text>
      <TripBar marking={marking} />
    </Pressable>
  );
}
