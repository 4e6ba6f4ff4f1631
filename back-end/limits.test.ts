/** @jest-environment node */
import { startTestBackEnd } from './testing';

jest.setTimeout(60_000);

const { ask, signIn } = startTestBackEnd();

const leave = (days: number, received: string) =>
  `mutation { createUserVacation(data: { name: "연가", type: ANNUAL_LEAVE, totalAmount: ${days}, receivedDate: "${received}" }) { id } }`;
const trip = (days: number, start: string) =>
  `mutation { createUserSchedule(data: { name: "여행", type: MILITARY_VACATION, startDate: "${start}", vacationUsages: [{ vacationId: $id, amount: ${days} }] }) { endDate } }`;
const cheer = (content: string) =>
  `mutation { createCheerMessage(data: { celebrityId: 1, title: "", content: "${content}", date: "${DAY}" }) { id } }`;
const DAY = '2025-03-09T15:00:00.000Z';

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
  [
    'lists nested in lists',
    `{ benefitCategoryList ${'{ benefits { benefitCategory '.repeat(6)}{ id }${' } }'.repeat(6)} }`,
  ],
])('refuses %s in words of its own', async (_, query) => {
  const { accessToken } = await signIn('leave-full');
  const own = '{ getUserVacationList { id } }';
  const list = (await ask<{ getUserVacationList: { id: number }[] }>(own, accessToken)).data;
  const id = String(list?.getUserVacationList[0]?.id);
  expect((await ask(query.replace('$id', id), accessToken)).code).toBe('INVALID_INPUT_ERROR');
});
