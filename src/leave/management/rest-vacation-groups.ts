import type { ResultOf } from '@/frame/data/graphql';
import type { restVacationSortFragment } from '@/leave/records/leave-fragments';
import { dayOnDevice } from '@/service-calendar/day-keys';
import { checkExpired, type VacationType, VacationTypeValues } from '@/service-calendar/leave';

type SortedLeave = ResultOf<typeof restVacationSortFragment>;

const NEVER = '9999-12-31';

/** First those that expire soon, then those that never do, last those that have expired. */
export function restVacationSort(a: SortedLeave, b: SortedLeave, now: Date): number {
  const isExpired = checkExpired(a.expiryDate, now);
  if (isExpired !== checkExpired(b.expiryDate, now)) return isExpired ? 1 : -1;
  const [dayOfA, dayOfB] = [a, b].map(({ expiryDate }) => (expiryDate ? dayOnDevice(expiryDate) : NEVER));
  if (dayOfA === dayOfB) return b.amount - a.amount;
  // What expired last stands above what is long gone.
  return dayOfA! < dayOfB! !== isExpired ? -1 : 1;
}

/** The leaves of each type that there are any of, with the days that can still be drawn. */
export function getRestVacationGroups<Leave extends SortedLeave & { type: VacationType; isDeleted: boolean }>(
  leaves: readonly Leave[],
  now: Date,
) {
  const groups = VacationTypeValues.map((vacationType) => {
    const vacationList = leaves
      .filter(({ type, isDeleted }) => !isDeleted && type === vacationType)
      .sort((a, b) => restVacationSort(a, b, now));
    const restDays = vacationList
      .filter(({ expiryDate }) => !checkExpired(expiryDate, now))
      .reduce((total, { amount }) => total + amount, 0);
    return { vacationType, vacationList, restDays };
  });
  return groups.filter(({ vacationList }) => vacationList.length > 0);
}
