/*
 * Walks a signed-in user through the theme store and the photo editor in a real browser. Each
 * journey signs in for itself, acts through roles and visible texts, and takes screenshots on the
 * way. `control` makes a chosen operation fail or wait, and tells afterwards what the app has
 * sent. An operation has to be set up before the press that triggers it, or the request is gone
 * already.
 */
import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test } from './support/journey';
import { dragSideways } from './support/mouse';

const events = (page: Page) =>
  page.evaluate(() => globalThis.standIns?.analytics?.events.map(({ name }) => name) ?? []);

const tiles = (page: Page) => page.getByRole('link', { name: /테마 \d+/ });

/**
 * Waits for a theme to be there, because a check for zero tiles would pass at once on a store that
 * is still loading. The space after the number keeps 30 from passing for 3.
 */
async function openStore(page: Page) {
  await signIn(page, 'home4@example.com');
  await page.getByRole('tab', { name: '스토어' }).click();
  await expect(page.getByRole('link', { name: /테마 3 / })).toBeVisible();
}

test('a theme is found in the store, bought, and worn at once', async ({ page, control }) => {
  await openStore(page);
  await screenshot(page, 'store');
  // Expired ones show only to whoever owns them.
  await expect(page.getByRole('link', { name: /테마 7 / })).toHaveCount(0);
  await expect(tiles(page).first()).toHaveAccessibleName(/HOT.*테마 3/);
  // Its picture has no name of its own to be read.
  await expect(tiles(page).first().getByRole('img')).toHaveCount(0);

  await tiles(page).first().click();
  await page.getByRole('button', { name: '구매하기' }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText('별사탕 30개를 사용하여')).toBeVisible();
  // Visible text does not mean that the sheet has come to rest, hence the pause before the
  // picture.
  await page.waitForTimeout(600);
  await screenshot(page, 'store-purchase');
  // One refusal is expected from this: the next press of the same button has to go through.
  await control.fail({ operation: 'PurchaseProfileProduct', code: 'ACCOUNT_BALANCE_NOT_ENOUGH_ERROR' });
  await sheet.getByRole('button', { name: '구매하기' }).click();
  await expect(page.getByText('재화가 부족합니다.')).toBeVisible();
  await screenshot(page, 'store-refused');
  // Pressed in the same sheet, which a refusal must therefore leave open.
  await sheet.getByRole('button', { name: '구매하기' }).click();

  await expect(page.getByText('구매가 완료됐어요')).toBeVisible();
  await expect(page.getByText('[프로필 편집]')).toBeVisible();
  await page.waitForTimeout(600);
  await screenshot(page, 'store-bought');
  await page.getByRole('button', { name: '적용하기' }).click();
  await expect(page).toHaveURL(/\/soldiers$/);
  // Wearing a theme must take exactly one request, and that one must not touch the photo's
  // address.
  const sent = await control.sent('UpdateSoldierProfileProductId');
  expect(sent).toHaveLength(1);
  expect(JSON.stringify(sent)).not.toContain('profileImageUrl');
});

test('the examples of a theme, and the way to the candy and back', async ({ page }) => {
  await openStore(page);
  await page.getByRole('link', { name: '별사탕 0' }).click();
  await expect(page.getByText('별사탕을 구매하는 화면이에요.')).toBeVisible();
  await screenshot(page, 'star-candy');
  await page.getByRole('button', { name: '스토어로 돌아가기' }).click();
  await tiles(page).last().scrollIntoViewIfNeeded();
  await page.getByRole('link', { name: /테마 10 / }).click();
  await expect(page.getByText('예시 이미지')).toBeVisible();
  await page.waitForTimeout(800);
  await screenshot(page, 'store-detail');
});

test('a soldier gets another photo and a frame bought on the way', async ({ page, control }) => {
  await signIn(page, 'home4@example.com');
  await expect(page.getByRole('tab', { name: '스토어' })).toBeVisible();
  await page.goto('/soldiers');
  const edit = page.getByRole('link', { name: '프로필 사진 변경' }).first();
  const apply = page.getByRole('button', { name: '적용하기' });
  // Either may show, and `isVisible` below doesn't wait, so the page has to be ready first.
  // `first()` is for the case that both are there, which a strict locator would reject.
  await expect(edit.or(apply).first()).toBeVisible();
  if (await apply.isVisible()) await apply.click();
  await edit.click();

  const save = page.getByRole('button', { name: '저장' });
  await expect(save).toBeDisabled();
  // Without `exact` the name would also match 사진 12.
  await page.getByRole('radio', { name: '사진 1', exact: true }).click();
  await expect(save).toBeEnabled();
  await page.waitForTimeout(800);
  await screenshot(page, 'profile-edit-photo');

  await page.getByRole('button', { name: '편집', exact: true }).click();
  await page.getByRole('button', { name: '확대' }).click();
  await page.waitForTimeout(500);
  await screenshot(page, 'profile-edit-crop');
  const photo = page.locator('img').last();
  // The place is noted before the drag of 40 pixels, and the photo must then have moved by more
  // than 20: from 10 it has to get past 30. The slack allows for a drag that takes hold a little
  // late, and the polling for one that is drawn later.
  const before = await photo.boundingBox();
  await dragSideways(page, photo, 40);
  await expect.poll(async () => (await photo.boundingBox())?.x).toBeGreaterThan((before?.x ?? 0) + 20);
  await page.getByRole('button', { name: '선택' }).click();
  await expect(page.getByRole('button', { name: '선택' })).toBeHidden();

  await page.getByRole('button', { name: '최근 항목' }).click();
  await page.getByRole('menuitem', { name: '여행' }).click();
  // Photo 12 is not in this album, so its absence shows that the list has really changed.
  await expect(page.getByRole('radio', { name: '사진 12' })).toHaveCount(0);

  await page.getByRole('tab', { name: '테마' }).click();
  await page.getByRole('radio', { name: '테마 2', exact: true }).click();
  // A theme that is not yet bought can't be saved. After the purchase `save.click()` waits until
  // the button is enabled again.
  await expect(save).toBeDisabled();
  await page.waitForTimeout(800);
  await screenshot(page, 'profile-edit-theme');
  await page.getByRole('button', { name: '구매하기' }).click();
  // There is no ad to be had: the free theme is free.
  await page.getByRole('dialog').getByRole('button', { name: '구매하기' }).click();
  await expect(page.getByText('테마 2 구매가 완료됐어요.')).toBeVisible();
  // With a delay and no error code, the save succeeds but stays under way for 1.5 s, long enough
  // for the next press to fall into it.
  await control.fail({ operation: 'GetPresignedUrl', delayMs: 1500 });
  await save.click();
  // What is chosen now would not be saved.
  const other = page.getByRole('radio', { name: '테마 4', exact: true });
  // `force` skips the wait for a usable element. Otherwise the press could be held back until the
  // save is over and would prove nothing.
  await other.click({ force: true });
  await expect(other).not.toBeChecked();
  await expect(page.getByText('수정되었어요.')).toBeVisible();
  // Photo and theme have to travel in the same request, in this order, since the pattern runs over
  // the JSON text.
  expect(JSON.stringify(await control.sent('UpdateSoldierProfileImageUrl'))).toMatch(
    /"profileImageUrl":"http[^"]+","profileProductId":2/,
  );
  expect(await events(page)).toContain('cl_pes_theme_tab');
});
