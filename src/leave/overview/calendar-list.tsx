/*
 * Works out once what the months share, then lays the years out in a virtualised list. The dates
 * of RepSoldierContext become day keys and, with today and the set of leave days, reach the month
 * items through CalendarListContext; the items get only their months as props. The legend and the
 * figures form the footer, so they scroll along after the last year.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CustomFlatList } from '@/design/scroll/custom-flat-list';
import { useToday } from '@/frame/clock/use-today';
import type { ResultOf } from '@/frame/data/graphql';
import { dayOnDevice } from '@/service-calendar/day-keys';

import { CalendarGuide } from './calendar-guide';
import { CalendarListContext, useRepSoldierContext } from './contexts';
import { getVacationDays } from './day-state';
import type { getUserScheduleListInVacationAllViewQuery } from './documents';
import { MilitaryLifeTab } from './military-life-tab';
import { getMilitaryServiceYears } from './service-months';
import { useGetYearHeight, YearlyCalendarListItem } from './yearly-calendar-list-item';

interface CalendarListProps {
  data: ResultOf<typeof getUserScheduleListInVacationAllViewQuery>;
}

/** All years of the service, of which only those near the screen are drawn, then the sums. */
export function CalendarList({ data }: CalendarListProps) {
  const { bottom } = useSafeAreaInsets();
  const { startDate, endDate } = useRepSoldierContext();
  // A trip deleted along with a leave stays in the cached list with isDeleted set. Without this
  // filter its days would keep the colour of leave.
  const trips = data.getUserScheduleList.filter(({ isDeleted }) => !isDeleted);
  const service = {
    first: dayOnDevice(startDate),
    last: dayOnDevice(endDate),
    today: useToday(),
    vacationDays: getVacationDays(trips),
  };
  // The list places years that it hasn't drawn yet by these heights, so they must equal what
  // YearlyCalendarListItem takes up. Both use the same function.
  const getYearHeight = useGetYearHeight();
  const years = getMilitaryServiceYears(service.first, service.last);

  return (
    <CalendarListContext value={service}>
      <CustomFlatList
        data={years}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <YearlyCalendarListItem months={item} />}
        getItemLayout={(_, index) => ({
          length: getYearHeight(years[index] ?? []),
          offset: years.slice(0, index).reduce((height, months) => height + getYearHeight(months), 0),
          index,
        })}
        initialNumToRender={2}
        maxToRenderPerBatch={1}
        windowSize={5}
        contentContainerStyle={{ paddingBottom: bottom }}
        ListFooterComponent={
          <View>
            <CalendarGuide />
            <View className="h-2 bg-semantic-line-normal" />
            <MilitaryLifeTab />
          </View>
        }
      />
    </CalendarListContext>
  );
}
