/*
 * Checks how menus become the finder's candidates, how those are split into columns, and how a
 * typed keyword finds dishes in the search index. One set of menus serves the grouping and the
 * search tests, so a change to it can shift the expectations of both.
 */
import { allProcessedMenuData, getAutoCompleteFood } from '../search/search-index';

import { processMenuData, transformMenuChipData } from './menu-candidates';

/**
 * Unit 1 skips two staples and a null before its first telling dish, 국수 falls out because it
 * contains 국, and unit 4 serves nothing but a staple, so it joins no group.
 */
const menus = [
  { foodUnitCode: '1', foods: ['쌀밥', '된장찌개', null, '닭 갈비 볶음', '우유'] },
  { foodUnitCode: '2', foods: ['국수', '짜장면', '우유', '우유'] },
  null,
  { foodUnitCode: null, foods: ['해물파전', '우유'] },
  { foodUnitCode: '3', foods: ['김치볶음밥', '닭 갈비 볶음', 'BHC 치킨(순살)'] },
  { foodUnitCode: '4', foods: ['쌀밥'] },
];

test('the finder groups the units by their first dish that tells them apart', () => {
  expect(processMenuData(menus)).toEqual([
    { food: '닭 갈비 볶음', foodUnitCodes: ['1', '3'] },
    { food: '짜장면', foodUnitCodes: ['2'] },
    { food: '해물파전', foodUnitCodes: [] },
  ]);
});

// Eight dishes fill one column of seven and one of a single dish; the extra 1 is the closing
// column.
test.each([
  [0, [1]],
  [7, [7, 1]],
  [8, [7, 1, 1]],
])('%i dishes stand in columns of at most seven, beside the way out', (count, lengths) => {
  const candidates = Array.from({ length: count }, (_, index) => ({ food: `${index}`, foodUnitCodes: [] }));
  const columns = transformMenuChipData(candidates);
  expect(columns.map((column) => column.length)).toEqual(lengths);
  expect(columns.at(-1)?.[0]?.food).toBe('해당 메뉴 없음');
});

test.each([
  ['우유', ['우유 2']],
  ['ㄱㅂ', ['닭 갈비 볶음 2']],
  ['닭갈 비 ', ['닭 갈비 볶음 2']],
  ['bhc', ['BHC 치킨(순살) 1']],
  ['(순', ['BHC 치킨(순살) 1']],
  ['밥', ['김치볶음밥 1', '쌀밥 2']],
  ['해물', []],
])('a search for "%s"', (keyword, expected) => {
  const found = getAutoCompleteFood(keyword, allProcessedMenuData(menus));
  expect(found.map(({ food, foodUnitCodes }) => `${food} ${foodUnitCodes.length}`)).toEqual(expected);
});
