/*
 * Walks through the settings screen as three people: one who looks around and writes to the
 * support, one who deletes the account, and a member of staff who turns on the test mode. Each
 * journey enters through openSettings, which signs in and waits for the heading. From there the
 * steps build on one another, so a step left out or moved usually strands the ones after it.
 */
import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test } from './support/journey';

// Without this the control fixture makes GetLatestToastNotice fail, and no notice would be shown.
test.use({ hasNotice: true });

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
/**
 * The exact name keeps '설정' from also matching '설정 (TEST MODE)', which is how the journeys tell
 * the two modes apart.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const alert = (page: Page) => page.getByRole('alertdialog');

async function openSettings(page: Page, email: string) {
  await signIn(page, email);
  await button(page, '설정').click();
  await expect(heading(page, '설정')).toBeVisible();
}

test('the settings lead to the account, the licences and a mail to the support', async ({ page }) => {
  // Must be registered before openSettings loads the app, since an init script only affects later
  // loads. A mailto address is put in the document's title, where the journey can read it; other
  // addresses still go to the real window.open.
  await page.addInitScript(() => {
    const open = window.open.bind(window);
    window.open = (url, ...others) => {
      if (!String(url).startsWith('mailto:')) return open(url, ...others);
      document.title = String(url);
      return null;
    };
  });
  await openSettings(page, 'hana@example.com');
  await expect(button(page, /브람벨트 택배/)).toBeVisible();
  await expect(button(page, /브람벨트 편지/)).toBeVisible();
  await screenshot(page, 'settings');
  await button(page, '라이센스').scrollIntoViewIfNeeded();
  await screenshot(page, 'settings-end');

  await button(page, '문의하기').click();
  // Waits for the title first, because page.title() below reads it once and doesn't retry.
  await expect(page).toHaveTitle(/^mailto:/);
  const body = new URL(await page.title()).searchParams.get('body');
  // URL has already undone the percent-encoding, so the pattern sees real line breaks. Without the
  // m flag, ^ and $ bind the whole body: five line breaks, twenty dashes, the details, twenty
  // dashes. [^]* also runs across lines.
  expect(body).toMatch(
    /^\n{5}-{20}\n\* Email: hana@example\.com\n[^]*\n\* Resolution: 390 x 844\n[^]*-{20}\n$/,
  );

  await button(page, '라이센스').click();
  await expect(page.getByText('@apollo/client', { exact: true })).toBeVisible();
  await screenshot(page, 'licences');
  await button(page, '뒤로 가기').last().click();

  await button(page, '내 계정').click();
  await expect(page.getByText('hana@example.com')).toBeVisible();
  await screenshot(page, 'my-account');
});

test('whoever deletes the account is signed out, and begins anew', async ({ page, control }) => {
  await openSettings(page, 'hana@example.com');
  await button(page, '내 계정').click();
  await button(page, '계정 삭제').click();
  await expect(alert(page)).toContainText('정말 계정을 삭제하시겠습니까?');
  await screenshot(page, 'account-deletion');
  await alert(page).getByRole('button', { name: '취소' }).click();

  // The dialog is confirmed twice below: the first call ends in the message, the second deletes.
  // The account and the session must survive the failure.
  await control.fail({ operation: 'DeleteUser', code: 'UNKNOWN_ERROR' });
  await button(page, '계정 삭제').click();
  await alert(page).getByRole('button', { name: '확인' }).click();
  await expect(page.getByText('시스템에 잠깐 문제가 생겼어요.')).toBeVisible();

  await button(page, '계정 삭제').click();
  await alert(page).getByRole('button', { name: '확인' }).click();
  await expect(button(page, '시작하기')).toBeVisible();
  // Same address as before: the question for new users appears only because the old account is
  // gone.
  await signIn(page, 'hana@example.com');
  await expect(page.getByText('어떤 사용자분이신가요?')).toBeVisible();
});

test('staff switch on the test mode, become another kind of user and reset the device', async ({ page }) => {
  await openSettings(page, 'staff@bramvelt.example');
  const version = page.getByText('버전', { exact: true });
  // A press of 600 ms is too short to open the password screen.
  await version.click({ delay: 600 });
  await expect(page).toHaveURL(/\/settings$/);
  await version.hover();
  // Held down until the address changes, so the journey needn't know how long the press must last.
  await page.mouse.down();
  await expect(page).toHaveURL(/version-password/);
  await page.mouse.up();

  const field = page.getByRole('textbox');
  await expect(field).toBeFocused();
  await field.pressSequentially('17');
  await screenshot(page, 'version-password');
  await field.fill('');
  // No button confirms the entry; typing alone opens the test mode. The field is emptied first, or
  // this key would be added to the 17.
  await field.pressSequentially('7');
  await expect(heading(page, '설정 (TEST MODE)')).toBeVisible();
  await expect(button(page, /미발행 공지/)).toBeVisible();
  // A link of the app opens inside it.
  await button(page, /미발행 공지/).click();
  await expect(page).toHaveURL(/\/community$/);
  await page.goBack();
  await button(page, '[TEST] 미발행 혜택').scrollIntoViewIfNeeded();
  await screenshot(page, 'settings-test-mode');

  await button(page, '[TEST] 기기 저장소 초기화').click();
  await expect(alert(page)).toContainText('완료');
  await alert(page).getByRole('button').click();
  await expect(heading(page, '설정 (TEST MODE)')).toBeVisible();

  await button(page, '[TEST] 유저타입 변경').click();
  await expect(button(page, '완료')).toBeDisabled();
  await page.getByRole('radio', { name: /곰신/ }).click();
  await screenshot(page, 'change-user-type');
  await button(page, '완료').click();
  await expect(page).toHaveURL(/\/$/);
  await expect(heading(page, '설정 (TEST MODE)')).toHaveCount(0);
  await button(page, '설정').click();
  await button(page, '내 계정').click();
  await expect(page.getByText('곰신', { exact: true }).last()).toBeVisible();

  // Its stored copy is gone with the device's storage.
  await page.goto('/test-mode/change-user-type');
  // The pattern wants a slash at the very end, so the address just opened can't satisfy it; only
  // being sent home does.
  await expect(page).toHaveURL(/\/$/);
});
