import { expect, screenshot, test } from './support/journey';

const newer = '99.0.0';

test('an app below the required version goes no further', async ({ page, control, context }) => {
  await context.route('https://play.google.com/**', (route) => route.fulfill({ body: 'Store' }));
  await control.config('app_required_update_android_version', newer);
  await page.goto('/');
  const dialog = page.getByRole('dialog', { name: '알림' });
  await expect(dialog).toBeVisible();
  await screenshot(page, 'required-update');
  const store = page.waitForEvent('popup');
  await dialog.getByRole('button', { name: '확인' }).click();
  expect((await store).url()).toContain('play.google.com');
  await page.keyboard.press('Escape');
  await expect(dialog).toBeVisible();
  await expect(page.getByRole('button', { name: '시작하기' })).toBeHidden();
});

test('an optional update can be put off until the next start', async ({ page, control }) => {
  await control.config('app_optional_update_android_version', newer);
  await page.goto('/');
  const close = page.getByRole('button', { name: '닫기' });
  await expect(close).toBeVisible();
  await screenshot(page, 'optional-update');
  await close.click();
  await expect(page.getByRole('button', { name: '시작하기' })).toBeVisible();
  await page.reload();
  await expect(close).toBeVisible();
});

test('a maintenance notice stands until the maintenance is over', async ({ page, control }) => {
  const notice = {
    maintenance: true,
    startDate: '2026-03-01T17:00:00Z',
    endDate: '2026-03-02T06:30:00+09:00',
  };
  await control.config('app_maintenance', JSON.stringify(notice));
  await page.goto('/');
  await expect(page.getByText('02:00 ~ 06:30 (4시간 30분)')).toBeVisible();
  await screenshot(page, 'maintenance');

  const refresh = page.getByRole('button', { name: '새로고침' });
  const alert = page.getByRole('alertdialog');
  const ok = alert.getByRole('button');
  await refresh.click();
  await expect(alert).toContainText('서비스 점검 중입니다.');
  await ok.click();

  for (let time = 1; time <= 2; time += 1) {
    await control.fail({ operation: 'GetMaintenance', httpStatus: 503 });
    await refresh.click();
    await expect.poll(async () => (await control.sent('GetMaintenance')).length).toBe(2 + time);
    await expect(refresh).not.toHaveAttribute('aria-busy', 'true');
    await expect(page.getByText('서비스 점검 안내')).toBeVisible();
    await expect(alert).toBeHidden();
  }

  await control.config('app_maintenance', null);
  await refresh.click();
  await expect(alert).toContainText('서비스 점검이 완료되었습니다.');
  await ok.click();
  await expect(page.getByRole('button', { name: '시작하기' })).toBeVisible();
});

test.describe(() => {
  test.use({ locale: 'en-US' });

  test('the app speaks the language of the browser, then the chosen one', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
    await page.getByRole('button', { name: 'Language' }).click();
    const row = page.getByRole('button', { name: '日本' });
    await row.click();
    await page.reload();
    await expect(page.getByText('言語')).toBeVisible();
    await expect(row).toHaveAttribute('aria-selected', 'true');
  });
});

test('texts that cannot be loaded stay Korean, and that is reported', async ({ page }) => {
  await page.route(/\/ru-\w+\.js$/, (route) => route.abort());
  await page.goto('/language');
  await page.getByRole('button', { name: 'Русский' }).click();
  const reports = () => page.evaluate(() => globalThis.standIns?.crashReports?.reports);
  await expect.poll(reports).toMatchObject([{ extra: { code: 'ru' } }]);
  await expect(page.getByText('언어')).toBeVisible();
});

test('an address that leads nowhere offers the way back', async ({ page }) => {
  await page.goto('/nowhere/at/all');
  await expect(page.getByText('지금 위치 확인이 안돼요')).toBeVisible();
  await page.getByRole('button', { name: '취소' }).click();
  await expect(page.getByRole('button', { name: '시작하기' })).toBeVisible();
});
