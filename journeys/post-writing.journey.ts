import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test } from './support/journey';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const toast = (page: Page, text: string) => page.getByTestId('toast-host').getByText(text);
const title = (page: Page) => page.getByRole('textbox', { name: '제목' });
const contents = (page: Page) => page.getByRole('textbox', { name: '내용' });

async function addPhotos(page: Page, ...photos: Buffer[]) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, '사진').click();
  const files = photos.map((buffer, index) => ({ name: `${index}.jpg`, mimeType: 'image/jpeg', buffer }));
  await (await chooser).setFiles(files);
}

async function choose(page: Page, sheet: string, choice: string) {
  await dialog(page, sheet).getByRole('button', { name: choice, exact: true }).click();
}

async function start(page: Page, email = 'boots@example.com') {
  await signIn(page, email);
  await expect(page.getByRole('tab').first()).toBeVisible();
}

test('a post is written with tags and described pictures, and changed', async ({ page, control }) => {
  await start(page);
  const photo = await page.screenshot({ type: 'jpeg', quality: 60 });
  await page.goto('/community');
  await button(page, '글쓰기').click();
  await expect(dialog(page, '커뮤니티 선택')).toBeVisible();
  await screenshot(page, 'post-board');
  await choose(page, '커뮤니티 선택', '병사');
  await expect(dialog(page, '카테고리 선택').getByText('질문').first()).toBeVisible();
  await expect(dialog(page, '카테고리 선택').getByText('공지사항')).toBeHidden();
  await page.waitForTimeout(500);
  await screenshot(page, 'post-category');
  await choose(page, '카테고리 선택', '자유');
  await expect(dialog(page, '카테고리 선택')).toBeHidden();
  await screenshot(page, 'post-empty');

  await button(page, '태그 선택').click();
  for (const tag of ['여행', '휴가', '운동']) await choose(page, '태그 선택', tag);
  await screenshot(page, 'post-tags');
  await choose(page, '태그 선택', '선택 완료하기');
  await button(page, '여행 태그 빼기').click();

  await title(page).fill(' 강릉 갑니다 ');
  await contents(page).fill('바다 보러 가요.\n같이 가실 분?');
  await addPhotos(page, photo, photo);
  await page.getByRole('textbox', { name: '사진 2 설명' }).fill('두 번째 바다');
  await page.getByRole('textbox', { name: '사진 1 설명' }).fill('바다');
  await screenshot(page, 'post-written');

  await button(page, '등록').click();
  await expect(page).toHaveURL(/\/community\/posts\/\d+$/);
  const [sent] = await control.sent('CreatePost');
  const images = [
    { url: expect.stringMatching(/[0-9a-f-]{36}$/), caption: '바다' },
    { url: expect.stringMatching(/[0-9a-f-]{36}$/), caption: '두 번째 바다' },
  ];
  expect(sent?.variables['data']).toMatchObject({
    categoryId: 11,
    title: '강릉 갑니다',
    contents: '바다 보러 가요.\n같이 가실 분?',
    images,
  });
  const urls = (sent?.variables['data'] as { images: { url: string }[] }).images.map(({ url }) => url);
  expect(new Set(urls).size).toBe(2);

  await page.goto(`${page.url()}/edit`);
  await expect(contents(page)).toHaveValue('바다 보러 가요.\n같이 가실 분?');
  await expect(button(page, '등록')).toBeDisabled();
  await screenshot(page, 'post-editing');
  await button(page, '사진 1 빼기').click();
  await expect(page.getByRole('textbox', { name: '사진 1 설명' })).toHaveValue('두 번째 바다');
  await page.getByRole('textbox', { name: '사진 1 설명' }).fill('하나 남은 바다');
  await button(page, '등록').click();
  await expect(contents(page)).toBeHidden();
  const [changed] = await control.sent('UpdatePost');
  expect(changed?.variables['data']).toMatchObject({
    title: '강릉 갑니다',
    images: [{ url: urls[1], caption: '하나 남은 바다' }],
  });
});

