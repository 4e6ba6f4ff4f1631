/*
 * Writes letters in the editor and checks that each is sent as written and that no draft gets lost
 * on the way. A draft is kept on the device for each mailbox; when the editor is opened again, it
 * asks whether to go on with it or start anew. Many steps therefore reload the page or call
 * `open`, which loads it in full, so that the text must come from what was kept. Waits of 1100 ms
 * give the editor time to save, which it does about a second after the last change.
 */
import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test } from './support/journey';

/**
 * Mailbox ids, which are also the first part of the editor's address.
 */
const JIEUN = '22222222-2222-4222-8222-222222222222';
const SEOJUN = '33333333-3333-4333-8333-333333333333';

const letter = (page: Page) => page.getByRole('textbox', { name: '편지 내용' });
const toast = (page: Page, text: string) => page.getByTestId('toast-host').getByText(text);
const dialog = (page: Page, title: string) => page.getByRole('dialog', { name: title });
/**
 * Appears when the editor is left with text that wasn't sent.
 */
const kept = (page: Page) => toast(page, '편지 내용이 임시저장됐어요.');

async function open(page: Page, mailbox = SEOJUN) {
  await page.goto(`/${mailbox}/create`);
  await expect(letter(page)).toBeVisible();
}

/** Drags a finger across the empty end of the letter. */
async function swipe(page: Page, distance: number) {
  // Starts 30 pixels above the lower edge, away from the text, so that the drag doesn't select
  // words. A negative distance goes to the left.
  const { x, y, width, height } = (await letter(page).boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.mouse.move(x + width / 2, y + height - 30);
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + distance, y + height - 30, { steps: 5 });
  await page.mouse.up();
}

test.beforeEach(async ({ page }) => {
  await signIn(page, 'minjun@example.com');
  // Signing in must be complete before a test goes to another address.
  await expect(page.getByRole('tab').first()).toBeVisible();
});

test('a letter is written, decorated and sent, once a day', async ({ page, control }) => {
  await page.goto(`/mailbox/${SEOJUN}`);
  const write = page.getByRole('button', { name: '편지 작성하기' });
  await write.click();
  const send = page.getByRole('button', { name: '발송' });
  // An empty letter can't be sent.
  await expect(send).toBeDisabled();
  await letter(page).fill('서준아, 잘 지내?\n다음 휴가 때 꼭 보자!');
  await page.getByRole('textbox', { name: 'To' }).fill(' 서준이 ');
  await expect(page.getByRole('heading', { name: 'TO 서준이' })).toBeVisible();

  // A slip of the finger doesn't turn the sheet.
  await swipe(page, 19);
  await expect(letter(page)).toBeEditable();
  await swipe(page, -30);
  await expect(letter(page)).toBeHidden();

  await page.getByRole('button', { name: '편지 꾸미기' }).click();
  const save = page.getByRole('button', { name: '저장', exact: true });
  // The editor was showing the back, so decorating begins there too.
  await expect(page.getByRole('tab', { name: '뒷면' })).toHaveAttribute('aria-selected', 'true');
  // Nothing has been changed yet, so there is nothing to save.
  await expect(save).toBeDisabled();
  await page.getByRole('tab', { name: '앞면' }).click();
  await page.getByRole('button', { name: '앞면 3' }).click();
  await page.getByRole('tab', { name: '뒷면' }).click();
  await page.getByRole('button', { name: '뒷면 2' }).click();
  await screenshot(page, 'letter-decorating');
  await save.click();
  await expect(letter(page)).toBeEditable();

  await send.click();
  await expect(dialog(page, '편지를 보낼까요?')).toBeVisible();
  await screenshot(page, 'letter-sending');
  await page.getByRole('button', { name: '보내기' }).click();
  await expect(dialog(page, '편지가 접수됐어요')).toBeVisible();
  await screenshot(page, 'letter-sent');
  const [sent] = await control.sent('CreateLetter');
  // The chosen papers arrive as their numbers, front 3 and back 2, and the spaces typed around the
  // name are gone. With a paper on the back there is no image.
  expect(sent?.variables['data']).toMatchObject({
    content: '서준아, 잘 지내?\n다음 휴가 때 꼭 보자!',
    fromName: '민준',
    toName: '서준이',
    letterFrontPaperId: 3,
    letterBackPaperId: 2,
    backImageUrl: null,
  });
  await page.getByRole('button', { name: '확인했어요' }).click();
  await expect(page.getByText('작성하신 편지가 접수되었어요!')).toBeVisible();
  // A letter that was sent leaves no draft behind.
  await expect(kept(page)).toBeHidden();
  await write.click();
  // The second letter of the day is stopped here, before the editor opens.
  await expect(dialog(page, '브람벨트 편지 안내')).toBeVisible();
  await screenshot(page, 'letter-once-a-day');

  // By its address the editor opens all the same.
  await open(page);
  await letter(page).fill('하나 더');
  await send.click();
  await page.getByRole('button', { name: '보내기' }).click();
  // This refusal comes after sending, and the text must survive it.
  await expect(toast(page, '같은 사람에게 하루 1회만 보낼 수 있어요.')).toBeVisible();
  await expect(letter(page)).toHaveValue('하나 더');
});

