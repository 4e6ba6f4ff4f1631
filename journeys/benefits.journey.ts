import { expect, screenshot, signIn, test } from './support/journey';

test('look', async ({ page, control }) => {
  await signIn(page, 'other@example.com');
  await page.getByRole('tab', { name: '혜택' }).click();
  await expect(page.getByText('브람벨트 추천', { exact: true })).toBeVisible();
  await page.waitForTimeout(1500);
  await screenshot(page, 'benefit-tab');
  console.log(JSON.stringify((await control.sent('addBenefitStat')).map((x) => x.variables)));
});
