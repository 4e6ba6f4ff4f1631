/*
 * Answers the queries and mutations for mailboxes and letters from the arrays in the store, which
 * the mutations change in place. Most letter requests go through ownLetters, which works out from
 * the signed-in user what they may read and what their lists show; the result is then sorted,
 * paged or looked up by id. Resolvers return the stored records as they are, and the field
 * resolvers at the end derive status, counts, ranks and picture addresses. A letter not yet
 * arrived can be listed for its recipient, so its content and photo are held back in those fields.
 */
import { randomUUID } from 'node:crypto';

import { CONTENT_MAX_LENGTH, NAME_MAX_LENGTH } from '../../src/letters/records/letter';
import { koreaDay, now } from '../clock';
import { requireUser, type Context } from '../context';
import type { Input } from '../input';
import { cursorPage, sortByPlace, type Place } from '../paging';
import { invalidInput, notFound, refusal } from '../refusals';
import { nextId, type Data } from '../store';
import { imageAddress, imageName } from '../uploads';

import { deliveryOf, hasArrived, statusOf } from './delivery';
import { backPapers, frontPapers, type BackPaper, type FrontPaper } from './papers';
import type { LetterRecord, MailboxRecord } from './records';

const MAX_MAILBOXES = 100;

/**
 * Places sort from high to low, so the newest comes first, and the id decides between letters of
 * the same moment.
 */
const byCreation = ({ createdAt, id }: LetterRecord): Place => [createdAt, id];
const byArrival = ({ scheduledArrivalAt, id }: LetterRecord): Place => [scheduledArrivalAt, id];

/** Soonest first: the next one to come. */
const byDueTime = ({ scheduledArrivalAt, id }: LetterRecord): Place => [-Date.parse(scheduledArrivalAt), -id];

const mailboxNotFound = () => refusal('MAILBOX_NOT_FOUND_ERROR', 'There is no such mailbox.');

/**
 * Finds a mailbox by whichever key is given. One whose owner is missing or deleted is refused just
 * like one that does not exist.
 */
function requireMailbox<Key extends 'id' | 'secureId' | 'userId'>(
  { mailboxes, users }: Data,
  key: Key,
  value: MailboxRecord[Key],
): MailboxRecord {
  const mailbox = mailboxes.find((other) => other[key] === value);
  const owner = users.find(({ id }) => id === mailbox?.userId);
  if (!mailbox || !owner || owner.isDeleted) throw mailboxNotFound();
  return mailbox;
}

/** The signed-in user's letters. The list of somebody without a mailbox is empty. */
function ownLetters(context: Context) {
  const user = requireUser(context);
  const { data } = context.store;
  // Without a mailbox this is undefined, which equals no letter's mailbox id, so the lists below
  // come out empty.
  const own = data.mailboxes.find(({ userId }) => userId === user.id)?.id;
  const sent = data.letters.filter(({ fromMailboxId }) => fromMailboxId === own);
  const received = data.letters.filter(({ toMailboxId }) => toMailboxId === own);
  const arrived = received.filter(hasArrived);
  // Deletion affects the lists but not what is readable: a letter that the user has deleted can
  // still be fetched by its id.
  return {
    own,
    /** Letters that the user may read. What is still on its way shows itself to its writer only. */
    readable: [...sent, ...arrived],
    sent: sent.filter(({ isDeletedBySender }) => !isDeletedBySender),
    received: received.filter(({ isDeletedByReceiver }) => !isDeletedByReceiver),
    arrived: arrived.filter(({ isDeletedByReceiver }) => !isDeletedByReceiver),
  };
}

/**
 * Expects a letter of the user's own. For a letter of two other people it would simply name the
 * sender.
 */
const partnerIn = ({ fromMailboxId, toMailboxId }: LetterRecord, own: number | undefined) =>
  fromMailboxId === own ? toMailboxId : fromMailboxId;

/** The mailbox of somebody with whom the user has exchanged letters, deleted ones too. */
function requirePartner(context: Context, mailboxId: number): MailboxRecord {
  // Searches the readable letters, so deleting a whole conversation does not end the contact. The
  // owner's account is not checked here, so a conversation with a deleted user can still be read.
  const { own, readable } = ownLetters(context);
  const mailbox = context.store.data.mailboxes.find(({ id }) => id === mailboxId);
  if (!mailbox || !readable.some((letter) => partnerIn(letter, own) === mailboxId)) throw mailboxNotFound();
  return mailbox;
}

