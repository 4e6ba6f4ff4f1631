import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test, untilKept } from './support/journey';

const toast = (page: Page) => page.getByTestId('toast-host');

test('look', async ({ page }) => {
  await signIn(page, 'soldier@example.com');
  await page.waitForTimeout(3000);
  await screenshot(page, 'home-1');
  await page.waitForTimeout(5000);
  await screenshot(page, 'home-2');
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 2000);
  await page.waitForTimeout(1000);
  await screenshot(page, 'home-3');
  void toast;
  void untilKept;
  void expect;
});
for (const [who, name] of [['fan', 'home-fan'], ['other', 'home-other'], ['partner', 'home-partner']])
test(`look ${who}`, async ({ page }) => {
  await signIn(page, `${who}@example.com`);
  await page.waitForTimeout(9000);
  await screenshot(page, name!);
});
