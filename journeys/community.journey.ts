import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test } from './support/journey';

const toast = (page: Page, text: string) => page.getByTestId('toast-host').getByText(text);
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const post = (page: Page, title: string) => page.getByRole('link', { name: new RegExp(title) });

async function enter(page: Page, email: string) {
  await signIn(page, email);
  await page.getByRole('tab', { name: '커뮤니티' }).click();
}

test('what one blocks is gone everywhere at once, and comes back', async ({ page, control }) => {
  await enter(page, 'boots@example.com');
  const shady = post(page, '중고 군화 팝니다');
  await expect(shady.first()).toBeVisible();
  await screenshot(page, 'community-all');

  await shady.first().click();
  await expect(page.getByText('한 번도 안 신었습니다').last()).toBeVisible();
  await screenshot(page, 'post');
  await button(page, '더보기').first().click();
  await screenshot(page, 'post-menu');
  await button(page, '신고하기').click();
  await expect(page.getByText('신고하는 이유를 선택해주세요')).toBeVisible();
  await button(page, '광고/홍보').click();
  await screenshot(page, 'post-report');
  await button(page, '확인').dblclick();
  await expect(toast(page, '신고되었어요.')).toBeVisible();
  expect(await control.sent('CreateReport')).toHaveLength(1);

  await button(page, '더보기').first().click();
  await button(page, '차단하기').click();
  await expect(page.getByText('수상한사람님을 차단할까요?')).toBeVisible();
  await screenshot(page, 'post-block');
  await button(page, '차단하기').click();
  await expect(toast(page, '차단되었어요.')).toBeVisible();
  await expect(page.getByText('차단한 유저의 게시글이에요.')).toBeVisible();
  await screenshot(page, 'post-blocked');
  await button(page, '뒤로 가기').click();
  await expect(post(page, '훈련소 준비물 정리').first()).toBeVisible();
  await expect(shady).toHaveCount(0);

  await page.goto('/community/posts/502');
  await button(page, '더보기').first().click();
  await button(page, '차단 해제하기').click();
  await expect(toast(page, '차단 해제되었어요.')).toBeVisible();
  await expect(page.getByText('한 번도 안 신었습니다').last()).toBeVisible();
});

test('boards, categories and pages of posts', async ({ page, control }) => {
  await enter(page, 'boots@example.com');
  await expect(post(page, '첫 휴가 계획')).toBeVisible();
  await page.getByRole('tab', { name: '인기' }).click();
  await expect(post(page, '훈련소 준비물 정리').last()).toBeVisible();
  await screenshot(page, 'community-hot');
  await page.getByRole('tab', { name: '질문' }).click();
  await screenshot(page, 'community-category');

  await page.getByRole('tab', { name: '전체' }).click();
  await page.mouse.move(200, 500);
  for (let turn = 0; turn < 12; turn += 1) {
    await page.mouse.wheel(0, 900);
    await page.waitForTimeout(100);
  }
  await expect.poll(async () => (await control.sent('GetPostList')).length).toBeGreaterThan(3);
  await screenshot(page, 'community-far-down');
  await page.getByRole('tab', { name: '전체' }).click();
  await expect(post(page, '첫 휴가 계획')).toBeInViewport();

  await page.getByRole('tab', { name: '라운지', exact: true }).click();
  await expect(post(page, '라운지 인사')).toBeVisible();
  await screenshot(page, 'community-lounge');
  await post(page, '라운지 인사').click();
  await expect(page.getByText('곰신', { exact: true })).toBeVisible();
  await screenshot(page, 'post-lounge');
});

/** How much of the shown letters the picture has elsewhere, or lacks. */
const compareLetters = (page: Page, shown: Buffer, picture: Buffer) =>
  page.evaluate(
    async (images) => {
      const [here = [], there = []] = await Promise.all(
        images.map(async (source) => {
          const image = new Image();
          image.src = `data:;base64,${source}`;
          await image.decode();
          const context = new OffscreenCanvas(390, 100).getContext('2d');
          context?.drawImage(image, 0, 0);
          const { data } = context?.getImageData(0, 0, 390, 100) ?? { data: [] };
          return [...data].filter((_, index) => index % 4 === 0);
        }),
      );
      const wrong = here.filter((value, index) => Math.abs(value - (there[index] ?? 0)) > 100);
      return wrong.length / here.filter((value) => value < 128).length;
    },
    [shown, picture].map((image) => image.toString('base64')),
  );

test('the board keeps its place under a post', async ({ page, control }) => {
  await enter(page, 'boots@example.com');
  await expect(post(page, '첫 휴가 계획')).toBeVisible();
  await page.mouse.move(200, 500);
  for (let turn = 0; turn < 10; turn += 1) {
    await page.mouse.wheel(0, 200);
    await page.waitForTimeout(60);
  }
  await page.waitForTimeout(500);
  const read = post(page, '군화 길들이는 법');
  const place = await read.boundingBox();
  const pages = (await control.sent('GetPostList')).length;
  await read.click();
  await expect(page).toHaveURL(/community\/posts/);
  await page.waitForTimeout(500);
  await button(page, '뒤로 가기').click();
  await expect(read).toBeInViewport();
  expect(await read.boundingBox()).toEqual(place);
  expect(await control.sent('GetPostList')).toHaveLength(pages);
});

