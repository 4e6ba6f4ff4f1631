/** @jest-environment node */
import { graphql } from '../../src/frame/data/graphql';
import { startTestBackEnd } from '../testing';

import { describeDish } from './dishes';
import { kitchens } from './menus';

jest.setTimeout(60_000);

const { ask, signIn } = startTestBackEnd();

/**
 * The dates are plain days without a time. Only lunch asks for calories and allergens, which is
 * enough to check how a dish is described.
 */
const MENUS = graphql(`
  query Menus($unit: String!, $start: Date!, $end: Date!) {
    foodMenusByUnit(foodUnitCode: $unit, startDate: $start, endDate: $end) {
      id
      date
      processedBreakfasts {
        name
      }
      processedLunchs {
        name
        calory
        allergies
      }
      processedDinners {
        name
      }
    }
  }
`);
const MEAL = graphql(`
  query Meal($date: Date!, $meal: MealType!) {
    allFoodMenusByMeal(date: $date, mealType: $meal) {
      foodUnitCode
      foods
    }
  }
`);
const CHOOSE_UNIT = graphql(`
  mutation ChooseUnit($unit: String!) {
    updateUserFoodUnitCode(foodUnitCode: $unit) {
      id
      foodUnitCode
    }
  }
`);
/**
 * Fetches the whole list along with the user's own, because choosing takes ids while the tests
 * know the allergens by their codes.
 */
const ALLERGIES = graphql(`
  query Allergies {
    getAllergyList {
      id
      code
    }
    getUserAllergyList {
      code
    }
  }
`);
const CHOOSE_ALLERGIES = graphql(`
  mutation ChooseAllergies($ids: [Int!]!) {
    updateUserAllergyList(allergyIds: $ids) {
      code
    }
  }
`);
const KEYWORDS = graphql(`
  query Keywords {
    getUserDeliciousMenuKeywordList {
      id
      keyword
    }
  }
`);
const ADD = graphql(`
  mutation Add($keyword: String!) {
    createUserDeliciousMenuKeyword(deliciousMenuKeyword: $keyword) {
      id
      keyword
    }
  }
`);
const DELETE = graphql(`
  mutation Delete($id: Int!) {
    deleteUserDeliciousMenuKeyword(keywordId: $id) {
      id
    }
  }
`);

describe('menus', () => {
  // The range crosses a leap day, and the 29th and the 1st are both odd, so kitchen 1001 serves
  // its odd menu twice in a row.
  it('answers each day of the range once, in order, and under the same id every time', async () => {
    const { accessToken } = await signIn('boots');
    const menus = async (start: string, end: string, unit = '1001') =>
      (await ask(MENUS, accessToken, { unit, start, end })).data?.foodMenusByUnit;

    const days = await menus('2024-02-28', '2024-03-01');
    expect(days?.map((day) => day?.date)).toEqual(['2024-02-28', '2024-02-29', '2024-03-01']);
    // The odd menu has an empty dinner, which has to come out as no dishes and not as one dish
    // without a name.
    expect(days?.[1]?.processedDinners).toEqual([]);
    expect(days?.[1]?.processedLunchs?.[1]).toEqual({
      name: '닭 갈비 볶음',
      calory: 1234.5,
      allergies: ['05', '06', '15'],
    });
    expect(days?.[2]?.processedBreakfasts?.[0]).toEqual({ name: '쌀밥' });
    // Asked for alone, the day has to equal the one from the longer range, id included: 10,000,000
    // + 19,782 for kitchen 1001.
    expect(await menus('2024-02-29', '2024-02-29')).toEqual([days?.[1]]);
    // The second kitchen has 20,019,782 for the same day, so a cache keeps the two apart.
    expect((await menus('2024-02-29', '2024-02-29', '1002'))?.[0]?.id).not.toBe(days?.[1]?.id);
    // An unknown unit gives an empty list here, whereas choosing one is an error.
    expect(await menus('2024-02-28', '2024-03-01', 'unknown')).toEqual([]);
    // That is 8767 days, far more than the 100 that one request may ask for.
    expect(
      (await ask(MENUS, accessToken, { unit: '1001', start: '2000-01-01', end: '2024-01-01' })).code,
    ).toBe('INVALID_INPUT_ERROR');
  });

  // On the 5th, an odd day, unit 1001 has no dinner and is left out. On the 6th it is back in its
  // place, and the unit without a code is listed too.
  it('lists the units that have a meal', async () => {
    const { accessToken } = await signIn('boots');
    const units = async (date: string) =>
      (await ask(MEAL, accessToken, { date, meal: 'DINNER' })).data?.allFoodMenusByMeal?.map(
        (unit) => unit?.foodUnitCode,
      );
    expect(await units('2025-03-05')).not.toContain('1001');
    expect((await units('2025-03-06'))?.slice(0, 4)).toEqual(['1001', '1002', '1003', null]);
  });

  // A calory of exactly 100 is taken as the sign of a dish that describeDish doesn't know, so no
  // planned dish may really have that value.
  it('knows every dish that the planned kitchens serve', () => {
    // The codes of the planned kitchens begin with 2. One unit has null for a code, hence the
    // optional call.
    const planned = kitchens.filter(({ code }) => code?.startsWith('2'));
    // 28 days in a row go through each of the three lists, the longest of which has 11 entries, at
    // least twice.
    const dates = Array.from({ length: 28 }, (_, index) => `2025-02-${String(index + 1).padStart(2, '0')}`);
    const names = planned.flatMap(({ menuOf }) =>
      dates.flatMap((date) => Object.values(menuOf(date)).flat()),
    );
    expect(names.filter((name) => describeDish(name).calory === 100)).toEqual([]);
  });
});

