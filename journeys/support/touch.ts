import type { Page } from '@playwright/test';

interface Point {
  x: number;
  y: number;
}

const STEPS = 6;
const STEP_S = 0.016;

/** Drags a finger over the screen. Its moves are a frame apart, so the view swings on when it leaves. */
export async function swipe(page: Page, from: Point, to: Point): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', step: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      timestamp: start + step * STEP_S,
      touchPoints:
        type === 'touchEnd'
          ? []
          : [
              {
                x: from.x + ((to.x - from.x) * step) / STEPS,
                y: from.y + ((to.y - from.y) * step) / STEPS,
              },
            ],
    });
  await touch('touchStart', 0);
  for (let step = 1; step <= STEPS; step += 1) await touch('touchMove', step);
  await touch('touchEnd', STEPS + 0.5);
  await session.detach();
}
