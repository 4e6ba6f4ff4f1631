/*
 * Serves the reading, writing and liking of replies, over rows that live in the store. Queries
 * need a signed-in user; creating, changing and deleting go through requireWriter, which also
 * refuses suspended users, while a like needs only the sign-in. Deletion just changes a row's
 * status, so deleted replies stay in their threads, and the field resolvers decide what is still
 * told of them.
 */
import { now } from '../clock';
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { cursorPage, sortByPlace, type Place } from '../paging';
import { invalidInput, notFound } from '../refusals';
import { nextId } from '../store';
import { refuseProhibitedWords } from '../words';

import { notifyOfReply } from './notifications';
import type { ReplyRecord } from './records';
import { findCategory } from './boards';
import {
  checkBoard,
  deleteOwn,
  isLike,
  requireActive,
  requireOwn,
  requireWriter,
  setLike,
  unlessDeleted,
  writer,
} from './rules';

const SHOWN_RE_REPLIES = 3;

const newestFirst = ({ createdAt, id }: ReplyRecord): Place => [createdAt, id];
/**
 * The negated time and id turn the order of newestFirst round. The date becomes a number first,
 * since a string can't be negated, and the id settles replies of the same instant.
 */
const oldestFirst = ({ createdAt, id }: ReplyRecord): Place => [-Date.parse(createdAt), -id];

/**
 * Leaves out deleted answers, so the count and the preview on a reply can be lower than what
 * getReReplyList pages through.
 */
const activeReReplies = ({ id }: ReplyRecord, { store }: Context) =>
  store.data.replies.filter(({ parentReplyId, status }) => parentReplyId === id && status === 'ACTIVE');

/**
 * Gives back the trimmed text, which is what callers must store. Text of spaces alone counts as
 * empty.
 */
function checkContents(text: string): string {
  const contents = text.trim();
  if (contents === '') throw invalidInput('A reply has at least one letter.');
  refuseProhibitedWords([contents]);
  return contents;
}

export const replies = {
  Query: {
    getReplyList(_: unknown, { data }: { data: Input<'GetReplyListInput'> }, context: Context) {
      requireUser(context);
      // Status isn't looked at here: a deleted reply keeps its place, so that the answers below it
      // still have something to hang on.
      const wanted = context.store.data.replies.filter(
        ({ postId, parentReplyId }) => postId === data.postId && parentReplyId === null,
      );
      const { rows, pageInfo } = cursorPage(wanted, data, oldestFirst);
      return { reply: rows, pageInfo };
    },

    getReply(_: unknown, { replyId }: { replyId: number }, context: Context) {
      requireUser(context);
      const reply = context.store.data.replies.find(({ id }) => id === replyId);
      if (!reply) throw notFound('Reply');
      return reply;
    },

    getReReplyList(_: unknown, { data }: { data: Input<'GetReplyInput'> }, context: Context) {
      requireUser(context);
      // An unknown reply id is not refused; it simply matches no rows.
      const wanted = context.store.data.replies.filter(({ parentReplyId }) => parentReplyId === data.replyId);
      const { rows, pageInfo } = cursorPage(wanted, data, oldestFirst);
      return { reReplies: rows, pageInfo };
    },

    // Replies to deleted posts stay in the list, where the app says so.
    getMyReplyList(_: unknown, { data }: { data: Input<'GetMyReplyListInput'> }, context: Context) {
      const user = requireUser(context);
      const own = context.store.data.replies.filter(
        ({ writerId, status }) => writerId === user.id && status === 'ACTIVE',
      );
      const { rows, pageInfo } = cursorPage(own, data, newestFirst);
      return { myReply: rows, pageInfo };
    },
  },

  Mutation: {
    createReply(_: unknown, { data: input }: { data: Input<'CreateReplyInput'> }, context: Context) {
      const user = requireWriter(context);
      const { data } = context.store;
      const post = requireActive(data.posts, input.postId);
      checkBoard(findCategory(post.categoryId).groupId, user);
      if (!post.showComment) throw invalidInput('The post takes no replies.');
      // The loose comparison treats a missing parent and an explicit null alike, as a reply to the
      // post itself.
      const parent = input.parentReplyId == null ? null : requireActive(data.replies, input.parentReplyId);
      // Threads are two levels deep: the parent must belong to the same post and must not be an
      // answer itself. Without this, an answer to an answer would show up in neither the post's
      // list nor its parent's preview.
      if (parent && (parent.postId !== post.id || parent.parentReplyId !== null)) throw notFound('Reply');
      // checkContents throws while the row is still being built, so refused text leaves nothing in
      // the table.
      const reply: ReplyRecord = {
        id: nextId(data.replies),
        postId: post.id,
        parentReplyId: parent?.id ?? null,
        writerId: user.id,
        status: 'ACTIVE',
        contents: checkContents(input.content),
        createdAt: now().toISOString(),
        likeCount: 0,
      };
      data.replies.push(reply);
      notifyOfReply(data, reply, post, parent);
      return reply;
    },

    updateReply(_: unknown, { data }: { data: Input<'UpdateReplyInput'> }, context: Context) {
      // requireOwn finds active rows only, so a deleted reply can't be edited.
      const reply = requireOwn(context.store.data.replies, data.replyId, requireWriter(context));
      reply.contents = checkContents(data.contents);
      return reply;
    },

    deleteReply: (_: unknown, { data }: { data: Input<'DeleteReplyInput'> }, context: Context) =>
      deleteOwn(context.store.data.replies, data.replyId, requireWriter(context)),

    likeReply: (_: unknown, { replyId }: { replyId: number }, context: Context) =>
      setLike('replies', 'replyLikes', replyId, true, context),

    dislikeReply: (_: unknown, { replyId }: { replyId: number }, context: Context) =>
      setLike('replies', 'replyLikes', replyId, false, context),
  },

  Reply: {
    writer,
    contents: unlessDeleted(({ contents }: ReplyRecord) => contents, ''),
    // Finds the post whatever its status, which lets a reply to a deleted post still lead to it.
    post: ({ postId }: ReplyRecord, _: unknown, { store }: Context) =>
      store.data.posts.find(({ id }) => id === postId),
    isLike: isLike('replyLikes'),
    reReplyCount: (reply: ReplyRecord, _: unknown, context: Context) =>
      activeReReplies(reply, context).length,
    // The oldest three at most: with 45 active answers, reReplyCount tells 45 and this list holds
    // the first 3.
    reReplies: (reply: ReplyRecord, _: unknown, context: Context) =>
      sortByPlace(activeReReplies(reply, context), oldestFirst).slice(0, SHOWN_RE_REPLIES),
  },
};
