/*
 * Shows the balance of leave above three tabs with the leaves left, the trips taken and the trips
 * planned. One query feeds the five figures at the top, and the tabs appear only once it has
 * delivered. From then on each tab's page loads its own data, so it can wait, fail and retry
 * without touching the figures. The app bar stands apart from all of this and leads to the form
 * for a new leave.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { cn } from '@/design/cn';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Tab } from '@/design/tab/tab';
import { Text } from '@/design/text/text';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { useToday } from '@/frame/clock/use-today';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { getRestPassDays, getRestVacationDays, getTotalVacationDays } from '@/leave/records/balances';
import {
  restStayOutListItemInVacationManagementFragment,
  restVacationListItemInVacationManagementFragment,
  totalVacationListItemInVacationManagementFragment,
} from '@/leave/records/leave-fragments';
import {
  futureUsedVacationListItemInVacationManagementFragment,
  pastUsedVacationListItemInVacationManagementFragment,
} from '@/leave/records/trip-fragments';
import { startOnDevice } from '@/service-calendar/day-keys';

import { getDrawnDays } from './drawn-days';
import { RestVacation } from './rest-vacation';
import { PlanVacation, UsedVacation } from './trip-lists';

/**
 * Each figure's fragment is spread here, so the fields that a figure needs are added in its
 * fragment and reach this query by themselves.
 */
const getVacationManagementQuery = graphql(
  `
    query GetUserVacationListAndUserScheduleListInVacationManagement {
      getUserVacationList {
        id
        ...TotalVacationListItemInVacationManagementFragment
        ...RestVacationListItemInVacationManagementFragment
        ...RestStayOutListItemInVacationManagementFragment
      }
      getUserScheduleList {
        id
        ...PastUsedVacationListItemInVacationManagementFragment
        ...FutureUsedVacationListItemInVacationManagementFragment
      }
    }
  `,
  [
    totalVacationListItemInVacationManagementFragment,
    restVacationListItemInVacationManagementFragment,
    restStayOutListItemInVacationManagementFragment,
    pastUsedVacationListItemInVacationManagementFragment,
    futureUsedVacationListItemInVacationManagementFragment,
  ],
);

export function VacationManagementScreen() {
  usePageView(LogEvent.pv.vacaMng);
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <Header />
      <DashboardListFetcher />
    </SafeAreaViewFixed>
  );
}

function Header() {
  const openScreen = useOpenScreen();
  const register = () => {
    void logEvent(LogEvent.cl.vacaRegInHeader);
    openScreen('/vacation/management/create');
  };
  return (
    <PushedAppBar title="휴가 관리">
      <OutlineButton size="sm" variant="tertiary" onPress={register}>
        <OutlineButtonText>휴가 등록</OutlineButtonText>
      </OutlineButton>
    </PushedAppBar>
  );
}

/**
 * Takes the place of figures and tabs alike until both lists are there, while the app bar above
 * stays usable.
 */
function DashboardListFetcher() {
  const { data, loading, refetch } = useCustomQuery(getVacationManagementQuery);
  // After a failure one of the two may be there alone.
  if (!data?.getUserVacationList || !data.getUserScheduleList) {
    return (
      <View className="flex-1">
        <NotThereYet isLoading={loading} onRetry={refetch} />
      </View>
    );
  }
  return (
    <>
      <DashboardList data={data} />
      <View className="h-2 bg-semantic-fill-interactive-quaternary" />
      <VacationManagementTab />
    </>
  );
}

/**
 * Three figures come from the leaves and two from the trips. The leaves are reckoned at the start
 * of today and the trips by the key of the same day, so no figure is a day ahead of another.
 */
function DashboardList({
  data: { getUserVacationList: leaves, getUserScheduleList: trips },
}: {
  data: ResultOf<typeof getVacationManagementQuery>;
}) {
  const today = useToday();
  const now = startOnDevice(today);
  // Deleted trips and types that are not counted are left out. A trip that has begun with 3
  // counted days and a planned one with 2 give 3 used and 2 planned.
  const { used, planned } = getDrawnDays(trips, today);
  // Planned days are coloured only when there are some. At 0 the spread of false adds no prop, so
  // the item keeps its default colour.
  return (
    <View className="h-[120px] flex-row items-center px-2">
      <DashboardListItem label="전체 휴가" count={getTotalVacationDays(leaves, now)} />
      <DashboardListItem
        label="남은 휴가"
        count={getRestVacationDays(leaves, now)}
        className="text-semantic-text-normal"
      />
      <DashboardListItem label="사용한 휴가" count={used} />
      <DashboardListItem
        label="남은 외박"
        count={getRestPassDays(leaves, now)}
        className="text-semantic-text-normal"
      />
      <DashboardListItem
        label="예정된 휴가"
        count={planned}
        {...(planned !== 0 && { className: 'text-semantic-text-primary-strong' })}
      />
    </View>
  );
}

interface DashboardListItemProps {
  label: string;
  count: number;
  className?: string;
}

/**
 * Grouped into one element with a label of its own, so a screen reader says name and days
 * together, such as 남은 휴가 12일, and does not stop at the bare number.
 */
function DashboardListItem({ label, count, className }: DashboardListItemProps) {
  return (
    <View
      accessible
      aria-label={`${label} ${count}일`}
      className="h-[72px] flex-1 items-center justify-center gap-1"
    >
      <Text className={cn('font-bold text-headline2 text-semantic-text-alternative', className)}>
        {count}
      </Text>
      <Text className="font-semibold text-caption1 text-semantic-text-neutral">{label}</Text>
    </View>
  );
}

/**
 * The keys are also those of the routes below; a new tab needs an entry in both. The type of the
 * routes refuses a key without a page, but a page without a route would simply not appear.
 */
const PAGES = { rest: RestVacation, used: UsedVacation, plan: PlanVacation };

/**
 * The order here is the order of the tabs, and the first one is open at the start, as the index
 * begins at 0.
 */
const ROUTES: { key: keyof typeof PAGES; title: string }[] = [
  { key: 'rest', title: '남은 휴가' },
  { key: 'used', title: '사용한 휴가' },
  { key: 'plan', title: '휴가 계획' },
];

function VacationManagementTab() {
  // The index lives here and the tab bar reports changes to it. It is lost when this component
  // unmounts, so the screen then starts at the first tab again.
  const [index, setIndex] = useState(0);
  return (
    <Tab
      size="sm"
      navigationState={{ index, routes: ROUTES }}
      onIndexChange={setIndex}
      renderScene={({ route }) => {
        // The capital letter is needed: JSX would take a lowercase name for a built-in element and
        // not for the component looked up here.
        const Page = PAGES[route.key];
        return <Page />;
      }}
    />
  );
}
