import { checkExpired, VacationType } from '@/service-calendar/leave';
import { getRemainingWorkDay } from '@/soldiers/records/preview-items/figures';
import type { LeaveTripWithEnd } from '@/soldiers/records/preview-items/leave-trips';
import type { SoldierInstance } from '@/soldiers/records/soldier-context';

interface GrantedLeave {
  type: string;
  expiryDate: string | null;
  totalAmount: number;
  userVacationUsages: readonly { amount: number }[];
}

/** Days of leave that no trip has drawn yet. Passes, outings and what has expired don't count. */
export function getRemainingVacationDay(options: { vacationData: readonly GrantedLeave[]; nowDate: Date }) {
  const { vacationData, nowDate } = options;
  return vacationData
    .filter(({ type }) => type !== VacationType.PASS && type !== VacationType.OUTING)
    .filter(({ expiryDate }) => !checkExpired(expiryDate, nowDate))
    .flatMap(({ totalAmount, userVacationUsages }) => [
      totalAmount,
      ...userVacationUsages.map(({ amount }) => -amount),
    ])
    .reduce((sum, days) => sum + days, 0);
}

/** The share of days of work in the days of service left, as a whole percentage. */
export function getWorkDayDensity(soldier: SoldierInstance, trips: readonly LeaveTripWithEnd[]): number {
  const remainingServiceDay = soldier.remainingServiceDay();
  if (remainingServiceDay === 0) return 0;
  const workDays = getRemainingWorkDay(soldier, trips);
  return Math.round((workDays / remainingServiceDay) * 100);
}
