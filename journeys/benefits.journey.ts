/*
 * Walks through the benefits in a browser: finding, rating and using one, scrolling and swiping
 * between the tabs, and trying out an unpublished one as staff. The first two journeys enter
 * through openTab, while the third signs in and goes to its address directly. What the screen
 * can't show is read from control, which hands back the requests sent under an operation's name,
 * so a test can tell what was counted and what was not.
 */
import type { Page } from '@playwright/test';

import type { Control } from './support/control';
import { expect, screenshot, signIn, test } from './support/journey';
import { swipe } from './support/touch';

/**
 * Takes the last match, since a title can stand in the page more than once, as that of the
 * unpublished benefit does below.
 */
const row = (page: Page, title: string) => page.getByRole('button', { name: title }).last();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const toast = (page: Page, text: string) => page.getByTestId('toast-host').getByText(text);

/**
 * Returns only when a row is there too, so that a test never measures or swipes a list that is
 * still loading.
 */
async function openTab(page: Page) {
  await signIn(page, 'other@example.com');
  await tab(page, '혜택').click();
  await expect(tab(page, '브람벨트 제휴')).toBeVisible();
  await expect(row(page, '사진 인화 무료')).toBeVisible();
}

/** What was counted, without the lists' own views. */
const counted = async (control: Control, benefitId: number) =>
  (await control.sent('addBenefitStat'))
    .map(({ variables }) => variables['data'] as { benefitId: number; type: string; countType: string })
    .filter((stat) => stat.benefitId === benefitId && stat.countType !== 'ADVERTISING_MATERIAL_VIEW_COUNT')
    .map(({ type, countType }) => `${type} ${countType}`);

test('a person finds a benefit, reads about it, says what it is worth and uses it', async ({
  page,
  control,
}) => {
  await openTab(page);
  await expect(tab(page, '지난 혜택')).toBeHidden();
  await screenshot(page, 'benefits');

  await page.getByRole('button', { name: '추천순' }).click();
  await page.getByRole('menuitem', { name: '최신순' }).click();
  await expect(page.getByRole('button', { name: '최신순' })).toBeVisible();
  await row(page, '국밥 20% 할인').click();
  await expect(page.getByText('혜택 기간: 상시')).toBeVisible();
  await screenshot(page, 'benefit');

  const helpful = page.getByRole('button', { name: '유익해요' });
  await helpful.click();
  await expect(helpful).toHaveAttribute('aria-pressed', 'true');
  // The button may change before its request has arrived. Waiting for the request keeps the reload
  // from overtaking it, and the reload then shows that the reaction was stored.
  await expect.poll(async () => (await control.sent('createBenefitReaction')).length).toBe(1);
  await page.reload();
  await expect(helpful).toHaveAttribute('aria-pressed', 'true');

  // Listening starts before the click, or a window that opens at once would be missed.
  const partner = page.waitForEvent('popup');
  await page.getByRole('button', { name: '혜택 이용하기' }).click();
  await (await partner).waitForURL('**/partners/201');
  await expect
    .poll(() => counted(control, 201))
    .toEqual([
      'BENEFIT_LIST CLICK_COUNT',
      'BENEFIT_LIST DETAIL_VIEW_COUNT',
      // The page was loaded anew.
      'BENEFIT_LIST DETAIL_VIEW_COUNT',
      'BENEFIT_LIST CTA_CLICK_COUNT',
    ]);
});

test('the recommended benefits slide away, and every tab keeps step', async ({ page, control }) => {
  await openTab(page);
  const all = tab(page, '전체');
  // Without a box this is NaN, which is neither less than the start nor equal to 56, so a poll
  // goes on waiting.
  const top = async () => Math.round((await all.boundingBox())?.y ?? NaN);
  const filterTops = () =>
    page
      .getByText('전체 혜택')
      .evaluateAll((filters) => filters.map((filter) => Math.round(filter.getBoundingClientRect().y)));
  const [start, [filterStart = NaN]] = [await top(), await filterTops()];

  // A finger on the pictures scrolls the list beneath them.
  await swipe(page, { x: 200, y: 300 }, { x: 200, y: 250 });
  await expect.poll(top).toBeLessThan(start);
  await swipe(page, { x: 350, y: 600 }, { x: 50, y: 600 });
  await expect(tab(page, '브람벨트 제휴')).toHaveAttribute('aria-selected', 'true');
  await expect(row(page, '기차표 10% 할인')).toBeVisible();
  // How far the filter stands below the tab bar at the start. If that is 50 and the bar has moved
  // up to 250, the filters of both lists have to be at 300, the one swiped to as well as the one
  // left behind.
  const distance = filterStart - start;
  await expect
    .poll(async () => (await filterTops()).map((y) => y - distance))
    .toEqual([await top(), await top()]);
  await screenshot(page, 'benefits-half-way');

  // Three rows are enough to scroll the header away, and no farther.
  await swipe(page, { x: 200, y: 700 }, { x: 200, y: 100 });
  await expect.poll(top).toBe(56);
  await expect.poll(async () => (await filterTops())[1]).toBe(56 + distance);

  await row(page, '기차표 10% 할인').click();
  await page.getByRole('button', { name: '뒤로' }).click();
  await expect(row(page, '기차표 10% 할인')).toBeVisible();
  // Read once, without polling: when the row shows again after going back, the list must already
  // be where it was left.
  expect([await top(), (await filterTops()).at(-1)]).toEqual([56, 56 + distance]);

  await swipe(page, { x: 200, y: 200 }, { x: 200, y: 800 });
  await expect.poll(top).toBe(start);
  await tab(page, '여행').click();
  await expect(row(page, '일반 혜택 01')).toBeVisible();
  expect(await top()).toBe(start);
  // Counted just before the pull, so that earlier loads don't matter. The list is at its top here,
  // and pulling it down has to ask for it exactly once more.
  const loaded = (await control.sent('GetBenefitSlotList')).length;
  await swipe(page, { x: 200, y: 500 }, { x: 200, y: 750 });
  await expect.poll(async () => (await control.sent('GetBenefitSlotList')).length).toBe(loaded + 1);
});

test('staff try out an unpublished benefit, and nothing counts', async ({ page, control }) => {
  await signIn(page, 'other@example.com');
  await expect(tab(page, '혜택')).toBeVisible();
  await page.goto('/benefit/unpublished');
  await page.getByRole('button', { name: '미발행 혜택' }).click();
  await expect(page.getByRole('button', { name: '미발행 혜택' })).toHaveCount(3);
  await screenshot(page, 'benefit-preview');
  await page.getByRole('button', { name: '미발행 혜택' }).nth(1).click();
  // With no canShare the app copies the link instead of opening the system's sheet, which a test
  // couldn't read. Reading the clipboard back needs the permission granted next.
  await page.evaluate(() => Object.defineProperty(navigator, 'canShare', { value: undefined }));
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.getByRole('button', { name: '공유하기' }).click();
  await expect(toast(page, '혜택 정보가 공유됐어요!')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/\/benefit\/207$/);
  expect(await control.sent('addBenefitStat')).toEqual([]);
});
