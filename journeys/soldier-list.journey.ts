/*
 * Plays through the list of soldiers: ordering by mouse and by keys, choosing the representative,
 * working offline, deleting, and copying a celebrity's soldier. openList signs in and loads the
 * list, drag moves a row with the mouse, and order reads the result from the screen. Through
 * control the journeys make the back-end refuse a change or look up what the app has sent. Orders
 * are polled rather than read once, because rows may still be moving or being put back.
 */
import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test } from './support/journey';

/**
 * Looks only inside the toast host, so the same words elsewhere on the screen don't count.
 */
const toast = (page: Page, text: string | RegExp) => page.getByTestId('toast-host').getByText(text);
const list = (page: Page) => page.getByText('군인 등록하기');

async function openList(page: Page, email: string) {
  await signIn(page, email);
  // signIn returns as soon as the account chooser is gone. The home tab shows that the app has
  // really let the person in; loading another address earlier could cut that short.
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible();
  await page.goto('/soldiers/soldier-list');
  await expect(list(page)).toBeVisible();
}

/** The soldiers as they stand from top to bottom. */
async function order(page: Page, names: string[]) {
  // Compares positions on the screen, not in the document, so it sees what a person sees. With
  // tops at 300, 156 and 228 the names come back as second, third, first. last() settles on one
  // element where a name is shown more than once.
  const places = await Promise.all(
    names.map(async (name) => ({
      name,
      y: (await page.getByText(name, { exact: true }).filter({ visible: true }).last().boundingBox())?.y ?? 0,
    })),
  );
  return places.sort((a, b) => a.y - b.y).map(({ name }) => name);
}

/**
 * Moves a row by a number of places, counting 72 pixels to a place: 2 goes 144 pixels down, -3
 * goes 216 pixels up. The grip is 5 pixels inside the corner of the name.
 */
async function drag(page: Page, name: string, rows: number) {
  const box = await page.getByText(name, { exact: true }).filter({ visible: true }).last().boundingBox();
  if (!box) throw new Error('Nothing to drag');
  await page.mouse.move(box.x + 5, box.y + 5);
  await page.mouse.down();
  // It is lifted once it has been held.
  await page.waitForTimeout(500);
  // Goes in twelve small moves, 12 pixels each for two places, so the list gets a run of move
  // events as from a hand and not a single jump.
  await page.mouse.move(box.x + 5, box.y + 5 + rows * 72, { steps: 12 });
  await page.waitForTimeout(300);
  // Taken while the button is still down, to show the lifted row. The file name is the same for
  // each drag, so a later one overwrites the picture.
  await screenshot(page, 'soldier-list-drag');
  await page.mouse.up();
}

test('soldiers are ordered, and one of them is chosen to represent the user', async ({ page, control }) => {
  const names = ['김하늘', '박바다', '최구름', '이노을'];
  await openList(page, 'home1@example.com');
  await expect.poll(() => order(page, names)).toEqual(names);
  await screenshot(page, 'soldier-list');

  await drag(page, '박바다', 2);
  await expect(toast(page, '변경되었어요.')).toBeVisible();
  const moved = ['김하늘', '최구름', '이노을', '박바다'];
  await expect.poll(() => order(page, names)).toEqual(moved);
  // Nobody gets above the representative.
  await drag(page, '이노을', -3);
  // Three places up from the third would lie above the first, so the row stops at the second.
  await expect.poll(() => order(page, names)).toEqual(['김하늘', '이노을', '최구름', '박바다']);

  await control.fail({
    operation: 'UpdateSoldierOrder',
    code: 'REPRESENTATIVE_SOLDIER_NOT_ALLOWED_UPDATE_ORDER_ERROR',
  });
  await drag(page, '박바다', -1);
  await expect(toast(page, '대표는 순서를 변경할 수 없어요.')).toBeVisible();
  // Had the move held, 박바다 would stand third, before 최구름. The refusal has to put the row back.
  await expect.poll(() => order(page, names)).toEqual(['김하늘', '이노을', '최구름', '박바다']);

  await page.getByRole('button', { name: '편집' }).click();
  await screenshot(page, 'soldier-list-menu');
  await page.getByRole('menuitem', { name: '대표 변경' }).click();
  const done = page.getByRole('button', { name: '완료' });
  await expect(done).toBeDisabled();
  await page.getByRole('radio', { name: '최구름' }).click();
  // The chosen soldier goes to the top at once, before 완료 is pressed, and the others keep their
  // order behind.
  await expect.poll(() => order(page, names)).toEqual(['최구름', '김하늘', '이노을', '박바다']);
  await screenshot(page, 'soldier-list-change');
  await done.click();
  await expect(toast(page, '대표가 변경됐어요.')).toBeVisible();
  // Loads the app anew, so the order can't come from what the screen still held in memory.
  await page.reload();
  await expect(list(page)).toBeVisible();
  await expect.poll(() => order(page, names)).toEqual(['최구름', '김하늘', '이노을', '박바다']);
});

