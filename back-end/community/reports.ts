/*
 * Lets a signed-in user block others and report posts, replies or cheer messages. Blocking and
 * unblocking share one function that rewrites the list of blocks, while a report is checked
 * against the rows it points to before it is added to the store.
 */
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { invalidInput, notFound } from '../refusals';
import { nextId } from '../store';

const MAX_COMMENTS = 300;
/** The reason stands in the comments. */
const OTHER_REASON = -1;

/**
 * Ids come from the position, 1 to 6, so a new reason belongs at the end: one put in between would
 * change the meaning of ids in stored reports.
 */
const reasons = ['욕설/비하', '음란물', '광고/홍보', '도배', '개인정보 노출', '기타'].map((name, index) => ({
  id: index + 1,
  name,
}));

function setBlock(blockedUserId: number, isBlocked: boolean, context: Context) {
  const user = requireUser(context);
  const { data } = context.store;
  const blocked = data.users.find(({ id }) => id === blockedUserId);
  if (!blocked) throw notFound('User');
  // Comparing the objects works because both were found in the same users array.
  if (blocked === user) throw invalidInput('Nobody can block themselves.');
  // The pair is taken out first in either case, so blocking twice leaves one row and unblocking
  // somebody who isn't blocked changes nothing.
  const others = data.blocks.filter(
    (block) => block.userId !== user.id || block.blockedUserId !== blockedUserId,
  );
  data.blocks = isBlocked ? [...others, { userId: user.id, blockedUserId }] : others;
  return blocked;
}

export const reports = {
  Query: {
    getReportReasonList(_: unknown, __: unknown, context: Context) {
      requireUser(context);
      return reasons;
    },
  },

  Mutation: {
    blockUser: (_: unknown, { blockedUserId }: { blockedUserId: number }, context: Context) =>
      setBlock(blockedUserId, true, context),

    unblockUser: (_: unknown, { blockedUserId }: { blockedUserId: number }, context: Context) =>
      setBlock(blockedUserId, false, context),

    createReport(_: unknown, { data: input }: { data: Input<'ReportInput'> }, context: Context) {
      const user = requireUser(context);
      const { posts, replies, cheerMessages, reports: all } = context.store.data;
      const { postId, replyId, celebrityCheerMessageId, reasonId, comments } = input;
      // Drops null and undefined but keeps an id of 0, which a plain truth test would lose.
      const targets = [postId, replyId, celebrityCheerMessageId].filter((id) => id != null);
      if (targets.length !== 1) throw invalidInput('A report is about exactly one thing.');
      if (postId != null && !posts.some(({ id }) => id === postId)) throw notFound('Post');
      if (replyId != null && !replies.some(({ id }) => id === replyId)) throw notFound('Reply');
      if (
        celebrityCheerMessageId != null &&
        !cheerMessages.some(({ id }) => id === celebrityCheerMessageId)
      ) {
        throw notFound('Cheer message');
      }
      // The id -1 is accepted although getReportReasonList doesn't offer it.
      if (reasonId !== OTHER_REASON && !reasons.some(({ id }) => id === reasonId)) throw notFound('Reason');
      if (comments != null && comments.length > MAX_COMMENTS) {
        throw invalidInput(`Comments have up to ${MAX_COMMENTS} characters.`);
      }
      // The id and user come after the spread, so nothing in the input can replace them.
      const report = { ...input, id: nextId(all), userId: user.id };
      all.push(report);
      return report;
    },
  },
};
