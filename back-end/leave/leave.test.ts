/** @jest-environment node */
import { graphql } from '../../src/frame/data/graphql';
import { koreaDay } from '../clock';
import { startTestBackEnd } from '../testing';

jest.setTimeout(60_000);

const { ask, signIn } = startTestBackEnd();

const LEAVES = graphql(`
  query Leaves {
    getUserVacationList {
      id
      name
      totalAmount
      amount
      expiryDate
      userVacationUsages {
        id
        userScheduleId
      }
    }
  }
`);
const TRIPS = graphql(`
  query Trips($leave: Int) {
    getUserScheduleList(vacationId: $leave) {
      id
      name
      startDate
      endDate
    }
  }
`);
const CREATE = graphql(`
  mutation Create($data: CreateUserScheduleInput!) {
    createUserSchedule(data: $data) {
      id
      endDate
      userVacationUsages {
        id
        amount
        userVacationId
        userVacation {
          amount
        }
      }
    }
  }
`);
const UPDATE = graphql(`
  mutation Update($data: UpdateUserScheduleInput!) {
    updateUserSchedule(data: $data) {
      userVacationUsages {
        id
        userVacationId
      }
    }
  }
`);
const CHANGE_LEAVE = graphql(`
  mutation ChangeLeave($data: UpdateUserVacationInput!) {
    updateUserVacation(data: $data) {
      amount
      expiryDate
    }
  }
`);

/**
 * Dates are counted from today in Korea, so the cases hold on whatever day they run.
 */
const day = (days: number) => koreaDay({ days });

/** The account in the middle of its planning, with its leaves by name. */
async function enter() {
  const { accessToken } = await signIn('leave-full');
  // Asks the back end afresh on each call, so that a test can compare the leaves before and after
  // a change.
  const leaves = async () => {
    const list = (await ask(LEAVES, accessToken)).data?.getUserVacationList ?? [];
    return Object.fromEntries(list.map((leave) => [leave.name, leave]));
  };
  // Without a leave the variable is left out, and the query lists the trips of all leaves.
  const trips = async (leave?: number) =>
    (await ask(TRIPS, accessToken, { leave })).data?.getUserScheduleList.map(({ name }) => name);
  // Read once on entering: `id` still knows a leave by name after the test has deleted it.
  const first = await leaves();
  const id = (name: string) => first[name]?.id ?? 0;
  // States no end: the back end has to work it out from the days in the rows.
  const trip = (start: number, ...rows: [name: string, amount: number][]) => ({
    name: '새 일정',
    type: 'MILITARY_VACATION' as const,
    startDate: day(start),
    vacationUsages: rows.map(([name, amount]) => ({ vacationId: id(name), amount })),
  });
  return { accessToken, leaves, trips, id, trip };
}

it('keeps a trip as long as the days that it draws, rows without days included', async () => {
  const { accessToken, leaves, trip } = await enter();
  // Three days from day 30 end on day 32. The row with 0 days adds nothing to the length but is
  // still stored as a usage, in its place.
  const data = trip(30, ['체력왕 포상', 0], ['연가', 3]);
  const created = (await ask(CREATE, accessToken, { data })).data?.createUserSchedule;
  expect(created).toMatchObject({
    endDate: day(32),
    userVacationUsages: [{ amount: 0 }, { amount: 3, userVacation: { amount: 14 } }],
  });
  // The account starts with 17 days of 연가 left, and 17 - 3 = 14.
  expect((await leaves())['연가']?.amount).toBe(14);
});

// Each row gives the first day counted from today, the days drawn by leave, and the code of the
// refusal, where undefined means that the trip is accepted. Every case counts on the account's
// starting state: 17 days are expected to be left although earlier cases drew some. Most cases
// come in pairs on both sides of a limit. 평일 외출 was received five days ago, so -5 passes and -6
// fails. 주말 외박 expires today, so one day from today fits and a second does not.
it.each<[string, number, [string, number][], string | undefined]>([
  ['the first day after another trip', 15, [['연가', 1]], undefined],
  ['the last day of another trip', 14, [['연가', 1]], 'VACATION_DURATION_INVALID_ERROR'],
  ['days around another trip', 9, [['연가', 7]], 'VACATION_DURATION_INVALID_ERROR'],
  ['the day of receipt', -5, [['평일 외출', 1]], undefined],
  ['the day before receipt', -6, [['평일 외출', 1]], 'VACATION_NOT_RECEIVED_ERROR'],
  [
    'a row without days from a leave not yet received',
    -6,
    [
      ['평일 외출', 0],
      ['연가', 1],
    ],
    undefined,
  ],
  ['the last day of validity', 0, [['주말 외박', 1]], undefined],
  ['a day after expiry', 0, [['주말 외박', 2]], 'VACATION_EXPIRED_ERROR'],
  ['all days that are left', 30, [['연가', 17]], undefined],
  ['more days than are left', 30, [['연가', 18]], 'VACATION_AMOUNT_INVALID_ERROR'],
  ['no days', 30, [['연가', 0]], 'INVALID_INPUT_ERROR'],
])('judges a trip on %s', async (_, start, rows, code) => {
  const { accessToken, trip } = await enter();
  expect((await ask(CREATE, accessToken, { data: trip(start, ...rows) })).code).toBe(code);
});