test('soldiers are ordered by keys alone', async ({ page, control }) => {
  const names = ['김하늘', '박바다', '최구름', '이노을'];
  await openList(page, 'home1@example.com');
  const row = page.getByRole('slider', { name: '박바다' });
  // press focuses the button and then sends Tab, so the next stop must be the second soldier. The
  // representative, who can't be moved, is passed over.
  await page.getByRole('button', { name: '편집' }).press('Tab');
  await expect(row).toBeFocused();
  for (const [key, place] of [
    ['ArrowDown', '3 / 4'],
    ['ArrowDown', '4 / 4'],
    ['ArrowUp', '3 / 4'],
  ] as const) {
    await page.keyboard.press(key);
    await expect(row).toHaveAttribute('aria-valuetext', place);
    // Focus must stay on the row after it has moved, or the next key would go nowhere.
    await expect(row).toBeFocused();
  }
  await expect(toast(page, '변경되었어요.')).toBeVisible();
  // Set only after the toast has confirmed a saved order; earlier, the failure could have hit one
  // of the moves above.
  await control.fail({ operation: 'UpdateSoldierOrder', code: 'UNKNOWN_ERROR' });
  await page.keyboard.press('ArrowUp');
  await expect(toast(page, /시스템에 잠깐 문제가 생겼어요/)).toBeVisible();
  // The key would have led to '2 / 4'; the failure brings the row back to the third place.
  await expect(row).toHaveAttribute('aria-valuetext', '3 / 4');
  await expect(row).toBeFocused();
  await page.reload();
  await expect.poll(() => order(page, names)).toEqual(['김하늘', '최구름', '박바다', '이노을']);
});

test('without a network, order and representative stay as they are, and the person is told', async ({
  page,
  context,
}) => {
  const names = ['김하늘', '박바다', '최구름', '이노을'];
  const offline = toast(page, '인터넷에 연결되어 있지 않아요.');
  await openList(page, 'home1@example.com');
  // Cut off only now, because signing in and loading the list need the network.
  await context.setOffline(true);
  await drag(page, '박바다', 2);
  await expect(offline).toBeVisible();
  await expect.poll(() => order(page, names)).toEqual(names);
  // The first toast must be gone, or the check after the second attempt could pass on it.
  await expect(offline).toBeHidden();

  await page.getByRole('button', { name: '편집' }).click();
  await page.getByRole('menuitem', { name: '대표 변경' }).click();
  await page.getByRole('radio', { name: '최구름' }).click();
  await page.getByRole('button', { name: '완료' }).click();
  await expect(offline).toBeVisible();
  await expect.poll(() => order(page, names)).toEqual(names);
});

test('leaving the list sends a deletion that could still be taken back', async ({ page, control }) => {
  await openList(page, 'home1@example.com');
  await page.getByRole('button', { name: '편집' }).click();
  await page.getByRole('menuitem', { name: '군인 삭제' }).click();
  await page.getByRole('button', { name: '박바다 삭제' }).click();
  await screenshot(page, 'soldier-list-delete');
  await page.getByRole('button', { name: '완료' }).click();
  await expect(toast(page, '성공적으로 삭제됐어요.')).toBeVisible();
  await screenshot(page, 'soldier-list-undo');
  // While the deletion can be taken back, nothing has been sent. Leaving the list below is what
  // sends it, exactly once.
  expect(await control.sent('DeleteSoldierList')).toHaveLength(0);
  await page.getByRole('button', { name: '뒤로 가기' }).filter({ visible: true }).click();
  await expect.poll(async () => (await control.sent('DeleteSoldierList')).length).toBe(1);
  // Comes before the check for absence, which would also pass on a screen that hasn't been drawn
  // yet.
  await expect(page.getByText('김하늘').filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText('박바다').filter({ visible: true })).toHaveCount(0);
});

test('a fan copies the service of a celebrity', async ({ page, control }) => {
  await page.addInitScript(() => {
    // Has to be in place before the app starts. The init script runs again on each load, so it
    // also holds after openList's goto.
    globalThis.standIns = { ads: 'fill' };
  });
  await openList(page, 'home8@example.com');
  await list(page).click();
  await expect(page.getByRole('button', { name: /직접 등록하기/ })).toBeVisible();
  await page.waitForTimeout(500);
  await screenshot(page, 'soldier-list-add');
  await page.getByRole('button', { name: /군인프로필 복사/ }).click();

  const field = page.getByRole('textbox', { name: '셀럽 이름 또는 그룹을 검색해주세요!' });
  await field.fill('그룹A');
  await field.press('Enter');
  const celebrity = page.getByRole('button', { name: /셀럽01/ });
  await expect(celebrity).toBeVisible();
  await page.waitForTimeout(800);
  await screenshot(page, 'soldier-list-copy');
  // The first soldier costs no ad.
  await celebrity.click();
  await expect(toast(page, '셀럽01 님의 군인프로필이 추가됐어요.')).toBeVisible();
  await expect(celebrity).toBeDisabled();
  await expect(page.getByText('셀럽01', { exact: true }).filter({ visible: true })).toHaveCount(2);

  // Nothing happens before the ad has loaded.
  await expect(async () => {
    // The short timeouts let toPass start over from the first click when the dialog doesn't come,
    // instead of one click using up the whole wait.
    await page.getByRole('button', { name: /셀럽03/ }).click({ timeout: 1000 });
    await page.getByRole('button', { name: '확인' }).click({ timeout: 1000 });
  }).toPass();
  await page.getByRole('button', { name: '끝까지 보기' }).click();
  // Nobody knows where this one serves.
  await expect(toast(page, '문제가 발생했습니다. 나중에 다시 시도해 주세요.')).toBeVisible();
  // Still only the request for 셀럽01: the second copy ended in the message without sending one.
  expect(await control.sent('CreateSoldierInListPage')).toHaveLength(1);

  await field.fill('아무도아님');
  await field.press('Enter');
  await expect(page.getByText('셀럽을 못 찾았어요.')).toBeVisible();
  await page.waitForTimeout(500);
  await screenshot(page, 'soldier-list-copy-empty');
  await page.getByRole('button', { name: '등록 요청' }).click();
  await expect(page).toHaveURL(/celebrity-request$/);
});
