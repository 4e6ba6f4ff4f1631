import type { ApolloCache, Reference } from '@apollo/client';

import { graphql } from '@/frame/data/graphql';

const usageLeaveFragment = graphql(`
  fragment UsageLeaveFragment on UserVacationUsage {
    id
    userVacationId
  }
`);

interface ReturnedUsage {
  id: number;
  userVacation: { id: number } | null;
}

const usageRef = (id: number) => ({ __typename: 'UserVacationUsage' as const, id });

/** Draws a saved trip's days from the cached leaves, so that what is left of them falls at once. */
export function drawDays(cache: ApolloCache, usages: readonly ReturnedUsage[]) {
  for (const { id, userVacation } of usages) {
    if (!userVacation) continue;
    // The trip's form reads this field, and the answer doesn't have it. Without it the vacation tab would ask again.
    cache.writeFragment({
      fragment: usageLeaveFragment,
      data: { ...usageRef(id), userVacationId: userVacation.id },
    });
    cache.modify({
      id: cache.identify({ __typename: 'UserVacation', id: userVacation.id }),
      fields: {
        userVacationUsages: (usages: readonly Reference[], { readField, toReference }) => {
          const added = toReference(usageRef(id));
          const isListed = usages.some((usage) => readField('id', usage) === id);
          return isListed || !added ? usages : [...usages, added];
        },
      },
    });
  }
}

/** Gives the days of these usages back to the cached leaves. */
export function giveDaysBack(cache: ApolloCache, usageIds: readonly number[]) {
  const leaves = new Set<string>();
  cache.modify({
    fields: {
      getUserVacationList: (list: readonly Reference[]) => {
        for (const { __ref } of list) leaves.add(__ref);
        return list;
      },
    },
  });
  for (const id of leaves) {
    cache.modify({
      id,
      fields: {
        userVacationUsages: (usages: readonly Reference[], { readField }) =>
          usages.filter((usage) => !usageIds.includes(readField<number>('id', usage) ?? NaN)),
      },
    });
  }
}

/** Adds a new trip to the list of all trips, and draws its days. */
export function addTrip(
  cache: ApolloCache,
  trip: { id: number; userVacationUsages: readonly ReturnedUsage[] },
) {
  cache.modify({
    fields: {
      getUserScheduleList: (
        list: readonly Reference[],
        { fieldName, storeFieldName, readField, toReference },
      ) => {
        // Lists of one leave's trips are entries of their own.
        if (storeFieldName !== fieldName) return list;
        const added = toReference({ __typename: 'UserSchedule', id: trip.id });
        const isListed = list.some((other) => readField('id', other) === trip.id);
        return isListed || !added ? list : [...list, added];
      },
    },
  });
  drawDays(cache, trip.userVacationUsages);
}
