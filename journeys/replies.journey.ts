import type { Page } from '@playwright/test';

import { expect, loseAnswers, signIn, test } from './support/journey';

const box = (page: Page) => page.getByLabel('서로를 존중하는 댓글을 남겨주세요.');

async function send(page: Page, text: string) {
  await box(page).fill(text);
  await page.getByRole('button', { name: '보내기' }).click();
}

test('a reply gets answers, is changed, and its refused text comes back', async ({ page }) => {
  await signIn(page, 'boots@example.com');
  await page.goto('/community/replies/701');
  await expect(page.getByText('동기들한테도 알려 줬습니다!')).toBeVisible();

  await send(page, '반갑습니다');
  await expect(page.getByText('반갑습니다')).toBeVisible();
  await expect(box(page)).toHaveValue('');

  await send(page, '불법도박 하실 분');
  await expect(page.getByText('불법도박', { exact: true })).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: '확인하기' }).click();
  await expect(box(page)).toHaveValue('불법도박 하실 분');

  await page.getByRole('button', { name: '더보기' }).last().click();
  await expect(page.getByText('수정하기')).toBeVisible();
  await page.getByText('수정하기').click();
  await page.getByLabel('댓글', { exact: true }).fill('정말 반갑습니다');
  await page.getByRole('button', { name: '등록' }).click();
  await expect(page.getByLabel('댓글', { exact: true })).toBeHidden();
  await expect(page.getByText('정말 반갑습니다')).toBeVisible();

  await page.getByRole('button', { name: '더보기' }).last().click();
  await page.getByText('삭제하기').click();
  await page.getByRole('dialog', { name: '댓글을 삭제할까요?' }).getByText('삭제하기').click();
  await expect(page.getByText('정말 반갑습니다')).toBeHidden();
  await expect(page.getByText('삭제되었어요.')).toBeVisible();
});

test('a reply under a post shows at once, is liked and opens', async ({ page, control }) => {
  // Too low for all of it.
  await page.setViewportSize({ width: 390, height: 700 });
  await signIn(page, 'boots@example.com');
  await page.goto('/community/posts/802');
  await expect(page.getByText('반가워요')).toBeVisible();
  await control.fail({ operation: 'CreateReply', delayMs: 2000 });
  await send(page, '저도 반가워요');
  await expect(page.getByText('저도 반가워요')).toBeVisible();
  await expect(page.getByRole('button', { name: '더보기' }).last()).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('heading', { name: '댓글 2' })).toBeVisible();
  await expect(page.getByRole('button', { name: '더보기' }).last()).toBeEnabled();
  await page.getByRole('button', { name: '좋아요 0개' }).last().click();
  await expect(page.getByRole('button', { name: '좋아요 1개' })).toBeVisible();
  await page.getByText('저도 반가워요').click();
  await expect(page).toHaveURL(/community\/replies/);
});

test('a reply whose answer got lost is sent once more, and stays one', async ({ page, backEnd }) => {
  await signIn(page, 'boots@example.com');
  await page.goto('/community/my-page');
  await page.getByText('라운지 첫 글').first().click();
  await expect(page.getByRole('heading', { name: '댓글 1' })).toBeVisible();
  await loseAnswers(page, backEnd, 'createReply');
  await send(page, '다시 보낸 댓글');
  await expect(page.getByText('다시 보낸 댓글', { exact: true })).toHaveCount(1);
  await expect(box(page)).toHaveValue('다시 보낸 댓글');
  const answer = page.waitForResponse((response) => !!response.request().postData()?.includes('createReply'));
  await page.getByRole('button', { name: '보내기' }).click();
  await answer;
  await page.reload();
  await expect(page.getByRole('heading', { name: '댓글 2' })).toBeVisible();
  await expect(page.getByText('다시 보낸 댓글')).toHaveCount(1);
});

test('a like that is taken back while it is on its way stays so', async ({ page, control }) => {
  await signIn(page, 'boots@example.com');
  await page.goto('/community/posts/802');
  await control.fail({ operation: 'LikeReply', delayMs: 2000 });
  const like = page.getByRole('button', { name: /^좋아요 \d개$/ }).last();
  await expect(like).toHaveAccessibleName('좋아요 0개');
  const answers = Promise.all(
    ['LikeReply', 'DislikeReply'].map((name) =>
      page.waitForResponse((response) => !!response.request().postData()?.includes(`mutation ${name}(`)),
    ),
  );
  await like.click();
  await expect(like).toHaveAccessibleName('좋아요 1개');
  await like.click();
  await expect(like).toHaveAccessibleName('좋아요 0개');
  await answers;
  await page.reload();
  await expect(like).toHaveAccessibleName('좋아요 0개');
});

test('a like shows as the server has it, however many answers get lost', async ({
  page,
  context,
  backEnd,
}) => {
  await signIn(page, 'boots@example.com');
  await page.goto('/community/posts/802');
  const like = page.getByRole('button', { name: /^좋아요 \d개$/ }).last();
  await expect(like).toHaveAccessibleName('좋아요 0개');
  await loseAnswers(page, backEnd, 'mutation LikeReply(', 2);
  const failure = page.waitForEvent('requestfailed');
  await like.click();
  await failure;
  await context.setOffline(true);
  await expect(page.getByText(/시스템에 잠깐 문제가 생겼어요/)).toBeVisible();
  await expect(like).toHaveAccessibleName('좋아요 0개');
  await context.setOffline(false);
  await expect(like).toHaveAccessibleName('좋아요 1개');
});
