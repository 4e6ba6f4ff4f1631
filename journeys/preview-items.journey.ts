import type { Locator, Page } from '@playwright/test';

import { expect, screenshot, signIn, test, untilKept } from './support/journey';

const cards = (page: Page) => page.getByRole('button', { name: / 삭제$/ });

/** The figures in the order in which their cards lie, row by row. */
async function order(page: Page) {
  const placed = await Promise.all(
    (await cards(page).all()).map(async (card) => ({
      name: (await card.getAttribute('aria-label'))?.replace(' 삭제', ''),
      box: await card.boundingBox(),
    })),
  );
  const place = (box: { x: number; y: number } | null) => (box ? Math.round(box.y) * 1000 + box.x : 0);
  return placed.sort((a, b) => place(a.box) - place(b.box)).map(({ name }) => name);
}

async function drag(page: Page, from: Locator, to: Locator) {
  const [start, end] = [await from.boundingBox(), await to.boundingBox()];
  if (!start || !end) throw new Error('Nothing to drag');
  await page.mouse.move(start.x + 20, start.y + 10);
  await page.mouse.down();
  // It is lifted once it has been held.
  await page.waitForTimeout(500);
  await page.mouse.move(end.x + 20, end.y + 10, { steps: 12 });
  await page.waitForTimeout(300);
  await page.mouse.up();
}

test('a soldier’s six figures are chosen, ordered and kept', async ({ page, control }) => {
  await signIn(page, 'soldier@example.com');
  await expect(page.getByText('김민준').first()).toBeVisible();
  await page.goto('/soldiers/1/preview-item-settings');

  const save = page.getByRole('button', { name: '저장', exact: true });
  const label = (name: string) => page.getByText(name, { exact: true });
  const first = ['전체 복무일', '현재 복무일', '남은 복무일', '계급 진급일', '호봉 승급일', '남은 월급일'];
  await expect.poll(() => order(page)).toEqual(first);
  await expect(save).toBeDisabled();

  await drag(page, label('전체 복무일'), label('남은 복무일'));
  await expect.poll(() => order(page)).toEqual([first[1], first[2], first[0], ...first.slice(3)]);
  await expect(save).toBeEnabled();
  await drag(page, label('전체 복무일'), label('현재 복무일'));
  await expect.poll(() => order(page)).toEqual(first);
  await expect(save).toBeDisabled();

  await label('다음 휴가일').click();
  await expect(page.getByText('미리보기 항목은 6개만 추가할 수 있어요.')).toBeVisible();
  await page.getByRole('button', { name: '현재 복무일 삭제' }).click();
  await expect(cards(page)).toHaveCount(5);
  await expect(save).toBeDisabled();
  await label('다음 휴가일').click();
  const chosen = [first[0], ...first.slice(2), '다음 휴가일'];
  await expect.poll(() => order(page)).toEqual(chosen);
  await screenshot(page, 'preview-items');

  await control.fail({ operation: 'UpdateSoldierPreviewPropertyTypeList', code: 'ANY_ERROR' });
  await save.click();
  await expect(page.getByText('시스템에 잠깐 문제가 생겼어요.')).toBeVisible();
  expect(await order(page)).toEqual(chosen);
  await save.click();
  await expect(page.getByText('저장되었어요.')).toBeVisible();
  await expect(save).toBeHidden();

  await untilKept(page, 'nextVacationDay');
  await page.goto('/soldiers/1/preview-item-settings');
  await expect.poll(() => order(page)).toEqual(chosen);

  // The leave is the user's, not this soldier's.
  await page.goto('/soldiers/7/preview-item-settings');
  await expect(label('다음 공휴일')).toBeVisible();
  await expect(label('다음 휴가일')).toBeHidden();
});