/** Finds a mailbox by its address, after which the user may write to it. */
function visitMailbox(context: Context, secureId: string): MailboxRecord {
  const { id: userId } = requireUser(context);
  const mailbox = requireMailbox(context.store.data, 'secureId', secureId);
  // Keeps one entry per user and mailbox, however often the address is looked up.
  if (!hasVisited(context, mailbox)) {
    context.store.data.mailboxVisits.push({ userId, mailboxId: mailbox.id });
  }
  return mailbox;
}

const hasVisited = ({ store, session }: Context, { id }: MailboxRecord) =>
  store.data.mailboxVisits.some(({ userId, mailboxId }) => userId === session?.userId && mailboxId === id);

/** Each partner's letters, newest first. */
function ownConversations(context: Context) {
  const { own, sent, arrived } = ownLetters(context);
  // Sorting comes before grouping. Each partner's list is then newest first, and the first letter
  // of a list can serve as the latest one.
  const letters = sortByPlace([...sent, ...arrived], byCreation);
  const byPartner = new Map<number, LetterRecord[]>();
  for (const letter of letters) {
    const partner = partnerIn(letter, own);
    byPartner.set(partner, [...(byPartner.get(partner) ?? []), letter]);
  }
  return byPartner;
}

function requireLetter(context: Context, letterId: number): LetterRecord {
  // A letter still on its way to the user is not readable, so it gets the same refusal as an
  // unknown id.
  const letter = ownLetters(context).readable.find(({ id }) => id === letterId);
  if (!letter) throw notFound('Letter');
  return letter;
}

/** The list in which the reader goes from letter to letter. */
function listAround(context: Context, data: Input<'GetLetterSiblingIdsInput'>): LetterRecord[] {
  // The order must match that of the list the reader came from, or the neighbours would be wrong.
  const { sent, arrived } = ownLetters(context);
  const { partnerMailboxId } = data;
  switch (data.type) {
    case 'RECEIVED':
      return sortByPlace(arrived, byArrival);
    case 'SENT':
      // Without a partner the mailbox is compared with itself, which keeps all sent letters.
      return sortByPlace(
        sent.filter(({ toMailboxId }) => (partnerMailboxId ?? toMailboxId) === toMailboxId),
        byCreation,
      );
    case 'CONVERSATION':
      return ownConversations(context).get(partnerMailboxId ?? 0) ?? [];
  }
}

function checkName(name: string): void {
  // Blank names are refused, but the length is measured with outer spaces included. The caller
  // decides whether to trim first.
  if (name.trim() === '' || name.length > NAME_MAX_LENGTH) {
    throw invalidInput(`A name has 1 to ${NAME_MAX_LENGTH} characters.`);
  }
}

/**
 * The status is worked out when the count is asked for, so counts change as time passes. Letters
 * that the recipient has deleted are still counted.
 */
function countLetters(status: Input<'LetterStatus'>[]) {
  return ({ id }: MailboxRecord, _: unknown, { store }: Context) =>
    store.data.letters.filter((letter) => letter.toMailboxId === id && status.includes(statusOf(letter)))
      .length;
}

/** How many letters each mailbox has written to this one. */
function writersOf({ id }: MailboxRecord, { store, session }: Context) {
  const { letters, mailboxes } = store.data;
  const counts = new Map<number, number>();
  // Counts letters on their way and deleted ones too, so hiding a letter does not change a rank.
  for (const { fromMailboxId, toMailboxId } of letters) {
    if (toMailboxId === id) counts.set(fromMailboxId, (counts.get(fromMailboxId) ?? 0) + 1);
  }
  const own = mailboxes.find(({ userId }) => userId === session?.userId);
  // No mailbox has been found for the user when the key is 0, and the count is then 0.
  return { counts, ownCount: counts.get(own?.id ?? 0) ?? 0 };
}

const mailboxOf =
  (key: 'fromMailboxId' | 'toMailboxId') => (letter: LetterRecord, _: unknown, context: Context) =>
    context.store.data.mailboxes.find(({ id }) => id === letter[key]);

/**
 * Compares by identity, so it needs the stored record itself. A copy of a letter would count as
 * unreadable.
 */
const isReadable = (letter: LetterRecord, context: Context) => ownLetters(context).readable.includes(letter);

