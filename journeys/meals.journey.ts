import type { Page } from '@playwright/test';

import { expect, screenshot, signIn, test } from './support/journey';
import { dragSideways } from './support/mouse';

// A Wednesday before lunch.
test.use({ now: '2025-03-05T11:00:00+09:00' });

const RED = 'rgb(255, 66, 66)';
const HIGHLIGHTER = 'rgb(254, 245, 195)';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const passCoach = (page: Page) => button(page, /화면을 누르면 시작해요/).click();
const openTab = (page: Page) => page.getByRole('tab', { name: '식단표' }).click();
const sheet = (page: Page) => page.getByRole('dialog');

/** The home tab behind shows some dishes too. */
const dish = (page: Page, name: string) => page.getByText(name, { exact: true }).last();
const longPress = (page: Page, name: string) =>
  page.getByRole('button').getByText(name, { exact: true }).click({ delay: 1200 });

test("today's lunch at a glance, with allergens and favourites marked wherever menus are", async ({
  page,
}) => {
  await signIn(page, 'boots@example.com');
  await openTab(page);
  await expect(page.getByRole('dialog', { name: '맛있는 메뉴를 길게 눌러보세요' })).toBeVisible();
  await screenshot(page, 'meals-coach');
  await passCoach(page);

  // The page of the next meal is the one in view.
  await expect(page.getByText('총 칼로리1,820 Kcal')).toBeInViewport();
  const favourite = dish(page, '닭 갈비 볶음');
  const allergen = dish(page, '계란말이');
  await expect(favourite.locator('..')).toHaveCSS('background-color', HIGHLIGHTER);
  await expect(allergen).toHaveCSS('color', RED);
  await screenshot(page, 'meals-lunch');

  await favourite.click();
  await expect(sheet(page)).toContainText('1,234.5 Kcal');
  await expect(sheet(page)).toContainText('대두, 밀, 닭고기');
  await expect(sheet(page)).toContainText('맛있는갈비볶음');
  await screenshot(page, 'meals-dish');
  await page.keyboard.press('Escape');
  await expect(sheet(page)).toBeHidden();

  // However slow, a drag only turns the page.
  await dragSideways(page, dish(page, '콩나물무침'), -100, 1200);
  await expect(dish(page, '콩나물무침')).not.toBeInViewport();
  expect(await page.getByText('키워드가 맛있는 메뉴에 추가되었습니다.').count()).toBe(0);
  await dragSideways(page, page.getByRole('heading', { name: '저녁' }), 100);
  await longPress(page, '콩나물무침');
  await expect(page.getByText('키워드가 맛있는 메뉴에 추가되었습니다.')).toBeVisible();
  await screenshot(page, 'meals-favourite-added');

  await button(page, '월간 보기').click();
  await expect(page.getByText('3월 5일 (수)').last()).toBeVisible();
  const inMonth = dish(page, '콩나물무침');
  await expect(inMonth.locator('..')).toHaveCSS('background-color', HIGHLIGHTER);
  await screenshot(page, 'meals-month');
  await page.goBack();

  await button(page, '식단표 설정').click();
  await screenshot(page, 'meals-settings');
  await page.getByRole('switch', { name: '나의 알레르기 표시' }).click();
  await page.getByRole('switch', { name: '개별 메뉴 칼로리 표시' }).click();
  await button(page, '맛있는 메뉴 관리').click();
  await button(page, '콩나물무침 삭제').click();
  await expect(button(page, '콩나물무침 삭제')).toBeHidden();
  await page.getByRole('textbox').fill(' 계란 ');
  await button(page, '추가').click();
  await expect(button(page, '계란 삭제')).toBeVisible();
  await screenshot(page, 'meals-keywords');
  await page.goBack();
  await page.goBack();
  await expect(allergen).not.toHaveCSS('color', RED);
  await expect(allergen.locator('..')).toHaveCSS('background-color', HIGHLIGHTER);
  await expect(page.getByText('1,234.5 Kcal')).toBeHidden();
});