describe('what a user prefers', () => {
  // The codes 18, 01 and 05 are out of order on purpose: a result sorted by code or id would fail.
  it('keeps the unit and the allergens in the order in which they were chosen', async () => {
    const { accessToken, user } = await signIn('rubber');
    const chosen = await ask(CHOOSE_UNIT, accessToken, { unit: '1002' });
    expect(chosen.data?.updateUserFoodUnitCode).toEqual({ id: user.id, foodUnitCode: '1002' });
    expect((await ask(CHOOSE_UNIT, accessToken, { unit: 'unknown' })).code).toBe('NOT_FOUND_ERROR');

    const all = (await ask(ALLERGIES, accessToken)).data?.getAllergyList ?? [];
    // Becomes 118, 101 and 105. A code that isn't found turns into 0, which no allergen has, so
    // the change would be refused.
    const ids = ['18', '01', '05'].map((wanted) => all.find(({ code }) => code === wanted)?.id ?? 0);
    await ask(CHOOSE_ALLERGIES, accessToken, { ids });
    const own = async () => (await ask(ALLERGIES, accessToken)).data?.getUserAllergyList;
    expect(await own()).toEqual([{ code: '18' }, { code: '01' }, { code: '05' }]);
    expect((await ask(CHOOSE_ALLERGIES, accessToken, { ids: [0] })).code).toBe('NOT_FOUND_ERROR');
    // An empty list is a valid choice and removes what was chosen before.
    await ask(CHOOSE_ALLERGIES, accessToken, { ids: [] });
    expect(await own()).toEqual([]);
  });

  // Relies on an account that starts with 99 keywords, "키워드 1" among them: there is room for
  // exactly one more.
  it('takes up to a hundred keywords, each once, as they were written', async () => {
    const { accessToken } = await signIn('keywords');
    const keywords = async () =>
      (await ask(KEYWORDS, accessToken)).data?.getUserDeliciousMenuKeywordList ?? [];
    // Has to come before the list is full, because the limit is checked first and would hide this
    // error.
    expect((await ask(ADD, accessToken, { keyword: '키워드 1' })).code).toBe('MENU_KEYWORD_EXISTS_ERROR');
    // The leading space makes it a different keyword, and it comes back with that space.
    const added = (await ask(ADD, accessToken, { keyword: ' 키워드 1' })).data;
    // The newest keyword is first in the list.
    expect((await keywords())[0]).toEqual(added?.createUserDeliciousMenuKeyword);
    expect((await ask(ADD, accessToken, { keyword: '하나 더' })).code).toBe('MENU_KEYWORD_LIMIT_ERROR');

    const id = added?.createUserDeliciousMenuKeyword.id ?? 0;
    const other = await signIn('boots');
    // Somebody else's keyword is answered like one that doesn't exist, and it is still there for
    // its owner to delete on the next line.
    expect((await ask(DELETE, other.accessToken, { id })).code).toBe('NOT_FOUND_ERROR');
    expect((await ask(DELETE, accessToken, { id })).data).toEqual({ deleteUserDeliciousMenuKeyword: { id } });
    expect(await keywords()).toHaveLength(99);
  });
});
