import { splitLinks } from './split-links';

test.each([
  ['강릉 바다 https://example.org 보러 갑니다', ['https://example.org']],
  ['https://example.org/a?b=1#c에서 봤어요', ['https://example.org/a?b=1#c']],
  ['(여기 http://example.org/a.) www.example.org!', ['http://example.org/a', 'https://www.example.org']],
  ['https://example.org/a_(b) 끝', ['https://example.org/a_(b)']],
  ['javascript:alert(1) bramvelt://x tel:1 http:// www.', []],
])('%s', (text, urls) => {
  const pieces = splitLinks(text);
  expect(pieces.flatMap(({ url }) => url ?? [])).toEqual(urls);
  expect(pieces.map((piece) => piece.text).join('')).toBe(text);
});
