/*
 * Loads and lays out the vacation home tab. The trips and leaves decide whether the tab can be
 * drawn at all; until they are there, a disabled header stands above a loading or retry view. The
 * soldier is asked for only after that and merely adds anniversaries, which reach the day cells
 * through the context and not through props.
 */
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import type { ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';

import { CalendarListContext } from '../day-sheet/calendar-list-context';
import { getAnniversaries } from '../records/anniversaries';

import { CalendarList } from './calendar-list';
import { DashboardList } from './dashboard-list';
import { getUserInVacationHomeQuery, getVacationHomeDataQuery } from './documents';
import { FallbackHeader, Header } from './header';

export function Vacation() {
  usePageView(LogEvent.pv.vacation);
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <VacationHomeDataFetcher />
    </SafeAreaViewFixed>
  );
}

function VacationHomeDataFetcher() {
  const { data, loading, refetch } = useCustomQuery(getVacationHomeDataQuery);
  // Data is checked before loading, so content that is already there stays on screen during a
  // refetch.
  if (data) return <VacationHome data={data} />;
  return (
    <>
      <FallbackHeader />
      <NotThereYet isLoading={loading} onRetry={() => refetch()} />
    </>
  );
}

function VacationHome({ data }: { data: ResultOf<typeof getVacationHomeDataQuery> }) {
  const soldier = useCustomQuery(getUserInVacationHomeQuery).data?.user?.representativeSoldier;
  // Deleted trips are dropped once here, for the calendar and the context alike. The dashboard
  // gets its own list from the query as it came.
  const vacationScheduleList = data.getUserScheduleList.filter(({ isDeleted }) => !isDeleted);
  // Without a soldier the map is empty, so the calendar shows without waiting for the second
  // query.
  const anniversaries = soldier ? getAnniversaries({ data: soldier }) : new Map<string, never>();
  return (
    <CalendarListContext value={{ anniversaries, vacationScheduleList }}>
      <Header />
      <CalendarList data={vacationScheduleList} />
      <DashboardList
        vacationListData={data.getUserVacationList}
        vacationScheduleListData={data.getDashboardUserScheduleList}
      />
    </CalendarListContext>
  );
}
