/*
 * Times how soon a returning user can use home when the answers come late, against when they come
 * at once, and how much the layout shifts meanwhile. After a first visit has filled the device,
 * every run reloads the page twice, once quick and once slow. The page's own scripts note time and
 * shift, and `open` collects them.
 */
import type { Page } from '@playwright/test';

import { createControl } from '../../journeys/support/control';
import { signIn, untilKept } from '../../journeys/support/journey';
import type { Row } from '../bench';

import { withApp } from './support/app';
import { median, type Opened, waitUntilUsable } from './support/open';

const RUNS = 5;
const SLOW_MS = 2000;
/** Answers that wait for one another have come by then. */
const SETTLED_MS = 3 * SLOW_MS;

const SOLDIER = '[role=button][aria-label^="박바다"]';

// As text: the loader of these scripts adds helpers to functions, and the page doesn't have them.
const watchShifts = `(() => {
  window.shift = 0;
  new PerformanceObserver((list) => {
    for (const { value } of list.getEntries()) window.shift += value;
  }).observe({ type: 'layout-shift', buffered: true });
})()`;

/**
 * The reload starts both notes afresh. The shift is read after the long wait, so that movements
 * caused by late answers are in it.
 */
async function open(page: Page) {
  await page.reload();
  await page.waitForFunction('window.opened');
  await page.waitForTimeout(SETTLED_MS);
  const { time } = (await page.evaluate('window.opened')) as Opened;
  const shift = (await page.evaluate('window.shift')) as number;
  return { time, shift };
}

/** What somebody who comes back sees of home, from what the device has kept. */
export const rows = (): Promise<Row[]> =>
  withApp(async ({ backEnd, browser, address }) => {
    const context = await browser.newContext({
      viewport: { width: 390, height: 844 },
      locale: 'ko-KR',
      timezoneId: 'Asia/Seoul',
      baseURL: address,
    });
    const page = await context.newPage();
    await signIn(page, 'home1@example.com');
    await page.locator(SOLDIER).waitFor();
    await page.waitForTimeout(SETTLED_MS);
    // The reloads are meant to start from kept data, so it has to be there before the first of
    // them.
    await untilKept(page, '박바다');
    // The function goes in as its source text, called with the selector. `JSON.stringify` escapes
    // the quotes inside that.
    await page.addInitScript(`(${waitUntilUsable})(${JSON.stringify(SOLDIER)});${watchShifts}`);

    const control = createControl(backEnd, context);
    // The first visit shows which operations home needs. Entries without one drop out, and the set
    // removes repeats.
    const operations = new Set((await control.log()).flatMap(({ operation }) => operation ?? []));
    const slowDown = async (times: number) => {
      for (const operation of operations) await control.fail({ operation, delayMs: SLOW_MS, times });
    };
    const quick = [];
    const slow = [];
    // Quick and slow take turns, so that a machine growing slower affects both alike. The delay is
    // set back to 0 before the next quick one.
    for (let run = 0; run < RUNS; run += 1) {
      quick.push(await open(page));
      await slowDown(99);
      slow.push(await open(page));
      await slowDown(0);
    }
    const timeOf = (opened: { time: number }[]) => median(opened.map(({ time }) => time));
    // Times are medians, but the shift is the worst of all ten openings. Its reference of 0 makes
    // the table show a dash for the ratio.
    return [
      {
        name: 'Home from kept data, answers after 2 s, against at once',
        ours: timeOf(slow),
        reference: timeOf(quick),
        unit: 'ms',
      },
      {
        name: 'Layout shift of home while answers arrive',
        ours: Math.max(...[...slow, ...quick].map(({ shift }) => shift)),
        reference: 0,
        unit: '',
      },
    ];
  });
