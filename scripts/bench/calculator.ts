/*
 * Measures what the calculator page costs while its percents move, against the same page with them
 * standing still. A script put in before the app starts keeps running totals in the page, and
 * `measure` takes the difference of two readings around each stretch. The stretches have a fixed
 * order: idle at full speed, idle slowed down, then swipes with the frame counter on. Each later
 * one adds a load that would spoil the figures of those before it.
 */
import type { Browser, Page } from '@playwright/test';

import { signIn } from '../../journeys/support/journey';
import type { Row } from '../bench';

import { openPhone, withApp } from './support/app';
import { median } from './support/open';

const SECONDS = 10;
const SLOWDOWN = 4;
const SWIPES = 9;

// As text: the loader of these scripts adds helpers to functions, and the page doesn't have them.
const watch = `(() => {
  window.measured = { draws: 0, longTasks: 0, dropped: 0 };
  // React marks what it has drawn, and tells this hook after each change.
  const PERFORMED_WORK = 1;
  const COMPONENTS = [0, 1, 11, 14, 15];
  const count = (fiber, before) => {
    if (COMPONENTS.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) measured.draws += 1;
    // Left alone, so its parts still bear the marks of an earlier drawing.
    if (before && fiber.child === before.child) return;
    for (let child = fiber.child; child; child = child.sibling) count(child, child.alternate);
  };
  window.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    renderers: new Map(),
    inject: () => 1,
    checkDCE: () => {},
    onCommitFiberUnmount: () => {},
    onPostCommitFiberRoot: () => {},
    onCommitFiberRoot: (_, root) => count(root.current, root.current.alternate),
  };
  new PerformanceObserver((list) => { measured.longTasks += list.getEntries().length; })
    .observe({ type: 'longtask' });
  let last;
  const frame = (now) => {
    last ??= now;
    measured.dropped += Math.max(0, Math.round((now - last) / (1000 / 60)) - 1);
    last = now;
    requestAnimationFrame(frame);
  };
  window.watchFrames = () => void requestAnimationFrame(frame);
})()`;

/**
 * Totals since the page was loaded. They begin anew with every load, so two readings can be
 * compared only within one.
 */
interface Measured {
  draws: number;
  longTasks: number;
  /**
   * A gap of 50 ms between two frames has room for three at 60 a second, so it counts as two
   * dropped.
   */
  dropped: number;
}

const read = (page: Page) => page.evaluate('({ ...measured })') as Promise<Measured>;

async function measure(browser: Browser, address: string, isMoving: boolean) {
  const context = await openPhone({ browser, address });
  const page = await context.newPage();
  // Has to come before the first load, because React looks for the hook when it starts.
  await page.addInitScript(watch);
  await signIn(page, 'family@example.com');
  await page.getByText('가온').first().waitFor();
  // Storage belongs to the site, so this needs a page of the app to be open already. The load that
  // follows lets the app start with the setting.
  await page.evaluate((isPercentMovementEnabled) => {
    const text = JSON.stringify({ state: { isPercentMovementEnabled }, version: 0 });
    localStorage.setItem('calculator:percentMovement', text);
  }, isMoving);
  await page.goto('/soldiers');
  await page.getByRole('button', { name: '적용하기' }).click();
  await page.getByText('퍼센트 멍때리기').waitFor();
  // Lets the work of loading die down, so that it isn't counted as work of the idle page.
  await page.waitForTimeout(2000);

  const session = await context.newCDPSession(page);
  await session.send('Performance.enable');
  // The browser gives seconds, and this makes milliseconds of them. If the metric were missing,
  // `NaN` would show in the table, where a 0 would look like a good result.
  const threadTime = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'ThreadTime')?.value ?? NaN) * 1000;
  };

  const [timeBefore, before] = [await threadTime(), await read(page)];
  await page.waitForTimeout(SECONDS * 1000);
  const [timeAfter, after] = [await threadTime(), await read(page)];

  // Only now: slowing down keeps the thread itself busy.
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const slowBefore = await read(page);
  await page.waitForTimeout(SECONDS * 1000);
  const slowAfter = await read(page);

  // Only now: it is itself a script that runs in every frame.
  await page.evaluate('watchFrames()');
  // One count per swipe; the median keeps a single disturbed swipe from deciding the figure.
  const dropped: number[] = [];
  for (let swipe = 0; swipe < SWIPES; swipe += 1) {
    const atStart = await read(page);
    // From 340 to 80 in steps of 20 makes 14 events: the first puts the finger down and 13 move
    // it.
    for (let x = 340; x >= 80; x -= 20) {
      const type = x === 340 ? 'touchStart' : 'touchMove';
      await session.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x, y: 400 }] });
      await page.waitForTimeout(1000 / 60);
    }
    await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    // What still moves after the finger is lifted belongs to the swipe, so the count is read a
    // second later.
    await page.waitForTimeout(1000);
    dropped.push((await read(page)).dropped - atStart.dropped);
  }
  await context.close();

  // 1500 ms of thread time over the 10 s make 150 ms per second. Long tasks stay a sum for the
  // whole stretch.
  return {
    time: (timeAfter - timeBefore) / SECONDS,
    draws: (after.draws - before.draws) / SECONDS,
    longTasks: slowAfter.longTasks - slowBefore.longTasks,
    dropped: median(dropped),
  };
}

/** With twelve soldiers: percents that move, against percents that stand still. */
export const rows = (): Promise<Row[]> =>
  withApp(async ({ browser, address }) => {
    // One after the other, as two pages at once would take processor time from each other.
    const moving = await measure(browser, address, true);
    const still = await measure(browser, address, false);
    // Takes the same figure from both runs. No limit is set, so these rows are shown but can't
    // fail the run.
    const row = (name: string, unit: string, key: keyof typeof moving): Row => ({
      name: `Calculator: ${name}`,
      ours: moving[key],
      reference: still[key],
      unit,
    });
    return [
      row('main thread per second', 'ms', 'time'),
      row('components drawn per second', '', 'draws'),
      row(`long tasks in ${SECONDS} s on a slow phone`, '', 'longTasks'),
      row('frames dropped per swipe on a slow phone', '', 'dropped'),
    ];
  });
