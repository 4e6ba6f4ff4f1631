/*
 * Fetches the home screen's leave data and, once there is some, shows the week strip together with
 * the sheet for a day's details. Until then a frame of the same kind holds a loading or retry
 * notice, so the card keeps its place. The loaded schedules and anniversaries go into one context
 * that wraps both strip and sheet.
 */
import { DashboardListItemContainer } from '@/design/section-header';
import type { ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';

import { CalendarListContext } from '../day-sheet/calendar-list-context';
import { DayDetailBottomSheetContainer } from '../day-sheet/day-detail-bottom-sheet';
import {
  DayDetailBottomSheetRefProvider,
  DayDetailBottomSheetStoreProvider,
} from '../day-sheet/day-detail-bottom-sheet-providers';
import { getAnniversaries } from '../records/anniversaries';

import { getVacationDashboardDataQuery } from './documents';
import { FallbackHeader } from './header';
import { VacationDashboardContainer } from './vacation-dashboard-container';
import { WeekCalendarList } from './week-calendar-list';
import { WeekCalendarStoreProvider } from './week-calendar-store';

/** The week of leave on the home screen, with data of its own. */
export function VacationDashboardDataFetcher() {
  const { data, loading, refetch } = useCustomQuery(getVacationDashboardDataQuery);
  // Data comes before the loading state, so a refetch with data at hand leaves the calendar
  // standing.
  if (data) return <VacationDashboard data={data} />;
  return (
    <DashboardListItemContainer>
      <FallbackHeader />
      <VacationDashboardContainer>
        <NotThereYet type="none" isLoading={loading} onRetry={() => refetch()} />
      </VacationDashboardContainer>
    </DashboardListItemContainer>
  );
}

function VacationDashboard({ data }: { data: ResultOf<typeof getVacationDashboardDataQuery> }) {
  const soldier = data.user?.representativeSoldier;
  // Deleted schedules are dropped once, here, so that the strip and the context work from the same
  // list.
  const vacationScheduleList = data.getUserScheduleList.filter(({ isDeleted }) => !isDeleted);
  // Without a representative soldier the context gets an empty map instead of null.
  const anniversaries = soldier ? getAnniversaries({ data: soldier }) : new Map<string, never>();
  // The sheet's store and ref enclose the strip as well as the sheet, so both share them. The
  // chosen day is provided to the strip alone.
  return (
    <CalendarListContext value={{ anniversaries, vacationScheduleList }}>
      <DayDetailBottomSheetStoreProvider>
        <DayDetailBottomSheetRefProvider>
          <WeekCalendarStoreProvider>
            <WeekCalendarList data={vacationScheduleList} />
          </WeekCalendarStoreProvider>
          <DayDetailBottomSheetContainer />
        </DayDetailBottomSheetRefProvider>
      </DayDetailBottomSheetStoreProvider>
    </CalendarListContext>
  );
}
