import type { Locator, Page } from '@playwright/test';

/** Presses the mouse in the middle of something, drags it sideways, holds it there for a while and lets go. */
export async function dragSideways(page: Page, what: Locator, distance: number, holdMs = 0): Promise<void> {
  const box = await what.boundingBox();
  if (!box) throw new Error('Nothing to drag');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + distance, y, { steps: 5 });
  await page.waitForTimeout(holdMs);
  await page.mouse.up();
}
