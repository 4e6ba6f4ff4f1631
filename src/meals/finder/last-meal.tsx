/*
 * Works out which meal was eaten last from the current hour, asks what every unit served at it,
 * and hands the menus to a render function. The label hook and the fetcher derive the meal from
 * the same hour in the same way, so the words on the screen match the menus below them.
 */
import type { ReactNode } from 'react';

import { useThisHour } from '@/frame/clock/use-this-hour';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { dayOnDevice } from '@/service-calendar/day-keys';

import { DateFormat, getFormatDate, getPrevDayMealIndex } from '../records/meal-times';
import { Day, DayLabelMap, DayOffset, MealLabelMap, MealTypeMap } from '../records/vocabulary';

/**
 * Unmasked, so that the grouping code can read the fields straight from the answer.
 */
const processMenuDataFragment = graphql(`
  fragment ProcessMenuDataFragment on FoodMenuByMeal @_unmask {
    foodUnitCode
    foods
  }
`);

const allFoodMenusByMealQuery = graphql(
  `
    query AllFoodMenusByMeal($date: Date!, $mealType: MealType!) {
      allFoodMenusByMeal(date: $date, mealType: $mealType) {
        ...ProcessMenuDataFragment
      }
    }
  `,
  [processMenuDataFragment],
);

/** What each unit served. */
export type FoodMenusByMeal = readonly (ResultOf<typeof processMenuDataFragment> | null)[];

/** The name of the meal that was eaten last, such as "어제 저녁". */
export function useLastMealLabel() {
  const { day, mealIndex } = getPrevDayMealIndex(useThisHour());
  return `${DayLabelMap[day]} ${MealLabelMap[mealIndex]}`;
}

interface LastMealFetcherProps {
  /** Stands there in place of everything else, while the request already runs. */
  cover?: ReactNode;
  placeholder: ReactNode;
  children: (menus: FoodMenusByMeal) => ReactNode;
}

/** Asks what all units served at the meal that was eaten last. */
export function LastMealFetcher({ cover, placeholder, children }: LastMealFetcherProps) {
  // One hour feeds both the meal and the date it is counted from. Read apart, the two could
  // disagree around midnight and ask for the wrong day.
  const hour = useThisHour();
  const { day, mealIndex } = getPrevDayMealIndex(hour);
  const { data, loading, refetch } = useCustomQuery(allFoodMenusByMealQuery, {
    variables: {
      date: getFormatDate(Day.Today, DateFormat['yyyy-MM-dd'], DayOffset[day], dayOnDevice(hour)),
      mealType: MealTypeMap[mealIndex],
    },
  });
  if (cover) return cover;
  // Covers both a running request and a failed one; only the first shows the placeholder's loading
  // state.
  if (!data) return <NotThereYet isLoading={loading} onRetry={() => refetch()} placeholder={placeholder} />;

  // A null list becomes an empty one, for which the check below holds as well. An answer without a
  // single menu therefore ends in the same notice, without a retry.
  const menus = data.allFoodMenusByMeal ?? [];
  if (menus.every((menu) => menu === null)) return <NotThereYet isLoading={false} />;
  return children(menus);
}