it('changes a trip as if its former days had been given back', async () => {
  const { accessToken, leaves, id, trip } = await enter();
  const all = (await ask(TRIPS, accessToken)).data?.getUserScheduleList;
  // An id of 0 stands in when the trip is not found, and the update then fails instead of the
  // lookup.
  const scheduleId = all?.find(({ name }) => name === '가족 여행')?.id ?? 0;
  const former = (await leaves())['연가']?.userVacationUsages.find(
    (usage) => usage.userScheduleId === scheduleId,
  );
  // Passes only if the trip itself is left out of the count: 17 days are left and it drew 3, which
  // makes the 20 asked for. Its new days, 11 to 31, may also overlap its old ones.
  const data = { ...trip(11, ['평일 외출', 1], ['연가', 20]), scheduleId };
  const usages = (await ask(UPDATE, accessToken, { data })).data?.updateUserSchedule.userVacationUsages;
  // Usages come back in the order of the input's rows.
  expect(usages?.map(({ userVacationId }) => userVacationId)).toEqual([id('평일 외출'), id('연가')]);
  // 연가 was in the trip before, so its usage keeps its id.
  expect(usages?.[1]?.id).toBe(former?.id);
  // 체력왕 포상 is no longer in the trip and has its full 3 days again.
  expect(await leaves()).toMatchObject({ 연가: { amount: 0 }, '체력왕 포상': { amount: 3 } });
});

it('deletes the trips of a deleted leave and gives their other days back', async () => {
  const { accessToken, leaves, trips, id } = await enter();
  // The one trip that draws on this leave also draws 3 days of 연가, which is why 17 becomes 20
  // below.
  expect(await trips(id('체력왕 포상'))).toEqual(['가족 여행']);
  const remove = `mutation { deleteUserVacation(vacationId: ${id('체력왕 포상')}) { id isDeleted } }`;
  const first = await ask(remove, accessToken);
  expect(first.data).toEqual({ deleteUserVacation: { id: id('체력왕 포상'), isDeleted: true } });
  // A repeated deletion gets the same answer, not a refusal, in case the first answer was lost.
  expect(await ask(remove, accessToken)).toEqual(first);
  expect(await trips()).toEqual(['첫 연가', '짧은 휴식']);
  expect((await leaves())['연가']?.amount).toBe(20);
  expect(await leaves()).not.toHaveProperty('체력왕 포상');
});

it('clears an expiry that is left out, and grants no fewer days than are drawn', async () => {
  const { accessToken, id } = await enter();
  // Has no `expiryDate` on purpose. The 2 days are just what 가족 여행 draws, so 0 are left, and a
  // total of 1 is refused.
  const data = {
    vacationId: id('체력왕 포상'),
    name: '체력왕 포상',
    type: 'REWARD_LEAVE' as const,
    totalAmount: 2,
    receivedDate: day(-30),
  };
  const changed = await ask(CHANGE_LEAVE, accessToken, { data });
  expect(changed.data?.updateUserVacation).toEqual({ amount: 0, expiryDate: null });
  const fewer = await ask(CHANGE_LEAVE, accessToken, { data: { ...data, totalAmount: 1 } });
  expect(fewer.code).toBe('VACATION_AMOUNT_INVALID_ERROR');
});

// The ids belong to the first account and the token to the second. The refusal is the one for a
// record that does not exist, so it does not tell that the leave is there.
it("keeps one user's leave from another", async () => {
  const { id, trip } = await enter();
  const { accessToken } = await signIn('leave-spent');
  const leaveId = id('연가');
  for (const query of [
    `{ getUserVacation(vacationId: ${leaveId}) { id } }`,
    `mutation { deleteUserVacation(vacationId: ${leaveId}) { id } }`,
  ]) {
    expect((await ask(query, accessToken)).code).toBe('NOT_FOUND_ERROR');
  }
  expect((await ask(CREATE, accessToken, { data: trip(40, ['연가', 1]) })).code).toBe('NOT_FOUND_ERROR');
});
