import type { Page } from '@playwright/test';

import { expect, keptData, signIn, test, untilKept } from './support/journey';

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const onboarding = (page: Page) => page.getByRole('button', { name: '시작하기' });

/** Leaves the app for another one and comes back. */
async function comeBack(page: Page) {
  await page.evaluate(() => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
}

test('a new account chooses its type once and stays signed in', async ({ page, control }) => {
  await signIn(page, 'new@example.com');
  const done = page.getByRole('button', { name: '완료' });
  await expect(done).toBeDisabled();
  await page.getByRole('radio', { name: '연예인 팬' }).click();
  await done.click();

  await expect(tab(page, '응원하기')).toBeVisible();
  await expect(tab(page, '커뮤니티')).toBeHidden();
  expect(await control.sent('UpdateInitialUser')).toHaveLength(1);
  await page.goto('/onboarding/select-user-type');
  await expect(tab(page, '응원하기')).toBeVisible();
  await control.restart();
  await page.goto('/');
  await expect(tab(page, '응원하기')).toBeVisible();
});

test('an expired access token is renewed without anyone noticing', async ({ page, control }) => {
  await signIn(page, 'soldier@example.com');
  await expect(tab(page, '커뮤니티')).toBeVisible();
  await control.expire('soldier@example.com', 'access');
  // Else the start itself renews it.
  await control.fail({ operation: 'AuthenticateV2', code: 'UNKNOWN_ERROR' });
  await page.goto('/');
  await expect(tab(page, '커뮤니티')).toBeVisible();

  await expect.poll(async () => (await control.sent('AuthenticateV2')).length).toBe(2);
  await page.waitForLoadState('networkidle');
  expect(await control.sent('AuthenticateV2')).toHaveLength(2);
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('whose session is over learns it on coming back and leaves nothing behind', async ({
  page,
  control,
}) => {
  await signIn(page, 'soldier@example.com');
  await expect(tab(page, '커뮤니티')).toBeVisible();
  const endSession = async (email: string) => {
    await control.expire(email, 'refresh');
    await comeBack(page);
    const alert = page.getByRole('alertdialog', { name: 'Session is expired. Please sign-in again.' });
    await alert.getByRole('button').click();
    await expect(onboarding(page)).toBeVisible();
  };
  await endSession('soldier@example.com');

  // Somebody else signs in without a reload.
  await onboarding(page).click();
  await page.getByRole('button', { name: 'Google로 계속하기' }).click();
  await page.getByRole('button', { name: 'fan@example.com' }).click();
  await expect(tab(page, '응원하기')).toBeVisible();
  await untilKept(page, 'fan@example.com');
  expect(await keptData(page)).not.toContain('soldier@example.com');

  await endSession('fan@example.com');
  await page.goto('/');
  await expect(onboarding(page)).toBeVisible();
});

test('two tabs with two accounts keep their data apart', async ({ page, context, control }) => {
  const other = await context.newPage();
  await signIn(page, 'soldier@example.com');
  await expect(page.getByText('김민준').first()).toBeVisible();
  await signIn(other, 'fan@example.com');
  await expect(tab(other, '응원하기')).toBeVisible();
  await untilKept(other, 'fan@example.com');

  await control.stop();
  await page.reload();
  // Without a network this tab has nothing to show: the kept data is the other one's.
  await expect(page.getByText('오류가 발생했어요.')).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(0);
});

for (const isOnline of [false, true]) {
  test(`the app opens on its last data ${isOnline ? 'while the back-end is away' : 'offline'}`, async ({
    page,
    control,
  }) => {
    await signIn(page, 'fan@example.com');
    await expect(tab(page, '응원하기')).toBeVisible();
    await untilKept(page, 'fan@example.com');
    await control.stop();
    await page.addInitScript((value) => {
      Object.defineProperty(navigator, 'onLine', { get: () => value });
    }, isOnline);
    await page.goto('/');
    await expect(tab(page, '응원하기')).toBeVisible();
  });
}

test('two quick presses open one screen, and begin one sign-in', async ({ page }) => {
  await page.goto('/');
  await onboarding(page).dblclick();
  const google = page.getByRole('button', { name: 'Google로 계속하기' }).last();
  await google.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await page.keyboard.press('Escape');
  await page.goBack();
  await expect(onboarding(page)).toBeVisible();
});

test('who signs in without a network is told so', async ({ page, context }) => {
  await page.goto('/login');
  const google = page.getByRole('button', { name: 'Google로 계속하기' });
  await expect(google).toBeVisible();
  await context.setOffline(true);
  await google.click();
  await page.getByRole('button', { name: 'soldier@example.com' }).click();
  await expect(page.getByText('인터넷에 연결되어 있지 않아요.')).toBeVisible();
  await context.setOffline(false);
  await google.click();
  await page.getByRole('button', { name: 'soldier@example.com' }).click();
  await expect(tab(page, '커뮤니티')).toBeVisible();
});

test('what a short break of the network at the start kept away comes by itself', async ({
  page,
  context,
}) => {
  await signIn(page, 'home1@example.com');
  const meal = page.getByText('카레');
  await expect(meal).toBeVisible();
  await untilKept(page, 'home1@example.com');
  const laterCode = /\/rest-\w+\.js$/;
  let isAway = true;
  await page.route(laterCode, async (route) => {
    if (isAway) await context.setOffline(true);
    return isAway ? route.abort('internetdisconnected') : route.continue();
  });
  const failed = page.waitForEvent('requestfailed', (request) => laterCode.test(request.url()));
  await page.reload();
  await failed;
  await expect(tab(page, '식단')).toBeVisible();
  await expect(meal).toHaveCount(0);
  isAway = false;
  await context.setOffline(false);
  await expect(meal).toBeVisible();
});

test('a page whose code a new release took away is loaded anew', async ({ page }) => {
  let pages = 0;
  page.on('request', (request) => {
    if (request.isNavigationRequest()) pages += 1;
  });
  await page.route(/\/rest-\w+\.js$/, (route) =>
    pages === 1 ? route.fulfill({ status: 404 }) : route.continue(),
  );
  await page.goto('/language');
  await expect(page.getByRole('button', { name: 'English' })).toBeVisible();
  expect(pages).toBe(2);
});

test('later code whose download falls silent is asked for again', async ({ page }) => {
  await page.clock.install();
  let asked = 0;
  let isSilent = true;
  await page.route(/\/rest-\w+\.js$/, (route) => {
    asked += 1;
    return isSilent ? undefined : route.continue();
  });
  await page.goto('/language');
  for (const times of [1, 2, 3]) {
    await expect.poll(() => asked).toBe(times);
    await page.clock.fastForward('00:10');
  }
  await expect(page.getByText('오류가 발생했어요.')).toBeVisible();

  isSilent = false;
  await page.clock.fastForward('00:03');
  await page.clock.fastForward('00:10');
  await expect(page.getByRole('button', { name: 'English' })).toBeVisible();
});
