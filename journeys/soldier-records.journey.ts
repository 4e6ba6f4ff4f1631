/*
 * Follows a soldier's record from registration through editing, at a fixed moment so that the
 * dates can be written out. row finds a line of the form by its title, pickDate changes a date
 * through its dialog, and openEdit leads from home to the edit form. The journeys compare what the
 * form shows with what control says was sent, and also cover the limit, a failed save, leaving
 * during a save, and arriving by address.
 */
import type { Page } from '@playwright/test';

import { expect, signIn, test } from './support/journey';

// The control fixture gives this moment to the back-end and the browser before the data is laid
// out, so both count from 15 March 2025 in Korea.
test.use({ now: '2025-03-15T10:00:00+09:00' });

/**
 * A row's accessible name goes on after the title, so only its beginning is matched. The title
 * enters the pattern as it is, so characters special to a RegExp would act as such.
 */
const row = (page: Page, title: string) => page.getByRole('button', { name: new RegExp(`^${title}`) });
const toast = (page: Page, text: string) => page.getByTestId('toast-host').getByText(text);

async function pickDate(page: Page, title: string, day: string) {
  await row(page, title).click();
  await page.getByLabel('날짜', { exact: true }).fill(day);
  await page.getByRole('button', { name: '확인' }).click();
}

/** Through the calculator, whose first visit offers its new design. */
async function openEdit(page: Page) {
  // Expects to start at home and suits one call in a journey, since the 취소 clicked next belongs to
  // the offer of the first visit.
  await page.getByRole('button', { name: /^김민준/ }).click();
  await page.getByRole('button', { name: '취소' }).click();
  await page.getByRole('link', { name: '수정하기' }).click();
}

test('a person registers a soldier and sees the discharge follow', async ({ page, control }) => {
  await signIn(page, 'other@example.com');
  await page.getByRole('button', { name: '등록하기' }).click();
  const end = row(page, '전역일');
  // Eighteen months from 15 March 2025, less a day. The officer below gets 28 months and the air
  // force 21, each again less a day.
  await expect(end).toContainText('2026-09-14');

  await page.getByRole('radio', { name: '장교' }).click();
  await expect(end).toContainText('2027-07-14');
  await page.getByRole('radio', { name: '병사' }).click();
  await row(page, '군별').click();
  await page.getByRole('radio', { name: '공군' }).click();
  await page.getByRole('button', { name: '선택하기' }).click();
  await expect(end).toContainText('2026-12-14');
  await pickDate(page, '입대일', '2025-04-01');
  // 21 months from 1 April 2025 is 1 January 2027, and the day before is the last of December.
  await expect(end).toContainText('2026-12-31');

  // A discharge on the day of enlistment is refused. The next change of the enlistment date then
  // discards the date set by hand.
  await pickDate(page, '전역일', '2025-04-01');
  await page.getByRole('button', { name: '등록', exact: true }).click();
  await expect(toast(page, '전역일을 올바르게 조정해주세요.')).toBeVisible();
  await pickDate(page, '입대일', '2025-04-02');
  await expect(toast(page, '조정된 전역일이 초기화됩니다.')).toBeVisible();

  await page.getByRole('textbox', { name: '이름' }).fill('');
  // Eight syllables are typed and seven are kept; the space in the pattern below proves that the
  // name ends there.
  await page.getByRole('textbox', { name: '이름' }).pressSequentially('가나다라마바사아');
  await page.getByRole('button', { name: '등록', exact: true }).click();
  await expect(toast(page, '등록되었어요.')).toBeVisible();
  await expect(page.getByRole('button', { name: /^가나다라마바사 / })).toBeVisible();
  // One request in all, so the refused attempt above never reached the back-end.
  expect(await control.sent('CreateSoldier')).toHaveLength(1);
});

