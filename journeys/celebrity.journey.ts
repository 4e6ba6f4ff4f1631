import { expect, screenshot, signIn, test } from './support/journey';

test('a fan reads, translates and likes what others write, and hides whom they mind', async ({ page }) => {
  await signIn(page, 'stars@example.com');
  await page.goto('/cheer/celebrities/1?celebrityName=한별찬');
  await expect(page.getByRole('heading', { name: '한별찬' })).toBeVisible();
  await expect(page.getByText('12,340')).toBeVisible();
  await expect(page.getByText('You have always been', { exact: false })).toBeVisible();
  await expect(page.getByText('5분 전')).toBeVisible();
  await screenshot(page, 'celebrity');

  await page.getByRole('button', { name: '번역하기' }).first().click();
  await expect(page.getByText('[ko] You have', { exact: false })).toBeVisible();
  await page.getByRole('button', { name: '좋아요 0' }).first().click();
  await expect(page.getByRole('button', { name: '좋아요 1', exact: true })).toBeVisible();

  // The second page holds the rest.
  await page.getByText('이름 없이 응원합니다').scrollIntoViewIfNeeded();
  await page.getByText('응원 기록 10', { exact: false }).scrollIntoViewIfNeeded();
  await page.getByText('응원 기록 16', { exact: false }).scrollIntoViewIfNeeded();
  await screenshot(page, 'celebrity-messages');

  const noise = page.getByText(/^소란 (하나|둘|셋)/);
  await expect(noise).toHaveCount(3);
  await noise.first().scrollIntoViewIfNeeded();
  const menus = page.getByRole('button', { name: '더보기' });
  await menus.nth(2).click();
  await page.getByText('신고하기').click();
  await page.getByRole('button', { name: '직접입력' }).click();
  await page.getByLabel('직접입력').last().fill('시끄러워요');
  await screenshot(page, 'celebrity-report');
  await page.getByRole('button', { name: '확인' }).click();
  await expect(page.getByText('신고되었어요.')).toBeVisible();

  await menus.nth(2).click();
  await page.getByText('차단하기').click();
  await expect(page.getByText('소란이님을 차단할까요?')).toBeVisible();
  await screenshot(page, 'celebrity-block');
  await page.getByRole('button', { name: '차단하기' }).click();
  await expect(noise).toHaveCount(0);
});

test('a fan writes the first cheer, once an hour, and copies the star as a soldier', async ({ page }) => {
  await signIn(page, 'stars@example.com');
  await page.goto('/cheer/celebrities/4');
  await expect(page.getByText('가장 먼저 응원 메시지를 남겨보세요.')).toBeVisible();
  await screenshot(page, 'celebrity-empty');
  const cheer = page.getByRole('button', { name: '응원하기' });
  await cheer.click();
  await expect(page.getByLabel('제목')).toBeFocused();
  await screenshot(page, 'cheer-writer-empty');
  await page.getByLabel('제목').fill('건강하게 다녀와요');
  await page.getByLabel('내용').fill('스무 글자가 넘도록 정성껏 적어 보는 응원의 메시지예요.\n기다릴게요!');
  await screenshot(page, 'cheer-writer');
  await page.getByRole('button', { name: '등록' }).click();
  await expect(page.getByText('성공적으로 등록되었습니다.')).toBeVisible();
  await expect(page.getByText('건강하게 다녀와요')).toBeVisible();
  await expect(page.getByText('3,010')).toBeVisible();

  await cheer.click();
  await expect(page.getByText('응원 메시지는 1시간에 한 번만 작성할 수 있어요!')).toBeVisible();

  await page.getByRole('button', { name: '군인프로필 복사' }).click();
  await expect(page.getByText('해온 님의 군인프로필이 추가됐어요.')).toBeVisible();
  await screenshot(page, 'celebrity-copied');
  await page.getByRole('button', { name: '확인하기' }).click();
  await expect(page).toHaveURL(/\/soldiers\?soldierId=/);
});

test('a birthday is celebrated, and who has no name yet makes one on the way to the writer', async ({
  page,
}) => {
  await signIn(page, 'waiting@example.com');
  await page.goto('/cheer/celebrities/2');
  await expect(page.getByRole('heading', { name: '도담' })).toBeVisible();
  await page.waitForTimeout(3000);
  await screenshot(page, 'celebrity-birthday');
  await page.getByRole('button', { name: '응원하기' }).click();
  await page.getByRole('button', { name: '프로필 만들기' }).click();
  await page.getByLabel('닉네임', { exact: true }).fill('기다리는꽃신');
  await page.getByRole('button', { name: '저장하기' }).click();
  await expect(page.getByLabel('제목')).toBeFocused();
  await page.getByLabel('내용').fill('생일 축하해요. 건강하게 잘 다녀오세요!');
  await page.getByRole('button', { name: '등록', exact: true }).click();
  await expect(page.getByRole('heading', { name: '도담' })).toBeVisible();
  await expect(page.getByRole('button', { name: '저장하기' })).toBeHidden();
});
