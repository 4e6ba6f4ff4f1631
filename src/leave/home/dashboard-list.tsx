/*
 * Shows three figures in one strip: the vacation days left, the pass days left and the days until
 * the next trip. The leaves feed the first two and the trips the third, all reckoned from the same
 * day. The whole strip is a single button that logs the tap and opens the management screen.
 */
import { Pressable, View } from 'react-native';

import { Text } from '@/design/text/text';
import { useWindowSize } from '@/design/window-size';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { useToday } from '@/frame/clock/use-today';
import type { ResultOf } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { startOnDevice } from '@/service-calendar/day-keys';

import { getRestPassDays, getRestVacationDays } from '../records/balances';
import type { dashboardListVacationInVacationHomeFragment } from '../records/leave-fragments';
import type { dashboardListVacationScheduleInVacationHomeFragment } from '../records/trip-fragments';
import { getDaysToNextTrip } from '../records/trips';

/**
 * A window of 667 or less gets 55, one of 668 gets 80. The day cells of the calendar reckon with
 * 80 for this strip, so a larger value here has to be carried over to them.
 */
const useDashboardHeight = () => (useWindowSize().height <= 667 ? 55 : 80);

interface DashboardListProps {
  vacationListData: readonly ResultOf<typeof dashboardListVacationInVacationHomeFragment>[];
  vacationScheduleListData: readonly ResultOf<typeof dashboardListVacationScheduleInVacationHomeFragment>[];
}

/** What is left, and when the next trip begins, under the calendar. */
export function DashboardList({ vacationListData, vacationScheduleListData }: DashboardListProps) {
  const openScreen = useOpenScreen();
  const today = useToday();
  // The balances are reckoned at an instant, the next trip by the day's key; both come from the
  // one today, so they turn over together.
  const now = startOnDevice(today);
  const daysToNextTrip = getDaysToNextTrip(vacationScheduleListData, today);

  // Only undefined reads as no trip. A count of 0 is still a number and shows as D-0, which a
  // plain truthiness check would lose.
  return (
    <Pressable
      role="button"
      className="flex-row items-center bg-theme-neutral-20 active:opacity-90"
      style={{ height: useDashboardHeight() }}
      onPress={() => {
        void logEvent(LogEvent.cl.vacaMngInDashboard);
        openScreen('/vacation/management');
      }}
    >
      <DashBoardListItem title="남은 휴가" countText={`${getRestVacationDays(vacationListData, now)} 일`} />
      <Divider />
      <DashBoardListItem title="남은 외박" countText={`${getRestPassDays(vacationListData, now)} 일`} />
      <Divider />
      <DashBoardListItem
        title="다음 휴가"
        countText={daysToNextTrip === undefined ? '없음' : `D-${daysToNextTrip}`}
      />
    </Pressable>
  );
}

const Divider = () => <View className="h-6 w-px bg-theme-neutral-50" />;

function DashBoardListItem({ title, countText }: { title: string; countText: string }) {
  return (
    <View className="flex-1 items-center gap-0.5">
      <Text className="text-caption1 text-theme-neutral-90">{title}</Text>
      <Text className="font-bold text-title2 text-semantic-static-white">{countText}</Text>
    </View>
  );
}
