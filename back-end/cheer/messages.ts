import { koreaDay, now } from '../clock';
import { requireWriter, toggleLike } from '../community/rules';
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { offsetPage } from '../paging';
import { invalidInput, notFound, refusal } from '../refusals';
import { nextId, type Data } from '../store';

import { dailyCountOf, requireCelebrity } from './celebrities';
import type { CheerMessageRecord } from './records';

const HOUR = 3_600_000;
const MAX_TITLE = 100;

function newestFirst({ cheerMessages }: Data, isWanted: (message: CheerMessageRecord) => boolean) {
  return cheerMessages.filter(isWanted).sort((a, b) => b.createdAt.localeCompare(a.createdAt) || b.id - a.id);
}

function mustWait({ cheerMessages }: Data, userId: number, celebrityId: number): boolean {
  return cheerMessages.some(
    (message) =>
      message.userId === userId &&
      message.celebrityId === celebrityId &&
      now().getTime() - Date.parse(message.createdAt) < HOUR,
  );
}

/**
 * Writers go on seeing what was hidden from the others, but not what was deleted. A first message waits for its
 * celebrity before others see it.
 */
const isShown = ({ status, userId, celebrityId }: CheerMessageRecord, { session }: Context) =>
  (status === 'ACTIVE' && celebrityId !== null) ||
  (status !== 'DELETED_BY_ADMIN' && userId === session?.userId);

function requireMessage(context: Context, id: number): CheerMessageRecord {
  const found = context.store.data.cheerMessages.find(
    (message) => message.id === id && isShown(message, context),
  );
  if (!found) throw notFound('Cheer message');
  return found;
}

/** What people write, checked. The app has trimmed it. */
export function textsOf({ title, content }: { title: string; content: string }) {
  if (title.length > MAX_TITLE) throw invalidInput(`A title has up to ${MAX_TITLE} characters.`);
  if (content.trim() === '') throw invalidInput('A message has at least one letter.');
  return { title: title === '' ? null : title, content };
}

const setLike =
  (isLike: boolean) =>
  (_: unknown, { data }: { data: Input<'LikeCheerMessageInput'> }, context: Context) => {
    const user = requireUser(context);
    const message = requireMessage(context, data.cheerMessageId);
    toggleLike(message, context.store.data.cheerMessageLikes, user, isLike);
    return message;
  };

export const messages = {
  Query: {
    cheerMessageList(_: unknown, { data }: { data: Input<'CheerMessageListInput'> }, context: Context) {
      requireUser(context);
      const all = newestFirst(context.store.data, ({ celebrityId }) => celebrityId === data.celebrityId);
      return offsetPage(all, data);
    },

    myCheerMessageList(_: unknown, { data }: { data: Input<'MyCheerMessageListInput'> }, context: Context) {
      const user = requireUser(context);
      const own = newestFirst(
        context.store.data,
        ({ userId, celebrityId, status }) =>
          userId === user.id && celebrityId !== null && status !== 'DELETED_BY_ADMIN',
      );
      return offsetPage(own, data);
    },

    checkCheerMessageWritten(_: unknown, { celebrityId }: { celebrityId: number }, context: Context) {
      const user = requireUser(context);
      return mustWait(context.store.data, user.id, requireCelebrity(context.store.data, celebrityId).id);
    },

    checkUserNameExist(_: unknown, { userName }: { userName: string }, context: Context) {
      const user = requireUser(context);
      return context.store.data.users.some((other) => other !== user && other.userName === userName);
    },

    fanRankList(_: unknown, { data: input }: { data: Input<'FanRankListInput'> }, context: Context) {
      requireUser(context);
      const { fans, users } = context.store.data;
      const ranked = fans
        .filter(({ celebrityId }) => celebrityId === input.celebrityId)
        .sort((a, b) => b.count - a.count || a.userId - b.userId);
      return offsetPage(ranked, input).map(({ userId, count }) => ({
        rank: 1 + ranked.filter((other) => other.count > count).length,
        userId,
        userName: users.find(({ id }) => id === userId)?.userName,
        cheerMessageCount: count,
      }));
    },
  },

  Mutation: {
    createCheerMessage(
      _: unknown,
      { data: input }: { data: Input<'CreateCheerMessageInput'> },
      context: Context,
    ) {
      const user = requireWriter(context);
      const { data } = context.store;
      const celebrity = requireCelebrity(data, input.celebrityId);
      const texts = textsOf(input);
      if (mustWait(data, user.id, celebrity.id)) {
        throw refusal(
          'CHEER_MESSAGE_TIME_LIMIT_ERROR',
          'A celebrity gets one message an hour from each fan.',
        );
      }
      const message: CheerMessageRecord = {
        id: nextId(data.cheerMessages),
        userId: user.id,
        celebrityId: celebrity.id,
        requestId: null,
        status: 'ACTIVE',
        ...texts,
        createdAt: now().toISOString(),
        likeCount: 0,
      };
      data.cheerMessages.push(message);
      Object.assign(celebrity, {
        totalCount: celebrity.totalCount + 1,
        dailyCount: dailyCountOf(celebrity, koreaDay()) + 1,
        countedDay: koreaDay(),
      });
      const fan = data.fans.find((one) => one.userId === user.id && one.celebrityId === celebrity.id);
      if (fan) fan.count += 1;
      else data.fans.push({ celebrityId: celebrity.id, userId: user.id, count: 1 });
      return message;
    },

    likeCheerMessage: setLike(true),
    dislikeCheerMessage: setLike(false),

    /** Stands in for a translation service. */
    translateCheerMessage(
      _: unknown,
      { data: { cheerMessageId, language } }: { data: Input<'TranslateCheerMessageInput'> },
      context: Context,
    ) {
      requireUser(context);
      const { title, content } = requireMessage(context, cheerMessageId);
      if (content.includes('번역불가'))
        throw refusal('TRANSLATE_FAILED_ERROR', 'The text has no translation.');
      return {
        title: title === null ? 'null' : `[${language}] ${title}`,
        content: `[${language}] ${content}`,
      };
    },
  },

  CelebrityCheerMessage: {
    title: (message: CheerMessageRecord, _: unknown, context: Context) =>
      isShown(message, context) ? message.title : null,
    content: (message: CheerMessageRecord, _: unknown, context: Context) =>
      isShown(message, context) ? message.content : '',
    // The real service writes the time in Korea and calls it UTC.
    createdAt: ({ createdAt }: CheerMessageRecord) =>
      new Date(Date.parse(createdAt) + 9 * HOUR).toISOString(),
    user: ({ userId }: CheerMessageRecord, _: unknown, { store }: Context) =>
      store.data.users.find(({ id }) => id === userId),
    celebrity: ({ celebrityId }: CheerMessageRecord, _: unknown, { store }: Context) =>
      store.data.celebrities.find(({ id }) => id === celebrityId),
    isLiked: ({ id }: CheerMessageRecord, _: unknown, { store, session }: Context) =>
      store.data.cheerMessageLikes.some(({ itemId, userId }) => itemId === id && userId === session?.userId),
  },
};
