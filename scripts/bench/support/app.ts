import type { Browser } from '@playwright/test';

import { type BackEnd, startBackEnd } from '../../../journeys/support/back-end';
import { serve } from '../../../journeys/support/static-server';

import { launchBrowser } from './browser';
import { builds } from './builds';

interface App {
  backEnd: BackEnd;
  browser: Browser;
  /** Of the web build. */
  address: string;
}

/** Runs the built app with a back-end of its own, and clears both away. */
export async function withApp<Result>(measure: (app: App) => Promise<Result>): Promise<Result> {
  const { ours: build } = await builds();
  const backEnd = await startBackEnd();
  const browser = await launchBrowser(backEnd);
  const { address, server } = await serve(build.web);
  try {
    return await measure({ backEnd, browser, address });
  } finally {
    await browser.close();
    server.close();
    await backEnd.remove();
  }
}

/** A phone in Korea that has never opened the app. */
export const openPhone = ({ browser, address }: Pick<App, 'browser' | 'address'>) =>
  browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'ko-KR',
    timezoneId: 'Asia/Seoul',
    baseURL: address,
  });
