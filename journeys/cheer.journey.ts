import { expect, screenshot, signIn, test } from './support/journey';

test('a fan looks through the rankings, searches, and reads about fans and own messages', async ({
  page,
}) => {
  await signIn(page, 'stars@example.com');
  await page.getByRole('tab', { name: '응원하기' }).click();
  const star = page.getByRole('link', { name: /한별찬/ }).first();
  await expect(star).toBeVisible();
  await page.waitForTimeout(800);
  await screenshot(page, 'cheer-home');

  await page.getByRole('tab', { name: '배우' }).click();
  await expect(page.getByRole('link', { name: /윤슬결/ })).toBeVisible();
  const field = page.getByPlaceholder('배우 이름이나 그룹명 검색');
  await field.fill('없는 별');
  await field.press('Enter');
  await expect(page.getByText('현재 등록된 배우가 없어요.')).toBeVisible();
  await screenshot(page, 'cheer-empty');
  await page.getByRole('button', { name: '취소' }).click();
  await expect(page.getByRole('link', { name: /윤슬결/ })).toBeVisible();

  await page.getByRole('tab', { name: '전체' }).click();
  await page.getByRole('tab', { name: '누적 랭킹' }).click();
  await expect(page.getByRole('link', { name: /12,340/ })).toBeVisible();
  await page.waitForTimeout(800);
  await screenshot(page, 'cheer-total');
  await page.getByRole('link', { name: /12,340/ }).click();
  await page.getByRole('button', { name: '팬 랭킹' }).click();
  await expect(page.getByText('한별찬 팬 랭킹')).toBeVisible();
  await expect(page.getByText('나', { exact: true })).toBeVisible();
  await page.waitForTimeout(600);
  await screenshot(page, 'cheer-fans');

  await page.goto('/cheer/my-cheer');
  await expect(page.getByText('생일 축하해요', { exact: true })).toBeVisible();
  await page.waitForTimeout(600);
  await screenshot(page, 'cheer-mine');
});

test('a fan without a name makes one on the way to a request', async ({ page }) => {
  await signIn(page, 'home8@example.com');
  await page.getByRole('tab', { name: '응원하기' }).click();
  await page.getByRole('button', { name: '셀럽 등록' }).click();
  await expect(page.getByRole('button', { name: '프로필 만들기' })).toBeVisible();
  await page.waitForTimeout(600);
  await screenshot(page, 'cheer-prompt');
  await page.getByRole('button', { name: '프로필 만들기' }).click();
  const field = page.getByPlaceholder('닉네임을 입력해주세요');
  await field.fill('별지기');
  await page.getByRole('button', { name: '저장하기' }).click();
  await expect(page.getByText('중복된 닉네임이에요.')).toBeVisible();
  await page.waitForTimeout(600);
  await screenshot(page, 'cheer-nickname');
  await field.fill('새별지기');
  await page.getByRole('button', { name: '저장하기' }).click();
  await expect(page.getByText('신규 셀럽')).toBeVisible();
  await expect(page.getByRole('button', { name: '저장하기' })).toBeHidden();
});

test('the keyboard reaches into a page that still slides in, and leaves it in its place', async ({
  page,
}) => {
  await signIn(page, 'stars@example.com');
  await page.getByRole('tab', { name: '응원하기' }).click();
  await expect(page.getByRole('link', { name: /한별찬/ }).first()).toBeVisible();
  await page.getByRole('tab', { name: '가수' }).press('Enter');
  for (let count = 0; count < 4; count++) await page.keyboard.press('Tab');
  await page.waitForTimeout(800);
  await expect(page.getByPlaceholder('가수 이름이나 그룹명 검색')).toBeInViewport({ ratio: 1 });
});
