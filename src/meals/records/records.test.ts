/*
 * Pins down the edges of the meal records: the hours at which meals change, date shifts across a
 * leap day, days with missing meals, and the matching of keywords and allergy codes. Times and
 * dates are passed in, so the results don't depend on when the tests run.
 */
import { maskFragments } from '@/frame/data/graphql';

import { checkMenuDetailDeliciousMenuKeyword, checkMyAllergyCode } from './marks';
import { getFormatDate, getNextDayMealIndex, getPrevDayMealIndex } from './meal-times';
import { processMenuDataFragment, processMenuListsData, sumMenuKcals } from './menu-lists';

/**
 * Without a zone suffix the text is read as local time, which is what getHours returns later; the
 * cases hold in any time zone.
 */
const at = (time: string) => new Date(`2025-03-05T${time}`).getTime();

// The hours sit on both sides of the limits: 9, 14 and 20 for the next meal, 7, 12 and 17 for the
// last. The digit is the MealIndex.
test.each([
  ['06:59', 'Today 0', 'Yesterday 2'],
  ['08:59', 'Today 0', 'Today 0'],
  ['09:00', 'Today 1', 'Today 0'],
  ['12:00', 'Today 1', 'Today 1'],
  ['13:59', 'Today 1', 'Today 1'],
  ['14:00', 'Today 2', 'Today 1'],
  ['17:00', 'Today 2', 'Today 2'],
  ['20:00', 'Tomorrow 0', 'Today 2'],
])('at %s the next meal is %s, and the last one %s', (time, next, last) => {
  const meals = [getNextDayMealIndex(at(time)), getPrevDayMealIndex(at(time))];
  expect(meals.map(({ day, mealIndex }) => `${day} ${mealIndex}`)).toEqual([next, last]);
});

test.each([
  ['Tomorrow', 'yyyy-MM-dd', 0, '2028-03-01'],
  ['Yesterday', 'yyyy-MM-dd', 1, '2028-02-29'],
  ['Today', 'MMMM d일 (eeeee)', -27, '2월 2일 (수)'],
] as const)('%s as %s, moved by %i days', (day, pattern, offset, expected) => {
  // 2028 is a leap year. Yesterday moved by 1 adds -1 + 1 = 0 days and stays on 29 February; Today
  // moved by -27 lands on the 2nd.
  expect(getFormatDate(day, pattern, offset, '2028-02-29')).toBe(expected);
});

test('a day gives three meals, whatever is missing of it', () => {
  const dish = { name: '계란찜', calory: 95.3, allergies: ['01'] };
  const menu = { id: 1, processedBreakfasts: [dish], processedLunchs: null, processedDinners: [] };
  const empty = { menus: [], allergyGroups: [], calories: [] };
  // Two entries give six meals: one with a dish, then five empty ones from the null lunch, the
  // empty dinner and the null day.
  expect(processMenuListsData([maskFragments([processMenuDataFragment], menu), null])).toEqual([
    { menus: ['계란찜'], allergyGroups: [['01']], calories: [95.3] },
    ...Array.from({ length: 5 }, () => empty),
  ]);
  // 100.123 + 200.456 + 0 = 300.579, rounded to 300.58; null counts as zero.
  expect(sumMenuKcals([100.123, 200.456, null])).toBe(300.58);
});

test('favourites are found whatever spaces are used, but letter by letter', () => {
  const found = (currentMenu: string) =>
    checkMenuDetailDeliciousMenuKeyword({
      currentMenu,
      savedDeliciousMenuKeywords: ['갈비 볶음', '볶음', 'ham'],
    });
  // The no-break space counts as whitespace too. Results keep the order of the saved keywords.
  expect(found('닭 갈비\u00a0볶음')).toEqual(['갈비 볶음', '볶음']);
  expect(found('Ham 샐러드')).toEqual([]);
});

test('allergens are compared as whole codes', () => {
  const isMine = (currentAllergies: string[] | null) =>
    checkMyAllergyCode({ savedAllergyCodes: ['05', '10'], currentAllergies });
  expect([isMine(['01', '05']), isMine(['5']), isMine(null)]).toEqual([true, false, false]);
});
