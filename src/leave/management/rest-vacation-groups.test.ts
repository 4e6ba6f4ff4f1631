/*
 * Pins down how leaves are grouped and sorted for the management tab, with a fixed day as now, so
 * the results do not hang on the clock.
 */
import { startOnDevice } from '@/service-calendar/day-keys';
import type { VacationType } from '@/service-calendar/leave';

import { getRestVacationGroups } from './rest-vacation-groups';

const now = startOnDevice('2025-03-10');
/**
 * A null expiry stays null and stands for a leave that never expires. The ids are all the same, so
 * the tests tell leaves apart by name.
 */
const leave = (name: string, amount: number, expiry: string | null, type: VacationType = 'ANNUAL_LEAVE') => ({
  id: 1,
  name,
  amount,
  type,
  expiryDate: expiry && startOnDevice(expiry).toISOString(),
  isDeleted: false,
});

test('the leaves of a type stand in the order in which they should be used', () => {
  const [group] = getRestVacationGroups(
    [
      leave('long gone', 1, '2025-01-02'),
      leave('never, few', 2, null),
      leave('just gone', 1, '2025-03-09'),
      leave('just gone, more', 2, '2025-03-09'),
      leave('later', 4, '2025-03-20'),
      leave('today', 1, '2025-03-10'),
      leave('never, many', 9, null),
      leave('later, more', 5, '2025-03-20'),
    ],
    now,
  );
  // Within one expiry day the larger amount comes first, among the expired too.
  expect(group?.vacationList.map(({ name }) => name)).toEqual([
    'today',
    'later, more',
    'later',
    'never, many',
    'never, few',
    'just gone, more',
    'just gone',
    'long gone',
  ]);
  // 1 + 5 + 4 + 9 + 2; the three expired leaves stay in the list but add nothing.
  expect(group?.restDays).toBe(21);
});

test('each type that has leaves is a group, in the order of the types', () => {
  const groups = getRestVacationGroups(
    [
      leave('기타', 1, null, 'ETC'),
      leave('외출', 1, null, 'OUTING'),
      { ...leave('병가', 1, null, 'SICK_LEAVE'), isDeleted: true },
      leave('외박', 2, '2025-03-09', 'PASS'),
    ],
    now,
  );
  // The pass expired the day before, so its group stays with 0 days, while the deleted sick leave
  // makes no group.
  expect(groups.map(({ vacationType, restDays }) => `${vacationType} ${restDays}`)).toEqual([
    'PASS 0',
    'OUTING 1',
    'ETC 1',
  ]);
});
