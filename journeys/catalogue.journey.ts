import type { Page } from '@playwright/test';

import { expect, test as base } from './support/journey';

/** The page of all controls lies in the same build and is chosen by a setting of the app. */
const test = base.extend({
  page: async ({ page }, use) => {
    await page.route('**/_expo/static/js/web/entry-*.js', async (route) => {
      const response = await route.fetch();
      const code = await response.text();
      const chosen = code.replace(/(componentCatalogueEnabled\\?":\\?")false/, '$1true');
      expect(chosen, 'the setting in the build').not.toBe(code);
      await route.fulfill({ response, body: chosen });
    });
    await page.goto('/');
    await expect(page.getByRole('heading', { name: '모든 컨트롤' })).toBeVisible();
    await use(page);
  },
});

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Opens a layer by keyboard, goes once around in it and closes it with Escape. */
async function visit(page: Page, opener: string, layer: ReturnType<Page['getByRole']>) {
  await button(page, opener).focus();
  await page.keyboard.press('Enter');
  await expect(layer).toBeVisible();
  for (let step = 0; step < 5; step += 1) {
    await page.keyboard.press('Tab');
    expect(await layer.evaluate((element) => element.contains(document.activeElement))).toBe(true);
  }
  await page.keyboard.press('Escape');
  await expect(layer).toBeHidden();
  await expect(button(page, opener)).toBeFocused();
}

test('dialogs and sheets keep the focus, close with Escape and give it back', async ({ page }) => {
  const layer = (name: string) => page.getByRole('dialog', { name });
  await visit(page, '질문 열기', layer('편지를 삭제할까요?'));
  await visit(page, '내용만큼 시트', layer('정렬 순서'));
  await visit(page, '정해진 높이 시트', layer('긴 목록'));
  await visit(page, '시스템 시트', layer('연예인 찾기'));
  await visit(page, '날짜 고르기', layer('날짜 선택'));
});

test('a sheet over a sheet leaves the first as it was, also for the keyboard', async ({ page }) => {
  await button(page, '내용만큼 시트').press('Enter');
  const first = page.getByRole('dialog', { name: '정렬 순서' });
  const second = page.getByRole('dialog', { name: '긴 목록' });
  await button(page, '위에 하나 더').press('Enter');
  await expect(second.getByText('줄 1', { exact: true })).toBeInViewport({ ratio: 1 });
  await expect(first.getByRole('heading')).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Escape');
  await expect(second).toBeHidden();
  await expect(button(page, '위에 하나 더')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(first).toBeHidden();
  await expect(button(page, '내용만큼 시트')).toBeFocused();
});

test('syllables stay whole in a sheet whose screen keeps the text', async ({ page }) => {
  await button(page, '시트 안의 칸').click();
  const field = page.getByPlaceholder('사진 설명');
  await field.click();
  const keyboard = await page.context().newCDPSession(page);
  const compose = (text: string) =>
    keyboard.send('Input.imeSetComposition', {
      text,
      selectionStart: text.length,
      selectionEnd: text.length,
    });
  for (const steps of ['ㅎ하한', 'ㄱ그글']) {
    for (const step of steps) await compose(step);
    await keyboard.send('Input.insertText', { text: steps.slice(-1) });
  }
  await expect(field).toHaveValue('한글');
  await expect(page.getByText('사진 설명: 한글')).toBeAttached();

  await field.press('ArrowLeft');
  await field.press('Backspace');
  await page.keyboard.insertText('큰');
  await page.keyboard.insertText(' ');
  await expect(field).toHaveValue('큰 글');
});

test('a dialog taller than the screen scrolls between its title and its buttons', async ({ page }) => {
  await button(page, '긴 대화 상자 열기').click();
  const terms = page.getByRole('dialog', { name: '이용 약관' });
  const ends = [terms.getByRole('heading'), button(page, '동의해요')];
  for (const end of ends) await expect(end).toBeInViewport({ ratio: 1 });
  await terms.getByText('제40조').scrollIntoViewIfNeeded();
  await expect(terms.getByText('제40조')).toBeInViewport({ ratio: 1 });
  for (const end of ends) await expect(end).toBeInViewport({ ratio: 1 });
});

test('a layer without a title is named after its button, whose edge is wider than it looks', async ({
  page,
}) => {
  await button(page, '단순 시트').click();
  await expect(page.getByRole('dialog', { name: '단순 시트' })).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();

  await button(page, '정렬: 최신순').click();
  await expect(page.getByRole('menu', { name: '정렬: 최신순' })).toBeVisible();
  await page.keyboard.press('Escape');

  await button(page, '말풍선 bottom').click({ position: { x: -6, y: -6 }, force: true });
  await expect(page.getByRole('dialog', { name: '말풍선 bottom' })).toBeVisible();
});

test('what may not be closed stays open', async ({ page }) => {
  const corner = { x: 100, y: 20 };
  await button(page, '알림 열기').click();
  const notice = page.getByRole('dialog', { name: '업데이트가 필요해요' });
  await expect(notice).toBeVisible();
  await page.keyboard.press('Escape');
  await page.mouse.click(corner.x, corner.y);
  await expect(notice).toBeVisible();
  await button(page, '확인했어요').click();
  await expect(notice).toBeHidden();

  await button(page, '정해진 높이 시트').click();
  const list = page.getByRole('dialog', { name: '긴 목록' });
  await expect(list.getByText('줄 1', { exact: true })).toBeInViewport({ ratio: 1 });
  await page.mouse.click(corner.x, corner.y);
  await list.getByRole('button', { name: '닫기' }).click();
  await expect(list).toBeHidden();

  await button(page, '내용만큼 시트').click();
  const order = page.getByRole('dialog', { name: '정렬 순서' });
  await expect(order.getByRole('button', { name: '완료' })).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('내용만큼 시트 위치 0')).toBeVisible();
  await page.mouse.click(corner.x, corner.y);
  await expect(order).toBeHidden();
  await expect(page.getByText('내용만큼 시트 위치 -1')).toBeVisible();
});

