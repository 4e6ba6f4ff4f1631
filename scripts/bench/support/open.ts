import type { CDPSession } from '@playwright/test';

import { type BackEnd, startBackEnd } from '../../../journeys/support/back-end';
import { serve } from '../../../journeys/support/static-server';

import { launchBrowser } from './browser';
import { openTab } from './tab';

export interface Opening {
  /** Folder of the web build. */
  build: string;
  /** Finds what makes the first screen usable. It counts once a finger would reach it. */
  ready: string;
  sessionStorage?: Record<string, string>;
  /** What the app's fast storage holds. */
  fastStorage?: Record<string, string>;
  /** The browser knows that it has no network, and the back-end can't be reached. */
  isOffline?: boolean;
  /** Adds what only the back-end of the run can tell. */
  prepare?: (backEnd: BackEnd) => Promise<Partial<Opening>>;
}

export interface Opened {
  /** Milliseconds until the first screen was usable. */
  time: number;
  /** Kilobytes of packed code that had come by then. */
  code: number;
}

const RUNS = 9;
const SLOWDOWN = 4;
const LIMIT_MS = 60_000;

export const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? NaN;

// As text: the loader of these scripts adds helpers to functions, and the page doesn't have them.
export const waitUntilUsable = `function look(selector) {
  const isUsable = [...document.querySelectorAll(selector)].some((element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });
  if (!isUsable) return requestAnimationFrame(() => look(selector));
  const time = performance.now();
  const code = performance.getEntriesByType('resource')
    .filter(({ name, responseEnd }) => name.includes('/_expo/') && name.endsWith('.js') && responseEnd < time)
    .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
  window.opened = { time, code: code / 1000 };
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

async function open(browser: CDPSession, address: string, opening: Opening): Promise<Opened> {
  const { ready, sessionStorage = {}, fastStorage, isOffline = false } = opening;
  const tab = await openTab(browser);
  const beforeEachPage = (source: string) => tab.send('Page.addScriptToEvaluateOnNewDocument', { source });
  const go = async (url: string) => {
    await tab.send('Page.navigate', { url });
    while ((await tab.evaluate('location.href')) !== url)
      await new Promise((resolve) => setTimeout(resolve, 20));
  };

  await tab.send('Page.enable');
  await tab.send('Emulation.setDeviceMetricsOverride', {
    width: 390,
    height: 844,
    deviceScaleFactor: 1,
    mobile: true,
  });
  await tab.send('Emulation.setLocaleOverride', { locale: 'ko-KR' });
  await tab.send('Emulation.setTimezoneOverride', { timezoneId: 'Asia/Seoul' });
  if (fastStorage) {
    // Any page of the site will do, as long as it isn't the app.
    await go(`${address}/metadata.json`);
    await tab.evaluate(`(${fillFastStorage})(${JSON.stringify(Object.entries(fastStorage))})`);
  }
  await beforeEachPage(`for (const [name, value] of ${JSON.stringify(Object.entries(sessionStorage))}) {
    sessionStorage.setItem(name, value);
  }`);
  if (isOffline) {
    await tab.send('Network.enable');
    await tab.send('Network.setBlockedURLs', { urls: ['http://back-end.test/*'] });
    await beforeEachPage(`Object.defineProperty(navigator, 'onLine', { get: () => false })`);
  }
  await beforeEachPage(`(${waitUntilUsable})(${JSON.stringify(ready)})`);
  await tab.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });

  await go(`${address}/`);
  const began = Date.now();
  for (;;) {
    const opened = (await tab.evaluate('window.opened')) as Opened | undefined;
    if (opened) {
      await tab.close();
      return opened;
    }
    if (Date.now() - began > LIMIT_MS) throw new Error(`${opening.build} never showed ${ready}`);
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

/** Medians of openings that take turns. */
export async function openInTurn(openings: Opening[]): Promise<Opened[]> {
  const backEnd = await startBackEnd();
  const browser = await launchBrowser(backEnd);
  const session = await browser.newBrowserCDPSession();
  const sites = await Promise.all(openings.map(({ build }) => serve(build)));
  try {
    const prepared = await Promise.all(
      openings.map(async (opening) => ({ ...opening, ...(await opening.prepare?.(backEnd)) })),
    );
    const results: Opened[][] = openings.map(() => []);
    // The first round warms up the machine.
    for (let run = 0; run <= RUNS; run += 1) {
      for (const [index, opening] of prepared.entries()) {
        const opened = await open(session, sites[index]?.address ?? '', opening);
        if (run > 0) results[index]?.push(opened);
      }
    }
    return results.map((opened) => ({
      time: median(opened.map(({ time }) => time)),
      code: median(opened.map(({ code }) => code)),
    }));
  } finally {
    await browser.close();
    for (const { server } of sites) server.close();
    await backEnd.remove();
  }
}
