/*
 * Answers queries and changes about a user's leaves and the trips that draw days from them. Usages
 * link the two, and the days left of a leave are not stored but worked out from its total and its
 * usages when asked. A new or changed trip passes `checkTrip` before anything is written. The
 * usage table is replaced rather than altered, because `groupUsages` remembers its groups by that
 * very array. Deleted leaves and trips stay in their tables with a flag, while the usages of
 * deleted trips are removed.
 */
import type { UserRecord } from '../accounts/records';
import { koreaDay } from '../clock';
import { requireUser, type Context } from '../context';
import { nearestInt, type Input } from '../input';
import { invalidInput, notFound, refusal } from '../refusals';
import { nextId, type Data } from '../store';

import type { UserScheduleRecord, UserVacationRecord, UserVacationUsageRecord } from './records';

/** More than any grant, and few enough to be counted on from any date. */
const MAX_DAYS = 1000;

/**
 * The rules for a trip never read its type, so the inputs for creating and for updating both fit.
 */
type TripInput = Omit<Input<'CreateUserScheduleInput'>, 'type'>;

type UsagesById = Map<number, UserVacationUsageRecord[]>;

/** Usages by their trip and by their leave, for each table of them. */
const groupedUsages = new WeakMap<UserVacationUsageRecord[], { byTrip: UsagesById; byLeave: UsagesById }>();

/** Long lists ask for them row by row. A change puts a new table in the place of the old one. */
function groupUsages({ userVacationUsages: table }: Data) {
  // Found by the identity of the array, not its content. A usage pushed into the same table would
  // be missing from the groups, so every writer must assign a new array.
  const known = groupedUsages.get(table);
  if (known) return known;
  const groups = { byTrip: new Map() as UsagesById, byLeave: new Map() as UsagesById };
  const add = (group: UsagesById, id: number, usage: UserVacationUsageRecord) => {
    const usages = group.get(id);
    if (usages) usages.push(usage);
    else group.set(id, [usage]);
  };
  // One pass fills both groupings, so later lookups by trip or leave need no scan of the table.
  for (const usage of table) {
    add(groups.byTrip, usage.userScheduleId, usage);
    add(groups.byLeave, usage.userVacationId, usage);
  }
  // Held weakly: once a change has replaced the table, its groups can be freed with it.
  groupedUsages.set(table, groups);
  return groups;
}

/**
 * Returns the remembered group itself, so callers must not change it.
 */
const usagesOfTrip = (data: Data, { id }: UserScheduleRecord) => groupUsages(data).byTrip.get(id) ?? [];

const usagesOfLeave = (data: Data, { id }: UserVacationRecord) => groupUsages(data).byLeave.get(id) ?? [];

/**
 * Takes stored usages as well as the rows of an input, and gives 0 for none.
 */
const daysOf = (usages: { amount: number }[]) => usages.reduce((days, { amount }) => days + amount, 0);

/** First and last day. A trip without a stated end lasts as long as the days that it draws. */
function periodOf({ startDate, endDate }: { startDate: string; endDate?: string | null }, days: number) {
  const start = new Date(startDate);
  // The first day counts, so 3 days from day 30 end on day 32. A trip without days still takes up
  // its first day. A stated end wins over the days drawn.
  const end = endDate ? koreaDay({}, new Date(endDate)) : koreaDay({ days: Math.max(days, 1) - 1 }, start);
  return { start: koreaDay({}, start), end };
}

/** Whoever asks again for a deletion whose answer was lost finds the deleted record. */
function findOwn<Row extends { id: number; userId: number }>(rows: Row[], id: number, context: Context): Row {
  const user = requireUser(context);
  // Another user's record is refused just like one that does not exist.
  const found = rows.find((row) => row.id === id && row.userId === user.id);
  if (!found) throw notFound('Record');
  return found;
}

/**
 * For what must still be in use. Deletions call `findOwn` instead, so that they can be repeated.
 */
function requireOwn<Row extends { id: number; userId: number; isDeleted: boolean }>(
  rows: Row[],
  id: number,
  context: Context,
): Row {
  const found = findOwn(rows, id, context);
  if (found.isDeleted) throw notFound('Record');
  return found;
}

