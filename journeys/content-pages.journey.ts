import { expect, screenshot, signIn, test } from './support/journey';

test.beforeEach(async ({ page }) => {
  await signIn(page, 'minjun@example.com');
  await expect(page.getByRole('tab').first()).toBeVisible();
});

test('staff open a test page, and read what is folded away', async ({ page }) => {
  await page.goto('/test-notion-viewer');
  await expect(page.getByRole('link')).toHaveText(['샘플 페이지', '샘플 페이지 2']);
  await page.getByRole('link', { name: '샘플 페이지 2' }).click();
  await expect(page.getByRole('heading', { name: '짧은 휴가를 길게 쓰는 법' })).toBeInViewport();
  await screenshot(page, 'content-page');

  const answer = page.getByText('함께 예매하는 한 사람까지 같은 할인을 받아요.');
  await expect(answer).toBeHidden();
  await page.getByRole('button', { name: '가족도 함께 할인받을 수 있나요?' }).click();
  await expect(answer).toBeInViewport();

  // Cells keep their texts on one line, in one column.
  const cells = page.getByText(/^(할인|10%|5%)$/).locator('..');
  const widths = await cells.evaluateAll((all) => all.map((cell) => cell.getBoundingClientRect().width));
  expect(new Set(widths).size).toBe(1);
  await screenshot(page, 'content-page-end');
});

test("a page's own links lead to its headings", async ({ page }) => {
  const html = `<p><a href="#end">끝으로</a></p>${'<p>글</p>'.repeat(200)}<h2 id="end">맺음말</h2>${'<p>글</p>'.repeat(50)}`;
  await page.route('**/output.html', (route) =>
    route.fulfill({
      body: html,
      headers: { 'access-control-allow-origin': '*' },
      contentType: 'text/html; charset=utf-8',
    }),
  );
  await page.goto('/test-notion-viewer/pages/sample');
  const heading = page.getByRole('heading', { name: '맺음말' });
  await expect(heading).toBeAttached();
  await page.getByText('끝으로').click();
  await expect.poll(async () => Math.round((await heading.boundingBox())?.y ?? 0)).toBeLessThan(100);
  await expect(heading).toBeInViewport();
});

test('an id that could lead elsewhere opens nothing', async ({ page }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await page.goto('/test-notion-viewer/pages/..%2F..%2Fsecret');
  await expect(page.getByText('지금 위치 확인이 안돼요')).toBeVisible();
  expect(asked.filter((url) => url.includes('output.html'))).toEqual([]);
});
