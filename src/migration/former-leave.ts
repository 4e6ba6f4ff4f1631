/*
 * Turns stored leave and trip records into the variables of the migration mutation. Each record is
 * checked against a schema first, then its dates are converted and its fields renamed. Trips have
 * to be read before leaves, because what is left of a leave is worked out from the trips that used
 * it. Both readers also return the original data beside the converted entries.
 */
import { z } from 'zod';

import { V3_VACATION_KEY, V3_VACATION_SCHEDULE_KEY } from '@/frame/migration/former-keys';
import { VacationTypeOptions } from '@/service-calendar/leave';

import { dateTextSchema, readKoreaWallClock } from './former-dates';
import { checkFormerRecord, limitToInt, readFormerRecords } from './former-records';
import type { VacationScheduleVariableData, VacationVariableData } from './migrate-mutation';

const vacationScheduleSchema = z.object({
  id: z.string(),
  name: z.string(),
  startDate: dateTextSchema,
  endDate: dateTextSchema,
  vacationUsages: z.array(z.object({ vacationId: z.string(), amount: z.number().transform(limitToInt) })),
});

// Optional fields may be absent, but not null.
const vacationSchema = z.object({
  id: z.string(),
  name: z.string().optional(),
  type: z.string(),
  receivedDate: dateTextSchema,
  expiryDate: dateTextSchema.optional(),
  totalAmount: z.number().transform(limitToInt),
});

/**
 * The label must match exactly; an unknown one gives undefined, which getVacationVariableData
 * turns into an error.
 */
export const getVacationTypeByLabel = (text: string) =>
  VacationTypeOptions.find(({ label }) => label === text)?.value;

export function getVacationScheduleVariableData(record: unknown): VacationScheduleVariableData {
  const trip = checkFormerRecord(vacationScheduleSchema, record, 'getVacationScheduleVariableData');
  return {
    vsid: trip.id,
    name: trip.name,
    startDate: readKoreaWallClock(trip.startDate),
    endDate: readKoreaWallClock(trip.endDate),
    vacationUsages: trip.vacationUsages.map(({ vacationId, amount }) => ({ vid: vacationId, amount })),
  };
}

/**
 * Expects trips that are already converted, since it looks for vid and not for vacationId.
 */
export function getVacationVariableData(
  record: unknown,
  vacationSchedules: readonly VacationScheduleVariableData[],
): VacationVariableData {
  const leave = checkFormerRecord(vacationSchema, record, 'getVacationVariableData');
  const type = getVacationTypeByLabel(leave.type);
  if (!type) throw new Error(`Unknown type of leave: ${leave.type}`);
  // Adds up what the trips took from this leave, with 0 for a trip that didn't use it. find takes
  // one usage per trip, the first with this id.
  const used = vacationSchedules.reduce(
    (days, { vacationUsages }) => days + (vacationUsages.find(({ vid }) => vid === leave.id)?.amount ?? 0),
    0,
  );
  // A leave of 10 with trips that used 3 and 2 gets the amount 5, while totalAmount stays 10. A
  // leave without a name goes by its type's label, and a missing expiry date is sent as null.
  return {
    vid: leave.id,
    name: leave.name ?? leave.type,
    type,
    receivedDate: readKoreaWallClock(leave.receivedDate),
    totalAmount: leave.totalAmount,
    expiryDate: leave.expiryDate === undefined ? null : readKoreaWallClock(leave.expiryDate),
    amount: limitToInt(leave.totalAmount - used),
  };
}

export async function getVacationScheduleVariableDataArray() {
  const { entries, originalData } = await readFormerRecords(
    V3_VACATION_SCHEDULE_KEY,
    getVacationScheduleVariableData,
  );
  return { vacationScheduleVariableDataArray: entries, originalData };
}

/**
 * Pass the array from getVacationScheduleVariableDataArray: with an empty one, each leave would
 * count as unused.
 */
export async function getVacationVariableDataArray(
  vacationSchedules: readonly VacationScheduleVariableData[],
) {
  const { entries, originalData } = await readFormerRecords(V3_VACATION_KEY, (record) =>
    getVacationVariableData(record, vacationSchedules),
  );
  return { vacationVariableDataArray: entries, originalData };
}
