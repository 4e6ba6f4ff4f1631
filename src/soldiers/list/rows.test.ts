/*
 * Runs the two list functions one after the other, as the screen does, and reads the outcome as a
 * short string. In it, `6* 2 3` stands for soldier 6 as representative, followed by 2 and 3.
 */
import { toDisplayedList, toSoldierList } from './rows';

const soldier = (id: number, order: number | null, isDeleted = false) => ({
  id,
  name: `${id}`,
  isDeleted,
  userSoldier: { id: 100 + id, order },
  startDate: '2020-01-05T15:00:00.000Z',
  endDate: '2021-07-05T15:00:00.000Z',
  clsPromotionDates0: null,
  clsPromotionDates1: null,
  clsPromotionDates2: null,
  customedCls: null,
  soldierType: 'Army',
});
/**
 * Without a representative these come out as 2 3 5 1 6: a null order counts as 0, 3 and 5 share
 * order 1 and keep their places, and 4 is deleted.
 */
const getSoldierList = [
  soldier(1, 2),
  soldier(2, null),
  soldier(3, 1),
  soldier(4, 0, true),
  soldier(5, 1),
  soldier(6, 3),
];

const show = (userType: number, representativeId: number | null, deleted: number[] = [], choice?: number) => {
  const rows = toSoldierList({
    user: {
      id: 7,
      userType,
      representativeSoldier: representativeId === null ? null : { id: representativeId },
    },
    getSoldierList,
  });
  // Read from the rows and not from `representativeId`, so it is null when the user type rules a
  // representative out or that soldier is deleted.
  const stored = rows.find(({ relationType }) => relationType === 'representative')?.id ?? null;
  return toDisplayedList(rows, {
    deletedSoldierIds: new Set(deleted),
    representativeSoldierId: choice ?? stored,
  })
    .map(({ id, relationType }) => (relationType === 'representative' ? `${id}*` : id))
    .join(' ');
};

test.each([
  ['the representative first, whatever its order', show(1, 6), '6* 2 3 5 1'],
  ['nobody first for whoever has no representative', show(3, 6), '2 3 5 1 6'],
  ['nobody first when the representative is deleted', show(1, 4), '2 3 5 1 6'],
  ['no soldier that is marked', show(5, 6, [3, 2]), '6* 5 1'],
  ['a new choice first, and the old one back in its place', show(6, 6, [], 5), '5* 2 3 1 6'],
])('the list shows %s', (_, shown, expected) => expect(shown).toBe(expected));
