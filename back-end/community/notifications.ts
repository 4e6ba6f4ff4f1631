/*
 * Turns a new reply into stored notifications and serves them, along with push settings, to the
 * signed-in user. notifyOfReply appends rows that hold copies of the title and contents; the list
 * query picks the user's own rows and pages them, and the Notification resolvers look up the post
 * and reply in the store at reading time. A post deleted later therefore changes what is shown
 * without the row being rewritten.
 */
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { cursorPage } from '../paging';
import { nextId, type Data } from '../store';

import type { NotificationRecord, PostRecord, PushSettingRecord, ReplyRecord } from './records';

/** Everybody hears of a reply once, for the closest reason, and of none by someone whom they have blocked. */
export function notifyOfReply(
  data: Pick<Data, 'blocks' | 'notifications' | 'replies'>,
  reply: ReplyRecord,
  post: PostRecord,
  parent: ReplyRecord | null,
): void {
  // Keyed by user, so a later set replaces an earlier one: the order below runs from the loosest
  // reason to the closest. If user 5 wrote both the post and the parent reply, POST_TO_REREPLY is
  // overwritten by REPLY_TO_REREPLY and one row results.
  const reasons = new Map<number, NotificationRecord['type']>();
  if (parent) {
    for (const other of data.replies) {
      if (other.parentReplyId === parent.id) reasons.set(other.writerId, 'REREPLY_TO_REREPLY');
    }
  }
  reasons.set(post.writerId, parent ? 'POST_TO_REREPLY' : 'POST_TO_REPLY');
  if (parent) reasons.set(parent.writerId, 'REPLY_TO_REREPLY');
  // The removals must follow all the sets, or a later set would bring back the reply's own writer
  // or a user who blocked them.
  reasons.delete(reply.writerId);
  for (const { userId, blockedUserId } of data.blocks) {
    if (blockedUserId === reply.writerId) reasons.delete(userId);
  }

  for (const [userId, type] of reasons) {
    // The push comes before the next round's nextId, which therefore sees the row just added.
    data.notifications.push({
      id: nextId(data.notifications),
      userId,
      type,
      title: post.title,
      contents: reply.contents,
      createdAt: reply.createdAt,
      postId: post.id,
      // The screen of a reply shows its whole thread; an answer in it has no screen of its own.
      replyId: parent?.id ?? reply.id,
      quotedReplyId: reply.id,
    });
  }
}

/**
 * Without a stored row the user gets everything switched on; that default is returned but not
 * saved.
 */
function pushSetting(context: Context): PushSettingRecord {
  const { id: userId } = requireUser(context);
  const { pushSettings } = context.store.data;
  const found = pushSettings.find((setting) => setting.userId === userId);
  return found ?? { userId, hot: true, replyOnPost: true, reReplyOnReply: true };
}

/** A notification's text, unless it is the title of a post that has been deleted since. */
const textOf =
  (field: 'title' | 'contents') =>
  (notification: NotificationRecord, _: unknown, { store }: Context) => {
    // HOT rows carry the post's title in contents, the other types in title, so only that field is
    // replaced.
    const { type, postId } = notification;
    const isPostTitle = field === (type === 'HOT' ? 'contents' : 'title');
    // A post missing from the store doesn't count as deleted, and the stored text stays.
    const isDeleted = store.data.posts.some(({ id, status }) => id === postId && status !== 'ACTIVE');
    // The post's own writer is told which one the staff has deleted.
    return isPostTitle && isDeleted && type !== 'DELETE_POST' ? '삭제된 게시글이에요.' : notification[field];
  };

export const notifications = {
  Query: {
    getNotificationList(_: unknown, { data }: { data: Input<'GetNotificationListInput'> }, context: Context) {
      const user = requireUser(context);
      const { notifications: all, replies } = context.store.data;
      const isDeleted = (replyId: number | null) =>
        replies.some(({ id, status }) => id === replyId && status !== 'ACTIVE');
      // A deleted reply must not go on being read here.
      const own = all.filter(({ userId, quotedReplyId }) => userId === user.id && !isDeleted(quotedReplyId));
      // Filtering comes before paging, so hidden rows take up no places in a page; the id
      // separates rows created at the same moment.
      const { rows, pageInfo } = cursorPage(own, data, ({ createdAt, id }) => [createdAt, id]);
      return { notificationList: rows, pageInfo };
    },

    getPushNotificationSetting: (_: unknown, __: unknown, context: Context) => pushSetting(context),
  },

  Mutation: {
    updatePushNotificationSetting(
      _: unknown,
      { data: input }: { data: Input<'UpdatePushNotificationSettingInput'> },
      context: Context,
    ) {
      const former = pushSetting(context);
      // With ?? an explicit false is kept, while null or an absent field leaves the former value:
      // { hot: false } on the defaults changes hot alone.
      const setting = {
        ...former,
        hot: input.hot ?? former.hot,
        replyOnPost: input.replyOnPost ?? former.replyOnPost,
        reReplyOnReply: input.reReplyOnReply ?? former.reReplyOnReply,
      };
      const { data } = context.store;
      // Dropping the user's former row before adding the new one keeps a single setting per user.
      const others = data.pushSettings.filter(({ userId }) => userId !== setting.userId);
      data.pushSettings = [...others, setting];
      return setting;
    },
  },

  Notification: {
    title: textOf('title'),
    contents: textOf('contents'),
    post: ({ postId }: NotificationRecord, _: unknown, { store }: Context) =>
      store.data.posts.find(({ id }) => id === postId),
    reply: ({ replyId }: NotificationRecord, _: unknown, { store }: Context) =>
      store.data.replies.find(({ id }) => id === replyId),
  },
};
