/*
 * Builds the leave that named accounts start with: what each was granted, what each has planned,
 * and the usages that link the two. The inner grant and plan functions share one data object and
 * are handed to the two helpers below, so ids keep counting up through all of them. A grant has to
 * exist before a plan can draw on it, which is why grants are kept in constants. Most dates are
 * counted from today, so the mixture of past and future plans stays the same whenever the seeds
 * are laid.
 */
import type { People } from '../accounts/people';
import type { UserRecord } from '../accounts/records';
import { koreaDay, koreaMidnight } from '../clock';

import type { LeaveData, UserVacationRecord } from './records';

type SeedLeave = Pick<UserVacationRecord, 'name' | 'type' | 'totalAmount'> & Partial<UserVacationRecord>;

/** A day counted from today, or a fixed date. */
const dayOf = (day: number | string) =>
  typeof day === 'number' ? koreaDay({ days: day }) : koreaMidnight(day);

export function seedLeave(people: People): LeaveData {
  const data: LeaveData = { userVacations: [], userSchedules: [], userVacationUsages: [], lastUsageId: 0 };

  // The seed is spread last, so it overrides the defaults: a grant without dates was received six
  // months ago and does not expire.
  function grant(user: UserRecord, seed: SeedLeave): UserVacationRecord {
    const granted = {
      id: data.userVacations.length + 1,
      userId: user.id,
      receivedDate: koreaDay({ months: -6 }),
      expiryDate: null,
      isDeleted: false,
      ...seed,
    };
    data.userVacations.push(granted);
    return granted;
  }

  function plan(name: string, start: number | string, ...drawn: [UserVacationRecord, number][]): void {
    const id = data.userSchedules.length + 1;
    // The schedule belongs to the owner of the first grant drawn, so all grants passed to one plan
    // must be the same user's. With nothing drawn the owner is 0.
    const userId = drawn[0]?.[0].userId ?? 0;
    data.userSchedules.push({ id, userId, name, startDate: dayOf(start), endDate: null, isDeleted: false });
    // One usage per grant: drawing 3 from one and 2 from another gives a single schedule with two
    // usages.
    for (const [{ id: userVacationId }, amount] of drawn) {
      data.userVacationUsages.push({ id: ++data.lastUsageId, userScheduleId: id, userVacationId, amount });
    }
  }

  const soldier = people.get('soldier');
  const annual = grant(soldier, { name: '1차 정기휴가', type: 'ANNUAL_LEAVE', totalAmount: 12 });
  const pass = grant(soldier, { name: '분기 외박', type: 'PASS', totalAmount: 2 });
  grant(soldier, {
    name: '사격 만발 포상',
    type: 'REWARD_LEAVE',
    totalAmount: 3,
    receivedDate: dayOf(-12),
    expiryDate: dayOf(75),
  });
  // Past and planned leave draw 4 and 5 of the 12 days, which leaves 3.
  plan('첫 휴가', -60, [annual, 4]);
  plan('가족 여행', 24, [annual, 5]);
  plan('주말 외박', 45, [pass, 2]);
  for (const name of [
    'partner',
    'family',
    'fan',
    'noncom',
    'officer',
    'other',
    'suspended',
    'banned',
    'apple',
  ]) {
    const leave = grant(people.get(name), { name: '연가', type: 'ANNUAL_LEAVE', totalAmount: 15 });
    plan('지난 휴가', -40, [leave, 3]);
    plan('다음 휴가', 18, [leave, 4]);
  }

  seedFixedLeave(people.get('minjun'), grant, plan);
  seedPlanners(people, grant, plan);
  return data;
}

type Grant = (user: UserRecord, seed: SeedLeave) => UserVacationRecord;
type Plan = (name: string, start: number | string, ...drawn: [UserVacationRecord, number][]) => void;

/** Leave of the summer of 2025, beside a term of service with fixed dates. */
function seedFixedLeave(user: UserRecord, grant: Grant, plan: Plan): void {
  // The rest comes last, so a caller can add an expiry date or mark the grant as deleted.
  const add = (name: string, type: UserVacationRecord['type'], totalAmount: number, rest = {}) =>
    grant(user, { name, type, totalAmount, receivedDate: koreaMidnight('2025-01-02'), ...rest });
  const annual = add('연가', 'ANNUAL_LEAVE', 24);
  const reward = add('포상휴가', 'REWARD_LEAVE', 3);
  add('위로휴가', 'CONSOLATION_LEAVE', 4);
  add('보상휴가', 'COMPENSATORY_LEAVE', 2, { expiryDate: koreaMidnight('2025-06-30') });
  const pass = add('외박', 'PASS', 2);
  const outing = add('외출', 'OUTING', 1);
  add('청원휴가', 'PETITION_LEAVE', 5, { isDeleted: true });
  plan('여름 휴가', '2025-07-07', [reward, 3]);
  plan('평일 외출', '2025-08-23', [outing, 1]);
  plan('주말 외박', '2025-08-30', [pass, 2]);
  plan('가을 휴가', '2025-09-08', [annual, 5]);
}

/** People at each stage of planning: in the middle of it, done with service, without any, and with all drawn. */
function seedPlanners(people: People, grant: Grant, plan: Plan): void {
  const service = { name: '한결', startDate: dayOf(-200), endDate: dayOf(100) };
  const full = people.add('leave-full', 1, [
    {
      ...service,
      clsPromotionDates0: dayOf(-100),
      clsPromotionDates1: dayOf(3),
      clsPromotionDates2: dayOf(60),
    },
  ]);
  people.add('leave-past', 1, [
    { name: '한솔', startDate: dayOf('2024-05-13'), endDate: dayOf('2025-11-12') },
  ]);
  people.add('leave-none', 2);
  const spent = people.add('leave-spent', 1, [service]);
  people.add('leave-fan', 4);

  // Expiry is compared with null because 0 is a real value, meaning today, and a plain truth test
  // would turn it into no expiry.
  const add = (
    name: string,
    type: UserVacationRecord['type'],
    totalAmount: number,
    received: number,
    expiry: number | null,
  ) =>
    grant(full, {
      name,
      type,
      totalAmount,
      receivedDate: dayOf(received),
      expiryDate: expiry === null ? null : dayOf(expiry),
    });
  const annual = add('연가', 'ANNUAL_LEAVE', 24, -200, null);
  const reward = add('체력왕 포상', 'REWARD_LEAVE', 3, -30, 20);
  add('체육대회 포상', 'REWARD_LEAVE', 2, -60, -1);
  add('주말 외박', 'PASS', 2, -5, 0);
  add('평일 외출', 'OUTING', 1, -5, null);
  // Expired ten days ago with 2 of 5 drawn, so 3 were left over.
  const consolation = add('위로휴가', 'CONSOLATION_LEAVE', 5, -60, -10);
  plan('첫 연가', -100, [annual, 4]);
  plan('짧은 휴식', -40, [consolation, 2]);
  // Draws on two grants at once, and starts before the reward expires on day 20.
  plan('가족 여행', 10, [annual, 3], [reward, 2]);

  const last = grant(spent, {
    name: '연가',
    type: 'ANNUAL_LEAVE',
    totalAmount: 2,
    receivedDate: dayOf(-200),
  });
  // Takes 2 of 2, so nothing is left.
  plan('다 쓴 연가', -20, [last, 2]);
}
