import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test, untilKept } from './support/journey';
import { dragSideways } from './support/mouse';
import { swipe } from './support/touch';

const card = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
const notice = (page: Page) => page.getByTestId('toast-host').getByText('서비스 점검 안내');
const tip = (page: Page) => page.getByText('콕 눌러 전역일계산기 크게 보기!');

test('a soldier counts down on home; the tip about pressing it is gone after the first press', async ({
  page,
}) => {
  await signIn(page, 'home1@example.com');
  await expect(card(page, '박바다')).toHaveAccessibleName('박바다 D-10');
  await expect(tip(page)).toBeVisible();
  await screenshot(page, 'home-first');

  await swipe(page, { x: 300, y: 330 }, { x: 60, y: 330 });
  await expect(card(page, '김하늘')).toBeInViewport({ ratio: 1 });
  await expect(card(page, '김하늘')).toHaveAccessibleName('김하늘 D-123');
  await expect(page.getByText('대표')).toBeInViewport();
  const percent = page.getByText(/^46\.\d{7}%$/);
  const before = await percent.textContent();
  await expect(percent).not.toHaveText(before ?? '');
  await screenshot(page, 'home-second');

  await card(page, '김하늘').click();
  await expect(page).toHaveURL(/\/soldiers\?soldierId=\d+/);
  await page.goto('/');
  await expect(card(page, '박바다')).toBeVisible();
  await expect(tip(page)).toBeHidden();
});

test('a mouse turns the pages of the first screen and of home, and presses nothing on the way', async ({
  page,
}) => {
  await page.goto('/');
  await dragSideways(page, page.getByText('전역일계산기'), -100);
  await expect(page.getByText('식단표')).toBeInViewport();

  await signIn(page, 'home1@example.com');
  await dragSideways(page, card(page, '박바다'), -100);
  await expect(card(page, '김하늘')).toBeInViewport({ ratio: 1 });
  await dragSideways(page, card(page, '김하늘'), 100);
  await expect(card(page, '박바다')).toBeInViewport({ ratio: 1 });
  await expect(page).toHaveURL(/\/$/);
  await card(page, '박바다').click();
  await expect(page).toHaveURL(/\/soldiers\?soldierId=\d+/);
});

test('percent and days hide at once; the switch waits for the back-end', async ({ page, control }) => {
  await signIn(page, 'home1@example.com');
  await page.getByTestId('soldier-carousel').getByRole('button', { name: '더보기' }).first().click();
  const hide = page.getByRole('switch', { name: '퍼센트/디데이 숨기기' });
  await expect(hide).not.toBeChecked();

  await control.fail({ operation: 'UpdateSoldierHidePercentage', code: 'UNKNOWN_ERROR', delayMs: 1000 });
  await hide.click();
  await expect(page.getByText('퍼센트 숨김')).toBeVisible();
  await hide.click();
  await expect(page.getByText('시스템에 잠깐 문제가 생겼어요.')).toBeVisible();
  await expect(page.getByText('퍼센트 숨김')).toHaveCount(0);
  await expect(hide).not.toBeChecked();
  expect(await control.sent('UpdateSoldierHidePercentage')).toHaveLength(1);

  await hide.click();
  await expect(hide).toBeChecked();
  await screenshot(page, 'home-more-sheet');
  await page.getByRole('button', { name: '퍼센트 멍때리기' }).click();
  await expect(page).toHaveURL(/\/soldiers\/\d+\/view-percent/);
});

test('the carousel stays within its pages when soldiers before the one in view are deleted', async ({
  page,
}) => {
  await signIn(page, 'home1@example.com');
  await expect(card(page, '박바다')).toBeVisible();
  const add = page.getByText('새로운 군인을 등록할 수 있어요!');
  for (const next of [card(page, '김하늘'), card(page, '이노을'), add]) {
    await swipe(page, { x: 300, y: 330 }, { x: 60, y: 330 });
    await expect(next).toBeInViewport({ ratio: 1 });
    await page.waitForTimeout(300);
  }

  await page.getByRole('button', { name: '편집하기' }).click();
  await page.getByRole('button', { name: '편집', exact: true }).click();
  await page.getByRole('menuitem', { name: '군인 삭제' }).click();
  await page.getByRole('button', { name: '박바다 삭제' }).click();
  await page.getByRole('button', { name: '이노을 삭제' }).click();
  await page.getByRole('button', { name: '완료' }).click();
  await page.getByRole('button', { name: '뒤로 가기' }).filter({ visible: true }).click();
  await expect(add).toBeInViewport({ ratio: 1 });
  // A finger put down while the list still slides away would not reach the carousel.
  await page.waitForTimeout(500);
  // The presses may have scrolled the page.
  const { y = 0 } = (await add.boundingBox()) ?? {};
  await swipe(page, { x: 60, y }, { x: 300, y });
  await expect(card(page, '김하늘')).toBeInViewport({ ratio: 1 });
  await expect(tip(page)).toBeVisible();
});

test.describe('with a notice', () => {
  test.use({ hasNotice: true });

  test('the notice shows once on a device', async ({ page }) => {
    await signIn(page, 'home2@example.com');
    await expect(notice(page)).toBeVisible();
    await screenshot(page, 'home-notice');
    await page.reload();
    await expect(card(page, '남친')).toBeVisible();
    await page.waitForTimeout(1500);
    await expect(notice(page)).toBeHidden();
  });
});

for (const user of ['home1', 'home4', 'home7']) {
  test(`home stands from what ${user} has kept, and nothing jumps when the answers come`, async ({
    page,
  }) => {
    await signIn(page, `${user}@example.com`);
    await expect(page.getByText('새로운 홈 어떠셨나요?')).toBeAttached();
    await untilKept(page, 'getSoldierList');
    // The last changes are kept a moment later.
    await page.waitForTimeout(2500);
    await page.addInitScript(`
      window.shifts = [];
      new PerformanceObserver((list) => {
        for (const { sources } of list.getEntries()) {
          // A font that comes late makes words a little wider.
          for (const { node, previousRect: from, currentRect: to } of sources)
            if (from.y !== to.y) shifts.push([node?.textContent?.slice(0, 40), from.y, to.y].join(' '));
        }
      }).observe({ type: 'layout-shift', buffered: true });
    `);
    let isHeld = true;
    await page.route('**/graphql', async (route) => {
      const isGate = /GetAppRequired|GetAppOptional|GetMaintenance|AuthenticateV2/.test(
        route.request().postData() ?? '',
      );
      while (isHeld && !isGate) await new Promise((resolve) => setTimeout(resolve, 50));
      await route.continue().catch(() => undefined);
    });
    await page.reload();
    await expect(page.getByText('전역일계산기', { exact: true })).toBeVisible();
    await page.waitForTimeout(2500);
    await screenshot(page, `home-kept-${user}`);
    isHeld = false;
    await page.waitForTimeout(3000);
    await screenshot(page, `home-settled-${user}`);
    expect(await page.evaluate('shifts')).toEqual([]);
    await page.mouse.move(200, 600);
    await page.mouse.wheel(0, 700);
    await page.waitForTimeout(600);
    await screenshot(page, `home-below-${user}`);
  });
}
