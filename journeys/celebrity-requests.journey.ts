import { expect, screenshot, signIn, test } from './support/journey';

test.beforeEach(async ({ page }) => signIn(page, 'stars@example.com'));

test('favourites are found, put in order and taken away', async ({ page }) => {
  await page.goto('/favorite-celebrities');
  const row = (name: string) => page.getByText(name, { exact: true });
  await expect(row('해온')).toBeVisible();
  await screenshot(page, 'favorite-celebrities');

  await page.getByRole('button', { name: '셀럽 추가하기' }).click();
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByText('윤슬결')).toBeVisible();
  await page.waitForTimeout(600);
  await screenshot(page, 'add-celebrity');
  await sheet.getByRole('button', { name: /윤슬결/ }).click();
  await expect(page.getByText('윤슬결 님이 즐겨찾기에서 추가됐어요!')).toBeVisible();
  await screenshot(page, 'add-celebrity-added');
  const field = sheet.getByPlaceholder('셀럽 이름이나 그룹명 검색');
  await field.fill('샛별단');
  await field.press('Enter');
  await expect(sheet.getByText('샛별01', { exact: true })).toBeVisible();
  await page.waitForTimeout(600);
  await screenshot(page, 'add-celebrity-search');
  await field.fill('없는 사람');
  await field.press('Enter');
  await expect(sheet.getByText('셀럽을 못 찾았어요.')).toBeVisible();
  await screenshot(page, 'add-celebrity-none');
  // The message of the added one may still stand there with a cross of its own.
  await sheet.getByRole('button', { name: '닫기' }).first().click();
  await expect(sheet).toBeHidden();
  await expect(row('윤슬결')).toBeVisible();

  // Held by the photo for a moment, the last one moves to the top.
  const from = await row('윤슬결').boundingBox();
  const to = await row('한별찬').boundingBox();
  if (!from || !to) throw new Error('A row is gone');
  await page.mouse.move(from.x - 30, from.y + 5);
  await page.mouse.down();
  await page.waitForTimeout(400);
  await page.mouse.move(from.x - 30, from.y - 60, { steps: 5 });
  await screenshot(page, 'favorite-celebrities-drag');
  await page.mouse.move(to.x - 30, to.y - 5, { steps: 10 });
  await page.waitForTimeout(200);
  await page.mouse.up();
  await expect(page.getByText('변경되었어요.')).toBeVisible();

  await page.getByRole('button', { name: '삭제', exact: true }).click();
  await page.getByRole('button', { name: '도담 삭제' }).click();
  await screenshot(page, 'favorite-celebrities-choosing');
  await page.getByRole('button', { name: '완료' }).click();
  await expect(page.getByRole('button', { name: '취소하기' })).toBeVisible();
  await screenshot(page, 'favorite-celebrities-undo');
  await expect(page.getByRole('button', { name: '셀럽 추가하기' })).toBeEnabled();

  await page.reload();
  await expect(row('해온')).toBeVisible();
  const names = await page.getByText(/^(윤슬결|한별찬|도담|해온)$/).allTextContents();
  expect(names).toEqual(['윤슬결', '한별찬', '해온']);
});

test('a new celebrity is asked for, and gets a first cheer', async ({ page }) => {
  await page.goto('/cheer/celebrity-request?id=2');
  const submit = page.getByRole('button', { name: '등록 요청' });
  await expect(page.getByRole('button', { name: '셀럽 분류 배우' })).toBeVisible();
  await screenshot(page, 'celebrity-request');

  await page.getByPlaceholder('셀럽의 활동명을 적어주세요.').fill('별 빛');
  await expect(page.getByText('예명을 한글로 입력해 주세요.')).toBeVisible();
  await screenshot(page, 'celebrity-request-error');
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: '프로필 사진' }).click();
  await (await chooser).setFiles('assets/icon.png');
  await page.getByPlaceholder('셀럽의 활동명을 적어주세요.').fill('별빛');
  await page.waitForTimeout(1500);
  await page.reload();
  await expect(page.getByText('임시 저장한 정보가 있어요')).toBeVisible();
  await screenshot(page, 'celebrity-request-draft');
  await page.getByRole('button', { name: '이어서 쓰기' }).click();
  await expect(page.getByPlaceholder('셀럽의 활동명을 적어주세요.')).toHaveValue('별빛');

  await page.getByPlaceholder('셀럽의 활동명을 영어로 적어주세요.').fill('Star');
  await page.getByPlaceholder('셀럽의 진짜 이름을 적어주세요.').fill('김별');
  await page.getByPlaceholder('셀럽의 소속 그룹을 적어주세요.').fill('새벽');

  await page.getByRole('button', { name: /^군별/ }).click();
  await page.waitForTimeout(600);
  await screenshot(page, 'celebrity-request-sheet');
  await page.getByRole('radio', { name: '해군' }).click();
  await expect(page.getByRole('button', { name: '군별 해군' })).toBeVisible();

  await page.getByRole('button', { name: /^생일/ }).click();
  await page.waitForTimeout(400);
  await page.getByLabel('날짜', { exact: true }).fill('2000-02-03');
  await page.getByRole('button', { name: '확인' }).click();
  const keyword = page.getByLabel('키워드');
  for (const text of ['춤', '노래']) {
    await keyword.fill(text);
    await keyword.press('Enter');
  }
  await expect(page.getByText('#노래')).toBeVisible();
  await screenshot(page, 'celebrity-request-filled');
  await submit.click();
  await expect(page.getByText('성공적으로 셀럽을 등록 요청했어요')).toBeVisible();
  await screenshot(page, 'celebrity-request-success');

  await page.getByRole('button', { name: '첫 응원 남기기' }).click();
  await page.getByLabel('내용').fill('언제나 응원하는 팬이에요. 건강하게 다녀오세요!');
  await screenshot(page, 'first-cheer');
  await page.getByRole('button', { name: '등록', exact: true }).click();
  await expect(page.getByText(/^첫 응원이 등록됐어요/)).toBeVisible();
  await expect(page.getByLabel('내용')).toBeHidden();
});
