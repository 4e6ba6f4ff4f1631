/*
 * Plays a one-finger swipe through the DevTools protocol, as a touch, six even moves and a lift.
 */
import type { Page } from '@playwright/test';

interface Point {
  x: number;
  y: number;
}

const STEPS = 6;
const FRAME_MS = 16;

/** Drags a finger over the screen and lifts it in full swing. */
export async function swipe(page: Page, from: Point, to: Point): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', from);
  for (let step = 1; step <= STEPS; step += 1) {
    // From x 300 to 60 the moves land on 260, 220, 180, 140, 100 and 60.
    const way = step / STEPS;
    await touch('touchMove', { x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way });
    await page.waitForTimeout(FRAME_MS);
  }
  // The protocol wants an empty list of points here.
  await touch('touchEnd');
  await session.detach();
}
