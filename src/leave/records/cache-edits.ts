import type { ApolloCache, Reference } from '@apollo/client';
import type { ModifierDetails } from '@apollo/client/cache';

import { graphql } from '@/frame/data/graphql';

const usageLinksFragment = graphql(`
  fragment UsageLinksFragment on UserVacationUsage {
    id
    userVacationId
    userScheduleId
  }
`);

interface SavedTrip {
  id: number;
  userVacationUsages: readonly { id: number; userVacation: { id: number } | null }[];
}

const usageRef = (id: number) => ({ __typename: 'UserVacationUsage' as const, id });

type Usages = readonly Reference[];

/** Changes the usages of a cached leave, and with them the days that it has left. */
function editUsages(
  cache: ApolloCache,
  leaveId: string | undefined,
  edit: (usages: Usages, idOf: (usage: Reference) => number | undefined) => Usages,
) {
  if (leaveId === undefined) return;
  cache.modify({
    id: leaveId,
    fields: {
      userVacationUsages: (usages: Usages, { readField }) =>
        edit(usages, (usage) => readField<number>('id', usage)),
    },
  });
  cache.modify({
    id: leaveId,
    fields: {
      amount: (amount: number, { readField }) => {
        const total = readField<number>('totalAmount');
        const usages = readField<Usages>('userVacationUsages');
        if (total === undefined || !usages) return amount;
        return usages.reduce((left, usage) => left - (readField<number>('amount', usage) ?? 0), total);
      },
    },
  });
}

/** Draws a saved trip's days from the cached leaves, so that what is left of them falls at once. */
export function drawDays(cache: ApolloCache, trip: SavedTrip) {
  for (const { id, userVacation } of trip.userVacationUsages) {
    if (!userVacation) continue;
    // The forms read these fields, and the answer doesn't have them. Without them the vacation tab would ask again.
    cache.writeFragment({
      fragment: usageLinksFragment,
      data: { ...usageRef(id), userVacationId: userVacation.id, userScheduleId: trip.id },
    });
    editUsages(cache, cache.identify({ __typename: 'UserVacation', id: userVacation.id }), (usages, idOf) =>
      usages.some((usage) => idOf(usage) === id)
        ? usages
        : [...usages, { __ref: cache.identify(usageRef(id)) as string }],
    );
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
  for (const leaveId of leaves) {
    editUsages(cache, leaveId, (usages, idOf) =>
      usages.filter((usage) => !usageIds.includes(idOf(usage) ?? NaN)),
    );
  }
}

/** Hides trips that are deleted with a leave, and gives their days back to the other leaves. */
export function hideTrips(cache: ApolloCache, tripIds: readonly number[]) {
  const usageIds: number[] = [];
  for (const id of tripIds) {
    cache.modify({
      id: cache.identify({ __typename: 'UserSchedule', id }) as string,
      fields: {
        isDeleted: () => true,
        userVacationUsages: (usages: Usages, { readField }) => {
          for (const usage of usages) usageIds.push(readField<number>('id', usage) ?? NaN);
          return usages;
        },
      },
    });
  }
  giveDaysBack(cache, usageIds);
}

/** A list of the cache with one more record at its end, unless it stands there already. */
function withRecord(
  list: readonly Reference[],
  record: { __typename: 'UserVacation' | 'UserSchedule'; id: number },
  { readField, toReference }: ModifierDetails,
) {
  const added = toReference(record);
  const isListed = list.some((other) => readField('id', other) === record.id);
  return isListed || !added ? list : [...list, added];
}

/** Adds a new leave to the list of all leaves. */
export function addLeave(cache: ApolloCache, id: number) {
  cache.modify({
    fields: {
      getUserVacationList: (list: readonly Reference[], details) =>
        withRecord(list, { __typename: 'UserVacation', id }, details),
    },
  });
}

/** Adds a new trip to the list of all trips, and draws its days. */
export function addTrip(cache: ApolloCache, trip: SavedTrip) {
  cache.modify({
    fields: {
      getUserScheduleList: (list: readonly Reference[], details) =>
        // Lists of one leave's trips are entries of their own.
        details.storeFieldName === details.fieldName
          ? withRecord(list, { __typename: 'UserSchedule', id: trip.id }, details)
          : list,
    },
  });
  drawDays(cache, trip);
}
