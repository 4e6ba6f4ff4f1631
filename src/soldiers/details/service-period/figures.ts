/*
 * Supplies two figures for the service period card: the leave left at a given moment, and how
 * dense the remaining service is with work.
 */
import { getRestVacationDays } from '@/leave/records/balances';
import { getRemainingWorkDay } from '@/soldiers/records/preview-items/figures';
import type { LeaveTripWithEnd } from '@/soldiers/records/preview-items/leave-trips';
import type { SoldierInstance } from '@/soldiers/records/soldier-context';

interface LeaveDays {
  /**
   * Borrowed from getRestVacationDays, so a change to its parameter is caught here by the type
   * check.
   */
  vacationData: Parameters<typeof getRestVacationDays>[0];
  nowDate: Date;
}

export const getRemainingVacationDay = ({ vacationData, nowDate }: LeaveDays) =>
  getRestVacationDays(vacationData, nowDate);

/** The share of days of work in the days of service left, as a whole percentage. */
export function getWorkDayDensity(soldier: SoldierInstance, trips: readonly LeaveTripWithEnd[]): number {
  const remainingServiceDay = soldier.remainingServiceDay();
  // Keeps the division away from zero, which would give NaN or Infinity. Otherwise 70 days of work
  // in 109 give 64.
  if (remainingServiceDay === 0) return 0;
  const workDays = getRemainingWorkDay(soldier, trips);
  return Math.round((workDays / remainingServiceDay) * 100);
}