// The steps share one page and depend on their order: most begin with the draft that the step
// before has left.
test('no word is lost on the way', async ({ page, control }) => {
  const send = page.getByRole('button', { name: '발송' });
  const back = page.getByRole('button', { name: '뒤로 가기' });
  const confirm = page.getByRole('button', { name: '보내기' });
  const goOn = async () => {
    await page.getByRole('button', { name: '이어서 쓰기' }).click();
    await expect(dialog(page, '임시저장한 편지가 있어요')).toBeHidden();
  };

  await test.step('left at once, with a syllable half composed', async () => {
    await open(page);
    await letter(page).click();
    await page.keyboard.insertText('보고 싶');
    const keyboard = await page.context().newCDPSession(page);
    // Leaves '어' as an unfinished syllable, as a Korean keyboard does. It goes through the
    // protocol of Chromium, so the test needs that browser.
    await keyboard.send('Input.imeSetComposition', { text: '어', selectionStart: 1, selectionEnd: 1 });
    await back.click();
    await expect(kept(page)).toBeVisible();
  });

  await test.step('kept while a syllable is being composed', async () => {
    await open(page);
    await screenshot(page, 'letter-resuming');
    await goOn();
    await expect(letter(page)).toHaveValue('보고 싶어');
    await letter(page).press('End');
    const keyboard = await page.context().newCDPSession(page);
    // Each stage of the syllable stays for more than a second, so the draft is saved in the middle
    // of composing. Were the field rewritten then, the composition would break off and leave stray
    // letters behind.
    for (const text of ['ㅇ', '요', '욧']) {
      await keyboard.send('Input.imeSetComposition', { text, selectionStart: 1, selectionEnd: 1 });
      await page.waitForTimeout(1100);
    }
    // Replaces the syllable being composed, so '욧' must appear once in the result.
    await page.keyboard.insertText('욧!');
    await expect(letter(page)).toHaveValue('보고 싶어욧!');
  });

  await test.step('reloaded before a second has passed', async () => {
    await letter(page).fill('새로고침');
    // No wait before this: the text must be kept on leaving the page, not just by the timed save.
    await page.reload();
    await goOn();
    await expect(letter(page)).toHaveValue('새로고침');
  });

  await test.step('written on what the phone has, while its refresh fails', async () => {
    // Once as a failed HTTP answer, once as an error inside an answer. Both arrive after 1500 ms,
    // while the letter is being written.
    for (const failure of [{ httpStatus: 500 }, { code: 'UNKNOWN_ERROR' }]) {
      await control.fail({ operation: 'GetCreateLetterData', delayMs: 1500, ...failure });
      await page.reload();
      await goOn();
      await letter(page).fill('끊겨도 그대로');
      // Longer than the delay, so the failure has arrived by the time the text is checked.
      await page.waitForTimeout(2000);
      await expect(letter(page)).toHaveValue('끊겨도 그대로');
    }
  });

  await test.step('refused, and written on', async () => {
    await control.fail({ operation: 'CreateLetter', code: 'UNKNOWN_ERROR' });
    await letter(page).fill('실패한 편지');
    await send.click();
    await confirm.click();
    await expect(toast(page, '시스템에 잠깐 문제가 생겼어요.')).toBeVisible();
    await letter(page).fill('실패한 편지, 다시');
    // A refused letter must go on being saved like any other.
    await page.waitForTimeout(1100);
    await page.reload();
    await goOn();
    await expect(letter(page)).toHaveValue('실패한 편지, 다시');
  });

  await test.step('written on while the letter is on its way', async () => {
    // A delay without an error: the letter does arrive, but 1.5 seconds late.
    await control.fail({ operation: 'CreateLetter', delayMs: 1500 });
    await send.click();
    await confirm.click();
    // Closes the dialog while the request goes on, so there is time to write more.
    await page.getByRole('button', { name: '취소' }).click();
    await letter(page).fill('추신');
    await page.getByRole('button', { name: '편지 꾸미기' }).click();
    await expect(dialog(page, '편지가 접수됐어요')).toBeVisible();
    await page.getByRole('button', { name: '확인했어요' }).click();
    // The words added after sending aren't part of the letter that was sent, so they stay as a
    // draft.
    await expect(kept(page)).toBeVisible();
    // The refused letter and the delayed one; going on writing must not send a third.
    expect(await control.sent('CreateLetter')).toHaveLength(2);
  });

  await test.step('and begun anew', async () => {
    await open(page);
    await page.getByRole('button', { name: '새로 쓰기' }).click();
    await expect(letter(page)).toHaveValue('');
    await back.click();
    await expect(letter(page)).toBeHidden();
    // An empty letter isn't worth a draft, so no message comes.
    await expect(kept(page)).toBeHidden();
  });
});

