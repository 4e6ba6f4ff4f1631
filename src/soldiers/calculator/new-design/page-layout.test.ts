/*
 * Pins down the page split with exact numbers. `split` adds the height of the bars back on, so
 * each row can name the page height itself and list header, body, footer and displayed footer.
 */
import { getCalculatorPartHeights, getPart3DisplayHeight } from './page-layout';

// babel-jest hoists this above the import, so loading page-layout gets an empty object for the ad
// module.
jest.mock('@/device/admob', () => ({}));

// What the bars around a page take from the screen, with page dots and an inset at the bottom.
const BARS = 48 + 64 + 26 + 48;

const split = (calculatorHeight: number) => {
  const heights = getCalculatorPartHeights({
    availableScreenHeight: calculatorHeight + BARS,
    isSlidingDot: true,
    safeAreaBottom: 20,
  });
  const { part1Height, part2Height, part3Height } = heights;
  return [part1Height, part2Height, part3Height, getPart3DisplayHeight(heights)];
};

// At 540 the first steps give 172, 172 and 138. With 34 kept for the link, 24 remain, so each part
// gains 8: 180, 180, 146. The displayed footer is 146 + 34 = 180.
test.each([
  [400, [148, 166, 138, 86]],
  [486, [148, 166, 138, 172]],
  [500, [162, 166, 138, 172]],
  [510, [169, 169, 138, 172]],
  [516, [172, 172, 138, 172]],
  [540, [180, 180, 146, 180]],
  [588, [196, 196, 162, 196]],
  [600, [202, 202, 162, 196]],
  [700, [202, 202, 162, 196]],
])('a page %i high is split into %j', (height, parts) => {
  expect(split(height)).toEqual(parts);
});

// One soldier with an inset: 756 - 48 - 64 - 8 - 48 = 588. Without the inset, the button's padding
// takes another 8, leaving 580.
test.each([
  ['several soldiers, no inset', { isSlidingDot: true, safeAreaBottom: 0 }, 562],
  ['one soldier, no inset', { isSlidingDot: false, safeAreaBottom: 0 }, 580],
  ['one soldier, an inset', { isSlidingDot: false, safeAreaBottom: 20 }, 588],
])('the bars around a page count: %s', (_, surroundings, calculatorHeight) => {
  expect(getCalculatorPartHeights({ availableScreenHeight: 756, ...surroundings })).toMatchObject({
    calculatorHeight,
  });
});
