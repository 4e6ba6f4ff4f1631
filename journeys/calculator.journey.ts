/*
 * Tests the calculator in its new design: the days left and the running percent, the switches that
 * hide or calm the percent, and how its settings sheet closes. Each test enters through
 * openCalculator and then works on the pager that it returns. Time comes from the page's mocked
 * clock, which the tests move by hand.
 */
import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test } from './support/journey';

test.use({ now: '2026-03-17T23:55:00+09:00' });

/**
 * Accepts the offered design on the way, which the tests rely on. Returning the pager keeps texts
 * elsewhere in the page from matching.
 */
async function openCalculator(page: Page) {
  await signIn(page, 'soldier@example.com');
  await page.getByRole('button', { name: /김민준/ }).click();
  await page.getByRole('button', { name: '적용하기' }).click();
  await expect(page.getByText('퍼센트 멍때리기')).toBeVisible();
  return page.getByTestId('soldier-pager');
}

test('the day turns over at midnight in Korea, and in a pocket', { tag: '@west' }, async ({ page }) => {
  const calculator = await openCalculator(page);
  const percent = calculator.getByText(/^\d+\.\d{7}%$/).first();
  const digits = await percent.textContent();
  await expect(percent).not.toHaveText(digits ?? '');
  await expect(calculator.getByText('D-244')).toBeVisible();
  await screenshot(page, 'calculator');

  // Five minutes, from 23:55 to midnight in Korea, take one day off: D-244 becomes D-243.
  await page.clock.fastForward('05:00');
  await expect(calculator.getByText('D-243')).toBeVisible();

  // Feigns a page put away and taken out again. The property has to be configurable, or defining
  // it a second time would throw.
  const setVisibility = (state: string) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { get: () => value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await setVisibility('hidden');
  const still = await percent.textContent();
  // The clock goes on without the timers.
  await page.clock.setSystemTime('2026-03-20T07:00:00+09:00');
  await page.waitForTimeout(300);
  await expect(percent).toHaveText(still ?? '');
  await setVisibility('visible');
  // The 20th is three days after the 17th, so 244 becomes 241 in one step, though no timer ran in
  // between.
  await expect(calculator.getByText('D-241')).toBeVisible();
  await expect(percent).not.toHaveText(still ?? '');
});

test('hidden percents hide at once, for one soldier, and come back if it fails', async ({
  page,
  control,
}) => {
  const calculator = await openCalculator(page);
  const hidden = calculator.getByText('퍼센트 숨김');
  await page.getByRole('button', { name: '설정' }).click();
  const hide = page.getByRole('switch', { name: '퍼센트/디데이 숨기기' });

  // The failure comes only after 3 seconds, so the hidden texts seen before it show a change made
  // ahead of the answer.
  await control.fail({ operation: 'UpdateSoldierHidePercentage', code: 'ANY_ERROR', delayMs: 3000 });
  await hide.click();
  await expect(hidden).toHaveCount(3);
  await hide.click();
  await expect(page.getByText('시스템에 잠깐 문제가 생겼어요.')).toBeVisible();
  await expect(hidden).toHaveCount(0);
  // The second press came while the first was under way.
  expect(await control.sent('UpdateSoldierHidePercentage')).toHaveLength(1);

  await page.getByRole('switch', { name: '퍼센트 움직임' }).click();
  await expect(calculator.getByText(/^\d+\.\d{7}%$/)).toHaveCount(0);
  await expect(calculator.getByText(/^\d+\.\d{2}%$/).first()).toBeVisible();
});

test('a sheet that is left before it has begun to rise doesn’t stay', async ({ page }) => {
  await openCalculator(page);
  // Not awaited yet, since the sheet opens only with the click below. The observer has to be in
  // place first to catch the sheet as it enters the document and press Escape one frame later.
  const leaving = page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const observer = new MutationObserver(() => {
          if (!document.querySelector('[aria-modal]')) return;
          observer.disconnect();
          requestAnimationFrame(() => {
            document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
            resolve();
          });
        });
        observer.observe(document, { childList: true, subtree: true });
      }),
  );
  await page.getByRole('button', { name: '설정' }).click();
  await leaving;
  await expect(page.locator('[aria-modal]')).toHaveCount(0);
});

test('the browser’s own "back" closes a sheet first, and then leaves the screen', async ({ page }) => {
  const calculator = await openCalculator(page);
  await page.getByRole('button', { name: '설정' }).click();
  const hide = page.getByRole('switch', { name: '퍼센트/디데이 숨기기' });
  // Playwright hovers only once the switch has stopped moving, so the sheet has risen by then.
  await hide.hover();
  // It would wait for the page that the app holds back.
  void page.goBack().catch(() => undefined);
  await expect(hide).toBeHidden();
  await expect(calculator).toBeVisible();
  // With the sheet gone nothing holds the page back, so this one can be awaited.
  await page.goBack();
  await expect(calculator).toBeHidden();
});
