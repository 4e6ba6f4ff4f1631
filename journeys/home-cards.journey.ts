import { expect, screenshot, signIn, test } from './support/journey';

test('parcels lead to the delivery site, which alone knows who is signed in', async ({ page, control }) => {
  await signIn(page, 'home1@example.com');
  await page.getByText('결제대기', { exact: true }).first().scrollIntoViewIfNeeded();
  await expect(page.getByText('배송중인 택배와')).toBeVisible();
  await page.getByRole('button', { name: '배송조회' }).click();
  await expect(page.getByText('운동화,양말')).toBeVisible();
  await screenshot(page, 'home-parcels');
  await page.getByRole('button', { name: '책' }).click();

  const site = page.frameLocator('iframe');
  await expect(site.getByText('/orders/D602')).toBeVisible();
  await expect(site.getByText('로그인됨')).toBeVisible();
  await screenshot(page, 'delivery-site');
  const popup = page.waitForEvent('popup');
  await site.getByRole('button', { name: 'OPEN_SHOPPING_MALL_URL' }).click();
  await (await popup).close();

  await site.getByRole('link', { name: '주문 목록' }).click();
  await expect(site.getByText('/orders', { exact: true })).toBeVisible();
  const before = (await control.sent('GetDeliveryOrderList')).length;
  await site.getByRole('button', { name: 'CLOSE_WEB_VIEW' }).click();
  await expect(page.getByText('배송중인 택배와')).toBeVisible();
  await expect(page).toHaveURL(/\/$/);
  await expect.poll(async () => (await control.sent('GetDeliveryOrderList')).length).toBe(before + 1);

  // The same page elsewhere.
  await page.goto('/delivery?uri=http%3A%2F%2Fback-end.test%2Fdelivery%2Forders');
  await expect(site.getByText('/delivery/orders')).toBeVisible();
  await site.getByRole('button', { name: 'CLOSE_WEB_VIEW' }).click();
  await page.waitForTimeout(1000);
  await expect(site.getByText('로그인 안 됨')).toBeVisible();
});

test('a post opens above its board, and a meal in the meal tab', async ({ page }) => {
  await signIn(page, 'home1@example.com');
  await page.getByRole('tab', { name: '라운지' }).click();
  await expect(page.getByText('글 203')).toBeVisible();
  await page.getByText('글 203').click();
  await expect(page).toHaveURL(/\/community\/posts\/203/);
  await page.goBack();
  await expect(page.getByRole('tab', { name: '라운지', selected: true }).last()).toBeVisible();
  await expect(page).toHaveURL(/\/community\?/);
  await screenshot(page, 'home-board');

  await page.getByRole('tab', { name: '홈' }).click();
  await page.getByText('카레').click();
  await expect(page).toHaveURL(/\/food\?mealIndex=2/);
});

test('fans cheer from home, once an hour', async ({ page }) => {
  await signIn(page, 'home4@example.com');
  const cheer = page.getByRole('button', { name: '응원하기', exact: true });
  await cheer.last().click();
  await expect(page.getByText('응원 메시지는 1시간에 한 번만 작성할 수 있어요!')).toBeVisible();
  await cheer.first().click();
  await expect(page).toHaveURL(/\/cheer\/celebrities\/101\/create/);
  await page.getByLabel('제목').fill('건강하게');
  await page.getByLabel('내용').fill('언제나 응원하는 팬이에요. 건강하게 다녀오세요!');
  await page.getByRole('button', { name: '등록', exact: true }).click();
  await page.getByText('60분').click();
  await expect(page.getByText(/60분 후에 응원할 수 있어요/)).toBeVisible();
  await screenshot(page, 'home-cheer');
});

test('fans without favourites choose one, and a name before their first cheer', async ({ page }) => {
  await signIn(page, 'home8@example.com');
  await page.getByRole('button', { name: '셀럽 등록하기' }).click();
  await page.getByText('도담', { exact: true }).click();
  await expect(page.getByText('셀럽 추가하기')).toBeVisible();
  await page.getByRole('button', { name: '응원하기', exact: true }).click();
  await page.getByRole('button', { name: '프로필 만들기' }).click();
  await page.getByPlaceholder('닉네임을 입력해주세요').fill('새별팬');
  await screenshot(page, 'home-name');
  await page.getByRole('button', { name: '저장하기' }).click();
  await expect(page).toHaveURL(/\/cheer\/celebrities\/2\/create/);
});
