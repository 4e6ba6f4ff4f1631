import { View } from 'react-native';
import { Path } from 'react-native-svg';

import { cn } from '@/design/cn';
import { Svg } from '@/design/svg';
import { Text } from '@/design/text/text';
import { windowSize } from '@/design/window-size';
import { firstOfMonth, monthGrid } from '@/service-calendar/day-keys';

import { formatMonth } from '../calendar/day-texts';

import { useCalendarListContext } from './contexts';
import { type DayState, getDayColor, getDayStateVariant, type Service } from './day-state';

export const MONTH_GAP = 14.5;
/** Three months and their two gaps stand between paddings of 32. */
const MONTH_SIZE = (windowSize.width - 64 - 2 * MONTH_GAP) * 0.333;
const HEADER_HEIGHT = 24;

const DAY_GAP = 4;
const DAY_SIZE = (MONTH_SIZE - 6 * DAY_GAP) / 7;
const RADIUS = 1.5;
const GRID_HEIGHT = 6 * DAY_SIZE + 5 * DAY_GAP;
export const MONTH_HEIGHT = HEADER_HEIGHT + GRID_HEIGHT;

export function MonthlyCalendarListItem({ month }: { month: string }) {
  const service = useCalendarListContext();
  return (
    <View style={{ width: MONTH_SIZE, height: MONTH_HEIGHT }}>
      <MonthHeader month={month} today={service.today} />
      {/* The phone cuts off what goes beyond the last whole point. */}
      <Svg width={Math.ceil(MONTH_SIZE)} height={Math.ceil(GRID_HEIGHT)}>
        {getSquares(month, service).map(({ state, isAhead, path }) => (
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

const corner = `a${RADIUS} ${RADIUS} 0 0 1`;
const side = DAY_SIZE - 2 * RADIUS;
const SQUARE =
  `h${side}${corner} ${RADIUS} ${RADIUS}v${side}${corner} ${-RADIUS} ${RADIUS}` +
  `h${-side}${corner} ${-RADIUS} ${-RADIUS}v${-side}${corner} ${RADIUS} ${-RADIUS}z`;

interface Squares {
  state: DayState;
  /** Later than today. */
  isAhead: boolean;
  path: string;
}

/** The days of one look make one shape: forty-two views in each of up to 240 months would take seconds. */
function getSquares(month: string, service: Service): Squares[] {
  const shapes = new Map<string, Squares>();
  for (const [row, week] of monthGrid(month).entries()) {
    for (const [column, day] of week.entries()) {
      const state = getDayStateVariant(day, month, service);
      if (state === 'inactive') continue;
      const isAhead = day > service.today;
      const key = `${state} ${isAhead}`;
      const shape = shapes.get(key) ?? { state, isAhead, path: '' };
      const [x, y] = [column, row].map((index) => index * (DAY_SIZE + DAY_GAP));
      shapes.set(key, { ...shape, path: `${shape.path}M${(x ?? 0) + RADIUS} ${y}${SQUARE}` });
    }
  }
  return [...shapes.values()];
}