test('nothing written is lost on the way', async ({ page, control }) => {
  await start(page);
  const photo = await page.screenshot({ type: 'jpeg', quality: 60 });
  const stays = async () => {
    await expect(dialog(page, '글쓰기를 취소할까요?')).toBeVisible();
    await dialog(page, '글쓰기를 취소할까요?').getByRole('button', { name: '닫기' }).click();
    await expect(contents(page)).toHaveValue('불법도박 이야기');
  };
  await page.goto('/community');
  await button(page, '글쓰기').click();
  await choose(page, '커뮤니티 선택', '라운지');
  await choose(page, '카테고리 선택', '수다');
  await contents(page).fill('불법도박 이야기');

  await test.step('left by the cross, and by the browser back or anew', async () => {
    await button(page, '닫기').click();
    await screenshot(page, 'post-leaving');
    await stays();
    // It would wait for the page that the app holds back.
    void page.goBack().catch(() => undefined);
    await stays();
    await expect(page).toHaveURL(/create$/);
    const question = page.waitForEvent('dialog');
    void page.reload().catch(() => undefined);
    await (await question).dismiss();
    await expect(contents(page)).toHaveValue('불법도박 이야기');
  });

  await test.step('refused for its title, its pictures and its words', async () => {
    await button(page, '등록').click();
    await expect(toast(page, '제목을 입력해 주세요.')).toBeVisible();
    await title(page).fill('제목');
    await addPhotos(page, Buffer.from('no picture'), photo);
    await expect(page.getByText('업로드에 실패한 사진이에요')).toBeVisible();
    await screenshot(page, 'post-failed-picture');
    await button(page, '등록').click();
    await expect(toast(page, '업로드에 실패한 사진을 다시 올려주세요.')).toBeVisible();
    await button(page, '사진 1 빼기').click();
    await page.getByRole('textbox', { name: '사진 1 설명' }).fill('설명');
    await button(page, '등록').click();
    await expect(page.getByText('불법도박', { exact: true })).toBeVisible();
    await screenshot(page, 'post-refused');
    await button(page, '확인하기').click();
    await expect(contents(page)).toHaveValue('불법도박 이야기');
  });

  await test.step('sent once, and then left without a question', async () => {
    await contents(page).fill('그냥 이야기');
    await control.fail({ operation: 'CreatePost', delayMs: 1000 });
    await button(page, '등록').dblclick();
    await expect(contents(page)).not.toBeEditable();
    await expect(page).toHaveURL(/\/community\/posts\/\d+$/);
    await expect(dialog(page, '글쓰기를 취소할까요?')).toBeHidden();
    expect(await control.sent('CreatePost')).toHaveLength(2);
  });
});

test('a sensitive word is asked about, also where the title runs into the text, a prohibited one refused', async ({
  page,
  control,
}) => {
  await start(page, 'rubber@example.com');
  await page.goto('/community/posts/create');
  await choose(page, '커뮤니티 선택', '곰신');
  await choose(page, '카테고리 선택', '일상');
  await title(page).fill('고');
  await contents(page).fill('딩 때 불법도박 이야기');
  await button(page, '등록').click();
  const warning = dialog(page, '특정 키워드 사용에 주의해 주세요');
  await expect(warning.getByText('고딩', { exact: true })).toBeVisible();
  await warning.getByRole('button', { name: '돌아가기' }).click();
  expect(await control.sent('CreatePost')).toHaveLength(0);
  await button(page, '등록').click();
  await warning.getByRole('button', { name: '게시하기' }).click();
  await expect(warning).toBeHidden();
  await button(page, '확인하기').click();
  await expect(dialog(page, '커뮤니티 선택')).toBeHidden();
  await contents(page).fill('딩 때 이야기');
  await button(page, '등록').click();
  await warning.getByRole('button', { name: '게시하기' }).click();
  await expect(page).toHaveURL(/\/community\/posts\/\d+$/);
  await expect(warning).toBeHidden();
});

test('the line under the pen stays in sight above the keyboard', async ({ page }) => {
  await start(page);
  await page.setViewportSize({ width: 360, height: 340 });
  await page.goto('/community/posts/501/edit');
  await contents(page).click();
  await screenshot(page, 'post-keyboard');
  await page.keyboard.press('ControlOrMeta+End');
  for (let line = 1; line <= 15; line++) await page.keyboard.type(`\n줄 ${line}`);
  await screenshot(page, 'post-keyboard-typed');
});