/** The fields that the form decides. An expiry that the input lacks is cleared: the leave then never ends. */
function leaveFields(input: Input<'CreateUserVacationInput'>) {
  // Guards creation and update alike, as both build their fields here.
  if (input.totalAmount < 1 || input.totalAmount > MAX_DAYS) {
    throw invalidInput(`A leave has 1 to ${MAX_DAYS} days.`);
  }
  // Named one by one, so that an update does not copy the input's `vacationId` onto the record.
  return {
    name: input.name,
    type: input.type,
    totalAmount: input.totalAmount,
    receivedDate: input.receivedDate,
    expiryDate: input.expiryDate ?? null,
  };
}

/** Refuses a trip that the army would refuse. The trip's own former days count as given back. */
function checkTrip(input: TripInput, former: UserScheduleRecord | null, context: Context): void {
  const { data } = context.store;
  const user = requireUser(context);
  // Leaves are looked up first: one that is missing, deleted or another user's ends the check
  // before any amount is judged.
  const rows = input.vacationUsages.map(({ vacationId, amount }) => ({
    amount,
    granted: requireOwn(data.userVacations, vacationId, context),
  }));
  // Judged row by row, because in the sum a row of -2 would hide behind one of 5.
  if (rows.some(({ amount }) => amount < 0)) throw invalidInput('A trip draws no negative days.');
  // The lookup returns the stored record itself, so the same leave twice is one entry in the set.
  // Two rows of 10 days would otherwise each pass against 17 left.
  if (new Set(rows.map(({ granted }) => granted)).size < rows.length) {
    throw invalidInput('A leave stands there twice.');
  }
  const days = daysOf(rows);
  // An empty list of rows also sums to 0 and is refused here.
  if (days === 0 || days > MAX_DAYS) throw invalidInput(`A trip has 1 to ${MAX_DAYS} days.`);

  const { start, end } = periodOf(input, days);
  // Rows with 0 days are kept in the trip, but the dates and the balance of their leaves do not
  // matter.
  const drawn = rows.filter(({ amount }) => amount > 0);
  const isTaken = data.userSchedules.some((other) => {
    // `former` is the stored record, not a copy, so identity is enough to leave the trip itself
    // out.
    if (other.userId !== user.id || other.isDeleted || other === former) return false;
    const period = periodOf(other, daysOf(usagesOfTrip(data, other)));
    // Both ends belong to a trip: if one ends on day 14, another may start on day 15 but not on
    // day 14.
    return start <= period.end && period.start <= end;
  });
  if (isTaken) throw refusal('VACATION_DURATION_INVALID_ERROR', 'There is another trip on these days.');
  // The day of receipt itself is allowed.
  if (drawn.some(({ granted }) => start < koreaDay({}, new Date(granted.receivedDate)))) {
    throw refusal('VACATION_NOT_RECEIVED_ERROR', 'The leave has not been received by then.');
  }
  // Compares the last day of the trip, not the first, and the day of expiry still counts as valid.
  // A leave without an expiry passes.
  if (drawn.some(({ granted: { expiryDate } }) => expiryDate && koreaDay({}, new Date(expiryDate)) < end)) {
    throw refusal('VACATION_EXPIRED_ERROR', 'The leave has expired by then.');
  }
  for (const { granted, amount } of drawn) {
    // With no former trip the id is undefined, which excludes nothing. On an update the trip's own
    // days are free again: with 17 left and 3 of its own, it may draw 20.
    const others = usagesOfLeave(data, granted).filter(({ userScheduleId }) => userScheduleId !== former?.id);
    if (amount > granted.totalAmount - daysOf(others)) {
      throw refusal('VACATION_AMOUNT_INVALID_ERROR', 'The leave has fewer days left.');
    }
  }
}

