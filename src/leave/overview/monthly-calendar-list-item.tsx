/*
 * Draws a month as a header above a grid of rounded squares in a single SVG. useMonthSizes derives
 * the measures from the width of the window, getSquares asks getDayStateVariant what each day is
 * and joins days of one look into one path, and the component fills each path with the colour of
 * its state. Dates and leave come from CalendarListContext, so an item must stand below its
 * provider.
 */
import { View } from 'react-native';
import { Path } from 'react-native-svg';

import { cn } from '@/design/cn';
import { Svg } from '@/design/svg';
import { Text } from '@/design/text/text';
import { useWindowSize } from '@/design/window-size';
import { firstOfMonth, monthGrid } from '@/service-calendar/day-keys';

import { formatMonth } from '../calendar/day-texts';

import { useCalendarListContext } from './contexts';
import { type DayState, getDayColor, getDayStateVariant, type Service } from './day-state';

export const MONTH_GAP = 14.5;
const HEADER_HEIGHT = 24;

const DAY_GAP = 4;
const RADIUS = 1.5;

/**
 * A window of 390 gives a width of 98.9, squares of about 10.7 and a grid of about 84.2, always
 * with room for six weeks. The factor stays just under a third, so three months and their gaps
 * never quite fill the row and the third doesn't wrap.
 */
export function useMonthSizes() {
  // Three months and their two gaps stand between paddings of 32.
  const width = (useWindowSize().width - 64 - 2 * MONTH_GAP) * 0.333;
  const daySize = (width - 6 * DAY_GAP) / 7;
  const gridHeight = 6 * daySize + 5 * DAY_GAP;
  return { width, daySize, gridHeight, height: HEADER_HEIGHT + gridHeight };
}

export function MonthlyCalendarListItem({ month }: { month: string }) {
  const service = useCalendarListContext();
  const { width, height, daySize, gridHeight } = useMonthSizes();
  return (
    <View style={{ width, height }}>
      <MonthHeader month={month} today={service.today} />
      {/* The phone cuts off what goes beyond the last whole point. */}
      <Svg width={Math.ceil(width)} height={Math.ceil(gridHeight)}>
        {getSquares(month, service, daySize).map(({ state, isAhead, path }) => (
          <Path
            key={`${state} ${isAhead}`}
            d={path}
            fill={getDayColor(state)}
            {...(isAhead && { fillOpacity: 0.5 })}
          />
        ))}
      </Svg>
    </View>
  );
}

function MonthHeader({ month, today }: { month: string; today: string }) {
  // Months are keys of their first day, so today must be brought to the first of its month before
  // the two can be compared as strings.
  const current = firstOfMonth(today);
  return (
    <Text
      className={cn(
        'font-medium text-caption1 text-semantic-text-neutral',
        month === current && 'text-semantic-text-primary',
        month > current && 'opacity-50',
      )}
      style={{ height: HEADER_HEIGHT, textAlignVertical: 'top' }}
    >
      {formatMonth(month)}
    </Text>
  );
}

/**
 * Only the start of the arc command: getSquare appends the end point, which differs for each
 * corner.
 */
const corner = `a${RADIUS} ${RADIUS} 0 0 1`;

/**
 * Uses relative commands only, so one string serves every day of the month. The drawing starts
 * after the top left corner, which is why getSquares adds RADIUS to x.
 */
function getSquare(size: number) {
  const side = size - 2 * RADIUS;
  return (
    `h${side}${corner} ${RADIUS} ${RADIUS}v${side}${corner} ${-RADIUS} ${RADIUS}` +
    `h${-side}${corner} ${-RADIUS} ${-RADIUS}v${-side}${corner} ${RADIUS} ${-RADIUS}z`
  );
}

interface Squares {
  state: DayState;
  /** Later than today. */
  isAhead: boolean;
  path: string;
}

/** The days of one look make one shape: forty-two views in each of up to 240 months would take seconds. */
function getSquares(month: string, service: Service, daySize: number): Squares[] {
  const square = getSquare(daySize);
  const shapes = new Map<string, Squares>();
  for (const [row, week] of monthGrid(month).entries()) {
    for (const [column, day] of week.entries()) {
      const state = getDayStateVariant(day, month, service);
      // A skipped day leaves its place empty. The others don't move up, as their position comes
      // from row and column.
      if (state === 'inactive') continue;
      const isAhead = day > service.today;
      const key = `${state} ${isAhead}`;
      const shape = shapes.get(key) ?? { state, isAhead, path: '' };
      // With squares of 10, the day in column 2 of row 1 has its corner at 28, 14, and its path
      // starts at 29.5, 14.
      const [x, y] = [column, row].map((index) => index * (daySize + DAY_GAP));
      shapes.set(key, { ...shape, path: `${shape.path}M${(x ?? 0) + RADIUS} ${y}${square}` });
    }
  }
  return [...shapes.values()];
}
