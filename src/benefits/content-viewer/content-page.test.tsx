/*
 * Renders whole pages through ContentPage and checks what a reader would get: styles, list marks,
 * toggles, table widths, links and pictures. Only the browser opener is replaced, so the HTML
 * library and the renderers work together as in the app. No real layout or image loading happens
 * here, so the tests send those events themselves. The last tests feed in broken and very long
 * pages.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { Image } from '@/design/image';
import { openBrowser } from '@/frame/browser/open-browser';

import { ContentPage } from './content-page';

// It must return a promise, since ContentPage calls catch on the result.
jest.mock('@/frame/browser/open-browser', () => ({ openBrowser: jest.fn(async () => undefined) }));

/**
 * The address matters for relative links: "../b" is resolved against /pages/a/.
 */
const draw = (html: string) =>
  render(<ContentPage html={html} address="https://content.example/pages/a/output.html" />);

/**
 * Flattens nested style arrays into one object. Anything that isn't an element gives an empty
 * style, so a missing mark fails in the comparison and not with a type error.
 */
const styleOf = (element: ReactTestInstance | string | undefined) =>
  typeof element === 'object' ? (StyleSheet.flatten(element.props['style']) as TextStyle) : {};

/**
 * Host elements have a string as their type and components don't. Without this filter a view would
 * be found again through the components around it.
 */
const isView = ({ type }: ReactTestInstance) => typeof type === 'string';
/** For each item of the lists, the box that stands beside it and what is drawn in there. */
const markers = () =>
  screen.root
    .findAll((element) => isView(element) && element.props['role'] === 'listitem')
    .map((item) => item.findAll(isView).slice(1, 3));

// An unknown highlight such as teal keeps the paragraph's colour, while a background highlight
// sets the text colour as well.
test.each<[string, TextStyle]>([
  ['<p>글</p>', { fontSize: 17, lineHeight: 28, color: '#474747', fontFamily: 'Pretendard-Regular' }],
  ['<h1><em>글</em></h1>', { fontSize: 24, fontFamily: 'Pretendard-Bold', fontStyle: 'italic' }],
  ['<p>앞 <strong>글</strong></p>', { fontSize: 17, fontFamily: 'Pretendard-Bold' }],
  ['<p>앞 <span class="highlight-red">글</span></p>', { color: '#E52222' }],
  [
    '<p>앞 <span class="highlight-red_background">글</span></p>',
    { color: '#171717', backgroundColor: '#FEECEC' },
  ],
  ['<p>앞 <span class="highlight-teal">글</span></p>', { color: '#474747' }],
  ['<table><tr><td>글</td></tr></table>', { fontSize: 14, lineHeight: 18 }],
])('%s is drawn as the page says', (html, style) => {
  draw(html);
  expect(styleOf(screen.getByText('글'))).toMatchObject(style);
});

test('bullets change with each level and begin again after the third', () => {
  // Four lists, each inside the item of the one before, give the nest levels 0 to 3. Level 3
  // starts again with the disc.
  draw('<ul class="bulleted-list"><li><p>글</p>'.repeat(4) + '</li></ul>'.repeat(4));
  // The three marks are told apart by style alone: a border means a circle, a radius without a
  // border a disc, neither a square.
  const kinds = markers().map(([, mark]) => {
    const { borderRadius, borderWidth } = styleOf(mark);
    return borderWidth ? 'circle' : borderRadius ? 'disc' : 'square';
  });
  expect(kinds).toEqual(['disc', 'circle', 'square', 'disc']);
});

test('a toggle list opens and closes by its summary and by its caret', () => {
  draw(
    '<ul class="bulleted-list toggled-list toggled-list--heading2"><li><details><summary><h2>제목</h2></summary><p>숨은 글</p></details></li></ul>',
  );
  const summary = () => screen.getByRole('button', { name: '제목' });
  expect(summary()).toBeCollapsed();
  expect(screen.queryByText('숨은 글')).toBeNull();

  fireEvent.press(summary());
  expect(summary()).toBeExpanded();
  expect(screen.getByText('숨은 글')).toBeVisible();

  // The box beside the item holds the caret, and a press on it must reach the same toggle as the
  // summary.
  const caret = markers()[0]?.[0];
  if (caret) fireEvent.press(caret);
  expect(screen.queryByText('숨은 글')).toBeNull();
});