export const letters = {
  Query: {
    getMyMailbox: (_: unknown, __: unknown, context: Context) =>
      requireMailbox(context.store.data, 'userId', requireUser(context).id),

    getMailboxBySecureId: (_: unknown, { secureId }: { secureId: string }, context: Context) =>
      visitMailbox(context, secureId),

    getMailboxBySecureIds(_: unknown, { secureIds }: { secureIds: string[] }, context: Context) {
      // Stays outside the try block below, which would otherwise turn a missing sign-in into a
      // list of nulls.
      requireUser(context);
      if (secureIds.length > MAX_MAILBOXES) throw invalidInput(`At most ${MAX_MAILBOXES} mailboxes at once.`);
      // A refused address becomes null in its own place, so the answer lines up with the request.
      // The addresses that are found count as visited even if others fail.
      return secureIds.map((secureId) => {
        try {
          return visitMailbox(context, secureId);
        } catch {
          return null;
        }
      });
    },

    getLetterFrontPaperList(
      _: unknown,
      { data }: { data: Input<'CursorPaginationInput'> },
      context: Context,
    ) {
      requireUser(context);
      // The negative id turns the descending order round, so the papers come in ascending order of
      // id.
      const { rows } = cursorPage(frontPapers, data, ({ id }) => [-id, id]);
      return { letterFrontPaperList: rows };
    },

    getLetterById: (_: unknown, { id }: { id: number }, context: Context) => requireLetter(context, id),

    getLetterSiblingIds(_: unknown, { data }: { data: Input<'GetLetterSiblingIdsInput'> }, context: Context) {
      const list = listAround(context, data);
      const index = list.findIndex(({ id }) => id === data.letterId);
      // Without the check for -1, an unknown letter would get the first letter of the list as its
      // right neighbour.
      return index === -1 ? {} : { leftId: list[index - 1]?.id, rightId: list[index + 1]?.id };
    },

    getReceivedLetterList(
      _: unknown,
      { dataV2: data }: { dataV2: Input<'GetReceivedLetterListInput'> },
      context: Context,
    ) {
      const wanted = ownLetters(context).received.filter((letter) =>
        data.statusList.includes(statusOf(letter)),
      );
      // Only a request for nothing but shipping letters is sorted by the soonest arrival. Mixed
      // with another status, they come latest arrival first.
      const { rows, pageInfo } = cursorPage(
        wanted,
        data,
        data.statusList.every((status) => status === 'SHIPPING') ? byDueTime : byArrival,
      );
      return { letterList: rows, pageInfo };
    },

    getSentLetterList(
      _: unknown,
      { dataV2: data }: { dataV2: Input<'GetSentLetterListInput'> },
      context: Context,
    ) {
      const wanted = ownLetters(context).sent.filter(
        ({ toMailboxId }) => (data.toMailboxId ?? toMailboxId) === toMailboxId,
      );
      const { rows, pageInfo } = cursorPage(wanted, data, byCreation);
      return { letterList: rows, pageInfo };
    },

    getLetterConversationList(
      _: unknown,
      { data }: { data: Input<'GetLetterConversationListInput'> },
      context: Context,
    ) {
      // Refuses strangers before anything is listed. A partner whose letters are all deleted
      // passes, and gets an empty list.
      const partnerMailbox = requirePartner(context, data.partnerMailboxId);
      const wanted = ownConversations(context).get(partnerMailbox.id) ?? [];
      const { rows, pageInfo } = cursorPage(wanted, data, byCreation);
      return { partnerMailbox, letterList: rows, pageInfo };
    },

    getLetterConversationGroupList(
      _: unknown,
      { data }: { data: Input<'GetLetterConversationGroupListInput'> },
      context: Context,
    ) {
      const groups = [...ownConversations(context)].map(([partnerId, exchanged]) => ({
        partnerId,
        lastLetter: exchanged[0],
        totalLetterCount: exchanged.length,
      }));
      // Groups are placed by their latest letter. Each group holds at least one, so the empty
      // string is there for the types.
      const { rows, pageInfo } = cursorPage(groups, data, ({ partnerId, lastLetter }) => [
        lastLetter?.createdAt ?? '',
        partnerId,
      ]);
      const { mailboxes } = context.store.data;
      return {
        conversationGroupList: rows.map(({ partnerId, ...group }) => ({
          ...group,
          partnerMailbox: mailboxes.find(({ id }) => id === partnerId),
        })),
        pageInfo,
      };
    },
  },

  Mutation: {
    createMailbox(_: unknown, __: unknown, context: Context) {
      const user = requireUser(context);
      const { mailboxes } = context.store.data;
      // Makes a repeated call harmless: it returns the mailbox that the user already has.
      const existing = mailboxes.find(({ userId }) => userId === user.id);
      if (existing) return existing;
      const mailbox = {
        id: nextId(mailboxes),
        secureId: randomUUID(),
        userId: user.id,
        // Friends read it, who must not learn by what name the user writes in the community.
        name: '익명의 유저',
        picture: null,
      };
      mailboxes.push(mailbox);
      return mailbox;
    },

    updateMailbox(_: unknown, { input }: { input: Input<'UpdateMailboxInput'> }, context: Context) {
      const mailbox = requireMailbox(context.store.data, 'userId', requireUser(context).id);
      if (mailbox.id !== input.mailboxId) throw notFound('Mailbox');
      // Trimmed before the check, so outer spaces neither count towards the length nor get stored.
      const name = input.name.trim();
      checkName(name);
      return Object.assign(mailbox, { name, picture: imageName(context, input.profileImageUrl) });
    },

    createLetter(_: unknown, { data: input }: { data: Input<'CreateLetterInput'> }, context: Context) {
      const { data } = context.store;
      const from = requireMailbox(data, 'userId', requireUser(context).id);
      if (from.id !== input.fromMailboxId) throw notFound('Mailbox');
      const to = requireMailbox(data, 'id', input.toMailboxId);
      if (to === from) throw invalidInput('Nobody writes to their own mailbox.');
      // Ids can be guessed, and the answer tells whose mailbox it is.
      if (!hasVisited(context, to)) requirePartner(context, to.id);
      if (input.content === '' || input.content.length > CONTENT_MAX_LENGTH) {
        throw invalidInput(`A letter has 1 to ${CONTENT_MAX_LENGTH} characters.`);
      }
      checkName(input.fromName);
      checkName(input.toName);
      const front = frontPapers.find(({ id }) => id === input.letterFrontPaperId);
      if (!front) throw invalidInput('There is no such front paper.');
      const backPicture = imageName(context, input.backImageUrl);
      const backPaperId = input.letterBackPaperId ?? null;
      // Exactly one of the two must be given. With neither, both comparisons are true, with both
      // they are false, and either way they are equal and the letter is refused.
      if ((backPaperId === null) === (backPicture === null)) {
        throw invalidInput('A letter has either a back paper or a photo on its back.');
      }
      // Front paper 1, for example, takes back papers 1 and 2 only.
      if (backPaperId !== null && !front.backPaperIds.includes(backPaperId)) {
        throw invalidInput('The back paper does not go with the front.');
      }
      // The start of the Korean day. For a letter written at 14:59 UTC on 10 March it is 15:00 UTC
      // on the 9th, and one minute later it moves on by a day.
      const today = koreaDay();
      // Letters that the writer has deleted still count. Nothing is awaited between this check and
      // the push below, so two requests at once cannot both pass it.
      const isSecond = data.letters.some(
        ({ fromMailboxId, toMailboxId, createdAt }) =>
          fromMailboxId === from.id && toMailboxId === to.id && createdAt >= today,
      );
      if (isSecond) throw refusal('DAILY_LETTER_LIMIT_EXCEEDED_ERROR', 'One letter a day to each mailbox.');

      // Id and creation time are fixed first because the delivery times are calculated from both.
      const id = nextId(data.letters);
      const createdAt = now().toISOString();
      const letter = {
        id,
        fromMailboxId: from.id,
        toMailboxId: to.id,
        fromName: input.fromName,
        toName: input.toName,
        content: input.content,
        frontPaperId: front.id,
        backPaperId,
        backPicture,
        createdAt,
        ...deliveryOf(id, createdAt),
        openedAt: null,
        isDeletedBySender: false,
        isDeletedByReceiver: false,
      };
      data.letters.push(letter);
      return letter;
    },

    openLetter(_: unknown, { letterId }: { letterId: number }, context: Context) {
      const letter = requireLetter(context, letterId);
      // The writer can read the letter too, so being readable is not enough to open it.
      if (letter.toMailboxId !== ownLetters(context).own) throw notFound('Letter');
      // Only the first opening sets the time, and later calls leave it as it is.
      letter.openedAt ??= now().toISOString();
      return letter;
    },

    deleteLetterList(_: unknown, { ids }: { ids: number[] }, context: Context) {
      // All letters are looked up before the first is hidden, so one unknown id refuses the whole
      // request and changes nothing.
      const chosen = [...new Set(ids)].map((id) => requireLetter(context, id));
      return hide(chosen, ownLetters(context).own);
    },

    // Letters still on their way to the user stay, and begin a new conversation when they arrive.
    deleteLetterConversationGroup(
      _: unknown,
      { partnerMailboxIds }: { partnerMailboxIds: number[] },
      context: Context,
    ) {
      const partners = [...new Set(partnerMailboxIds)].map((id) => requirePartner(context, id));
      // Taken after all partners have been checked, so a refusal leaves each conversation
      // untouched.
      const conversations = ownConversations(context);
      for (const { id } of partners) hide(conversations.get(id) ?? [], ownLetters(context).own);
      return partners;
    },
  },

  Mailbox: {
    user: ({ userId }: MailboxRecord, _: unknown, { store }: Context) =>
      store.data.users.find(({ id }) => id === userId),
    profileImageUrl: ({ picture }: MailboxRecord, _: unknown, context: Context) =>
      imageAddress(context, picture),
    registeredLettersCount: countLetters(['REGISTERED']),
    shippingLettersCount: countLetters(['SHIPPING']),
    arrivedLettersCount: countLetters(['ARRIVED', 'OPENED']),
    writtenLettersCount: (mailbox: MailboxRecord, _: unknown, context: Context) =>
      writersOf(mailbox, context).ownCount,
    rank(mailbox: MailboxRecord, _: unknown, context: Context) {
      const { counts, ownCount } = writersOf(mailbox, context);
      // One more than the number of writers with a higher count, so equals share a rank: with
      // counts of 5, 3 and 3 the ranks are 1, 2 and 2. Somebody who has written nothing gets 0.
      return ownCount === 0 ? 0 : 1 + [...counts.values()].filter((count) => count > ownCount).length;
    },
  },

  Letter: {
    status: statusOf,
    // The recipient learns that a letter is coming, but not yet what it says.
    content: (letter: LetterRecord, _: unknown, context: Context) =>
      isReadable(letter, context) ? letter.content : '',
    arrivedAt: (letter: LetterRecord) => (hasArrived(letter) ? letter.scheduledArrivalAt : null),
    fromMailbox: mailboxOf('fromMailboxId'),
    toMailbox: mailboxOf('toMailboxId'),
    letterFrontPaper: ({ frontPaperId }: LetterRecord) => frontPapers.find(({ id }) => id === frontPaperId),
    letterBackPaper: ({ backPaperId }: LetterRecord) =>
      backPapers.find(({ id }) => id === backPaperId) ?? null,
    // The photo is part of what the letter says, so it stays hidden from the recipient until
    // arrival, like the content.
    backImageUrl: (letter: LetterRecord, _: unknown, context: Context) =>
      imageAddress(context, isReadable(letter, context) ? letter.backPicture : null),
  },

  LetterFrontPaper: {
    patternImageUrl: ({ pattern }: FrontPaper, _: unknown, { publicUrl }: Context) =>
      `${publicUrl}/pictures/letters/${pattern}`,
    // The id is made from the pair, because a back paper can go with several fronts: back 2 gives
    // 102 with front 1 and 302 with front 3. It stays unique while back ids are below 100.
    letterPaperMaps: (front: FrontPaper) =>
      front.backPaperIds.map((backId) => ({
        id: front.id * 100 + backId,
        letterBackPaper: backPapers.find(({ id }) => id === backId),
      })),
  },

  LetterBackPaper: {
    patternImageUrl: ({ pattern }: BackPaper, _: unknown, { publicUrl }: Context) =>
      `${publicUrl}/pictures/letters/${pattern}`,
    // A paper without this layer answers null instead of an address.
    backgroundImageUrl: ({ background }: BackPaper, _: unknown, { publicUrl }: Context) =>
      background && `${publicUrl}/pictures/letters/${background}`,
    centerImageUrl: ({ center }: BackPaper, _: unknown, { publicUrl }: Context) =>
      center && `${publicUrl}/pictures/letters/${center}`,
  },
};

/** Takes letters out of the lists of one side only. */
function hide(chosen: LetterRecord[], ownMailboxId: number | undefined): LetterRecord[] {
  for (const letter of chosen) {
    // Whoever is not the recipient is taken for the sender, so callers must pass only the user's
    // own letters. The record itself stays, and the other side's lists still show it.
    letter[letter.toMailboxId === ownMailboxId ? 'isDeletedByReceiver' : 'isDeletedBySender'] = true;
  }
  return chosen;
}
