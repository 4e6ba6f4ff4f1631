/*
 * Draws a strip of weeks that is swiped page by page, under a header, and keeps it in step with
 * the chosen day in the week store. Control runs both ways: a swipe moves the chosen day into the
 * week it lands on, and a day set elsewhere scrolls the strip to its week. A ref with the page
 * last shown keeps the two from answering each other.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList } from 'react-native';

import { DashboardListItemContainer } from '@/design/section-header';
import { Pager } from '@/design/scroll/pager';
import { Scene } from '@/design/tab/scene';
import { useWindowSize } from '@/design/window-size';
import { useToday } from '@/frame/clock/use-today';
import type { ResultOf } from '@/frame/data/graphql';
import { daysFrom, plusDays, weekWith } from '@/service-calendar/day-keys';

import type { weekCalendarListFragment } from '../records/trip-fragments';
import { getMarkedDates } from '../records/trips';

import { CalendarWeek } from './calendar-week';
import { Header } from './header';
import { VACATION_DASHBOARD_HEIGHT, VacationDashboardContainer } from './vacation-dashboard-container';
import { useCurrentDate, useWeekCalendarActions } from './week-calendar-store';

/** A year back and a year ahead. */
const WEEKS = 52;

export function WeekCalendarList({ data }: { data: readonly ResultOf<typeof weekCalendarListFragment>[] }) {
  useStayOnToday();
  return (
    <DashboardListItemContainer>
      <Header />
      <VacationDashboardContainer className="overflow-hidden">
        <WeekStrip data={data} />
      </VacationDashboardContainer>
    </DashboardListItemContainer>
  );
}

/**
 * The first day stands for its whole week: every day from 2026-03-29 to 2026-04-04 gives
 * "2026-03-29".
 */
const sundayOf = (day: string) => weekWith(day)[0] as string;

/** Where today was the chosen day, it is so after midnight too. A new week turns no page by itself. */
function useStayOnToday() {
  const today = useToday();
  const currentDate = useCurrentDate();
  const { setCurrentDate } = useWeekCalendarActions();
  const lastToday = useRef(today);
  // From Tuesday 2026-03-31 to Wednesday the choice moves along; from Saturday 2026-04-04 to
  // Sunday it stays. The ref is updated in either case, so a choice left behind once is not picked
  // up at the next midnight.
  const follow = useEffectEvent(() => {
    if (currentDate === lastToday.current && sundayOf(today) === sundayOf(currentDate)) setCurrentDate(today);
    lastToday.current = today;
  });
  useEffect(() => follow(), [today]);
}

function WeekStrip({ data }: { data: readonly ResultOf<typeof weekCalendarListFragment>[] }) {
  const markedDates = getMarkedDates({ data });
  const currentDate = useCurrentDate();
  const { setCurrentDate } = useWeekCalendarActions();
  const listRef = useRef<FlatList<string>>(null);
  // Inside the frame with its border.
  const width = useWindowSize().width - 32 - 2;
  // Built once around the week chosen at mount, since page numbers must keep their meaning while
  // the chosen day changes. There are 105 weeks: index 52 is the starting one, 53 begins 7 days
  // later, and 0 begins 364 days earlier.
  const [weeks] = useState(() =>
    Array.from({ length: WEEKS * 2 + 1 }, (_, index) => plusDays(sundayOf(currentDate), (index - WEEKS) * 7)),
  );
  const page = weeks.indexOf(sundayOf(currentDate));

  // Where a swipe has led, the strip is already: moving it would disturb the next swipe.
  const shownPage = useRef(page);
  useEffect(() => {
    if (shownPage.current === page) return;
    shownPage.current = page;
    listRef.current?.scrollToOffset({ offset: page * width });
  }, [page, width]);

  // With a page width of 341, an offset of 682 is page 2. The ref is set before the date, so the
  // effect finds the page already shown and does not scroll. A Wednesday, 2026-04-01, swiped one
  // week on becomes 2026-04-08.
  const follow = (offset: number) => {
    shownPage.current = Math.round(offset / width);
    const week = weeks[shownPage.current];
    // The same weekday of the week now shown.
    if (week !== undefined) setCurrentDate(plusDays(currentDate, daysFrom(sundayOf(currentDate), week)));
  };

  return (
    <Pager
      ref={listRef}
      data={weeks}
      keyExtractor={(week) => week}
      pageWidth={width}
      initialPage={WEEKS}
      initialNumToRender={1}
      onMomentumScrollEnd={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      renderPage={(week, index) => (
        <Scene isActive={index === page}>
          <CalendarWeek
            week={weekWith(week)}
            markedDates={markedDates}
            style={{ width, height: VACATION_DASHBOARD_HEIGHT - 2 }}
          />
        </Scene>
      )}
    />
  );
}
