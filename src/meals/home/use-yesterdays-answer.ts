import { useCustomQuery } from '@/frame/data/use-custom-query';
import { plusDays } from '@/service-calendar/day-keys';

import { getFoodMenusDataQuery } from './food-menus-data';

/** The meal tab's answer of yesterday for today: a morning without a connection still has its meals. */
export function useYesterdaysAnswer(foodUnitCode: string, today: string) {
  const { data } = useCustomQuery(getFoodMenusDataQuery, {
    variables: { foodUnitCode, startDate: plusDays(today, -1), endDate: today },
    fetchPolicy: 'cache-only',
  });
  const menu = data?.foodMenusByUnit?.[1];
  return data && menu ? { ...data, foodMenusByUnit: [menu] } : undefined;
}
