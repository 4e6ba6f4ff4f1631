import type { UserRecord } from '../accounts/records';
import { now } from '../clock';
import { requireUser, type Context } from '../context';
import { invalidInput, notFound, refusal } from '../refusals';

import { findCategory, LOUNGE } from './boards';
import type { LikeRecord, PostRecord, ReplyRecord } from './records';

const SOLDIERS = 1;

/** The board that a request means: the lounge, or the user's own. */
export function boardOf(isPublic: boolean, { communityGroupId }: UserRecord): number {
  return isPublic ? LOUNGE : (communityGroupId ?? SOLDIERS);
}

export const isOnBoard = ({ categoryId }: PostRecord, groupId: number) =>
  findCategory(categoryId).groupId === groupId;

/** Everybody writes in the lounge, and otherwise on their own board. */
export function checkBoard(groupId: number, user: UserRecord): void {
  if (groupId !== LOUNGE && groupId !== boardOf(false, user)) {
    throw invalidInput('The board is that of others.');
  }
}

/** The signed-in user, who must not be suspended. */
export function requireWriter(context: Context): UserRecord {
  const user = requireUser(context);
  if (user.suspensionEndDate !== null && Date.parse(user.suspensionEndDate) > now().getTime()) {
    throw refusal('SUSPENDED_USER_ACTIVITY_ERROR', 'The user is suspended from the community.');
  }
  return user;
}

type Item = PostRecord | ReplyRecord;

export function requireActive<Row extends Item>(rows: Row[], id: number): Row {
  const found = rows.find((row) => row.id === id && row.status === 'ACTIVE');
  if (!found) throw notFound('Post or reply');
  return found;
}

export function requireOwn<Row extends Item>(rows: Row[], id: number, user: UserRecord): Row {
  const found = requireActive(rows, id);
  if (found.writerId !== user.id) throw notFound('Post or reply');
  return found;
}

/** Whoever asks again for a deletion whose answer was lost finds the item deleted. */
export function deleteOwn<Row extends Item>(rows: Row[], id: number, user: UserRecord): Row {
  const found = rows.find((row) => row.id === id && row.writerId === user.id);
  if (!found) throw notFound('Post or reply');
  if (found.status === 'ACTIVE') found.status = 'DELETED_BY_USER';
  return found;
}

/** A field of which nothing is told once the item has been deleted. */
export const unlessDeleted =
  <Row extends Item, Value>(read: (item: Row, context: Context) => Value, without: Value) =>
  (item: Row, _: unknown, context: Context) =>
    item.status === 'ACTIVE' ? read(item, context) : without;

export const writer = ({ writerId }: Item, _: unknown, { store }: Context) =>
  store.data.users.find(({ id }) => id === writerId);

/** Giving a like that is there already, or taking back one that isn't, changes nothing. */
export function toggleLike(
  item: { id: number; likeCount: number },
  likes: LikeRecord[],
  user: UserRecord,
  isLike: boolean,
): void {
  const index = likes.findIndex(({ itemId, userId }) => itemId === item.id && userId === user.id);
  if (isLike && index === -1) {
    likes.push({ userId: user.id, itemId: item.id });
    item.likeCount += 1;
  } else if (!isLike && index !== -1) {
    likes.splice(index, 1);
    item.likeCount -= 1;
  }
}

export function setLike(
  table: 'posts' | 'replies',
  likeTable: 'postLikes' | 'replyLikes',
  id: number,
  isLike: boolean,
  context: Context,
): Item {
  const user = requireUser(context);
  const { data } = context.store;
  const item = requireActive<Item>(data[table], id);
  toggleLike(item, data[likeTable], user, isLike);
  return item;
}

export const isLike =
  (likeTable: 'postLikes' | 'replyLikes') =>
  ({ id }: Item, _: unknown, { store, session }: Context) =>
    store.data[likeTable].some(({ itemId, userId }) => itemId === id && userId === session?.userId);
