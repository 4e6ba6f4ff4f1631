import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test, untilKept } from './support/journey';

const PHOTO =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

const soldier = (name: string, startDate: string, options: object = {}) => ({
  name,
  themeId: 'GREEN',
  isNotificationEnabled: true,
  soldier: { soldierKind: 'GeneralSoldier', soldierType: 'Army', soldierOptions: { startDate, ...options } },
});

const dayFromNow = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

const records = {
  'key:user_v3': [
    { ...soldier('한별', `${dayFromNow(-200)}T00:00:00`), profileImageUrl: PHOTO },
    soldier('한솔', `${dayFromNow(-100)}T00:00:00`, {
      customedClsPromotionDates: [null, '2020-01-01T00:00:00', null],
    }),
    { name: null },
  ],
  'key:selectedAllergy': ['05'],
  'key:selectedFoodKeywords': ['김치'],
  'key:vacations': [{ id: 'v', type: '연가', receivedDate: dayFromNow(-90), totalAmount: 10 }],
  'key:vacationSchedules': [
    {
      id: 's',
      name: '첫 휴가',
      startDate: dayFromNow(-30),
      endDate: dayFromNow(-28),
      vacationUsages: [{ vacationId: 'v', amount: 3 }],
    },
  ],
};

/** Leaves on the device what the previous generation of the app kept there, before the app starts. */
const leaveRecords = (page: Page) =>
  page.evaluate((kept) => {
    for (const [key, value] of Object.entries(kept)) localStorage.setItem(key, JSON.stringify(value));
  }, records);

const formerKeys = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter((key) => key.startsWith('key:')));

test('what the former app kept is in the account after the first sign-in', async ({ page, control }) => {
  await page.goto('/');
  await leaveRecords(page);
  await control.fail({ operation: 'Migrate', delayMs: 2000 });
  await signIn(page, 'comer@example.com');
  await page.getByRole('radio', { name: '병사' }).first().click();
  expect(await control.sent('Migrate')).toHaveLength(0);
  await page.getByRole('button', { name: '완료' }).click();

  await expect(
    page.getByText('한솔의 진급일이 진급일 순서 오류로 인해 기존 진급일로 변경됐어요.'),
  ).toBeVisible();
  await expect(page.getByText('한별').first()).toBeVisible();
  await screenshot(page, 'former-app-home');
  expect(await control.sent('Migrate')).toHaveLength(1);
  expect(await formerKeys(page)).toEqual([]);
  await page.getByRole('tab', { name: '휴가' }).click();
  // Ten days were granted and the trip drew three.
  await expect(page.getByText('7 일').filter({ visible: true })).toBeVisible();
});

test('nobody whose soldiers have just been uploaded is asked for a first one', async ({ page, control }) => {
  await signIn(page, 'comer@example.com');
  await page.getByRole('radio', { name: '병사' }).first().click();
  await page.getByRole('button', { name: '완료' }).click();
  await expect(page).toHaveURL('/soldiers/create');
  await untilKept(page, '"representativeSoldier":null');
  await leaveRecords(page);
  await page.goto('/');
  await expect(page.getByText('한별').filter({ visible: true }).first()).toBeVisible();
  expect(await control.sent('Migrate')).toHaveLength(1);
  await expect(page).toHaveURL('/');
});

test('a failed upload lets the app open and is made good at the next start', async ({ page, control }) => {
  await signIn(page, 'soldier@example.com');
  await expect(page.getByText('김민준').first()).toBeVisible();
  await leaveRecords(page);
  await control.fail({ operation: 'Migrate', code: 'UNKNOWN_ERROR' });
  await page.goto('/');
  await expect(page.getByText('김민준').first()).toBeVisible();
  expect(await formerKeys(page)).toHaveLength(5);

  await control.fail({ operation: 'Migrate', delayMs: 3000 });
  await page.goto('/');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await screenshot(page, 'former-app-waiting');
  await expect(page.getByText('김민준').first()).toBeVisible();
  await expect.poll(() => formerKeys(page)).toEqual([]);
  expect(await control.sent('Migrate')).toHaveLength(2);
  await page.goto('/soldiers/soldier-list');
  await expect(page.getByText('한별').filter({ visible: true })).toBeVisible();
  await screenshot(page, 'former-app-soldiers');
});
