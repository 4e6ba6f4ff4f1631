/*
 * Checks how a stored row becomes a service calendar, above all when stored dates give way to
 * computed ones. Each case lays a few changed fields over one valid conscript row, builds the
 * calendar and compares its dates as days in Korea. The second table turns the same row into a
 * career soldier, where rank and end are judged apart.
 */
import { CareerSoldier } from './career-soldier';
import { GeneralSoldier } from './general-soldier';
import { createSoldierInstance, type StoredSoldier } from './stored-soldier';
import { formatDay, TIMEZONE_KOREA } from './zone';

const korea = (day: string) => new Date(`${day}T00:00:00+09:00`).toISOString();
const dayOf = (date: Date) => formatDay(date.getTime(), TIMEZONE_KOREA);

const conscript: StoredSoldier = {
  startDate: korea('2024-03-15'),
  endDate: korea('2025-08-30'),
  soldierType: 'Army',
  customedCls: null,
  clsPromotionDates0: korea('2024-06-10'),
  clsPromotionDates1: korea('2024-12-10'),
  clsPromotionDates2: korea('2025-06-10'),
};
/**
 * The end comes first, then the three promotions, in the order in which the test lists its
 * answers.
 */
const stored = ['2025-08-30', '2024-06-10', '2024-12-10', '2025-06-10'];
/**
 * A refused end or order of promotions brings back all four of these, while an unknown type
 * becomes an Army calendar that keeps the stored end.
 */
const computed = ['2025-09-14', '2024-06-01', '2024-12-01', '2025-06-01'];

test.each<[string, Partial<StoredSoldier>, string[]]>([
  ['good dates of the user', {}, stored],
  [
    'one promotion left to the rules',
    { clsPromotionDates1: null },
    ['2025-08-30', '2024-06-10', '2024-12-01', '2025-06-10'],
  ],
  ['two promotions on one day', { clsPromotionDates1: korea('2024-06-10') }, stored.with(2, '2024-06-10')],
  [
    'a computed promotion before the stored one',
    { clsPromotionDates0: korea('2024-12-05'), clsPromotionDates1: null },
    computed,
  ],
  ['promotions in the wrong order', { clsPromotionDates2: korea('2024-07-01') }, computed],
  ['an end on the day of the start', { endDate: korea('2024-03-15') }, computed],
  ['no end', { endDate: null }, computed],
  ['an unknown type', { soldierType: 'SpaceForce' }, computed.with(0, '2025-08-30')],
])('a conscript with %s', (_, fields, expected) => {
  const soldier = createSoldierInstance({ ...conscript, ...fields });
  if (!(soldier instanceof GeneralSoldier)) throw new Error('A conscript is expected');
  const promotions = Object.values(soldier.getClsPromotionDates());
  expect([soldier.endDate(), ...promotions].map(dayOf)).toEqual(expected);
});

// Code 4 is no member of ClsCode, so it is dropped and the rank falls back to 10; rank 12 survives
// even where the end is refused.
test.each<[string, Partial<StoredSoldier>, string, number]>([
  ['a stored end and rank', { customedCls: 12 }, '2025-08-30', 12],
  ['an end before the start', { customedCls: 12, endDate: korea('2020-01-01') }, '2028-03-14', 12],
  ['no rank', {}, '2025-08-30', 10],
  ['a rank that never was', { customedCls: 4 }, '2025-08-30', 10],
])('a career soldier with %s', (_, fields, end, rank) => {
  const soldier = createSoldierInstance({ ...conscript, soldierType: 'ShortSergeant', ...fields });
  expect(soldier).toBeInstanceOf(CareerSoldier);
  expect([dayOf(soldier.endDate()), soldier.getClsCode()]).toEqual([end, rank]);
});
