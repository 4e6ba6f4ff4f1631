import { expect, screenshot, test } from './support/journey';

test('the app opens', { tag: '@west' }, async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('브람벨트').first()).toBeVisible();
  await screenshot(page, 'first-start');
});
