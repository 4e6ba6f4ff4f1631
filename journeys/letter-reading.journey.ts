/*
 * Follows letters through the mailbox: reading, turning, answering, deleting with an undo, and
 * recovering from errors. The tests start at `openLetters`, then compare the screen with the
 * requests that `control` has seen, because opening and deleting must reach the back end a certain
 * number of times. The reader hides its bars until a tap, so tests call `tapLetter` before they
 * use a button there. Fixed coordinates assume a screen 390 pixels wide.
 */
import type { Page } from '@playwright/test';

import type { Control } from './support/control';
import { expect, screenshot, signIn, test } from './support/journey';

// In the evening, when the letters of yesterday have arrived.
test.use({ now: '2025-06-16T20:30:00+09:00' });

/**
 * Screens below the current one can stay in the page, so the last visible button is taken.
 */
const back = (page: Page) => page.getByRole('button', { name: '뒤로 가기' }).filter({ visible: true }).last();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const rows = (page: Page, name: RegExp) => page.getByRole('button', { name }).filter({ visible: true });
const toast = (page: Page, text: string) => page.getByTestId('toast-host').getByText(text);
/** A tap beside the arrows and the middle of the sheet. */
const tapLetter = (page: Page) => page.mouse.click(195, 600);

/**
 * The home tab shows that signing in is complete; leaving for the list earlier could interrupt it.
 */
async function openLetters(page: Page, email: string) {
  await signIn(page, email);
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible();
  await page.goto('/mailbox/list');
  await expect(page.getByRole('heading', { name: '내 편지함' })).toBeVisible();
}

/**
 * Moves in small steps, as a finger would, instead of jumping to the end. The 5 pixels downwards
 * make it slightly uneven, yet it must still count as sideways.
 */
async function swipe(page: Page, from: number, to: number) {
  await page.mouse.move(from, 500);
  await page.mouse.down();
  await page.mouse.move((from + to) / 2, 505, { steps: 4 });
  await page.mouse.move(to, 505, { steps: 4 });
  await page.mouse.up();
}

/**
 * The ids in the order sent, so a letter reported twice would show up twice.
 */
const opened = async (control: Control) =>
  (await control.sent('OpenLetter')).map(({ variables }) => variables['letterId']);

test('an arrived letter is opened once, turned over, left for its neighbours and answered', async ({
  page,
  control,
}) => {
  await openLetters(page, 'minjun@example.com');
  await expect(page.getByText('접수된 편지1', { exact: true })).toBeVisible();
  // A locator is looked up anew at each use, so this one still finds the row after the way back
  // from the reader.
  const first = rows(page, /^지은 25\.06\.14/);
  await screenshot(page, 'letters-received');
  await first.click();
  await expect(page.getByText('To 민준')).toBeVisible();
  await expect(page.getByText('From 지은')).toBeVisible();
  // Polled, because the request may go out after the letter is already visible.
  await expect.poll(() => opened(control)).toHaveLength(1);
  // Until it has unfolded.
  await expect.poll(async () => (await page.getByText('From 지은').boundingBox())?.y).toBeGreaterThan(720);

  // The bars come and go with a tap, the sides with a swipe.
  const reply = page.getByRole('button', { name: '답장' });
  // Playwright takes an element with opacity 0 for visible, so `toBeVisible` couldn't tell whether
  // the bars are shown. The opacity is set on the bar, two levels above the button.
  const isShown = () =>
    reply.evaluate((node) => getComputedStyle(node.parentElement!.parentElement!).opacity);
  expect(await isShown()).toBe('0');
  // A thumb at the sheet's edge must not answer the letter.
  await page.mouse.click(28, 812);
  await expect.poll(isShown).toBe('1');
  await screenshot(page, 'letters-reader');
  // The list waits beside the screen: the page must not slide there.
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(390);
  // 160 pixels to the left turn the sheet to its back, and the bars must stay as they were.
  await swipe(page, 280, 120);
  await expect(page.getByRole('radio', { name: '뒷면' })).toBeChecked();
  expect(await isShown()).toBe('1');
  await page.waitForTimeout(600);
  await screenshot(page, 'letters-reader-back');
  // Pressing the side that is already showing comes first; the front must still be reachable after
  // it.
  await page.getByRole('radio', { name: '뒷면' }).click();
  await page.getByRole('radio', { name: '앞면' }).click();
  await expect(page.getByRole('radio', { name: '앞면' })).toBeChecked();

  // The letter was opened from the top of the list, so none comes before it.
  await expect(page.getByRole('button', { name: '이전 편지' })).toBeHidden();
  // A second press must not hit the letter below while the next one is on its way.
  await control.fail({ operation: 'GetReadLetterData', delayMs: 600 });
  // The answer takes 600 ms, so the second press falls into the wait.
  await page.getByRole('button', { name: '다음 편지' }).dblclick();
  await expect(page.getByText('첫눈 왔어!').last()).toBeVisible();
  expect(await isShown()).toBe('1');
  await page.getByRole('button', { name: '목록' }).click();
  await expect(page.getByRole('heading', { name: '받은 편지함' })).toBeInViewport();
  await screenshot(page, 'letters-drawer');
  // The list under the reader may hold the same row, so the last match is the one in the drawer.
  await rows(page, /^서준 25\.06\.12/)
    .last()
    .click();
  await expect(page.getByRole('heading', { name: '서준님의 편지' })).toBeVisible();
  // The closed drawer is only moved aside and stays in the page, hence the check of the viewport
  // instead of visibility.
  await expect(page.getByRole('heading', { name: '받은 편지함' })).not.toBeInViewport();
  // The reader has come to a letter three times by now, but just two requests may have gone out.
  await expect.poll(() => opened(control)).toHaveLength(2);

  await reply.click();
  await expect(page).toHaveURL(/\/33333333-3333-4333-8333-333333333333\/create\?type=reply/);
  await page.goBack();
  await back(page).click();
  // Drawn as opened without having been loaded again.
  await expect(first).toBeVisible();
  // Still the request from the start: coming back from the reader must not load the list again.
  expect(await control.sent('GetReceivedLetterList')).toHaveLength(1);
});