test('someone without a menu finds the unit by a dish, and sees its meals', async ({ page, control }) => {
  await signIn(page, 'rubber@example.com');
  await openTab(page);
  await screenshot(page, 'meals-none');
  await button(page, '내 식단표 찾기').click();
  await expect(page.getByText('방금 먹은 메뉴를 골라주세요')).toBeVisible();
  await screenshot(page, 'meals-find-coach');
  await passCoach(page);

  await expect(page.getByText('오늘 아침에 나온 메뉴를 찾아주세요!')).toBeVisible();
  await screenshot(page, 'meals-find');
  await button(page, '해당 메뉴 없음').click();
  await expect(button(page, '직접 검색하기')).toBeInViewport({ ratio: 1 });
  await screenshot(page, 'meals-find-none');
  await button(page, '직접 검색하기').click();
  await expect(page.getByRole('textbox')).toBeFocused();
  await expect(page.getByText('검색 Tip')).toBeVisible();
  await page.getByRole('textbox').fill('ㄱㄹ찜');
  await expect(page.getByText('검색 결과 1개')).toBeVisible();
  await screenshot(page, 'meals-search');
  await button(page, /계란찜.*후보 2개/).click();

  await expect(page.getByText('식단표 후보 수 : 2개')).toBeVisible();
  const save = button(page, '식단표 결정하기');
  await expect(save).toBeDisabled();
  await button(page, /^아침 오늘.*북엇국/).click();
  await screenshot(page, 'meals-choose');
  await control.fail({ operation: 'UpdateUserFoodUnitCode', httpStatus: 500, times: 1 });
  await save.click();
  await expect(page.getByText(/시스템에 잠깐 문제가 생겼어요/)).toBeVisible();
  await save.click();

  await page.getByRole('checkbox', { name: '우유' }).click();
  await screenshot(page, 'meals-allergens');
  await button(page, '선택하기').click();

  await passCoach(page);
  await expect(dish(page, '요구르트')).toBeInViewport();
  await expect(page).toHaveURL(/\/food$/);
  await page.goto('/food?mealIndex=0');
  await expect(dish(page, '우유')).toHaveCSS('color', RED);
});

test('with all keywords in use, the way leads to where some can be deleted', async ({ page }) => {
  await signIn(page, 'keywords@example.com');
  await openTab(page);
  await passCoach(page);
  // A press while the pages still move is none.
  await expect(page.getByText('총 칼로리1,820 Kcal')).toBeInViewport({ ratio: 1 });
  await expect(button(page, /화면을 누르면 시작해요/)).toBeHidden();
  await longPress(page, '콩나물무침');
  await expect(page.getByText('키워드가 맛있는 메뉴에 추가되었습니다.')).toBeVisible();
  await longPress(page, '계란말이');
  await expect(sheet(page)).toContainText('키워드 100개를 모두 사용하셨어요.');
  await button(page, '맛있는 메뉴 관리').click();

  await expect(page.getByText('키워드 100개를 모두 소진하였습니다.')).toBeVisible();
  await button(page, '키워드를 추가할 수 없는 이유').click();
  await expect(sheet(page)).toContainText('맛있는 메뉴 키워드 100개를 모두 사용하셨어요.');
  await expect(button(page, '닫기')).toBeInViewport({ ratio: 1 });
  await screenshot(page, 'meals-keywords-full');
  await button(page, '닫기').click();
  await button(page, '키워드 7 삭제').click();
  await page.getByRole('textbox').fill('키워드 8');
  await page.keyboard.press('Enter');
  await expect(page.getByText('중복된 키워드입니다.')).toBeVisible();
});

test('the way to a menu also works from an address, and a failed start can be tried again', async ({
  page,
  control,
}) => {
  await signIn(page, 'distant@example.com');
  await page.goto('/food/choose-menu/1002/1004');
  await expect(page.getByText('식단표 후보 수 : 2개')).toBeVisible();
  await button(page, /^아침 오늘.*콩나물국/).click();
  await button(page, '식단표 결정하기').click();
  await button(page, '알레르기가 없어요').click();
  await openTab(page);
  await passCoach(page);
  await expect(dish(page, '볶음밥')).toBeInViewport();

  // An address may name the meal twice.
  await page.goto('/food?mealIndex=1&mealIndex=2');
  await expect(dish(page, '볶음밥')).toBeInViewport();
  // The dashboard asks for a meal.
  await page.goto('/food?mealIndex=2&_timestamp=abc');
  await expect(dish(page, '갈비탕')).toBeInViewport();
  await control.fail({ operation: 'GetMonthlyMenuData', httpStatus: 500, times: 1 });
  await button(page, '월간 보기').click();
  await expect(button(page, 'Today')).toBeDisabled();
  await screenshot(page, 'meals-month-failed');
  await button(page, '다시 시도하기').click();
  await page.getByText('3월 9일 (일)').scrollIntoViewIfNeeded();
  await button(page, 'Today').click();
  await expect(page.getByText('3월 5일 (수)').last()).toBeInViewport();
});

test('the next morning has its meals, also without a connection, and forgets which one was asked for', async ({
  page,
  context,
  control,
}) => {
  await signIn(page, 'boots@example.com');
  await openTab(page);
  await passCoach(page);
  await page.goto(`/food?mealIndex=5&_timestamp=${Date.parse('2025-03-05T11:00:00+09:00')}`);
  await expect(dish(page, '돈가스')).toBeInViewport();

  await control.fail({ operation: 'GetFoodHomeData', httpStatus: 500, times: 99 });
  await context.clock.fastForward('20:00:00');
  await expect(dish(page, '카레라이스')).toBeInViewport();
  await screenshot(page, 'meals-offline-morning');
});
