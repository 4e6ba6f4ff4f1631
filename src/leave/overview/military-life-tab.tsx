/*
 * Shows the service in figures on two tabs, one for the whole of it and one for what remains. Each
 * route runs its own query for the leaves and joins two sources: days of leave, summed from the
 * records, and days off and of work, counted from the calendar between the dates of service. Both
 * pass a header and three figures to MilitaryLifeList. The dates come from RepSoldierContext, so
 * the tabs must stand below its provider.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Tab } from '@/design/tab/tab';
import { Text } from '@/design/text/text';
import { useToday } from '@/frame/clock/use-today';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { dayOnDevice, startOnDevice } from '@/service-calendar/day-keys';

import { getRestVacationDays, getTotalVacationDays } from '../records/balances';

import { useRepSoldierContext } from './contexts';
import {
  getUserVacationListInTabRestMilitaryLifeListQuery,
  getUserVacationListInTabTotalMilitaryLifeListQuery,
} from './documents';
import { countRestServiceDays, countServiceDays } from './service-days';

/**
 * The keys choose the scene in renderScene, where whatever isn't 'total' shows the remaining
 * service.
 */
const routes = [
  { key: 'total', title: '전체 군생활' },
  { key: 'rest', title: '남은 군생활' },
];

/** The service in figures. */
export function MilitaryLifeTab() {
  const [index, setIndex] = useState(0);
  return (
    // The tabs take the room that they are given, and a scrolled page gives none.
    <View className="h-[184px]">
      <Tab
        size="sm"
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) =>
          route.key === 'total' ? <TotalMilitaryLifeRoute /> : <RestMilitaryLifeRoute />
        }
      />
    </View>
  );
}

/**
 * Gives today twice: as a day key to count from, and as the Date that the expiry check takes. That
 * Date is the start of the day and not the current moment, so the sums don't change between
 * morning and evening.
 */
function useServiceDates() {
  const { startDate, endDate } = useRepSoldierContext();
  const today = useToday();
  return { first: dayOnDevice(startDate), last: dayOnDevice(endDate), today, now: startOnDevice(today) };
}

function TotalMilitaryLifeRoute() {
  const { data, loading, refetch } = useCustomQuery(getUserVacationListInTabTotalMilitaryLifeListQuery);
  const { first, last, now } = useServiceDates();
  if (!data) return <NotThereYet type="none" isLoading={loading} onRetry={() => refetch()} />;
  // The three figures below need not add up to the header. Leave can fall on days that are also
  // counted as off or work, and the last day counts in all but never in work: 2024-05-13 to
  // 2025-11-12 gives 549 in all, 182 off and 366 of work, which is one short.
  const days = countServiceDays(first, last);
  return (
    <MilitaryLifeList
      header={['총 복무일', days.all]}
      items={[
        ['휴가', getTotalVacationDays(data.getUserVacationList, now)],
        ['휴일', days.off],
        ['일과', days.work],
      ]}
    />
  );
}

function RestMilitaryLifeRoute() {
  const { data, loading, refetch } = useCustomQuery(getUserVacationListInTabRestMilitaryLifeListQuery);
  const { first, last, today, now } = useServiceDates();
  if (!data) return <NotThereYet type="none" isLoading={loading} onRetry={() => refetch()} />;
  // Today is no longer counted. On 2025-11-10, with the last day on 2025-11-12, two days remain,
  // of which one is of work. The leave beside it already lacks the days drawn for trips that are
  // still ahead.
  const days = countRestServiceDays(first, last, today);
  return (
    <MilitaryLifeList
      header={['남은 복무일', days.all]}
      items={[
        ['남은 휴가', getRestVacationDays(data.getUserVacationList, now)],
        ['남은 휴일', days.off],
        ['남은 일과', days.work],
      ]}
    />
  );
}

/**
 * Within one list the titles must differ, as they are the React keys.
 */
type Figure = [title: string, count: number];

function MilitaryLifeList({ header, items }: { header: Figure; items: Figure[] }) {
  return (
    <View className="gap-2 px-4 pt-4">
      <MilitaryLifeListItemHeader title={header[0]} count={header[1]} />
      <View className="flex-row gap-2">
        {items.map(([title, count]) => (
          <MilitaryLifeListItem key={title} title={title} count={count} />
        ))}
      </View>
    </View>
  );
}

function MilitaryLifeListItemHeader({ title, count }: { title: string; count: number }) {
  return (
    <View className="h-8 flex-row items-center justify-center gap-2 rounded-lg bg-semantic-fill-interactive-quaternary">
      <Text className="text-label2 text-semantic-text-neutral">{title}</Text>
      <Text className="font-bold text-body2">{count}</Text>
    </View>
  );
}

function MilitaryLifeListItem({ title, count }: { title: string; count: number }) {
  return (
    <View className="h-[72px] flex-1 items-center justify-center gap-0.5 rounded-lg bg-semantic-fill-interactive-quaternary">
      <Text className="font-bold text-title1">{count}</Text>
      <Text className="text-label2 text-semantic-text-alternative">{title}</Text>
    </View>
  );
}
