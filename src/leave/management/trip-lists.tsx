/*
 * Lists the trips that have begun and those still to come, in two tabs built alike. Each tab runs
 * its own query, keeps the trips on its side of today and hands them to one shared list, which
 * drops the deleted ones, sorts the rest and shows a message if nothing is left. A press on a trip
 * logs the tap and opens its edit screen.
 */
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomRecyclerList } from '@/design/scroll/custom-recycler-list';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { useToday } from '@/frame/clock/use-today';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { VacationScheduleListItem } from '@/leave/day-sheet/vacation-schedule-list-item';
import {
  vacationManagementTabPlanListFragment,
  vacationManagementTabUsedListFragment,
} from '@/leave/records/trip-fragments';
import { isPlanned } from '@/leave/records/trips';

import { VacationManagementTabEmpty } from './vacation-management-tab-empty';

/**
 * The variable may be null and the tab passes none, so the query asks for trips without naming a
 * leave.
 */
const getUserScheduleListInTabUsedListQuery = graphql(
  `
    query GetUserScheduleListInTabUsedList($vacationId: Int) {
      getUserScheduleList(vacationId: $vacationId) {
        id
        ...VacationManagementTabUsedListFragment
      }
    }
  `,
  [vacationManagementTabUsedListFragment],
);

const getUserScheduleListInTabPlanListQuery = graphql(
  `
    query GetUserScheduleListInTabPlanList($vacationId: Int) {
      getUserScheduleList(vacationId: $vacationId) {
        id
        ...VacationManagementTabPlanListFragment
      }
    }
  `,
  [vacationManagementTabPlanListFragment],
);

/** The trips that have begun. */
export function UsedVacation() {
  const { data, loading, refetch } = useCustomQuery(getUserScheduleListInTabUsedListQuery);
  const today = useToday();
  // An empty list passes this check; only a missing one shows the loading or retry view.
  if (!data?.getUserScheduleList) return <NotThereYet isLoading={loading} onRetry={refetch} />;
  return (
    <TripList
      data={data.getUserScheduleList.filter((trip) => !isPlanned(trip, today))}
      description="아직 사용한 휴가가 없어요."
    />
  );
}

/** The trips that are still to come. */
export function PlanVacation() {
  const { data, loading, refetch } = useCustomQuery(getUserScheduleListInTabPlanListQuery);
  const today = useToday();
  if (!data?.getUserScheduleList) return <NotThereYet isLoading={loading} onRetry={refetch} />;
  // The exact opposite of the filter for used trips, so for the same today a trip belongs to one
  // tab and not to both.
  return (
    <TripList
      data={data.getUserScheduleList.filter((trip) => isPlanned(trip, today))}
      description="아직 휴가 계획이 없어요."
    />
  );
}

/**
 * Planned trips go through the same list and rows, so the fragment of that query has to deliver
 * the fields that this type asks for.
 */
type Trip = ResultOf<typeof vacationManagementTabUsedListFragment>;

interface TripListProps {
  data: readonly Trip[];
  /** Stands there when there are none. */
  description: string;
}

/**
 * Sorts from the earliest start to the latest in both tabs. The filter before the sort also makes
 * a new array, which matters because sort works in place and would otherwise reorder the array it
 * was given.
 */
function TripList({ data, description }: TripListProps) {
  const { bottom } = useSafeAreaInsets();
  // All begin at midnight in Korea, so the instants order the days.
  const trips = data
    .filter(({ isDeleted }) => !isDeleted)
    .sort((a, b) => Date.parse(a.startDate) - Date.parse(b.startDate));
  // Checked after the filter, so a list of nothing but deleted trips shows the message as well.
  if (trips.length === 0) return <VacationManagementTabEmpty description={description} />;
  return (
    <View className="flex-1">
      <CustomRecyclerList
        data={trips}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <TripListItem data={item} />}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  );
}

function TripListItem({ data }: { data: Trip }) {
  const openScreen = useOpenScreen();
  const open = () => {
    void logEvent(LogEvent.cl.vacaSchedEditInMng);
    openScreen({ pathname: '/vacation/schedule/[id]/edit', params: { id: data.id } });
  };
  return (
    <Pressable role="button" className="active:bg-semantic-fill-interactive-quaternary" onPress={open}>
      <VacationScheduleListItem data={data} />
    </Pressable>
  );
}
