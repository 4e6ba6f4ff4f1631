/*
 * Asks the server for the user and the soldiers, and turns the answer into rows in two steps.
 * `toSoldierList` makes the stored list from the query's data, and `toDisplayedList` lays the
 * user's unsaved marks and choice over it. Both are pure apart from the default time, and leave
 * their input as it was.
 */
import { graphql, type ResultOf } from '@/frame/data/graphql';
import type { ClsCode } from '@/service-calendar/codes';
import { createSoldierInstance, createSoldierInstanceFragment } from '@/soldiers/records/soldier-instance';
import { UserType } from '@/soldiers/records/user-type';

export const getSoldierListPageQuery = graphql(
  `
    query GetSoldierListPage {
      user {
        id
        userType
        representativeSoldier {
          id
        }
      }
      getSoldierList {
        id
        name
        isDeleted
        userSoldier {
          id
          order
        }
        ...CreateSoldierInstanceFragment
      }
    }
  `,
  [createSoldierInstanceFragment],
);

type Data = ResultOf<typeof getSoldierListPageQuery>;

export interface SoldierListRow {
  id: number;
  name: string;
  clsCode: ClsCode;
  relationType: 'representative' | 'none';
  /** The user's link to the soldier, which holds the order. */
  userSoldierId: number | undefined;
}

export function toUser({ user }: Pick<Data, 'user'>) {
  // A missing user becomes id 0 with user type 0, so callers need no null check.
  const userType = user?.userType ?? 0;
  return { id: user?.id ?? 0, userType, canHaveRepresentative: UserType.canHaveRepresentative(userType) };
}

/** The user's soldiers in their stored order. */
export function toSoldierList(data: Data, now?: Date): SoldierListRow[] {
  const { canHaveRepresentative } = toUser(data);
  // Undefined equals no soldier's id, so every row then gets the relation `none`.
  const representativeId = canHaveRepresentative ? data.user?.representativeSoldier?.id : undefined;
  // `filter` makes a new array, so the sort leaves the query's own result untouched. Equal orders
  // keep the server's sequence, and a missing order counts as 0, ahead of 1.
  return data.getSoldierList
    .filter(({ isDeleted }) => !isDeleted)
    .sort((a, b) => (a.userSoldier?.order ?? 0) - (b.userSoldier?.order ?? 0))
    .map((soldier) => ({
      id: soldier.id,
      name: soldier.name,
      clsCode: createSoldierInstance(soldier, now).getClsCode(),
      relationType: soldier.id === representativeId ? 'representative' : 'none',
      userSoldierId: soldier.userSoldier?.id,
    }));
}

interface Choices {
  deletedSoldierIds: ReadonlySet<number>;
  representativeSoldierId: number | null;
}

/** What the screen shows: without the soldiers marked for deletion, and with the representative first. */
export function toDisplayedList(
  soldierList: SoldierListRow[],
  { deletedSoldierIds, representativeSoldierId }: Choices,
): SoldierListRow[] {
  const remaining = soldierList.filter(({ id }) => !deletedSoldierIds.has(id));
  // Looked up after the deletion filter, so a hidden soldier cannot lead the list.
  const representative = remaining.find(({ id }) => id === representativeSoldierId);
  if (!representative) return remaining;
  // The rows still carry the stored relation, so it is set anew on each. With rows 2 3 5 1 6, 6
  // stored and 5 chosen, the result is 5 2 3 1 6, and 6 becomes `none`.
  return [
    { ...representative, relationType: 'representative' },
    ...remaining
      .filter((row) => row !== representative)
      .map((row): SoldierListRow => ({ ...row, relationType: 'none' })),
  ];
}
