/*
 * Draws one year as a title with its months below, three to a row. The height is computed and not
 * measured, since CalendarList needs it before a year is drawn; a change to padding, title or gap
 * must therefore go through the constants that both the sum and the styles use.
 */
import { View } from 'react-native';

import { cn } from '@/design/cn';
import { Text } from '@/design/text/text';

import { useCalendarListContext } from './contexts';
import { MONTH_GAP, MonthlyCalendarListItem, useMonthSizes } from './monthly-calendar-list-item';

const PADDING_TOP = 24;
const TITLE_HEIGHT = 44;

/** Three months in a row. */
export function useGetYearHeight() {
  const { height } = useMonthSizes();
  return (months: readonly string[]) => {
    // Eight months take three rows: 24 + 44 + 3 heights + 2 gaps of 14.5, or 97 plus the three
    // heights.
    const rows = Math.ceil(months.length / 3);
    return PADDING_TOP + TITLE_HEIGHT + rows * height + (rows - 1) * MONTH_GAP;
  };
}

export function YearlyCalendarListItem({ months }: { months: readonly string[] }) {
  const year = months[0]?.slice(0, 4) ?? '';
  const getYearHeight = useGetYearHeight();
  // Only later years are faded; the current one isn't.
  const isAhead = year > useCalendarListContext().today.slice(0, 4);
  return (
    <View className="px-8" style={{ height: getYearHeight(months), paddingTop: PADDING_TOP }}>
      <Text
        role="heading"
        aria-level={2}
        className={cn('font-bold text-title1', isAhead && 'opacity-50')}
        style={{ height: TITLE_HEIGHT, textAlignVertical: 'top' }}
      >
        {year}년
      </Text>
      <View className="flex-row flex-wrap" style={{ gap: MONTH_GAP }}>
        {months.map((month) => (
          <MonthlyCalendarListItem key={month} month={month} />
        ))}
      </View>
    </View>
  );
}
