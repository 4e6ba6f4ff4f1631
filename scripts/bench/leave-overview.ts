/*
 * Times the opening of the service overview for a term of 240 months against one of 18. Each term
 * gets its own user, registered through the back end, and its own page, which stays open for all
 * rounds. The time is taken inside the page, from the click until text and chart are there and a
 * timer has run after that. Every opening is closed again before the next begins.
 */
import type { Browser, Page } from '@playwright/test';

import type { BackEnd } from '../../journeys/support/back-end';
import { signIn } from '../../journeys/support/journey';
import type { Row } from '../bench';

import { askAs } from './support/ask';
import { openPhone, withApp } from './support/app';
import { median } from './support/open';

const SLOWDOWN = 4;
const OPENINGS = 9;

// As text: the loader of these scripts adds helpers to functions, and the page doesn't have them.
const timeOpening = `new Promise((resolve) => {
  const begun = performance.now();
  [...document.querySelectorAll('[role=button], button')].find((one) => one.textContent === '한눈에 보기').click();
  const look = () => {
    const isDrawn = document.body.textContent.includes('총 복무일') && document.querySelector('svg path[fill-opacity]');
    if (isDrawn) setTimeout(() => resolve(performance.now() - begun));
    else requestAnimationFrame(look);
  };
  look();
})`;

/**
 * Creates a user with one soldier whose service began six months ago and lasts `months`.
 */
async function register(backEnd: BackEnd, email: string, months: number) {
  const ask = await askAs(backEnd, email);
  // Somebody new would be asked first who they are.
  await fetch(`${backEnd.address}/dev/user`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email, userType: 5 }),
  });
  // 15:00 UTC is midnight in Korea, so both ends of the service fall on the start of a day there.
  const start = new Date();
  start.setUTCHours(15, 0, 0, 0);
  start.setUTCMonth(start.getUTCMonth() - 6);
  // A copy, because `setUTCMonth` changes the date in place and would move the start along.
  const end = new Date(start);
  // Months beyond December carry over into the years: September is 8, and 8 + 240 = 248 is
  // September twenty years later.
  end.setUTCMonth(end.getUTCMonth() + months);
  const data = {
    name: '김철수',
    themeId: 'MAIN',
    startDate: start.toISOString(),
    endDate: end.toISOString(),
    soldierKind: 'Noncom',
    soldierType: 'PaidVolunteer',
    isCongratsNotificationOn: false,
  };
  await ask('mutation ($data: CreateSoldierInput!) { createSoldierV2(data: $data) { soldier { id } } }', {
    data,
  });
}

async function openTab(browser: Browser, address: string, email: string): Promise<Page> {
  const context = await openPhone({ browser, address });
  const page = await context.newPage();
  await signIn(page, email);
  await page.getByRole('tab', { name: '휴가' }).click();
  await page.getByText('남은 휴가').waitFor();
  // Slowed down last, so that signing in and loading run at full speed.
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return page;
}

/** The whole service at a glance on a slow phone: twenty years of it, against eighteen months. */
export const rows = (): Promise<Row[]> =>
  withApp(async ({ backEnd, browser, address }) => {
    // The order matters: the results are taken apart below as long first, then short.
    const terms = { 'long@example.com': 240, 'short@example.com': 18 };
    const pages: Page[] = [];
    for (const [email, months] of Object.entries(terms)) {
      await register(backEnd, email, months);
      pages.push(await openTab(browser, address, email));
    }
    const times: number[][] = pages.map(() => []);
    // The first round warms up the machine.
    for (let opening = 0; opening <= OPENINGS; opening += 1) {
      // The pages take turns within a round, so that changes in the machine's speed affect both.
      for (const [index, page] of pages.entries()) {
        // A page in the background may get no animation frames, and the timing waits for them.
        await page.bringToFront();
        const time = (await page.evaluate(timeOpening)) as number;
        // Ten rounds are run and round 0 is thrown away, which leaves nine times for each page.
        if (opening > 0) times[index]?.push(time);
        await page.getByRole('button', { name: '뒤로 가기' }).click();
        // If the old text were still there, the next timing could take it for the new one and end
        // too early.
        await page.getByText('총 복무일').waitFor({ state: 'detached' });
      }
    }
    const [long = NaN, short = NaN] = times.map(median);
    return [{ name: 'Overview of 20 years, against 18 months', ours: long, reference: short, unit: 'ms' }];
  });
