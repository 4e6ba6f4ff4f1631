import { requireUser, type Context } from '../context';
import type { Data } from '../store';

import type { UserScheduleRecord, UserVacationRecord, UserVacationUsageRecord } from './records';

const DAY = 24 * 3_600_000;

const usagesOfTrip = (data: Data, { id }: UserScheduleRecord) =>
  data.userVacationUsages.filter(({ userScheduleId }) => userScheduleId === id);

const usagesOfLeave = (data: Data, { id }: UserVacationRecord) =>
  data.userVacationUsages.filter(({ userVacationId }) => userVacationId === id);

const daysOf = (usages: UserVacationUsageRecord[]) => usages.reduce((days, { amount }) => days + amount, 0);

export const leave = {
  Query: {
    getUserScheduleList(_: unknown, { vacationId }: { vacationId?: number | null }, context: Context) {
      const user = requireUser(context);
      const { data } = context.store;
      const own = data.userSchedules.filter(({ userId }) => userId === user.id);
      if (vacationId == null) return own;
      return own.filter(
        (trip) =>
          !trip.isDeleted &&
          usagesOfTrip(data, trip).some(({ userVacationId }) => userVacationId === vacationId),
      );
    },
  },

  UserSchedule: {
    endDate(trip: UserScheduleRecord, _: unknown, { store }: Context) {
      const days = Math.max(1, daysOf(usagesOfTrip(store.data, trip)));
      return new Date(Date.parse(trip.startDate) + (days - 1) * DAY).toISOString();
    },
    userVacationUsages: (trip: UserScheduleRecord, _: unknown, { store }: Context) =>
      usagesOfTrip(store.data, trip),
  },

  UserVacationUsage: {
    userVacation: ({ userVacationId }: UserVacationUsageRecord, _: unknown, { store }: Context) =>
      store.data.userVacations.find(({ id }) => id === userVacationId) ?? null,
  },

  UserVacation: {
    amount: (granted: UserVacationRecord, _: unknown, { store }: Context) =>
      granted.totalAmount - daysOf(usagesOfLeave(store.data, granted)),
    userVacationUsages: (granted: UserVacationRecord, _: unknown, { store }: Context) =>
      usagesOfLeave(store.data, granted),
  },
};
