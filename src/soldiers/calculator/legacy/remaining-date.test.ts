/*
 * Checks the wording for each combination of years, months and days, including none at all.
 */
import type { TFunction } from 'i18next';

import { getRemainingDate } from './remaining-date';

/**
 * Stands in for the translator by filling the placeholders of the Korean key itself.
 */
const t = ((text: string, numbers: Record<string, number> = {}) =>
  text.replace(/\{\{(\w+)\}\}/g, (_, name: string) => String(numbers[name]))) as TFunction;

// Discharge on 10 May 2027. That day still counts: what is left runs to the end of it.
const endDate = new Date('2027-05-10T00:00:00+09:00');

// The first two rows differ by a second: two full days remain until 11 May 00:00, then only one.
test.each([
  ['2027-05-09T00:00:00+09:00', '2일 남았습니다'],
  ['2027-05-09T00:00:01+09:00', '1일 남았습니다'],
  ['2027-05-10T00:00:01+09:00', ' '],
  ['2027-03-11T00:00:00+09:00', '2개월 남았습니다'],
  ['2027-04-08T12:00:00+09:00', '1개월 2일 남았습니다'],
  ['2026-05-11T00:00:00+09:00', '1년 남았습니다'],
  ['2026-05-08T00:00:00+09:00', '1년 3일 남았습니다'],
  ['2025-10-11T00:00:00+09:00', '1년 7개월 남았습니다'],
  ['2025-10-08T18:30:00+09:00', '1년 7개월 2일 남았습니다'],
])('at %s: %s', (now, text) => {
  expect(getRemainingDate({ nowDate: new Date(now), endDate, t })).toBe(text);
});
