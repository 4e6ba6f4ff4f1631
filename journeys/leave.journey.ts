/*
 * Walks through the leave calendar and the overview of a whole service, for a soldier with leave
 * and for a user who has yet to register as one. The clock stands at 15 March 2025, and the dates,
 * countdowns and totals expected here depend on it. `day` finds a date in a calendar by the start
 * of its name, and `sheet` is the dialog that a tap on it opens.
 */
import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test } from './support/journey';

test.use({ now: '2025-03-15T10:00:00+09:00' });

const day = (page: Page, text: string) => page.getByRole('button', { name: new RegExp(`^${text}`) });
const sheet = (page: Page) => page.getByRole('dialog');

test('a soldier sees what leave is left, and finds a day for the next trip', async ({ page }) => {
  await signIn(page, 'leave-full@example.com');
  // Something with a close button lies over the home screen after signing in and has to go before
  // the week can be tapped.
  await page.getByRole('button', { name: '닫기' }).click();

  // The week on the home screen.
  await day(page, '3월 15일').click();
  await expect(sheet(page).getByText('3월 15일 (토)')).toBeVisible();
  await sheet(page).getByRole('button', { name: '닫기' }).click();
  await expect(page.getByRole('button', { name: '오늘' })).toBeDisabled();

  await page.getByRole('tab', { name: '휴가' }).click();
  const strip = page.getByRole('button', { name: /남은 휴가/ });
  // The texts of the strip follow each other without a separator. D-10 counts from the 15th to the
  // trip on the 25th.
  await expect(strip).toHaveText('남은 휴가18 일남은 외박2 일다음 휴가D-10');
  await screenshot(page, 'leave-calendar');

  // A day in the middle of the trip must show the whole of it, not just its first day.
  await day(page, '3월 26일').click();
  await expect(sheet(page)).toContainText('2025. 03. 25 ~ 2025. 03. 29');
  await expect(sheet(page)).toContainText('포상 2');
  await screenshot(page, 'leave-day');
  await sheet(page)
    .getByRole('button', { name: /가족 여행/ })
    .click();
  await expect(page).toHaveURL(/\/vacation\/schedule\/\d+\/edit$/);
  await expect(sheet(page)).toBeHidden();
  await page.goBack();

  await page.getByRole('button', { name: '다음 달' }).click();
  await expect(page.getByText('2025년 04월')).toBeInViewport();
  await day(page, '4월 10일').click();
  await expect(sheet(page)).toContainText('월급날');
  await sheet(page).getByRole('button', { name: '휴가 일정 등록하기' }).click();
  // The day that was tapped goes along in the address, so the form can start from it.
  await expect(page).toHaveURL(/\/vacation\/schedule\/create\?dateString=2025-04-10$/);
});

test('a whole service at a glance; without a soldier the way to one', async ({ page, control }) => {
  await signIn(page, 'leave-none@example.com');
  const retry = page.getByRole('button', { name: '다시 시도하기' });
  // So many failures that requests repeated by the app fail as well. The call with `times: 0`
  // further down lifts them before the retry.
  await control.fail({ operation: 'GetVacationHomeData', httpStatus: 500, times: 99 });
  await page.getByRole('tab', { name: '휴가' }).click();
  await expect(page.getByRole('button', { name: '휴가 관리' })).toBeDisabled();
  await expect(retry).toBeVisible();
  await control.fail({ operation: 'GetVacationHomeData', httpStatus: 500, times: 0 });
  await retry.click();
  await expect(page.getByText('없음')).toBeVisible();

  await page.getByRole('button', { name: '한눈에 보기' }).click();
  await expect(page.getByText('군인등록이 필요해요.')).toBeVisible();
  await page.getByRole('button', { name: '등록하기' }).last().click();
  await page.getByRole('button', { name: '등록', exact: true }).click();

  await expect(page.getByText('2025년', { exact: true })).toBeVisible();
  await screenshot(page, 'leave-overview');
  const total = page.getByText('총 복무일');
  await total.scrollIntoViewIfNeeded();
  // The label and its number are siblings, so the text is read from their parent.
  await expect(total.locator('..')).toHaveText('총 복무일549');
  await page.getByRole('tab', { name: '남은 군생활' }).click();
  // One day fewer than the total of 549.
  await expect(page.getByText('남은 복무일').locator('..')).toHaveText('남은 복무일548');
  await screenshot(page, 'leave-overview-end');
});
