import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test } from './support/journey';

const MINJUN = '11111111-1111-4111-8111-111111111111';
const JIEUN = '22222222-2222-4222-8222-222222222222';
const SEOJUN = '33333333-3333-4333-8333-333333333333';

const toast = (page: Page, text: string) => page.getByTestId('toast-host').getByText(text);
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

async function enter(page: Page, email: string) {
  await signIn(page, email);
  await expect(page.getByRole('tab').first()).toBeVisible();
}

const PHOTO = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAIAAAACCAIAAAD91JpzAAAAFklEQVR4nGP8z8DAwMDAxMDAwMDAAAANHQEDasKb6QAAAABJRU5ErkJggg==',
  'base64',
);

test('a first visit brings a mailbox, which gets a name and a picture', async ({ page, control }) => {
  await enter(page, 'haneul@example.com');
  await page.goto('/mailbox');
  const profile = page.getByRole('button', { name: '익명의 유저', exact: true });
  await expect(profile).toBeVisible();
  await screenshot(page, 'mailbox-new');
  expect(await control.sent('CreateMailbox')).toHaveLength(1);

  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button(page, '공유하기').click();
  await expect(toast(page, '편지함 주소가 공유됐어요!')).toBeVisible();
  await screenshot(page, 'mailbox-shared');

  await profile.click();
  const name = page.getByRole('textbox', { name: '편지함 이름' });
  const done = button(page, '완료');
  await expect(done).toBeDisabled();
  await name.fill('   ');
  await expect(done).toBeDisabled();
  await name.fill('가나다라마바사아');
  await done.click();
  await expect(page.getByText('7자 이내로 입력해 주세요.')).toBeVisible();
  await screenshot(page, 'mailbox-edit-long');
  await name.fill(' 하늘하늘 ');

  const chooser = page.waitForEvent('filechooser');
  await button(page, '편지함 사진 변경').click();
  await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer: PHOTO });
  await expect(page.locator('img[src^="data:image/png"]')).toBeVisible();
  await control.fail({ operation: 'GetPresignedUrl', code: 'ANY_ERROR' });
  await done.click();
  await expect(toast(page, '시스템에 잠깐 문제가 생겼어요.')).toBeVisible();
  await expect(name).toHaveValue(' 하늘하늘 ');

  await control.fail({ operation: 'UpdateMailbox', delayMs: 600 });
  await done.dblclick();
  await screenshot(page, 'mailbox-edit-saving');
  await expect(page.getByRole('button', { name: /^하늘하늘/ })).toBeVisible();
  expect(await control.sent('UpdateMailbox')).toHaveLength(1);
  await expect(page.locator('img[src*="/images/"]').first()).toBeVisible();

  await page.getByRole('button', { name: /^하늘하늘/ }).click();
  await button(page, '편지함 사진 변경').click();
  await screenshot(page, 'mailbox-edit-picture');
  await page.getByText('기본 이미지로 변경').click();
  await done.click();
  await expect(page.getByRole('button', { name: /^하늘하늘/ })).toBeVisible();
  expect((await control.sent('UpdateMailbox')).at(-1)?.variables).toMatchObject({
    input: { name: '하늘하늘', profileImageUrl: null },
  });
});

test('whoever has no mailbox yet can follow an address to write to', async ({ page, control }) => {
  await enter(page, 'haneul@example.com');
  await control.fail({ operation: 'CreateMailbox', code: 'UNKNOWN_ERROR' });
  await page.goto(`/${SEOJUN}/create`);
  await button(page, '다시 시도하기').click();
  await expect(page.getByRole('textbox', { name: '편지 내용' })).toBeVisible();
});

test('a shared address leads to a mailbox, and from there to others', async ({ page }) => {
  await page.goto(`/mailbox/${MINJUN}`);
  await enter(page, 'jieun@example.com');

  await page.goto(`/mailbox/${JIEUN}`);
  await expect(page.getByText('내 편지함', { exact: true })).toBeVisible();
  await page.goto('/mailbox/unknown');
  await expect(page.getByText('존재하지 않는 편지함이에요.')).toBeVisible();
  await page.goto(`/mailbox/${SEOJUN}`);
  await expect(page.getByText('서준님의 편지함')).toBeVisible();
  await page.goto(`/mailbox/${MINJUN}`);
  await expect(page.getByText('민준님의 편지함')).toBeVisible();

  await button(page, '편지함 이동하기').click();
  const visits = page.getByRole('link', { name: /마지막 방문/ });
  await expect(visits).toContainText(['민준', '서준']);
  await screenshot(page, 'mailbox-visits');
  await visits.last().click();
  await expect(page.getByText('서준님의 편지함')).toBeVisible();
  await expect(page.getByText('민준님의 편지함')).toBeHidden();

  await page.getByRole('button', { name: /도착한 편지/ }).click();
  await expect(page.getByText('타인의 편지함에서는 내 편지만 볼 수 있어요')).toBeVisible();
  await expect(page.getByRole('button', { name: /^나/ }).first()).toBeVisible();
  await button(page, '뒤로 가기').last().click();

  await button(page, '편지함 이동하기').click();
  await button(page, '내 편지함으로 돌아가기').click();
  await expect(page.getByText('내 편지함', { exact: true })).toBeVisible();
  await expect(page.getByText('서준님의 편지함')).toBeHidden();
});

test('a mailbox is shared as a picture, also on a phone on its side', async ({ page }) => {
  await enter(page, 'jieun@example.com');
  await page.goto(`/mailbox/${MINJUN}`);
  const share = button(page, '이미지 공유');
  await expect(share).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(share).not.toBeInViewport();
  await page.mouse.move(422, 200);
  await page.mouse.wheel(0, 300);
  await expect(share).toBeInViewport({ ratio: 1 });

  const download = page.waitForEvent('download');
  await share.click();
  await (await download).saveAs('test-results/screens/mailbox-picture.jpg');
});