test('a field tells what is wrong, and its clear button leaves it ready', async ({ page }) => {
  const nickname = page.getByLabel('닉네임', { exact: true });
  await nickname.fill('곰');
  await expect(page.getByRole('alert').getByText('닉네임은 두 글자부터예요.')).toBeVisible();
  await expect(nickname).toHaveAccessibleDescription('닉네임은 두 글자부터예요.');
  await nickname.fill('곰돌이');
  await expect(page.getByText('다른 사람에게 보이는 이름이에요.')).toBeVisible();
  await nickname.blur();
  await button(page, '닉네임 지우기').click();
  await expect(nickname).toHaveValue('');
  await expect(nickname).toBeFocused();
  await expect(page.getByLabel('꺼진 칸')).not.toBeEditable();
});

test('choices change by a press: menu, segments, switch, tabs', async ({ page }) => {
  await button(page, '정렬: 최신순').press('Enter');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await expect(button(page, '정렬: 인기순')).toBeFocused();

  await page.getByRole('radio', { name: '장교' }).click();
  await expect(page.getByRole('radio', { name: '장교' })).toBeChecked();
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('radio', { name: '병사' })).toBeChecked();
  await expect(page.getByRole('radio', { name: '병사' })).toBeFocused();

  await button(page, 'lg 줄의 제목 설명이 길면 한 줄에서 잘리고 나머지는 보이지 않습니다').click();
  await expect(page.getByRole('button', { pressed: true, name: '줄의 제목' })).toHaveText(/^lg/);

  const alerts = page.getByRole('switch', { name: '알림 받기' });
  await alerts.press('Space');
  await expect(alerts).toBeChecked();
  const track = page.getByRole('switch', { name: '높은 줄의 스위치' }).locator('..');
  expect((await track.boundingBox())?.height).toBe(31);

  const tabs = page.getByRole('tablist').first();
  await tabs.getByRole('tab', { name: '제휴 할인' }).click();
  await expect(page.getByText('보통: 제휴 할인 화면')).toBeInViewport();
  await tabs.getByRole('tab', { name: '준비 중' }).click({ force: true });
  await expect(tabs.getByRole('tab', { name: '제휴 할인' })).toHaveAttribute('aria-selected', 'true');
  // The arrow steps over the disabled tab.
  await tabs.getByRole('tab', { name: '제휴 할인' }).press('ArrowRight');
  await expect(tabs.getByRole('tab', { name: '아주 긴 이름의 탭' })).toBeFocused();
  await expect(page.getByText('보통: 아주 긴 이름의 탭 화면')).toBeInViewport();
});

test('a list that pages stops at its pages and says which one it shows', async ({ page }) => {
  const pager = page.getByTestId('pager');
  await pager.scrollIntoViewIfNeeded();
  await expect(page.getByText('지금은 둘째 장')).toBeVisible();
  await pager.evaluate((element) => element.scrollBy({ left: 200, behavior: 'smooth' }));
  await expect(page.getByText('지금은 셋째 장')).toBeVisible();
  expect(await pager.evaluate((element) => element.scrollLeft)).toBe(600);
});

test('a toast is taken away by its button, and says so once', async ({ page }) => {
  await button(page, '되돌리기 토스트').click();
  await button(page, '되돌리기').click();
  await expect(page.getByText('편지를 숨겼어요')).toBeHidden();
  await expect(page.getByText('사라진 토스트 1')).toBeVisible();
});

test.describe('on the narrowest phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('nothing reaches over the edge', async ({ page }) => {
    const wide = await page.evaluate(() =>
      [...document.querySelectorAll('h1, h2, button, input')]
        .filter((element) => !element.closest('[data-testid="pager"], [role="tablist"]'))
        .filter((element) => element.getBoundingClientRect().right > innerWidth)
        .map((element) => element.textContent),
    );
    expect(wide).toEqual([]);
  });
});
