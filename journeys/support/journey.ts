import { existsSync } from 'node:fs';
import { join } from 'node:path';

import { expect, test as base, type Page } from '@playwright/test';

import { findChromium } from '../../scripts/chromium';

import { startBackEnd, type BackEnd } from './back-end';
import { createControl, type Control } from './control';
import { serve } from './static-server';

export { expect };

export interface Settings {
  /** The moment at which the journey begins, else the machine's own. */
  now: string | null;
  /** Whether the service has a notice. Home shows it above everything for a while. */
  hasNotice: boolean;
}

const build = join(__dirname, '../../dist/web');

export const test = base.extend<Settings & { control: Control }, { backEnd: BackEnd; site: string }>({
  now: [null, { option: true }],
  hasNotice: [false, { option: true }],

  site: [
    async ({}, use) => {
      if (!existsSync(build)) throw new Error('Build the web app first: npm test -- web');
      const { address, server } = await serve(build);
      await use(address);
      server.close();
      server.closeAllConnections();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ site }, use) => use(site),

  backEnd: [
    async ({}, use) => {
      const backEnd = await startBackEnd();
      await use(backEnd);
      await backEnd.remove();
    },
    { scope: 'worker' },
  ],
  launchOptions: [
    ({ backEnd }, use) => use({ executablePath: findChromium(), args: backEnd.browserArgs }),
    { scope: 'worker' },
  ],

  control: [
    async ({ backEnd, context, now, hasNotice }, use) => {
      const control = createControl(backEnd, context);
      // The journey before may have stopped it.
      await backEnd.start();
      await control.clock(now);
      // After the time: the fresh data is laid around it.
      await control.reset();
      if (!hasNotice) {
        await control.fail({ operation: 'GetLatestToastNotice', code: 'UNKNOWN_ERROR', times: 99 });
      }
      await use(control);
    },
    { auto: true },
  ],

  page: async ({ page }, use) => {
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await use(page);
    expect(errors, 'errors that the app did not catch').toEqual([]);
  },
});

/** Opens the app as it is after an installation, and signs in. An address without an account makes one. */
export async function signIn(page: Page, email: string): Promise<void> {
  await page.goto('/');
  const begin = page.getByRole('button', { name: '시작하기' });
  const google = page.getByRole('button', { name: 'Google로 계속하기' });
  await expect(begin.or(google).first()).toBeVisible();
  if (await begin.isVisible()) await begin.click();
  await google.click();

  const chooser = page.getByRole('dialog');
  const account = chooser.getByRole('button', { name: email, exact: true });
  await expect(chooser.getByLabel('이메일')).toBeVisible();
  if (await account.isVisible()) {
    await account.click();
  } else {
    await chooser.getByLabel('이메일').fill(email);
    await chooser.getByRole('button', { name: '로그인', exact: true }).click();
  }
  await expect(chooser).toBeHidden();
}

/** Waits until the device's own copy of the data holds a text. The app gathers changes for a moment first. */
export async function untilKept(page: Page, text: string): Promise<void> {
  await expect.poll(() => keptData(page)).toContain(text);
}

/** The device's own copy of the data, as text. */
export const keptData = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<string>((resolve) => {
        const opening = indexedDB.open('fast-storage');
        // Before the app has made it, there is nothing to read.
        opening.onupgradeneeded = () => opening.transaction?.abort();
        opening.onerror = () => resolve('');
        opening.onsuccess = () => {
          const reading = opening.result.transaction('values').objectStore('values').getAll();
          reading.onsuccess = () => {
            opening.result.close();
            resolve(reading.result.join());
          };
        };
      }),
  );

/** Keeps a picture of the screen in test-results/screens, to look at. */
export async function screenshot(page: Page, name: string): Promise<void> {
  await page.evaluate(() => document.fonts.ready);
  await page.screenshot({ path: join(__dirname, `../../test-results/screens/${name}.png`) });
}

/** Lets the server do what the next requests with this text ask for, and the app never hear of it. */
export async function loseAnswers(page: Page, backEnd: BackEnd, text: string, times = 1) {
  let left = times;
  await page.route('**/graphql', async (route) => {
    if (left === 0 || !route.request().postData()?.includes(text)) return route.fallback();
    left -= 1;
    await route.fetch({ url: `${backEnd.address}/graphql` });
    return route.abort();
  });
}
