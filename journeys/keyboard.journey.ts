import { expect, signIn, test } from './support/journey';

test('Enter opens a row, and likes where it stands on the like in that row', async ({ page }) => {
  await signIn(page, 'boots@example.com');
  await page.getByRole('tab', { name: '커뮤니티' }).press('Enter');
  await page
    .getByRole('link', { name: /훈련소 준비물 정리/ })
    .first()
    .press('Enter');
  const reply = page.getByRole('link', { name: /현금은 얼마나 들고 가셨어요/ });
  const like = reply.getByRole('button', { name: /^좋아요/ }).first();
  await like.press('Enter');
  await expect(like).toHaveAccessibleName('좋아요 1개');
  await expect(page).toHaveURL(/posts\/503$/);
  await reply.press('Enter');
  await expect(page).toHaveURL(/replies\/701$/);
});

test('the space bar chooses in menus, lists and sheets', async ({ page }) => {
  await signIn(page, 'home1@example.com');
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible();
  await page.goto('/soldiers/soldier-list');
  await page.getByRole('button', { name: '편집' }).press(' ');
  await page.getByRole('menuitem', { name: '대표 변경' }).press(' ');
  const soldier = page.getByRole('radio', { name: '최구름' });
  await soldier.press(' ');
  await expect(soldier).toBeChecked();

  await page.goto('/soldiers/create');
  await page.getByRole('button', { name: /군별/ }).press(' ');
  const branch = page.getByRole('dialog').getByRole('radio', { name: '공군' });
  await branch.press(' ');
  await expect(branch).toBeChecked();
});
