/*
 * Drives the leave screens in a browser: registers leaves, plans trips on them, changes and
 * deletes both, and checks after each step what the user sees. `draw` puts days of a leave into
 * the trip form, while `figures` reads the management screen and `counts` builds the texts
 * expected there. The steps of the long test build on one another, so each expected number follows
 * from the ones before it. `control` tells which requests were sent and makes chosen ones fail;
 * `loseAnswers` keeps answers from reaching the page.
 */
import type { Page } from '@playwright/test';

import { expect, loseAnswers, screenshot, signIn, test } from './support/journey';

const toast = (page: Page, text: string | RegExp) => page.getByTestId('toast-host').getByText(text);
/**
 * `exact` applies to string names alone; a regular expression matches as it is written. Disabled
 * and hidden buttons don't count, so a click waits until the button can be used.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true, disabled: false }).filter({ visible: true });
const back = (page: Page) => button(page, '뒤로 가기').click();

/** Leave management's five figures. */
const figures = (page: Page) =>
  page
    .getByLabel(/^(전체 휴가|남은 휴가|사용한 휴가|남은 외박|예정된 휴가) \d+일$/)
    .filter({ visible: true })
    .allTextContents();
/**
 * In the text the number stands before its label, unlike in the accessible name: 29 gives '29전체
 * 휴가'. The order must be the one on the screen. Total is left plus used plus planned, as in 29 =
 * 18 + 6 + 5.
 */
const counts = (...days: number[]) =>
  ['전체 휴가', '남은 휴가', '사용한 휴가', '남은 외박', '예정된 휴가'].map(
    (label, i) => `${days[i]}${label}`,
  );

/**
 * Needs the trip form on the screen and adds to the days it already holds, one press for each.
 * `leave` becomes part of a regular expression without escaping, so it must not contain special
 * characters.
 */
async function draw(page: Page, leave: string, days: number) {
  await button(page, /^휴가 일수/).click();
  await button(page, '휴가 추가하기').click();
  await button(page, new RegExp(`^${leave}`)).click();
  for (let day = 0; day < days; day++) await button(page, `${leave} 늘리기`).click();
  await button(page, '선택하기').click();
}