test('a letter that the user wrote stays unopened; a conversation keeps to its partner', async ({
  page,
  control,
}) => {
  await openLetters(page, 'minjun@example.com');
  // The oldest stands on the second page.
  await page.mouse.move(195, 500);
  // Scrolling once isn't enough, since the second page loads when the end comes near. The short
  // timeout lets the block fail fast and turn the wheel again.
  await expect(async () => {
    await page.mouse.wheel(0, 900);
    await expect(rows(page, /^서준 25\.05\.18/)).toBeInViewport({ timeout: 300 });
  }).toPass();

  await tab(page, '보낸 편지함').click();
  await rows(page, /^지은 25\.06\.12/).click();
  await expect(page.getByText('From 민준')).toBeVisible();
  // Brings up the bars, which hold the button for going back.
  await tapLetter(page);
  await back(page).click();
  await tab(page, '주고받은 편지함').click();
  await screenshot(page, 'letters-conversations');
  await rows(page, /^나, 서준 25/).click();
  await expect(page.getByRole('heading', { name: '나, 서준' })).toBeVisible();
  await rows(page, /^나 25/).click();
  await expect(page.getByText('To 서준')).toBeVisible();
  await tapLetter(page);
  await page.getByRole('button', { name: '목록' }).click();
  // Three letters with 서준 and no others: the drawer lists the conversation, not the whole mailbox.
  await expect(rows(page, /^(나|서준) 25/)).toHaveCount(3);
  // Both letters read here were written by the user, so no request may report them as opened.
  expect(await opened(control)).toEqual([]);
});

