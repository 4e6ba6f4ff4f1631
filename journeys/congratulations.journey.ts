import { readFile } from 'node:fs/promises';

import { expect, screenshot, signIn, test } from './support/journey';

test.use({ now: '2026-03-17T10:00:00+09:00' });

test('a day to celebrate greets at the start, can be shared and then rests', async ({ page }) => {
  await signIn(page, 'partner@example.com');
  const greeting = page.getByRole('heading', { name: /전역까지\s+30일 남았어요!/ });
  await expect(greeting).toBeVisible();
  await screenshot(page, 'congratulations');

  // This browser can't share, so it saves the picture.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.getByRole('button', { name: '지인에게 공유하기' }).click(),
  ]);
  const picture = await readFile(await download.path());
  expect(picture.subarray(0, 3).toString('hex')).toBe('ffd8ff');
  await expect(page.getByText('공유가 성공적으로 이루어졌습니다.')).toBeVisible();

  await page.getByRole('button', { name: '다시 보지 않기' }).click();
  const card = page.getByRole('button', { name: /윤시우/ });
  await expect(card).toHaveAccessibleName('윤시우 D-30');
  await page.reload();
  await card.click();
  // Neither the home screen nor the calculator brings it back.
  await expect(page.getByRole('button', { name: '적용하기' })).toBeVisible();
  await expect(greeting).toBeHidden();
});

test.describe('late in the evening', () => {
  test.use({ now: '2026-03-17T23:55:00+09:00' });

  test('open congratulations stay over midnight', async ({ page }) => {
    await signIn(page, 'partner@example.com');
    const greeting = page.getByText(/30일 남았어요!/);
    await expect(greeting).toBeVisible();
    // Nobody celebrates the 29th day before the end.
    await page.clock.fastForward('06:00');
    // The meals of the home screen below follow the same clock.
    await expect(page.getByText('3월 18일 (수)').first()).toBeAttached();
    await expect(greeting).toBeVisible();
  });
});

test('a photo is changed and taken away on the calculator', async ({ page, control }) => {
  await signIn(page, 'soldier@example.com');
  await page.getByRole('button', { name: /김민준/ }).click();
  await page.getByRole('button', { name: '적용하기' }).click();
  const photo = page.getByRole('button', { name: '프로필 사진 변경' }).first();
  const done = page.getByText('변경되었어요.');

  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), photo.click()]);
  await chooser.setFiles('assets/icon.png');
  await expect(done).toBeVisible();
  await expect(done).toBeHidden();

  await photo.click();
  const question = page.getByRole('alertdialog');
  await page.getByRole('button', { name: '기본 이미지로 변경' }).click();
  await expect(question).toBeVisible();
  // Closes the question alone. It would wait for the page that the app holds back.
  void page.goBack().catch(() => undefined);
  await expect(question).toBeHidden();
  await page.getByRole('button', { name: '기본 이미지로 변경' }).click();
  await question.getByRole('button', { name: '변경' }).click();
  await expect(done).toBeVisible();

  const sent = await control.sent('UpdateSoldierProfileImageUrl');
  expect(sent.map(({ variables }) => variables['data'])).toEqual([
    { soldierId: 1, profileImageUrl: expect.stringMatching(/^http.+\/[0-9a-f-]{36}$/) },
    { soldierId: 1, profileImageUrl: null },
  ]);
});