test('a post with everything, liked, shared and deleted', async ({ page, control }) => {
  await enter(page, 'boots@example.com');
  await post(page, '첫 휴가 계획').click();
  await expect(page.getByText('바다 사진')).toBeVisible();
  await page.waitForTimeout(800);
  await screenshot(page, 'post-full');
  // The picture begins at the line under the app bar.
  const shown = await page.screenshot({ clip: { x: 0, y: 47, width: 390, height: 100 } });

  await control.fail({ operation: 'LikePost', delayMs: 400 });
  await button(page, '좋아요 0개').dblclick();
  await expect(button(page, '좋아요 1개')).toBeVisible();
  expect(await control.sent('DislikePost')).toHaveLength(0);

  const download = page.waitForEvent('download');
  await button(page, '공유하기').click();
  const picture = 'test-results/screens/post-picture.jpg';
  await (await download).saveAs(picture);
  expect(await compareLetters(page, shown, await readFile(picture))).toBeLessThan(0.1);

  await button(page, '더보기').first().click();
  await button(page, '삭제하기').click();
  await screenshot(page, 'post-delete');
  await control.fail({ operation: 'DeletePost', code: 'SUSPENDED_USER_ACTIVITY_ERROR', delayMs: 2500 });
  await button(page, '삭제하기').last().click();
  await expect(post(page, '훈련소 준비물 정리').first()).toBeVisible();
  await expect(post(page, '첫 휴가 계획')).toHaveCount(0);
  await expect(toast(page, '활동 정지 중에는 게시글 삭제가 불가능해요.')).toBeVisible();
  await post(page, '첫 휴가 계획').click();
  await button(page, '더보기').first().click();
  await button(page, '삭제하기').click();
  await button(page, '삭제하기').last().click();
  await expect(toast(page, '삭제되었어요.')).toBeVisible();
  await expect(post(page, '첫 휴가 계획')).toHaveCount(0);
});

test('posts without replies, deleted, unknown and unreachable', async ({ page, control }) => {
  await enter(page, 'boots@example.com');
  await expect(post(page, '첫 휴가 계획')).toBeVisible();
  for (const [id, text, name] of [
    [504, '댓글 작성이 허용되지 않은 게시글이에요.', 'closed'],
    [510, '삭제된 게시글이에요.', 'deleted'],
    [99999, '오류가 발생했어요.', 'unknown'],
    [602, '봄맞이 이벤트', 'notice'],
    [503, '첫 댓글', 'replies'],
    [505, '떠나며 남기는 글', 'empty'],
  ] as const) {
    await page.goto(`/community/posts/${id}`);
    await expect(page.getByText(text).last()).toBeVisible();
    await page.waitForTimeout(500);
    await screenshot(page, `post-${name}`);
  }
  await control.fail({ operation: 'GetReplyList', code: 'ANY_ERROR', times: 1 });
  await page.goto('/community/posts/506');
  await expect(page.getByText('오류가 발생했어요.')).toBeVisible();
  await screenshot(page, 'post-replies-failed');
  await button(page, '다시 시도하기').click();
  await expect(page.getByText('가장 먼저 댓글을 남겨보세요.')).toBeVisible();

  await control.fail({ operation: 'GetMainCategoryList', code: 'ANY_ERROR', times: 1 });
  await page.goto('/community?communityGroupId=0&_timestamp=1');
  await screenshot(page, 'community-by-address');
});

test('a search in titles, in whole posts and on both boards', async ({ page, control }) => {
  await enter(page, 'boots@example.com');
  await button(page, '검색').click();
  const field = page.getByRole('textbox', { name: '검색어' });
  await expect(field).toBeFocused();
  await screenshot(page, 'search-start');
  await field.fill('  ');
  await field.press('Enter');
  expect(await control.sent('SearchPostList')).toHaveLength(0);
  await field.fill(' 휴가 ');
  await field.press('Enter');
  await expect(post(page, '휴가').first()).toBeVisible();
  await screenshot(page, 'search-found');
  expect((await control.sent('SearchPostList'))[0]?.variables).toEqual({
    data: { isPublic: false, limit: 20, title: '휴가', contents: '휴가', cursor: null },
  });
  await page.getByRole('tab', { name: '제목', exact: true }).click();
  await page.getByRole('tab', { name: '라운지' }).click();
  await expect(post(page, '라운지 휴가 이야기')).toBeVisible();
  await field.fill('우주여행');
  await field.press('Enter');
  await expect(page.getByText('검색 결과가 없어요.').last()).toBeVisible();
  await screenshot(page, 'search-nothing');
});

test('a suspended user is told so and cannot write', async ({ page }) => {
  await enter(page, 'resting@example.com');
  await expect(page.getByText('커뮤니티 활동 정지되었습니다.')).toBeVisible();
  await screenshot(page, 'community-suspended');
  await button(page, '네, 확인했어요').click();
  await button(page, '글쓰기').click();
  await expect(page.getByText('커뮤니티 활동 정지되었습니다.')).toBeVisible();
});
