import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test } from './support/journey';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test.beforeEach(async ({ page }) => {
  await signIn(page, 'boots@example.com');
  await expect(page.getByRole('tab').first()).toBeVisible();
});

test('a notification leads to the reply, and from there back to its post', async ({ page, control }) => {
  await control.fail({ operation: 'GetNotificationList', delayMs: 1500 });
  await page.goto('/community');
  await button(page, '알림').click();
  await expect(page.getByRole('heading', { name: '알림' })).toBeVisible();
  await screenshot(page, 'notifications-loading');
  const first = page.getByText('내 게시글에 댓글이 등록됐어요.').first();
  await expect(first).toBeVisible();
  await screenshot(page, 'notifications');
  await first.click();
  await expect(page).toHaveURL(/\/community\/replies\/750$/);
  await page.goBack();
  await expect(page).toHaveURL(/\/community\/posts\/802$/);
  await page.goBack();
  await expect(first).toBeVisible();

  await page.getByText('게시글 삭제').click();
  await expect(page).toHaveURL(/\/community$/);
  await expect(button(page, '글쓰기')).toBeVisible();
  await expect(page.getByRole('button', { name: '글쓰기', includeHidden: true })).toHaveCount(1);
});

test('push switches need the permission and keep what was chosen', async ({ page, control, context }) => {
  await page.goto('/community/notification');
  await button(page, '알림 설정').click();
  const hot = page.getByRole('switch', { name: '인기글 알림' });
  await expect(hot).toBeDisabled();
  await expect(hot).not.toBeChecked();
  await screenshot(page, 'push-switches-off');
  await context.grantPermissions(['notifications']);
  await button(page, '설정').click();
  await expect(hot).toBeChecked();
  await hot.click();
  await expect(hot).not.toBeChecked();

  const replies = page.getByRole('switch', { name: '댓글 알림', exact: true });
  await control.fail({
    operation: 'UpdateReplyOnPostPushNotificationSetting',
    httpStatus: 500,
    delayMs: 500,
  });
  await replies.click();
  await expect(replies).not.toBeChecked();
  await expect(replies).toBeChecked();
  await screenshot(page, 'push-switches');
  await page.reload();
  await expect(replies).toBeChecked();
  await expect(hot).not.toBeChecked();
});

test('the user finds the own posts and replies, and takes another nickname', async ({ page }) => {
  await page.goto('/community/my-page');
  await expect(page.getByRole('heading', { name: '초록군화' })).toBeVisible();
  await expect(page.getByText('첫 휴가 계획')).toBeVisible();
  await screenshot(page, 'my-page-posts');
  await page.getByRole('tab', { name: '댓글' }).click();
  await expect(page.getByText('저도 그래요')).toBeVisible();
  await expect(page.getByText('삭제된 게시글이에요.').first()).toBeVisible();
  await page.waitForTimeout(500);
  await screenshot(page, 'my-page-replies');

  await button(page, '닉네임 수정').click();
  const nickname = page.getByRole('textbox', { name: '닉네임' });
  const save = button(page, '저장하기');
  await save.click();
  await expect(page.getByText('기존 닉네임과 동일할 수 없습니다.')).toBeVisible();
  await nickname.fill('불법도박');
  await save.click();
  await expect(page.getByText('사용 불가능한 닉네임이에요.')).toBeVisible();
  await screenshot(page, 'nickname-refused');
  await button(page, '닉네임 지우기').click();
  await nickname.fill(' 푸른군화 ');
  await save.dblclick();
  await expect(page.getByRole('heading', { name: '푸른군화' })).toBeVisible();
  await screenshot(page, 'nickname-changed');

  await button(page, '닉네임 수정').click();
  await nickname.fill('붉은군화');
  await save.click();
  await expect(page.getByText('닉네임을 변경한지 30일이 지나지 않아 변경이 불가능해요.')).toBeVisible();
});
