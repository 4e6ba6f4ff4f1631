/*
 * Leads from the user to the menus in two requests: the first tells the unit, the second asks for
 * its meals of today and tomorrow. The unit code passes between them through a context, which the
 * header reads as well. Without a unit the way to the finder is shown, and while either answer is
 * missing a fallback with a retry stands in.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { useToday } from '@/frame/clock/use-today';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { plusDays } from '@/service-calendar/day-keys';

import { EmptyFoodUnitCode } from './empty-food-unit-code';
import { FoodMenus } from './food-menus';
import { getFoodMenusDataQuery } from './food-menus-data';
import { FoodUnitCodeContext, useFoodUnitCodeContext } from './food-unit-code-context';
import { FallbackHeader } from './header';
import { MenuLoading } from './menu-loading';
import { useYesterdaysAnswer } from './use-yesterdays-answer';

const foodHomeFragment = graphql(`
  fragment FoodHomeFragment on User @_unmask {
    id
    foodUnitCode
  }
`);

const getUserInFoodUnitCodeQuery = graphql(
  `
    query getUserInFoodUnitCodeQuery {
      user {
        id
        ...FoodHomeFragment
      }
    }
  `,
  [foodHomeFragment],
);

/** The tab with today's and tomorrow's meals. */
export function Food() {
  usePageView(LogEvent.pv.foodMenu);
  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      <FoodUnitCodeDataFetcher />
    </SafeAreaViewFixed>
  );
}

/**
 * An answer already held is shown even while a request runs; the fallback is only for having none.
 */
function FoodUnitCodeDataFetcher() {
  const { data, loading, refetch } = useCustomQuery(getUserInFoodUnitCodeQuery);
  return data ? (
    <FoodUnitCode user={data.user} />
  ) : (
    <Fallback isLoading={loading} onRetry={() => refetch()} />
  );
}

function FoodUnitCode({ user }: { user: ResultOf<typeof getUserInFoodUnitCodeQuery>['user'] }) {
  // Catches a missing user as well as a missing or empty code, so the context below always holds a
  // code that isn't empty.
  if (!user?.foodUnitCode) {
    return (
      <>
        <FallbackHeader />
        <EmptyFoodUnitCode />
      </>
    );
  }
  return (
    <FoodUnitCodeContext value={{ foodUnitCode: user.foodUnitCode }}>
      <FoodMenusFetcher />
    </FoodUnitCodeContext>
  );
}

function FoodMenusFetcher() {
  const { foodUnitCode } = useFoodUnitCodeContext();
  const today = useToday();
  // Both dates derive from the same day, so the variables change together at midnight and a new
  // request goes out.
  const { data, loading, refetch } = useCustomQuery(getFoodMenusDataQuery, {
    variables: { foodUnitCode, startDate: today, endDate: plusDays(today, 1) },
  });
  // Stands in only while today's own answer is missing.
  const known = useYesterdaysAnswer(foodUnitCode, today);
  // An effect event sees the latest data and loading state without making the effect run again
  // when they change. The rejection is swallowed because the hook's own result already leads to
  // the fallback.
  const refetchMissing = useEffectEvent(() => {
    if (!data && !loading) refetch().catch(() => undefined);
  });
  const isFocused = useIsFocused();
  // Coming back to the tab tries again after a failure, but leaves a present answer or a running
  // request alone.
  useEffect(() => {
    if (isFocused) refetchMissing();
  }, [isFocused]);
  const shown = data ?? known;
  // The day as key mounts the menus afresh at midnight, so the first page is chosen anew and a
  // closed benefit shows again.
  return shown ? (
    <FoodMenus key={today} data={shown} />
  ) : (
    <Fallback isLoading={loading} onRetry={() => refetch()} />
  );
}

/**
 * The props are spread last, so a caller could replace the loading view with a placeholder of its
 * own.
 */
function Fallback(props: Parameters<typeof NotThereYet>[0]) {
  return (
    <>
      <FallbackHeader />
      <NotThereYet placeholder={<MenuLoading />} {...props} />
    </>
  );
}
