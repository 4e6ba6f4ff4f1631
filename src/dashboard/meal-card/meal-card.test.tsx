/*
 * Draws the whole meal card against mocked answers and a fixed clock. The cases cover a normal
 * day, a morning without an answer from the server, the two empty states and the hours at which
 * the meal changes. The clock stands at 8:59 on 5 March 2026 unless a test sets it, so breakfast
 * is the current meal.
 */
import { act, screen } from '@testing-library/react-native';

import { draw, never } from '@/frame/testing/draw';
import { getFoodMenusDataQuery } from '@/meals/home/food-menus-data';

import { getCurrentMealIndex } from './current-meal';
import { FoodDashboardListItem } from './food-dashboard-list-item';

// No test presses anything, so an empty router is enough.
jest.mock('expo-router', () => ({ useNavigation: () => ({ isFocused: () => true }), router: {} }));
jest.mock('@/device/analytics', () => ({}));

/**
 * Months count from 0, so 2 is March. Microtasks stay real, because promises have to settle while
 * the timers are faked. Minute 59 tests the last moment of an hour: 13:59 must still be lunch.
 */
const setClock = (hour: number) =>
  jest.useFakeTimers({
    now: new Date(2026, 2, 5, hour, 59),
    doNotFake: ['queueMicrotask', 'nextTick'],
  });
beforeEach(() => setClock(8));
afterEach(() => jest.useRealTimers());

const dish = (name: string, calory: number | null = null, allergies: string[] = []) => ({
  name,
  calory,
  allergies,
});
const user = (foodUnitCode: string | null) => ({ id: 1, foodUnitCode });
/**
 * The keyword has no space, while the dish in the first test is written with one.
 */
const marks = {
  getUserAllergyList: [{ id: 1, code: '05' }],
  getUserDeliciousMenuKeywordList: [{ id: 1, keyword: '된장찌개' }],
};

test('a meal shows its first dishes with their marks, and counts all', async () => {
  await draw(<FoodDashboardListItem />, {
    user: user('1'),
    foodMenusByUnit: [
      {
        id: 1,
        processedBreakfasts: [
          dish('쌀밥', 512.7),
          dish('된장 찌개', null, ['05']),
          dish('김', 700.2),
          dish('우유', 100),
          dish('귤', 0.1),
        ],
        processedLunchs: [],
        processedDinners: [dish('카레', 1)],
      },
    ],
    ...marks,
  });
  // Five dishes less the three shown leave 2, and the fourth, 우유, is among the hidden ones.
  expect(screen.getByText('+2')).toBeVisible();
  expect(screen.queryByText('우유')).toBeNull();
  // 512.7 + 700.2 + 100 + 0.1 = 1,313. The dish without calories adds nothing, and the two hidden
  // dishes count.
  expect(screen.getByText('1,313')).toBeVisible();
  // The empty lunch has a page of its own, drawn next to that of breakfast.
  expect(screen.getByText('점심 식단 정보가 없어요.')).toBeVisible();
});

test('a morning without a connection shows what the meal tab has learned the day before', async () => {
  const { client } = await draw(<FoodDashboardListItem />, {
    user: user('1'),
    foodMenusByUnit: never,
    ...marks,
  });
  const day = (id: number, name: string) => ({
    __typename: 'FoodMenu',
    id,
    processedBreakfasts: [{ __typename: 'ProcessedMenu', ...dish(name) }],
    processedLunchs: [],
    processedDinners: [],
  });
  await act(async () => {
    // Written as the meal tab's query would leave it, for a range that began yesterday. Only the
    // second entry belongs to today, so the card has to pick it out.
    client.cache.writeQuery({
      query: getFoodMenusDataQuery,
      variables: { foodUnitCode: '1', startDate: '2026-03-04', endDate: '2026-03-05' },
      data: {
        foodMenusByUnit: [day(1, '어제 국'), day(2, '오늘 국')],
        getUserAllergyList: [],
        getUserDeliciousMenuKeywordList: [],
      } as never,
    });
    // Timers are faked, so those due at once run only when the clock is advanced, even by 0.
    jest.advanceTimersByTime(0);
  });
  expect(screen.getByText('오늘 국')).toBeVisible();
  expect(screen.queryByText('어제 국')).toBeNull();
});

// The second case answers with a list that holds just null, which must look like no menus at all.
test.each([
  ['no unit', user(null), [], '등록하기'],
  ['a unit without menus', user('1'), [null], '오늘 식단 정보가 없어요.'],
])('%s', async (_, answer, foodMenusByUnit, text) => {
  await draw(<FoodDashboardListItem />, { user: answer, foodMenusByUnit, ...marks });
  expect(screen.getByText(text)).toBeVisible();
});

test.each([
  [0, 0],
  [8, 0],
  [9, 1],
  [13, 1],
  [14, 2],
  [22, 2],
])('at %i the meal is %i', (hour, meal) => {
  setClock(hour);
  expect(getCurrentMealIndex()).toBe(meal);
});
