/*
 * Counts the frames dropped in flings through a long list of posts and a long list of replies,
 * each against an empty area of the same height. `write` first fills the back end, then `measure`
 * loads the whole list, flings through it, covers it and flings again. The scripts in the page
 * share `list`, the element to scroll, and `dropped`, the running count. `prepare` sets both, so
 * it has to run anew after every page load.
 */
import type { Page } from '@playwright/test';

import type { BackEnd } from '../../journeys/support/back-end';
import { signIn } from '../../journeys/support/journey';
import type { Row } from '../bench';

import { askAs } from './support/ask';
import { openPhone, withApp } from './support/app';
import { median } from './support/open';

const ROWS = 500;
const SLOWDOWN = 4;
const FLINGS = 5;

// As text: the loader of these scripts adds helpers to functions, and the page doesn't have them.
const prepare = `(() => {
  const height = (element) => element.getBoundingClientRect().height;
  window.list = [...document.querySelectorAll('div')]
    .filter((one) => height(one) > 400 && getComputedStyle(one).overflowY === 'auto')
    .sort((one, other) => other.scrollHeight - one.scrollHeight)[0];
  let last;
  const frame = (now) => {
    window.dropped += Math.max(0, Math.round((now - (last ?? now)) / (1000 / 60)) - 1);
    last = now;
    requestAnimationFrame(frame);
  };
  window.dropped = 0;
  requestAnimationFrame(frame);
})()`;

/**
 * Lies over everything, so that the gesture hits it instead of the real list. The height is read
 * before `list` is pointed at the cover; from then on `countDropped` works on the cover unchanged.
 */
const coverWithEmptyList = `(() => {
  const cover = document.createElement('div');
  cover.style.cssText = 'position:fixed;inset:0;z-index:9999;overflow-y:auto;background:white';
  cover.innerHTML = '<div style="height:' + list.scrollHeight + 'px"></div>';
  document.body.append(cover);
  window.list = cover;
})()`;

/** Scrolls to the end until no more comes. */
async function loadAll(page: Page, last: string) {
  // Matches exactly, or 글 1 would be found in 글 10 long before the end is reached.
  while ((await page.getByText(last, { exact: true }).count()) === 0) {
    await page.evaluate('void (list.scrollTop = list.scrollHeight)');
    await page.waitForTimeout(50);
  }
}

/**
 * Gives the median of several flings from the top, on a slowed processor.
 */
async function countDropped(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  const counts: number[] = [];
  for (let fling = 0; fling < FLINGS; fling += 1) {
    await page.evaluate('void (list.scrollTop = 0)');
    // The jump to the top drops frames of its own. They are let pass before the count is set to
    // zero.
    await page.waitForTimeout(1000);
    await page.evaluate('void (dropped = 0)');
    // 20,000 pixels at 8000 a second make a fling of 2.5 s.
    await session.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 500,
      yDistance: -20_000,
      speed: 8000,
      // A touch made this way moves nothing.
      gestureSourceType: 'mouse',
    });
    // A list that stands still drops no frames and would pass for a perfect one.
    if ((await page.evaluate('list.scrollTop')) === 0) throw new Error('The list did not move.');
    counts.push((await page.evaluate('dropped')) as number);
  }
  // The same page is used further, and loading the next list should not be slowed down.
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return median(counts);
}

/**
 * The real list has to be measured first, since the cover stays until the page is loaded anew.
 */
async function measure(page: Page, name: string, last: string): Promise<Row> {
  await page.evaluate(prepare);
  await loadAll(page, last);
  const ours = await countDropped(page);
  await page.evaluate(coverWithEmptyList);
  return { name, ours, reference: await countDropped(page), unit: 'frames' };
}

/** Fills the board of the soldiers, and gives its newest post as many replies. */
async function write(backEnd: BackEnd) {
  const ask = await askAs(backEnd, 'boots@example.com');
  let postId = 0;
  // Each post waits for the one before, so the numbers follow the order of writing and the last
  // `postId` is the newest post's.
  for (let number = 1; number <= ROWS; number += 1) {
    const data = {
      categoryId: 11,
      title: `글 ${number}`,
      contents: '긴 하루였습니다.',
      tagIds: [],
      images: [],
    };
    const { createPost } = (await ask(
      'mutation ($data: CreatePostInput!) { createPost(data: $data) { id } }',
      { data },
    )) as { createPost: { id: number } };
    postId = createPost.id;
  }
  for (let number = 1; number <= ROWS; number += 1) {
    const data = { postId, content: `댓글 ${number}번` };
    await ask('mutation ($data: CreateReplyInput!) { createReply(data: $data) { id } }', { data });
  }
  return postId;
}

/** Frames dropped in a fling on a slow phone, against an empty list of the same height. */
export const rows = (): Promise<Row[]> =>
  withApp(async ({ backEnd, browser, address }) => {
    const postId = await write(backEnd);
    const context = await openPhone({ browser, address });
    const page = await context.newPage();
    await signIn(page, 'boots@example.com');
    await page.getByRole('tab', { name: '커뮤니티' }).click();
    await page.getByText(`글 ${ROWS}`, { exact: true }).first().waitFor();
    // Posts come newest first, so the list ends with number 1. Replies come oldest first and end
    // with the highest number.
    const posts = await measure(page, `Fling through ${ROWS} posts`, '글 1');
    // This load also removes the cover left by the first measurement.
    await page.goto(`/community/posts/${postId}`);
    await page.getByText('댓글 1번').waitFor();
    return [posts, await measure(page, `Fling through ${ROWS} replies`, `댓글 ${ROWS}번`)];
  });