/** Takes over leaves and trips from an earlier version of the app. They are history: no rule for new ones applies. */
export function importLeave(data: Data, user: UserRecord, input: Input<'MigrateInput'>): void {
  // Maps the ids of the earlier app to the new ones, by which the usages further down find their
  // leaves.
  const ids = new Map<string, number>();
  // Taken once before rows are added, then counted up by index.
  const firstLeaveId = nextId(data.userVacations);
  input.vacations.forEach(({ vid, name, type, totalAmount, receivedDate, expiryDate = null }, index) => {
    const id = firstLeaveId + index;
    data.userVacations.push({
      id,
      userId: user.id,
      name,
      type,
      totalAmount: nearestInt(totalAmount),
      receivedDate,
      expiryDate,
      isDeleted: false,
    });
    // If two leaves share a `vid`, both are stored, but usages go to the first.
    if (!ids.has(vid)) ids.set(vid, id);
  });
  const firstTripId = nextId(data.userSchedules);
  const usages = input.vacationSchedules.flatMap(({ name, startDate, endDate, vacationUsages }, index) => {
    // Keeps the stated end, which `periodOf` then prefers to the days drawn.
    const trip = { id: firstTripId + index, userId: user.id, name, startDate, endDate, isDeleted: false };
    data.userSchedules.push(trip);
    const drawn = new Map<number, number>();
    for (const { vid, amount } of vacationUsages) {
      // A usage of an unknown leave is dropped, while its trip stays.
      const leaveId = ids.get(vid);
      // The app counts only the first usage of a leave.
      if (leaveId !== undefined && !drawn.has(leaveId)) drawn.set(leaveId, nearestInt(amount));
    }
    return [...drawn].map(([userVacationId, amount]) => ({
      id: ++data.lastUsageId,
      userScheduleId: trip.id,
      userVacationId,
      amount,
    }));
  });
  // A new array, so that `groupUsages` does not answer from the groups of the old one.
  data.userVacationUsages = [...data.userVacationUsages, ...usages];
}

/** A leave that stays in the trip keeps its usage's id, by which the app's cache follows the change. */
function setUsages(data: Data, trip: UserScheduleRecord, rows: TripInput['vacationUsages']): void {
  // Must be read before the table is replaced below, as the kept ids come from here.
  const former = usagesOfTrip(data, trip);
  const usages = rows.map(({ vacationId, amount }) => ({
    // Ids are never used twice, or the cache would take a new usage for a dropped one.
    id: former.find(({ userVacationId }) => userVacationId === vacationId)?.id ?? ++data.lastUsageId,
    userScheduleId: trip.id,
    userVacationId: vacationId,
    amount,
  }));
  // Leaves dropped from the trip lose their usage here and so have those days again.
  data.userVacationUsages = [
    ...data.userVacationUsages.filter(({ userScheduleId }) => userScheduleId !== trip.id),
    ...usages,
  ];
}

/**
 * Removing the usages is what gives the days back, since no balance is stored. The trips
 * themselves stay, flagged, for a repeated deletion to find.
 */
function deleteTrips(data: Data, tripIds: Set<number>): void {
  for (const trip of data.userSchedules) if (tripIds.has(trip.id)) trip.isDeleted = true;
  data.userVacationUsages = data.userVacationUsages.filter((usage) => !tripIds.has(usage.userScheduleId));
}

