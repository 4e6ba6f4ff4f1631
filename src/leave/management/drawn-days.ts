import type { ResultOf } from '@/frame/data/graphql';
import { isCountedType } from '@/leave/records/balances';
import type { pastUsedVacationListItemInVacationManagementFragment } from '@/leave/records/trip-fragments';
import { isPlanned } from '@/leave/records/trips';

type Trip = ResultOf<typeof pastUsedVacationListItemInVacationManagementFragment>;

/** The days of leave that trips draw: those that have begun, and those that are still plans. */
export function getDrawnDays(trips: readonly Trip[], today: string) {
  const days = { used: 0, planned: 0 };
  for (const trip of trips) {
    if (trip.isDeleted) continue;
    for (const { amount, userVacation } of trip.userVacationUsages) {
      if (isCountedType(userVacation?.type)) days[isPlanned(trip, today) ? 'planned' : 'used'] += amount;
    }
  }
  return days;
}
