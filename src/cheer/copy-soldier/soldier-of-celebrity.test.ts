/*
 * Checks that copying keeps the celebrity's service days, works out promotions, picks the name by
 * language and refuses incomplete or unsuitable service.
 */
import { soldierOfCelebrity } from './soldier-of-celebrity';

const celebrity = {
  name: '한별찬',
  englishName: 'Han Byeolchan',
  profileImageUrl: 'https://images.example/1',
  soldierType: 'Army',
  startDate: '2025-03-09T15:00:00.000Z',
  endDate: '2026-09-08T15:00:00.000Z',
};

// Korea is nine hours ahead of UTC: 15:00Z on 9 March is midnight on 10 March there, and the
// promotion falls on 1 June.
test('a copied soldier serves on the days of the celebrity, as Korea counts them', () => {
  expect(soldierOfCelebrity(celebrity, 'ko')).toMatchObject({
    name: '한별찬',
    startDate: '2025-03-09T15:00:00.000Z',
    endDate: '2026-09-08T15:00:00.000Z',
    clsPromotionDates0: '2025-05-31T15:00:00.000Z',
  });
  expect(soldierOfCelebrity(celebrity, 'th')?.name).toBe('Han Byeolchan');
});

test.each([{ startDate: null }, { endDate: null }, { soldierType: null }, { soldierType: 'ShortSergeant' }])(
  'a celebrity with %p is no conscript to copy',
  (change) => expect(soldierOfCelebrity({ ...celebrity, ...change }, 'ko')).toBeUndefined(),
);