test.describe('in the middle of March', () => {
  test.use({ now: '2026-03-10T10:00:00+09:00' });

  test('from a new leave to a trip, its change and its end, every figure follows', async ({
    page,
    control,
  }) => {
    // Triples the timeout, because this one test walks through the whole life of a leave.
    test.slow();
    await signIn(page, 'leave-full@example.com');
    await page.goto('/vacation');
    await expect(page.getByText('18 일')).toBeVisible();
    await button(page, '휴가 관리').click();
    await expect.poll(() => figures(page)).toEqual(counts(29, 18, 6, 2, 5));

    // The network is asked once for each screen; what follows must come from the device.
    await button(page, '휴가 등록').click();
    // `keyboard.type` writes to whatever has the focus, so the title must have it first.
    await expect(page.getByRole('textbox', { name: '제목' })).toBeFocused();
    await page.keyboard.type(' 사격 포상 ');
    // The form starts at one day, so two presses make three: the total then grows from 29 to 32
    // and what is left from 18 to 21.
    for (let day = 1; day < 3; day++) await button(page, '휴가 일수 늘리기').click();
    await button(page, '+1개월').click();
    await expect(button(page, /^만료일/)).toContainText('2026-04-10');
    await button(page, '저장하기').click();
    await expect(toast(page, '휴가가 등록되었습니다.')).toBeVisible();
    await expect.poll(() => figures(page)).toEqual(counts(32, 21, 6, 2, 5));
    await back(page);
    await expect(page.getByText('21 일')).toBeVisible();

    await button(page, /^3월 16일/).click();
    await button(page, '휴가 일정 등록하기').click();
    // The length of the trip comes from the days drawn, so no date can be picked before them.
    await button(page, /^날짜/).click();
    await expect(toast(page, '휴가 일수를 먼저 선택해주세요.')).toBeVisible();
    await draw(page, '사격 포상', 2);
    await expect(button(page, /^휴가 일수/)).toContainText('1박 2일');
    // The form was opened from the 16th, so two days end on the 17th without a date being picked.
    await expect(button(page, /^날짜/)).toContainText('2026. 03. 16 ~ 2026. 03. 17');
    await screenshot(page, 'leave-trip-form');
    await button(page, '저장하기').click();
    await expect(toast(page, '휴가 일정이 등록되었습니다.')).toBeVisible();
    // 21 days less the 2 drawn; from the 10th to the 16th it is 6 days.
    await expect(page.getByText('19 일')).toBeVisible();
    await expect(page.getByText('D-6')).toBeVisible();

    await button(page, /^3월 17일/).click();
    await button(page, /^03월 16일 휴가/).click();
    // One day on top of the two that the trip already has, which makes three.
    await draw(page, '연가', 1);
    await button(page, /^날짜/).click();
    await button(page, /^3월 17일/)
      .last()
      .click();
    await screenshot(page, 'leave-trip-dates');
    await button(page, '확인').click();
    // Three days from the 17th end on the 19th, the last day before the next trip.
    await expect(button(page, /^날짜/)).toContainText('2026. 03. 17 ~ 2026. 03. 19');
    await button(page, '수정하기').click();
    // The family's trip begins on the 20th.
    await expect(toast(page, '휴가 일정이 수정되었습니다.')).toBeVisible();
    await expect(page.getByText('18 일')).toBeVisible();
    await expect(page.getByText('D-7')).toBeVisible();

    await button(page, '휴가 관리').click();
    // The trip moved three days from left to planned: 21 - 3 = 18 and 5 + 3 = 8, while the total
    // stays 32.
    await expect.poll(() => figures(page)).toEqual(counts(32, 18, 6, 2, 8));
    await button(page, /^포상휴가/).click();
    await button(page, /^사격 포상/).click();
    await expect(page.getByText('휴가 3일 중 2일을 사용하셨습니다.')).toBeVisible();
    // Two presses bring the leave from 3 days to 1, below the 2 that the trip uses.
    for (let day = 3; day > 1; day--) await button(page, '휴가 일수 줄이기').click();
    await button(page, '수정하기').click();
    await expect(toast(page, '등록된 휴가 일수보다 적은 휴가 일수로 수정할 수 없어요.')).toBeVisible();
    // The refusal comes from the device, before any request.
    expect(await control.sent('UpdateUserVacation')).toHaveLength(0);

    // Hits the first deletion; the second one below goes through.
    await control.fail({ operation: 'DeleteUserVacation', code: 'UNKNOWN_ERROR' });
    await button(page, '삭제하기').click();
    await expect(page.getByText('해당 휴가로 등록된 일정도 함께 삭제돼요.')).toBeVisible();
    // The button in the form has the same name as the one in the dialog, so the last match is
    // taken.
    await button(page, '삭제하기').last().click();
    await expect(toast(page, '시스템에 잠깐 문제가 생겼어요.')).toBeVisible();
    // The dialog must be gone before the next press, which is meant for the button in the form.
    await expect(page.getByRole('dialog')).toBeHidden();
    await button(page, '삭제하기').click();
    await page.getByRole('dialog').getByRole('button', { name: '삭제하기' }).click();
    await expect(toast(page, '휴가가 삭제되었습니다.')).toBeVisible();

    // The day of annual leave that the trip drew is free again, too.
    await expect.poll(() => figures(page)).toEqual(counts(29, 18, 6, 2, 5));
    await expect(button(page, /^연가 ?17일/)).toBeVisible();
    await back(page);
    // With the trip deleted, the family's trip on the 20th is next, 10 days after the 10th.
    await expect(page.getByText('D-10')).toBeVisible();
    // A full page load drops what the app held in memory, and the figures must still be the same.
    await page.goto('/vacation/management');
    await expect.poll(() => figures(page)).toEqual(counts(29, 18, 6, 2, 5));
  });

  test('a trip that the army would refuse stays in its form with the reason', async ({ page }) => {
    await signIn(page, 'leave-full@example.com');
    await page.goto('/vacation/schedule/create');
    await draw(page, '체력왕 포상', 1);
    await button(page, '저장하기').click();
    await expect(toast(page, '날짜를 선택해 주세요.')).toBeVisible();

    // The first entry is the number of months to turn back. The 22nd lies within the family's
    // trip, and the leave expires 20 days after the 10th, on the 30th, one day before the 31st.
    // January comes last because its two turns count from March. The form stays open after each
    // refusal, so every round starts from it.
    for (const [month, day, reason] of [
      [0, '3월 22일', '선택하신 날짜에는 이미 등록된 휴가가 있어요.'],
      [0, '3월 31일', '휴가 만료일 이전에만 일정을 등록할 수 있어요.'],
      [-2, '1월 15일', '휴가 받은 날 이후부터 일정을 등록할 수 있어요.'],
    ] as const) {
      await button(page, /^날짜/).click();
      for (let turn = month; turn < 0; turn++) await button(page, '이전 달').last().click();
      await button(page, new RegExp(`^${day}`)).click();
      await button(page, '확인').click();
      await button(page, '저장하기').click();
      await expect(toast(page, reason)).toBeVisible();
    }
  });
});