test('the thirteenth soldier is refused, and the form stays', async ({ page }) => {
  await signIn(page, 'family@example.com');
  // Home must be there before goto loads the form, or the sign-in might not be finished.
  await expect(page.getByRole('tab', { name: '커뮤니티' })).toBeVisible();
  await page.goto('/soldiers/create');
  await page.getByRole('button', { name: '등록', exact: true }).click();
  await expect(toast(page, '군인은 12명까지 추가할 수 있어요.')).toBeVisible();
  await expect(row(page, '입대일')).toBeVisible();
});

test('saving without a change sends the same days back, wherever the phone is @west', async ({
  page,
  control,
}) => {
  await signIn(page, 'soldier@example.com');
  await openEdit(page);
  await expect(row(page, '전역일')).toContainText('2025-11-14');
  await page.getByRole('button', { name: '수정', exact: true }).click();
  await expect(toast(page, '수정되었어요.')).toBeVisible();
  const [update] = await control.sent('UpdateSoldierV2');
  // 15:00 UTC on the 13th is midnight on the 14th in Korea, the day the form showed. Reading that
  // date in a zone further west would give the 13th and shift the record by a day.
  expect(update?.variables['data']).toMatchObject({ endDate: '2025-11-13T15:00:00.000Z' });
});

test('a failure takes the change back; who leaves while saving is sent nowhere else', async ({
  page,
  control,
}) => {
  await signIn(page, 'soldier@example.com');
  // Home must have decided what it begins with, or it does so on the way back, with the new date.
  const home = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('GetRepresentativeSoldier')),
  );
  // The wait for the response is set up before the reload, so a quick answer can't be missed.
  await page.reload();
  await home;
  await row(page, '김민준').waitFor();
  // An idle browser has dealt with the answer, not merely received it.
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
  await openEdit(page);
  const name = page.getByRole('textbox', { name: '이름' });
  const save = page.getByRole('button', { name: '수정', exact: true });

  await control.fail({ operation: 'UpdateSoldierV2', code: 'UNKNOWN_ERROR' });
  await name.fill('실패');
  await save.click();
  await expect(toast(page, '시스템에 잠깐 문제가 생겼어요.')).toBeVisible();
  // Attached is enough here, as the old name may stand on a screen that the form covers.
  await expect(page.getByText('김민준').first()).toBeAttached();

  // Without a code the call isn't refused, only held for 1.5 seconds, which leaves time to go back
  // before the answer.
  await control.fail({ operation: 'UpdateSoldierV2', delayMs: 1500 });
  await name.fill('느림');
  // A hundred days left would be congratulated on.
  await pickDate(page, '전역일', '2025-06-23');
  await save.click();
  await page.getByRole('button', { name: '뒤로 가기' }).last().click();
  // Changed at once, though the back-end hasn't answered.
  await expect(page.getByText('느림').filter({ visible: true }).first()).toBeVisible();
  await expect(toast(page, '수정되었어요.')).toBeVisible();
  // The late answer shows its toast but must not pull the person to the congratulations.
  await expect(page).toHaveURL(/\/soldiers\?/);

  await page.getByRole('button', { name: '뒤로 가기' }).last().click();
  // Opened from home, the same soldier does lead there, which shows that the date was one to
  // congratulate on.
  await page.getByRole('button', { name: /^느림/ }).click();
  await expect(page).toHaveURL(/\/congrats$/);
});

test('whoever comes by a link or a reload finds the way back', async ({ page }) => {
  const back = page.getByRole('button', { name: '뒤로 가기' }).filter({ visible: true });
  const register = page.getByRole('button', { name: '등록하기' });
  await signIn(page, 'other@example.com');
  await expect(register).toBeVisible();

  await page.goto('/soldiers/99999/edit');
  await expect(page.getByText('오류가 발생했어요.')).toBeVisible();
  await back.click();
  await expect(register).toBeVisible();

  await page.goto('/soldiers/create');
  await back.click();
  await expect(register).toBeVisible();

  // Signing in left its own screens in the browser's history.
  await page.goto('/login');
  // Someone already signed in who opens the login address ends up at home again.
  await expect(register).toBeVisible();
});
