/*
 * Checks placeBeside against positions worked out by hand, with one window, one anchor and mostly
 * one content size.
 */
import { placeBeside } from './anchor';

const window = { width: 390, height: 800 };
/**
 * Its right edge is at 340 and its bottom edge at 120.
 */
const anchor = { x: 300, y: 100, width: 40, height: 20 };
const content = { width: 140, height: 60 };

// In the first case the slack is 40 - 140 = -100, so left is 200. In the third, 300 is clamped to
// 390 - 16 - 140 = 234.
test.each([
  { name: 'below, ends aligned', placement: { align: 'end', sideOffset: 8 }, left: 200, top: 128 },
  { name: 'above', placement: { side: 'top', align: 'end', sideOffset: 8 }, left: 200, top: 32 },
  { name: 'pushed in from the right edge', placement: { insets: { right: 16 } }, left: 234, top: 120 },
  {
    name: 'to the right, raised a little',
    placement: { side: 'right', sideOffset: 8, alignOffset: -9 },
    left: 250,
    top: 91,
  },
  {
    name: 'pushed down from the top edge',
    placement: { side: 'top', align: 'end', insets: { top: 50 } },
    left: 200,
    top: 50,
  },
] as const)('$name', ({ placement, left, top }) => {
  expect(placeBeside(anchor, content, window, placement)).toEqual({ left, top });
});

test('a caret as wide as its window allows points at the middle of its trigger', () => {
  // Half the slack of 40 - 14 is 13, hence 313.
  expect(placeBeside(anchor, { width: 14, height: 8 }, window, { align: 'center' })).toEqual({
    left: 313,
    top: 120,
  });
});
