import { chromium, type Browser } from '@playwright/test';

import { type BackEnd, startBackEnd } from '../../../journeys/support/back-end';
import { serve } from '../../../journeys/support/static-server';
import { findChromium } from '../../chromium';

export interface Opening {
  /** Folder of the web build. */
  build: string;
  /** Finds what makes the first screen usable. It counts once a finger would reach it. */
  ready: string;
  localStorage?: Record<string, string>;
  sessionStorage?: Record<string, string>;
  /** What the app's fast storage holds. */
  fastStorage?: Record<string, string>;
  /** The browser knows that it has no network, and the back-end can't be reached. */
  isOffline?: boolean;
  /** Adds what only the back-end of the run can tell. */
  prepare?: (backEnd: BackEnd) => Promise<Partial<Opening>>;
}

const RUNS = 9;
const SLOWDOWN = 4;

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? NaN;

// As text: the loader of these scripts adds helpers to functions, and the page doesn't have them.
const markUsable = `function look(selector) {
  const isUsable = [...document.querySelectorAll(selector)].some((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });
  if (isUsable) performance.mark('usable');
  else requestAnimationFrame(() => look(selector));
}`;

const fillFastStorage = `(entries) => new Promise((resolve, reject) => {
  const opening = indexedDB.open('fast-storage', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('values');
  opening.onerror = reject;
  opening.onsuccess = () => {
    const filling = opening.result.transaction('values', 'readwrite');
    for (const [key, value] of entries) filling.objectStore('values').put(value, key);
    filling.oncomplete = () => resolve(opening.result.close());
  };
})`;

async function timeOpening(browser: Browser, address: string, opening: Opening): Promise<number> {
  const { ready, localStorage = {}, sessionStorage = {}, isOffline = false } = opening;
  const items = Object.entries(localStorage).map(([name, value]) => ({ name, value }));
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'ko-KR',
    timezoneId: 'Asia/Seoul',
    storageState: { cookies: [], origins: [{ origin: address, localStorage: items }] },
  });
  const page = await context.newPage();
  if (opening.fastStorage) {
    // Any page of the site will do, as long as it isn't the app.
    await page.route('**/empty', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
    await page.goto(`${address}/empty`);
    await page.evaluate(`(${fillFastStorage})(${JSON.stringify(Object.entries(opening.fastStorage))})`);
  }
  if (isOffline) {
    await page.route('http://back-end.test/**', (route) => route.abort('internetdisconnected'));
    await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { get: () => false }));
  }
  await page.addInitScript((entries) => {
    for (const [name, value] of entries) window.sessionStorage.setItem(name, value);
  }, Object.entries(sessionStorage));
  await page.addInitScript(`(${markUsable})(${JSON.stringify(ready)})`);

  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.goto(address, { waitUntil: 'commit' });
  const mark = await page.waitForFunction(() => performance.getEntriesByName('usable')[0]?.startTime);
  const time = Number(await mark.jsonValue());
  await context.close();
  return time;
}

/** Median milliseconds from opening to the first usable screen, for builds that take turns. */
export async function timeOpenings(openings: Opening[]): Promise<number[]> {
  const backEnd = await startBackEnd();
  const browser = await chromium.launch({ executablePath: findChromium(), args: backEnd.browserArgs });
  const sites = await Promise.all(openings.map(({ build }) => serve(build)));
  try {
    const prepared = await Promise.all(
      openings.map(async (opening) => ({ ...opening, ...(await opening.prepare?.(backEnd)) })),
    );
    const times: number[][] = openings.map(() => []);
    // The first round warms up the machine.
    for (let run = 0; run <= RUNS; run += 1) {
      for (const [index, opening] of prepared.entries()) {
        const time = await timeOpening(browser, sites[index]?.address ?? '', opening);
        if (run > 0) times[index]?.push(time);
      }
    }
    return times.map(median);
  } finally {
    await browser.close();
    for (const { server } of sites) server.close();
    await backEnd.remove();
  }
}