test('a column is as wide as its widest cell', () => {
  draw(
    '<table><tbody><tr><th>가</th><th>나</th></tr> <tr><td>다</td><td>라</td></tr> <tr><td>마</td><td>바</td></tr></tbody></table>',
  );
  // Header cells come first, then the others row by row, so even indexes are the first column and
  // odd ones the second.
  const cells = [...screen.getAllByTestId('th'), ...screen.getAllByTestId('td')];
  [40, 10, 119.2, 30, 80, 20].forEach((width, index) => {
    const cell = cells[index];
    if (cell) fireEvent(cell, 'layout', { nativeEvent: { layout: { width } } });
  });
  // The first column measures 40, 119.2 and 80, and its widest is rounded up to 120. The second
  // measures 10, 30 and 20, which gives 30.
  expect(cells.map((cell) => styleOf(cell).minWidth)).toEqual([120, 30, 120, 30, 120, 30]);
});

test.each([
  ['https://example.com/a', 'https://example.com/a'],
  ['../b', 'https://content.example/pages/b'],
  ['javascript:alert(1)', undefined],
  ['intent://scan/#Intent;scheme=zxing;end', undefined],
  ['#nowhere', undefined],
])('a link to %s opens %s', (href, opened) => {
  // The mock is shared by all rows, so calls of the row before would be counted too.
  jest.mocked(openBrowser).mockClear();
  draw(`<p>앞 <a href="${href}">링크</a></p>`);
  fireEvent.press(screen.getByText('링크'));
  expect(jest.mocked(openBrowser).mock.calls).toEqual(opened ? [[{ url: opened }]] : []);
});

test.each([
  ['https://example.com/a.png?ratio=0.75', 0.75],
  ['/a.png?size=2&ratio=1.5#b', 1.5],
  ['https://example.com/a.png', 1],
  ['https://example.com/a.png?ratio=0', 1],
  ['https://example.com/a.png?ratio=wide', 1],
])('a picture at %s keeps its room, also when it is missing', (address, aspectRatio) => {
  draw(`<img src="${address}">`);
  expect(styleOf(screen.getByTestId('img'))).toMatchObject({ aspectRatio });
  // Reports the failure by hand. The text must then replace the picture while the box keeps its
  // ratio.
  act(() => screen.UNSAFE_getByType(Image).props['onError']({ error: '404' }));
  expect(screen.getByText('사진을 불러오지 못했어요')).toBeVisible();
  expect(styleOf(screen.getByTestId('img'))).toMatchObject({ aspectRatio });
});

// One picture has a file address and the other no source at all; neither may reach the Image
// component.
test('pictures come from the web alone', () => {
  draw('<img src="file:///data/a.png"><img>');
  expect(screen.UNSAFE_queryAllByType(Image).length).toBe(0);
});

test('a broken page shows what it can', () => {
  const page = readFileSync(join(__dirname, '../../../back-end/pages/sample.html'), 'utf8');
  const pieces = [
    '',
    '<html><head><title>a</title></head></html>',
    '<td>칸</td><tr><th>칸</th></tr><summary>요약</summary><details></details><li>줄</li><figcaption>',
    '<ul class="toggled-list">글<li></li></ul><ul class="bulleted-list"></ul><table></table><ol start="x"><li>',
    '<p><table><tr><td><p>칸<ul><li>줄</p></td></table><a><h1>제목</a></h1><script>alert(1)</script>',
  ];
  // Cuts the sample at every 37th character and draws both halves, so tags, attributes and
  // entities may break anywhere. There is nothing to expect beyond drawing and unmounting without
  // an error.
  for (let end = 0; end < page.length; end += 37) pieces.push(page.slice(0, end), page.slice(end));
  for (const html of pieces) draw(html).unmount();

  draw('<details><summary>요약</summary><p>그냥 보이는 글</p></details>');
  expect(screen.getByText('그냥 보이는 글')).toBeVisible();
});

test('a page of many blocks is drawn to its end', async () => {
  draw('<p>글</p>'.repeat(300));
  // The first render draws one group of 40 blocks. Waiting here lets the effects add the other
  // seven of the 300 blocks.
  await act(async () => undefined);
  expect(screen.getAllByText('글')).toHaveLength(300);
});
