/*
 * Opens the details of one soldier's service at a fixed moment and compares the figures in its
 * cards with known ones. The steps share one page and build on each other: first the cards as they
 * open, then their other views, and last an address that fails. `card` finds a card by its
 * heading, and the other helpers read its text.
 */
import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test } from './support/journey';

// The expected figures count from this moment, so another one would change them.
test.use({ now: '2025-08-26T10:30:00+09:00' });

/**
 * Goes two elements up from the heading, so it depends on how deep the heading is nested in its
 * card.
 */
const card = (page: Page, title: string) =>
  page.getByRole('heading', { name: title, exact: true }).locator('../..');

/** What stands in a card, line by line. */
const linesOf = async (page: Page, title: string) =>
  (await card(page, title).innerText()).split('\n').filter((line) => line !== '');

/**
 * Takes the line right after each name as its value: 남은 복무일 followed by 112일 gives that pair. The
 * text is read once, without retries.
 */
async function expectFigures(page: Page, title: string, figures: Record<string, string>) {
  const lines = await linesOf(page, title);
  const shown = Object.keys(figures).map((name) => [name, lines[lines.indexOf(name) + 1]]);
  expect(Object.fromEntries(shown)).toEqual(figures);
}

test('a soldier reads every date and sum of his service', async ({ page, control }) => {
  await control.config('calculator_new_design_signup_cutoff_date', '2000-01-01');
  await signIn(page, 'minjun@example.com');
  await expect(page.getByText('민준').first()).toBeVisible();
  await page.goto('/soldiers');
  await page.getByText('자세히 보기').first().click();

  await test.step('the figures of the day', async () => {
    // This check retries until the figures have come, which `expectFigures` does not, so it goes
    // first.
    await expect(card(page, '월급')).toContainText('13,480,000원');
    await expectFigures(page, '복무일', { '남은 복무일': '112일', '남은 일과일': '69일' });
    await expectFigures(page, '개인 일정', { 휴가까지: '13일', 외박까지: '4일', 외출까지: '-' });
    await expectFigures(page, '남은 시간', { '남은 일과시간': '558시간', '남은 개인정비시간': '647시간' });
    await screenshot(page, 'view-details');
  });

  await test.step('in months, by dates, and unfolded', async () => {
    const period = card(page, '복무일');
    await period.getByRole('radio', { name: '개월' }).click();
    // 112 days from 26 August lead to 16 December, which is three months and 20 days.
    await expect(period).toContainText('3개월 20일');
    await period.getByRole('button', { name: '더 보기' }).click();
    await expect(period.getByText('남은 휴가일')).toBeVisible();
    await period.getByRole('button', { name: '남은 복무일 중 일과일 비율' }).click();
    // A ratio of 1 asks for the whole tooltip, not just an edge of it, to be on the screen.
    await expect(page.getByRole('tooltip')).toBeInViewport({ ratio: 1 });
    await screenshot(page, 'view-details-tooltip');
    await page.keyboard.press('Escape');
    await expect(page.getByRole('tooltip')).toBeHidden();

    const promotions = card(page, '진급일');
    await promotions.getByRole('radio', { name: '날짜' }).click();
    await promotions.getByRole('button', { name: '계급별 보기' }).click();
    await expect(promotions).toContainText('2025.09.01');
    await expect(promotions.getByText('진급완료')).toHaveCount(2);
    await promotions.getByRole('button', { name: '간략히 보기' }).click();
    await expect(promotions.getByText('진급완료')).toHaveCount(0);
  });

  await test.step('a page that fails can be asked for again', async () => {
    // Trying again fails too, with another message, and going back must then leave this address.
    await page.goto('/soldiers/99999/view-details');
    await expect(page.getByText('오류가 발생했어요.')).toBeVisible();
    await page.getByRole('button', { name: '다시 시도하기' }).click();
    await expect(page.getByText('시스템에 잠깐 문제가 생겼어요.')).toBeVisible();
    await page.getByRole('button', { name: '뒤로 가기' }).click();
    await expect(page).not.toHaveURL(/99999/);
  });
});
