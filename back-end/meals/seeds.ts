/*
 * Fills in the meal preferences of the seeded accounts. `prefer` writes to two places: the food
 * unit goes onto the user record that `people` holds, while allergies and keywords are collected
 * in the returned `data`. The accounts must therefore be in `people` before `seedMeals` runs.
 */
import type { People } from '../accounts/people';

import type { MealData } from './records';

export function seedMeals(people: People): MealData {
  const data: MealData = { userAllergies: [], menuKeywords: [], lastKeywordId: 0 };

  function prefer(name: string, unit: string | null, allergyIds: number[], keywords: string[]): void {
    const user = people.get(name);
    user.foodUnitCode = unit;
    data.userAllergies.push(...allergyIds.map((allergyId) => ({ userId: user.id, allergyId })));
    // Ids run on across users: 'soldier' gets 1 to 4, 'partner' 5, and `lastKeywordId` ends as the
    // highest id given out.
    for (const keyword of keywords) {
      data.menuKeywords.push({ id: ++data.lastKeywordId, userId: user.id, keyword });
    }
  }

  prefer('soldier', '2001', [107, 117], ['라면', '불고기', '치킨', '닭']);
  prefer('partner', '2001', [], ['떡볶이']);
  prefer('family', '2002', [108], ['갈비', '수육']);
  prefer('fan', '2003', [], ['아이스크림']);
  prefer('noncom', '2002', [104], ['찌개']);
  prefer('officer', '2003', [], ['국수']);
  prefer('other', '2001', [], ['삼계탕']);
  prefer('suspended', '2002', [102], ['탕수육']);
  prefer('banned', '2003', [], ['주먹밥']);
  prefer('apple', '2001', [111], ['바나나']);

  prefer('boots', '1001', [101], ['갈비볶음']);
  prefer('resting', '1001', [], []);
  prefer(
    'keywords',
    '1001',
    [],
    Array.from({ length: 99 }, (_, index) => `키워드 ${index + 1}`),
  );
  prefer('home1', '3001', [105], ['된장찌개']);
  // A unit that has no menus yet.
  prefer('home3', '3002', [], []);
  return data;
}
