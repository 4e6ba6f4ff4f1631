/** @jest-environment node */
import { startTestBackEnd } from './testing';

// Jest's default of five seconds is short for requests with megabytes of text and thousands of
// rows.
jest.setTimeout(60_000);

const { ask, send, signIn } = startTestBackEnd();

/**
 * The amount goes into the query as a literal, so 2 ** 31 - 1, the largest GraphQL Int, passes as
 * a number and has to be refused as a count of days.
 */
const leave = (days: number, received: string) =>
  `mutation { createUserVacation(data: { name: "연가", type: ANNUAL_LEAVE, totalAmount: ${days}, receivedDate: "${received}" }) { id } }`;
/**
 * `$id` has no braces, so it stays in the text as it is. The test puts the id of a real leave
 * there once it has signed in.
 */
const trip = (days: number, start: string) =>
  `mutation { createUserSchedule(data: { name: "여행", type: MILITARY_VACATION, startDate: "${start}", vacationUsages: [{ vacationId: $id, amount: ${days} }] }) { endDate } }`;
const cheer = (content: string) =>
  `mutation { createCheerMessage(data: { celebrityId: 1, title: "", content: "${content}", date: "${DAY}" }) { id } }`;
/**
 * Midnight of 10 March 2025 in Korea. The helpers above read it only when they are called, which
 * is after this line has run.
 */
const DAY = '2025-03-09T15:00:00.000Z';

// Each row is a whole query. The far year is one day short of the last instant a JavaScript Date
// can hold, and 15:00 UTC on the last day of 9999 is already the year 10000 in Korea. The long
// texts have about 1.67 million letters of three bytes each, some 5 MB.
it.each([
  ['a leave of endless days', leave(2 ** 31 - 1, DAY)],
  ['a leave in a far year', leave(1, '+275760-09-12T00:00:00.000Z')],
  ['a trip of endless days', trip(2 ** 31 - 1, DAY)],
  ['a trip at the end of the calendar', trip(2, '9999-12-31T15:00:00.000Z')],
  ['a trip before the calendar', trip(1, '0000-01-01T00:00:00.000Z')],
  ['an empty cheer message', cheer(' ')],
  ['an endless cheer message', cheer('가'.repeat(5_000_000 / 3))],
  [
    'an endless reply',
    `mutation { createReply(data: { postId: 802, content: "${'가'.repeat(5_000_000 / 3)}" }) { id } }`,
  ],
  [
    'endless random benefits',
    '{ getBenefitSlotList(data: { benefitCount: 1, partnerBenefitCount: 1, randomBenefitCount: 2000000000 }) { id } }',
  ],
  ['a number beyond 32 bits', '{ getSoldier(soldierId: 2147483648) { id } }'],
  ['a type under another name', '{ getSoldierList { other: __typename } }'],
  [
    'lists nested in lists',
    `{ benefitCategoryList ${'{ benefits { benefitCategory '.repeat(6)}{ id }${' } }'.repeat(6)} }`,
  ],
])('refuses %s in words of its own', async (_, query) => {
  const { accessToken } = await signIn('leave-full');
  const own = '{ getUserVacationList { id } }';
  const list = (await ask<{ getUserVacationList: { id: number }[] }>(own, accessToken)).data;
  const id = String(list?.getUserVacationList[0]?.id);
  // Queries without the placeholder pass through replace unchanged. The code is what counts: a
  // crash or a plain GraphQL error would not carry it.
  expect((await ask(query.replace('$id', id), accessToken)).code).toBe('INVALID_INPUT_ERROR');
});

// 2147483648 is one more than a GraphQL Int can hold. The other two rows exceed the depth and the
// number of values that checkInput allows.
it.each([
  ['a number beyond 32 bits', '2147483648'],
  ['lists 20,000 deep', '['.repeat(20_000) + ']'.repeat(20_000)],
  ['an endless list', `[${'1,'.repeat(1_000_000)}1]`],
])('refuses %s as a variable', async (_, id) => {
  const query = 'query ($id: Int!) { getSoldier(soldierId: $id) { id } }';
  // Put together as text, so that the deep and the long list reach the server exactly as written
  // above.
  const body = `{ "query": "${query}", "variables": { "id": ${id} } }`;
  const reply = await send('POST', '/graphql', body, { 'content-type': 'application/json' });
  // The refusal is told in the body, while the HTTP status stays that of an ordinary answer.
  expect(reply.status).toBe(200);
  expect(JSON.parse(reply.body.toString())).toMatchObject({
    errors: [{ extensions: { code: 'INVALID_INPUT_ERROR' } }],
  });
});

it('takes over and lists thousands of trips, but ends an answer that multiplies them', async () => {
  const { accessToken } = await signIn('newcomer');
  const dates = { startDate: DAY, endDate: DAY };
  // By checkInput's count one trip comes to about 9.55: two objects, a list and an amount make 4,
  // and the five texts 5.55, as each adds a hundredth per character. So 5000 trips make about
  // 47,750, just under the limit of 50,000, and 10,000 make about 95,500.
  const trips = (count: number) => ({
    data: {
      soldiers: [],
      allergyCodes: [],
      deliciousMenuKeywords: [],
      vacations: [
        { vid: 'a', name: '연가', type: 'ANNUAL_LEAVE', receivedDate: DAY, totalAmount: 9, amount: 9 },
      ],
      vacationSchedules: Array.from({ length: count }, (_, index) => ({
        ...dates,
        vsid: String(index),
        name: '여행',
        vacationUsages: [{ vid: 'a', amount: 1 }],
      })),
    },
  });
  const migrate = 'mutation ($data: MigrateInput!) { migrate(data: $data) { id } }';
  expect((await ask(migrate, accessToken, trips(10_000))).code).toBe('INVALID_INPUT_ERROR');
  expect((await ask(migrate, accessToken, trips(5000))).code).toBeUndefined();

  // What the home of the leave planner loads.
  const usages = 'userVacationUsages { id amount userVacation { id name type amount } }';
  const list = `getUserScheduleList { id name startDate endDate isDeleted ${usages} }`;
  // Asks for the trips twice under two names, so the rows count twice towards the size of the
  // answer. Even so it has to pass for somebody who has just brought 5000 trips.
  const home = `{ ${list} dashboard: ${list} getUserVacationList { id ${usages} } }`;
  expect((await ask(home, accessToken)).code).toBeUndefined();

  // Since __typename has no resolver that counts, the length of each list has to. With 5000 rows a
  // list adds 5001, so the 40th brings the sum to 200,040 and over the limit of 200,000.
  const lists = Array.from({ length: 50 }, (_, index) => `list${index}: getUserScheduleList { __typename }`);
  expect((await ask(`{ ${lists.join(' ')} }`, accessToken)).code).toBe('INVALID_INPUT_ERROR');

  // One error for the whole answer, and not one for each row.
  const nested = `{ getUserVacationList { ${'userVacationUsages { userVacation { '.repeat(4)} id ${'} } '.repeat(4)} } }`;
  // The leave has 5000 usages, and each leads back to the same leave, so the second level alone
  // would have 25 million rows.
  expect(await ask(nested, accessToken)).toMatchObject({ code: 'INVALID_INPUT_ERROR', errorCount: 1 });
});
