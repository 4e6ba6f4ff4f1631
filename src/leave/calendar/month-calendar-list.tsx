/*
 * Shows months in a horizontal pager, with two arrows above it that turn one page each. The months
 * are worked out once, and from then on a page index stands for a month; the arrows and the active
 * scene both follow that index. Swipes and arrow turns meet in settle, which compares the page
 * where the list stopped with the page an arrow was heading for. Each month lays out its own grid
 * and finds the state of its days, while the look of a day is left to the caller's renderDay.
 */
import ChevronLeftIcon from 'lucide-react-native/icons/chevron-left';
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import { type ReactElement, useRef, useState } from 'react';
import { type FlatList, View } from 'react-native';

import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import { Pager } from '@/design/scroll/pager';
import { SlopPressable } from '@/design/slop-pressable';
import { Scene } from '@/design/tab/scene';
import { Text } from '@/design/text/text';
import { useToday } from '@/frame/clock/use-today';
import { dayOfMonth, firstOfMonth, monthGrid, plusMonths } from '@/service-calendar/day-keys';

import { formatYearAndMonth, WEEKDAYS } from './day-texts';
import type { CalendarTheme } from './themes';

export interface CalendarDate {
  /** "yyyy-MM-dd" */
  dateString: string;
  day: number;
}

/** A day of a neighbouring month is "disabled", also when it is today. */
export type CalendarDayState = 'disabled' | 'today' | undefined;

interface MonthCalendarListProps {
  /** The day on whose month it opens. */
  initialDay: string;
  /**
   * The width of one page. Page numbers and scroll offsets are converted with it, so it has to be
   * the real width of a month on screen.
   */
  width: number;
  /**
   * Months before the opening one, which makes it the index of the opening month too.
   */
  pastScrollRange: number;
  futureScrollRange: number;
  theme: CalendarTheme;
  /**
   * Is called for every day of the grid, those of neighbouring months included.
   */
  renderDay: (date: CalendarDate, state: CalendarDayState) => ReactElement;
}

/** Months side by side, one for each swipe, each with six weeks. */
export function MonthCalendarList({
  initialDay,
  width,
  pastScrollRange,
  futureScrollRange,
  theme,
  renderDay,
}: MonthCalendarListProps) {
  const today = useToday();
  const listRef = useRef<FlatList<string>>(null);
  // The initialiser runs on the first render alone, so a later initialDay or range doesn't move
  // the months under the reader. With ranges of 24 and 24 there are 49 months: index 0 is 24
  // months back, index 24 the month of initialDay and index 48 the last.
  const [months] = useState(() =>
    Array.from({ length: pastScrollRange + 1 + futureScrollRange }, (_, index) =>
      plusMonths(firstOfMonth(initialDay), index - pastScrollRange),
    ),
  );
  const [page, setPage] = useState(pastScrollRange);

  // Where an arrow leads, until the list has arrived there.
  const goal = useRef<number | null>(null);

  // The page is set at once and not when the scroll ends, so a second quick press counts on from
  // the new page: from 24, two presses ask for 25 and then 26. The offset is the page times the
  // width, so page 25 at a width of 360 is 9000.
  const turnTo = (next: number) => {
    goal.current = next;
    setPage(next);
    listRef.current?.scrollToOffset({ offset: next * width });
  };

  // Say two presses set the goal to 26 but the list stops at 25: the goal differs, so it is sent
  // on to 26, and the stop there clears the goal. After a plain swipe there is no goal and the
  // page reached is taken. A touch on the list clears the goal, or else a swipe made during a turn
  // would be pulled back to the arrow's page.
  const settle = (reached: number) => {
    // A browser ends the first of two quick turns on its page, and the second with it.
    if (goal.current !== null && goal.current !== reached) return turnTo(goal.current);
    goal.current = null;
    setPage(reached);
  };

  return (
    <View style={{ width }}>
      <Pager
        ref={listRef}
        data={months}
        keyExtractor={(month) => month}
        pageWidth={width}
        initialPage={pastScrollRange}
        initialNumToRender={1}
        onTouchStart={() => (goal.current = null)}
        onMomentumScrollEnd={({ nativeEvent }) => settle(Math.round(nativeEvent.contentOffset.x / width))}
        renderPage={(month, index) => (
          <Scene isActive={index === page}>
            <Month month={month} today={today} width={width} theme={theme} renderDay={renderDay} />
          </Scene>
        )}
      />
      {/* Over the titles, which move with their months. */}
      <View
        className={cn('absolute left-0 right-0 flex-row items-center justify-between', theme.header)}
        pointerEvents="box-none"
      >
        <CalendarArrow direction="left" isDisabled={page === 0} onPress={() => turnTo(page - 1)} />
        <CalendarArrow
          direction="right"
          isDisabled={page === months.length - 1}
          onPress={() => turnTo(page + 1)}
        />
      </View>
    </View>
  );
}

interface CalendarArrowProps {
  direction: 'left' | 'right';
  /**
   * True at the first page for the left arrow and at the last for the right one, which keeps
   * turnTo within the list.
   */
  isDisabled: boolean;
  onPress: () => void;
}

function CalendarArrow({ direction, isDisabled, onPress }: CalendarArrowProps) {
  return (
    <SlopPressable
      role="button"
      aria-label={direction === 'left' ? '이전 달' : '다음 달'}
      disabled={isDisabled}
      hitSlop={12}
      onPress={onPress}
    >
      <Icon
        as={direction === 'left' ? ChevronLeftIcon : ChevronRightIcon}
        className={isDisabled ? 'text-semantic-icon-disable' : 'text-semantic-icon-alternative'}
      />
    </SlopPressable>
  );
}

/**
 * The month is given by its first day, in the form that firstOfMonth returns.
 */
interface MonthProps extends Pick<MonthCalendarListProps, 'width' | 'theme' | 'renderDay'> {
  month: string;
  today: string;
}

function Month({ month, today, width, theme, renderDay }: MonthProps) {
  // Days are compared as strings. The month is checked before today, so a day that is seen on two
  // pages is 'today' on the page of its own month alone.
  const stateOf = (day: string): CalendarDayState => {
    if (firstOfMonth(day) !== month) return 'disabled';
    return day === today ? 'today' : undefined;
  };
  return (
    <View style={{ width }}>
      <View className={cn('items-center justify-center', theme.header)}>
        <Text role="heading" aria-level={2} className="font-semibold text-title3">
          {formatYearAndMonth(month)}
        </Text>
      </View>
      <View className={cn('flex-row items-center', theme.weekdays)}>
        {WEEKDAYS.map((weekday) => (
          <Text key={weekday} className="flex-1 text-center text-label2 text-semantic-text-alternative">
            {weekday}
          </Text>
        ))}
        <Line theme={theme} />
      </View>
      {monthGrid(month).map((week) => (
        <View key={week[0]} className="flex-row">
          {week.map((day) => (
            <View key={day} className="flex-1">
              {renderDay({ dateString: day, day: dayOfMonth(day) }, stateOf(day))}
            </View>
          ))}
          <Line theme={theme} />
        </View>
      ))}
    </View>
  );
}

/**
 * Lets presses through to the days beneath. The theme's class says whether it lies on the upper or
 * the lower edge of its row.
 */
const Line = ({ theme }: { theme: CalendarTheme }) => (
  <View
    pointerEvents="none"
    className={cn('absolute left-0 right-0 h-px bg-semantic-line-normal', theme.line)}
  />
);