test('a deletion can be undone, and is sent once when it was not', async ({ page, control }) => {
  await openLetters(page, 'minjun@example.com');
  const remove = page.getByRole('button', { name: '편지 삭제' }).filter({ visible: true });
  const select = (name: RegExp) => page.getByRole('checkbox', { name }).filter({ visible: true }).first();
  // The request waits as long as the undo is offered, so nothing may have been sent after an undo.
  const unsent = async () => expect(await control.sent('deleteLetterList')).toEqual([]);

  await remove.click();
  await select(/^지은 25\.06\.14/).click();
  await select(/^서준 25\.06\.12/).click();
  await screenshot(page, 'letters-selected');
  // `exact` keeps '편지 삭제' from matching as well.
  await page.getByRole('button', { name: '삭제', exact: true }).click();
  await expect(toast(page, '편지가 성공적으로 삭제됐어요.')).toBeVisible();
  await expect(rows(page, /^서준 25\.06\.12/)).toBeHidden();
  await screenshot(page, 'letters-deleted');
  await page.getByRole('button', { name: '취소하기' }).click();
  await expect(rows(page, /^서준 25\.06\.12/)).toBeVisible();
  await unsent();

  // Out of the reader: the screen below offers the undo. The next deletion sends this one.
  await rows(page, /^서준 25\.06\.12/).click();
  await expect(page.getByText('From 서준')).toBeVisible();
  await tapLetter(page);
  await remove.click();
  await screenshot(page, 'letters-reader-delete');
  await page.getByRole('button', { name: '삭제하기' }).click();
  await expect(page.getByRole('heading', { name: '내 편지함' })).toBeVisible();
  await tab(page, '주고받은 편지함').click();
  await remove.click();
  await select(/^나, 지은/).click();
  await page.getByRole('button', { name: '삭제', exact: true }).click();
  // The first deletion was undone and never sent; this is the one from the reader, sent as soon as
  // another deletion begins.
  await expect.poll(() => control.sent('deleteLetterList')).toHaveLength(1);
  // Sent without a further deletion, hence the poll.
  await expect.poll(() => control.sent('deleteLetterConversationGroup')).toHaveLength(1);
  await expect(rows(page, /^나, 지은 25/)).toBeHidden();

  // The last letters of a conversation take it along.
  await rows(page, /^나, 서준 25/).click();
  await expect(page.getByRole('heading', { name: '나, 서준' })).toBeVisible();
  await remove.click();
  // `all` takes the boxes as they are at that moment, without waiting for more. Each of them is
  // ticked, so the conversation loses its last letter.
  for (const row of await page.getByRole('checkbox').filter({ visible: true }).all()) await row.click();
  await page.getByRole('button', { name: '삭제', exact: true }).click();
  // The conversation with 지은 is already gone, so without this one the list is empty.
  await expect(page.getByText('아직 주고받은 편지가 없어요.')).toBeVisible();
  await page.getByRole('button', { name: '취소하기' }).click();
  await expect(rows(page, /^나, 서준 25/)).toBeVisible();
  // Still the one from before: the deletion that was just undone must not have added another.
  expect(await control.sent('deleteLetterList')).toHaveLength(1);
});

test('nothing of a deletion is left when the app is closed before its request', async ({ page, control }) => {
  await openLetters(page, 'minjun@example.com');
  // Enough failures that the deletion can't succeed even if the app sends it several times.
  await control.fail({ operation: 'deleteLetterList', code: 'UNKNOWN_ERROR', times: 5 });
  await page.getByRole('button', { name: '편지 삭제' }).click();
  await page.getByRole('checkbox', { name: /^지은 25\.06\.14/ }).click();
  await page.getByRole('button', { name: '삭제', exact: true }).click();
  await expect(rows(page, /^지은 25\.06\.14/)).toBeHidden();
  // Long enough for the device to keep what the app knows.
  await page.waitForTimeout(1200);
  // The back end still has the letter. If the device had stored the list without it, the row would
  // stay away after loading.
  await page.reload();
  await expect(rows(page, /^지은 25\.06\.14/)).toBeVisible();
});

test('what fails can be tried again; whoever has no letters can share the address', async ({
  page,
  context,
  control,
}) => {
  // Without these the browser would refuse the test's reading of the clipboard at the end.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await control.fail({ operation: 'GetReceivedLetterList', code: 'UNKNOWN_ERROR' });
  await openLetters(page, 'fan@example.com');
  await expect(page.getByText('오류가 발생했어요.')).toBeVisible();
  await page.getByRole('button', { name: '다시 시도하기' }).click();
  await expect(rows(page, /^태윤 /)).toBeVisible();

  await page.getByRole('button', { name: '편지 삭제' }).click();
  // A single checkbox is expected, as a click fails on several matches. Deleting this one letter
  // leads to the empty mailbox.
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: '삭제', exact: true }).click();
  await expect(page.getByText('아직 받은 편지가 없어요.')).toBeVisible();
  await screenshot(page, 'letters-none');
  await page.getByRole('button', { name: '공유하기' }).click();
  await expect(toast(page, '편지함 주소가 공유됐어요!')).toBeVisible();
  // The 36 characters are the length of a UUID with its four hyphens.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(
    /^https:\/\/.+\/mailbox\/[\w-]{36}$/,
  );

  // Opens the reader straight at a letter that can't be loaded; going back must still lead out of
  // the error.
  await page.goto('/letter/99999/received');
  await expect(page.getByText('오류가 발생했어요.')).toBeVisible();
  await screenshot(page, 'letters-reader-error');
  await back(page).click();
  await expect(page.getByText('오류가 발생했어요.')).toBeHidden();
});
