import type { ResultOf } from '@/frame/data/graphql';
import type { vacationAddFieldListItemFragment } from '@/leave/records/leave-fragments';
import type { vacationAddFieldInEditFragment } from '@/leave/records/trip-fragments';
import { checkExpired } from '@/service-calendar/leave';

type Leave = ResultOf<typeof vacationAddFieldListItemFragment>;
export type EditedTrip = ResultOf<typeof vacationAddFieldInEditFragment>;

/** Whether a new trip can draw from a leave. One just deleted stands in the list until the next answer. */
export const isUsable = ({
  amount,
  expiryDate,
  isDeleted,
}: Pick<Leave, 'amount' | 'expiryDate' | 'isDeleted'>) =>
  !isDeleted && amount !== 0 && !checkExpired(expiryDate);

/**
 * The leaves to choose from, each with the days that the trip can draw. Those of the trip that is being changed come
 * first, whatever is left of them: its own days can be drawn again.
 */
export function getOfferedLeaves(leaves: readonly Leave[], trip?: EditedTrip): Leave[] {
  const drawn = (trip?.userVacationUsages ?? []).flatMap(({ amount, userVacation }) =>
    userVacation ? [{ ...userVacation, amount: amount + userVacation.amount }] : [],
  );
  const others = leaves.filter((leave) => isUsable(leave) && drawn.every(({ id }) => id !== leave.id));
  return [...drawn, ...others];
}