test('who has no day left registers a leave first, and can plan at once', async ({ page }) => {
  await signIn(page, 'leave-spent@example.com');
  await page.goto('/vacation/schedule/create');
  await button(page, '등록하기').click();
  // Nothing is filled in, so the values that the form starts with must be enough to save.
  await button(page, '저장하기').click();
  await expect(toast(page, '휴가가 등록되었습니다.')).toBeVisible();
  await expect(button(page, /^날짜/)).toBeVisible();
});

test('saving without a change sends the same days back, wherever the phone is @west', async ({
  page,
  control,
}) => {
  await signIn(page, 'leave-full@example.com');
  await page.goto('/vacation/management');
  await button(page, /^포상휴가/).click();
  await button(page, /^체력왕 포상/).click();
  await button(page, '수정하기').click();
  await expect(toast(page, '휴가가 수정되었습니다.')).toBeVisible();
  await page.getByRole('tab', { name: '휴가 계획' }).click();
  await button(page, /^가족 여행/).click();
  await button(page, '수정하기').click();
  await expect(toast(page, '휴가 일정이 수정되었습니다.')).toBeVisible();

  const [leave] = await control.sent('UpdateUserVacation');
  const [trip] = await control.sent('UpdateUserSchedule');
  // Midnight in Korea, `days` from today, as a UTC time. Adding 9 hours before rounding down finds
  // the Korean date, and taking them off again gives the instant. At 10:00 in Korea on 2026-03-10,
  // `inKorea(10)` is 2026-03-19T15:00:00.000Z. The time zone of the machine plays no part.
  const inKorea = (days: number) => {
    const today = Math.floor((Date.now() + 9 * 3_600_000) / 86_400_000);
    return new Date((today + days) * 86_400_000 - 9 * 3_600_000).toISOString();
  };
  expect(leave?.variables['data']).toMatchObject({ receivedDate: inKorea(-30), expiryDate: inKorea(20) });
  expect(trip?.variables['data']).toMatchObject({ startDate: inKorea(10) });
});

test('a leave whose answer got lost is one when the same form sends it again, and two from another form', async ({
  page,
  control,
  backEnd,
}) => {
  await signIn(page, 'leave-spent@example.com');
  await page.goto('/vacation/management');
  const title = page.getByRole('textbox', { name: '제목' });
  const register = async () => {
    await title.fill('사격 포상');
    await button(page, '저장하기').click();
  };
  const problem = toast(page, /시스템에 잠깐 문제가 생겼어요/);
  // Two answers get lost, which covers both attempts of the first form; the third request is
  // answered.
  await loseAnswers(page, backEnd, 'createUserVacation', 2);
  await button(page, '휴가 등록').click();
  await register();
  await expect(problem).toBeVisible();
  // Without this wait the next check could pass on the message of the first attempt.
  await expect(problem).toBeHidden();
  await button(page, '저장하기').click();
  await expect(problem).toBeVisible();
  await back(page);
  await expect(title).toBeHidden();
  // The form is another one, though the browser knows it from before.
  await page.goForward();
  await register();
  await expect(toast(page, '휴가가 등록되었습니다.')).toBeVisible();
  // Three requests but two leaves: the first form sent its leave twice, the second form once.
  expect(await control.sent('CreateUserVacation')).toHaveLength(3);
  // Loaded anew, so that the list isn't just what the app remembered.
  await page.reload();
  await button(page, /^포상휴가/).click();
  await expect(page.getByText('사격 포상')).toHaveCount(2);
});