test('letters in two tabs leave each other alone', async ({ page }) => {
  await open(page);
  // A page of the same context shares its storage, as two tabs of one browser do.
  const other = await page.context().newPage();
  await signIn(other, 'minjun@example.com');
  await expect(other.getByRole('tab').first()).toBeVisible();
  await open(other, JIEUN);
  await letter(other).fill('지은에게');
  await other.waitForTimeout(1100);
  // This tab was opened before the other one saved. If it wrote back all drafts as it knew them,
  // the letter to 지은 would be lost.
  await letter(page).fill('서준에게');
  await page.waitForTimeout(1100);
  for (const [mailbox, text] of [
    [JIEUN, '지은에게'],
    [SEOJUN, '서준에게'],
  ] as const) {
    await open(page, mailbox);
    await page.getByRole('button', { name: '이어서 쓰기' }).click();
    await expect(letter(page)).toHaveValue(text);
  }
});

test('an answer is kept when the browser’s own way leads back from it', async ({ page }) => {
  await page.goto('/mailbox/list');
  await page
    .getByText(/^첫눈 왔어!/)
    .first()
    .click();
  await page.getByText(/^To 민준/).click();
  await page.getByRole('button', { name: '답장' }).click();
  await letter(page).fill('여기도 눈 와');
  // Leaves through the browser's history and not the app's own button, which must keep the draft
  // just the same.
  await page.goBack();
  await expect(kept(page)).toBeVisible();
});

test('a photo of one’s own goes on the back, and comes back with the letter', async ({
  page,
  control,
  backEnd,
}) => {
  // A picture of the page serves as the photo, so no file is needed and its bytes are known for
  // the comparison.
  const picture = await page.screenshot({ type: 'jpeg', quality: 60 });
  await open(page);
  await letter(page).fill('사진이야');
  await page.getByRole('button', { name: '편지 꾸미기' }).click();
  await page.getByRole('tab', { name: '뒷면' }).click();
  // Waiting begins before the press, since the event could otherwise pass unnoticed; it is awaited
  // afterwards.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: '사진 올리기' }).click();
  await (await chooser).setFiles({ name: 'photo.jpg', mimeType: 'image/jpeg', buffer: picture });
  await page.getByRole('button', { name: '저장', exact: true }).click();
  // The photo has to be part of the draft, as the page forgets everything else here.
  await page.reload();
  await page.getByRole('button', { name: '이어서 쓰기' }).click();
  await page.getByRole('button', { name: '발송' }).click();
  await page.getByRole('button', { name: '보내기' }).click();
  await expect(dialog(page, '편지가 접수됐어요')).toBeVisible();
  const [sent] = await control.sent('CreateLetter');
  const { backImageUrl, letterBackPaperId } = sent?.variables['data'] as Record<string, unknown>;
  // The photo takes the place of a paper on the back, the reverse of the letter with paper 2.
  expect(letterBackPaperId).toBeNull();
  // The host in the stored address is known to the page but not to the test process, so the real
  // address of the back end goes in its place.
  const stored = await fetch(String(backImageUrl).replace('http://back-end.test', backEnd.address));
  // Byte for byte the same, so the photo wasn't compressed or converted on its way.
  expect(Buffer.from(await stored.arrayBuffer()).equals(picture)).toBe(true);
});

test('nobody writes to themselves or to nobody', async ({ page }) => {
  await page.goto('/11111111-1111-4111-8111-111111111111/create');
  // The user's own mailbox leads away from the editor, whereas one that doesn't exist shows a
  // message.
  await expect(page).not.toHaveURL(/create$/);
  await expect(letter(page)).toBeHidden();
  await page.goto('/99999999-9999-4999-8999-999999999999/create');
  await expect(page.getByText('존재하지 않는 편지함이에요.')).toBeVisible();
});
