/*
 * Checks which leaves getOfferedLeaves offers, with how many days and in which order. Expiry dates
 * are set relative to today, so the results don't depend on the day of the run.
 */
import { dayOnDevice, plusDays, startOnDevice } from '@/service-calendar/day-keys';

import { getOfferedLeaves } from './offered-leaves';

const today = dayOnDevice(Date.now());
/**
 * 0 expires today, -1 expired yesterday, and without a number the leave never expires.
 */
const leave = (id: number, amount: number, daysToExpiry?: number) => ({
  id,
  name: `${id}`,
  isDeleted: false,
  amount,
  expiryDate: daysToExpiry === undefined ? null : startOnDevice(plusDays(today, daysToExpiry)).toISOString(),
});
/**
 * Only 1 and 3 are usable: 3 still counts on its last day.
 */
const leaves = [
  leave(1, 5),
  leave(2, 0),
  leave(3, 2, 0),
  leave(4, 2, -1),
  { ...leave(5, 9), isDeleted: true },
];
const offered = (trip?: Parameters<typeof getOfferedLeaves>[1]) =>
  getOfferedLeaves(leaves, trip).map(({ id, amount }) => [id, amount]);

test('a new trip draws from what is left and has not expired', () => {
  expect(offered()).toEqual([
    [1, 5],
    [3, 2],
  ]);
});

test('a trip that is being changed can draw its own days again', () => {
  const usage = (userVacation: ReturnType<typeof leave> | null, amount: number) => ({
    id: amount,
    userVacationId: userVacation?.id ?? 9,
    amount,
    userVacation,
  });
  // Leave 4 has expired but is offered with 1 + 2 = 3 days, the usage without a leave drops out,
  // and leave 1 appears once, with 5 + 1 = 6.
  const usages = [usage(leave(4, 1, -1), 2), usage(null, 3), usage(leave(1, 5), 1)];
  expect(offered({ id: 1, userVacationUsages: usages })).toEqual([
    [4, 3],
    [1, 6],
    [3, 2],
  ]);
});
