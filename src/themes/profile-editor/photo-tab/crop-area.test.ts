/*
 * Checks the crop arithmetic with a window of 300: which square of the photo is cut out, how a
 * view is limited, and how zooming keeps its middle.
 */
import { clampView, cropArea, zoomTo } from './crop-area';

const wide = { width: 1200, height: 600 };
const middle = { x: 0, y: 0, zoom: 1 };

// At zoom 2 the window covers 600 / 2 = 300 pixels of the photo, starting at (1200 - 300) / 2 =
// 450.
test.each([
  ['the middle of a wide photo', wide, middle, { x: 300, y: 0, size: 600 }],
  ['its left end, however far it was pushed', wide, { x: 9999, y: 50, zoom: 1 }, { x: 0, y: 0, size: 600 }],
  ['its right end', wide, { x: -9999, y: 0, zoom: 1 }, { x: 600, y: 0, size: 600 }],
  ['half as much when enlarged', wide, { x: 0, y: 0, zoom: 2 }, { x: 450, y: 150, size: 300 }],
  ['a whole tiny photo', { width: 7, height: 5 }, middle, { x: 1, y: 0, size: 5 }],
])('%s', (_, photo, view, area) => {
  expect(cropArea(photo, 300, view)).toEqual(area);
});

test('the window stays filled', () => {
  expect(clampView(wide, 300, { x: 10, y: 10, zoom: 0.5 })).toEqual({ x: 10, y: 0, zoom: 1 });
  expect(clampView(wide, 300, { x: 0, y: 0, zoom: 9 }).zoom).toBe(4);
});

test('what is in the middle stays there, also where it cannot be enlarged further', () => {
  const view = { x: 30, y: -20, zoom: 2 };
  // The offset grows with the zoom: 30 * 3 / 2 = 45.
  expect(zoomTo(wide, 300, view, 3)).toEqual({ x: 45, y: -30, zoom: 3 });
  const largest = { x: 30, y: -20, zoom: 4 };
  expect(zoomTo(wide, 300, largest, 5.6)).toEqual(largest);
});
