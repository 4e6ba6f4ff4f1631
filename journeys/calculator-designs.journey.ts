/*
 * Checks which of two calculator designs a person sees, and that changing the design or the
 * window's size keeps the soldier in view. The design depends on the account's creation date, two
 * remote settings and the person's own switch; control sets the first three, and a reload makes
 * the app take them up. The steps of the first test share one page and account, so each begins
 * with what the one before has left.
 */
import { expect, screenshot, signIn, test, untilKept } from './support/journey';

// A day on which no soldier of this account has anything to celebrate before the third page.
test.use({ now: '2026-03-17T10:00:00+09:00' });

test('the calculator keeps to the design that its user chose', async ({ page, control }) => {
  await signIn(page, 'soldier@example.com');
  await expect(page.getByText('김민준').first()).toBeVisible();
  await page.goto('/soldiers');

  const offer = page.getByText('신규 디자인이 출시됐어요!');
  // Each design is recognised by a text that only it shows, so these two locators tell which one
  // is on.
  const legacyDesign = page.getByText('위 계산결과는 행정효력이 없습니다.').first();
  const newDesign = page.getByText('퍼센트 멍때리기');
  // The home screen below shows the same soldiers.
  const pages = page.getByTestId('soldier-pager');
  const second = pages.getByText('박준호');
  const hidden = pages.getByText('퍼센트 숨김');
  const percent = pages.getByText(/^\d+\.\d{7}%$/);

  await test.step('the old one, until the offer is taken up', async () => {
    await expect(offer).toBeVisible();
    await page.getByRole('button', { name: '취소' }).click();
    await expect(offer).toBeHidden();
    await expect(legacyDesign).toBeInViewport();
    await untilKept(page, '박준호');
    await page.reload();
    await expect(legacyDesign).toBeInViewport();
    await expect(offer).toBeHidden();
    // The percent runs on by itself: the text read here has to be replaced by another without any
    // action.
    const digits = await percent.first().textContent();
    await expect(percent.first()).not.toHaveText(digits ?? '');
    await screenshot(page, 'calculator-legacy');
  });

  await test.step('new accounts get the new one, unless it is switched off from afar', async () => {
    await control.config('calculator_new_design_signup_cutoff_date', '2026-02-01');
    await control.user('soldier@example.com', { createdAt: '2026-02-01T00:00:00.000Z' });
    await page.reload();
    await expect(newDesign).toBeVisible();
    // Outranks the date: the account is still new enough, yet the old design returns.
    await control.config('hide_v4_8_0_features', 'true');
    await page.reload();
    await expect(legacyDesign).toBeInViewport();
    // One millisecond before the cutoff in UTC. In Korea it is already 08:59 on 1 February, so the
    // old design shows that the cutoff isn't taken in Korean time.
    await control.user('soldier@example.com', { createdAt: '2026-01-31T23:59:59.999Z' });
    await control.config('hide_v4_8_0_features', null);
    await page.reload();
    await expect(legacyDesign).toBeInViewport();
    await expect(newDesign).toBeHidden();
  });

  await test.step('the settings change it in place, on the same soldier', async () => {
    await second.scrollIntoViewIfNeeded();
    // The page counts once it has stood still for a moment.
    await page.waitForTimeout(800);
    await page.getByRole('button', { name: '설정' }).click();
    const hide = page.getByRole('switch', { name: '퍼센트/디데이 숨기기' });
    // Hiding belongs to the new design alone, so its switch can't be used until the other one is
    // on.
    await expect(hide).toBeDisabled();
    await page.getByRole('switch', { name: '신규 디자인 적용' }).click();
    await expect(newDesign).toBeVisible();
    await expect(second).toBeInViewport({ ratio: 1 });
    await hide.click();
    await expect(hidden.first()).toBeInViewport();
    await screenshot(page, 'calculator-settings');

    // The old design hides nothing.
    await page.getByRole('switch', { name: '신규 디자인 적용' }).click();
    await expect(hidden).toHaveCount(0);
    // Its line is a pixel lower than its letters.
    await expect(second).toBeInViewport({ ratio: 0.9 });
    // Only the press on the switch is sent. Going back to the old design shows the percents again
    // without changing what is stored for the soldier.
    expect(await control.sent('UpdateSoldierHidePercentage')).toHaveLength(1);
  });
});

test('a turned or narrowed window keeps the soldier and lets everything be reached', async ({
  page,
  control,
}) => {
  await control.config('calculator_new_design_signup_cutoff_date', '2026-02-01');
  await control.user('soldier@example.com', { createdAt: '2026-02-01T00:00:00.000Z' });
  await signIn(page, 'soldier@example.com');
  const card = page.getByTestId('soldier-carousel').getByRole('button', { name: /박준호/ });
  await card.scrollIntoViewIfNeeded();
  await page.waitForTimeout(500);
  await page.setViewportSize({ width: 320, height: 700 });
  await expect(card).toBeInViewport({ ratio: 1 });

  await page.goto('/soldiers');
  const pages = page.getByTestId('soldier-pager');
  const second = pages.getByText('박준호');
  await second.scrollIntoViewIfNeeded();
  await page.waitForTimeout(500);
  // Turned on its side, the window is only 390 high, so the page has to scroll to show its lower
  // end.
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(second).toBeInViewport({ ratio: 1 });
  // The wheel acts on what lies under the pointer, so this has to come first.
  await page.mouse.move(422, 200);
  await page.mouse.wheel(0, 1000);
  await expect(pages.getByRole('link', { name: '자세히 보기' }).nth(1)).toBeInViewport({ ratio: 1 });
});