export const leave = {
  Query: {
    // Without deleted ones: the trip form offers every leave of the list.
    getUserVacationList(_: unknown, __: unknown, context: Context) {
      const user = requireUser(context);
      return context.store.data.userVacations.filter((row) => row.userId === user.id && !row.isDeleted);
    },

    getUserVacation: (_: unknown, { vacationId }: { vacationId: number }, context: Context) =>
      requireOwn(context.store.data.userVacations, vacationId, context),

    getUserScheduleList(_: unknown, { vacationId }: { vacationId?: number | null }, context: Context) {
      const user = requireUser(context);
      const { data } = context.store;
      const own = data.userSchedules.filter((trip) => trip.userId === user.id && !trip.isDeleted);
      // Covers both null and a variable that was left out.
      if (vacationId == null) return own;
      return own.filter((trip) =>
        usagesOfTrip(data, trip).some(({ userVacationId }) => userVacationId === vacationId),
      );
    },

    getUserSchedule: (_: unknown, { scheduleId }: { scheduleId: number }, context: Context) =>
      requireOwn(context.store.data.userSchedules, scheduleId, context),
  },

  Mutation: {
    createUserVacation(
      _: unknown,
      { data: input }: { data: Input<'CreateUserVacationInput'> },
      context: Context,
    ) {
      const user = requireUser(context);
      const { userVacations } = context.store.data;
      const granted = { id: nextId(userVacations), userId: user.id, isDeleted: false, ...leaveFields(input) };
      userVacations.push(granted);
      return granted;
    },

    updateUserVacation(
      _: unknown,
      { data: input }: { data: Input<'UpdateUserVacationInput'> },
      context: Context,
    ) {
      const { data } = context.store;
      const granted = requireOwn(data.userVacations, input.vacationId, context);
      const fields = leaveFields(input);
      // Equality is allowed: with 2 days drawn, a total of 2 leaves 0.
      if (fields.totalAmount < daysOf(usagesOfLeave(data, granted))) {
        throw refusal('VACATION_AMOUNT_INVALID_ERROR', 'Trips draw more days than that.');
      }
      // Changes the stored record in place, and only after both checks have passed.
      return Object.assign(granted, fields);
    },

    deleteUserVacation(_: unknown, { vacationId }: { vacationId: number }, context: Context) {
      const { data } = context.store;
      const granted = findOwn(data.userVacations, vacationId, context);
      // Trips that drew no day from it go too, as they do on the screen.
      const tripIds = new Set(usagesOfLeave(data, granted).map(({ userScheduleId }) => userScheduleId));
      // The trip ids are collected before this call, which removes the usages that name them. On a
      // repeat there are none left, and the answer is the same.
      deleteTrips(data, tripIds);
      granted.isDeleted = true;
      return granted;
    },

    createUserSchedule(
      _: unknown,
      { data: input }: { data: Input<'CreateUserScheduleInput'> },
      context: Context,
    ) {
      const { data } = context.store;
      // Runs before anything is stored, so a refused trip leaves no trace.
      checkTrip(input, null, context);
      const trip = {
        id: nextId(data.userSchedules),
        userId: requireUser(context).id,
        name: input.name,
        startDate: input.startDate,
        endDate: null,
        isDeleted: false,
      };
      data.userSchedules.push(trip);
      setUsages(data, trip, input.vacationUsages);
      return trip;
    },

    updateUserSchedule(
      _: unknown,
      { data: input }: { data: Input<'UpdateUserScheduleInput'> },
      context: Context,
    ) {
      const { data } = context.store;
      const trip = requireOwn(data.userSchedules, input.scheduleId, context);
      checkTrip(input, trip, context);
      setUsages(data, trip, input.vacationUsages);
      // Clears the end that an imported trip may have stated: from now on it lasts as long as the
      // days that it draws.
      return Object.assign(trip, { name: input.name, startDate: input.startDate, endDate: null });
    },

    deleteUserSchedule(_: unknown, { scheduleId }: { scheduleId: number }, context: Context) {
      const { data } = context.store;
      const trip = findOwn(data.userSchedules, scheduleId, context);
      deleteTrips(data, new Set([trip.id]));
      return trip;
    },
  },

  UserSchedule: {
    // A deleted trip has no usages left, so unless its end is stated, it ends on its first day.
    endDate: (trip: UserScheduleRecord, _: unknown, { store }: Context) =>
      periodOf(trip, daysOf(usagesOfTrip(store.data, trip))).end,
    userVacationUsages: (trip: UserScheduleRecord, _: unknown, { store }: Context) =>
      usagesOfTrip(store.data, trip),
  },

  UserVacationUsage: {
    userVacation: ({ userVacationId }: UserVacationUsageRecord, _: unknown, { store }: Context) =>
      store.data.userVacations.find(({ id }) => id === userVacationId) ?? null,
  },

  UserVacation: {
    // Can fall below zero for imported leaves, whose trips were not checked: a total of 1 with 5
    // days drawn gives -4.
    amount: (granted: UserVacationRecord, _: unknown, { store }: Context) =>
      nearestInt(granted.totalAmount - daysOf(usagesOfLeave(store.data, granted))),
    userVacationUsages: (granted: UserVacationRecord, _: unknown, { store }: Context) =>
      usagesOfLeave(store.data, granted),
  },
};
