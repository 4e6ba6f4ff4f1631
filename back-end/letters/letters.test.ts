/** @jest-environment node */
import { graphql } from '../../src/frame/data/graphql';
import type { Input } from '../input';
import { startTestBackEnd } from '../testing';

jest.setTimeout(60_000);

const { ask, control, send, signIn } = startTestBackEnd();
// Clears the time a test has set, so that it does not carry over into the next one.
afterEach(() => control('clock', { now: null }));

const MINE = graphql(`
  query Mine {
    getMyMailbox {
      id
      secureId
      registeredLettersCount
      shippingLettersCount
      arrivedLettersCount
    }
  }
`);
const THEIRS = graphql(`
  query Theirs($secureIds: [String!]!) {
    getMailboxBySecureIds(secureIds: $secureIds) {
      id
      name
      profileImageUrl
      arrivedLettersCount
      writtenLettersCount
      rank
    }
  }
`);
const RECEIVED = graphql(`
  query Received($data: GetReceivedLetterListInput!) {
    getReceivedLetterList(dataV2: $data) {
      letterList {
        id
        status
        content
        toMailboxId
      }
      pageInfo {
        endCursor
        hasNextPage
      }
    }
  }
`);
const SENT = graphql(`
  query Sent($data: GetSentLetterListInput!) {
    getSentLetterList(dataV2: $data) {
      letterList {
        id
        status
        scheduledArrivalAt
      }
    }
  }
`);
const GROUPS = graphql(`
  query Groups {
    getLetterConversationGroupList(data: { limit: 20 }) {
      conversationGroupList {
        partnerMailbox {
          id
          name
        }
        totalLetterCount
      }
    }
  }
`);
const CONVERSATION = graphql(`
  query Conversation($id: Int!) {
    getLetterConversationList(data: { partnerMailboxId: $id, limit: 100 }) {
      letterList {
        id
      }
    }
  }
`);
const READ = graphql(`
  query Read($id: Int!) {
    getLetterById(id: $id) {
      content
    }
  }
`);
const SIBLINGS = graphql(`
  query Siblings($data: GetLetterSiblingIdsInput!) {
    getLetterSiblingIds(data: $data) {
      leftId
      rightId
    }
  }
`);
const CREATE = graphql(`
  mutation Create($data: CreateLetterInput!) {
    createLetter(data: $data) {
      id
      backImageUrl
      toMailbox {
        registeredLettersCount
        writtenLettersCount
        rank
      }
    }
  }
`);
const OPEN = graphql(`
  mutation Open($id: Int!) {
    openLetter(letterId: $id) {
      status
      openedAt
    }
  }
`);
const DELETE = graphql(`
  mutation Delete($ids: [Int!]!) {
    deleteLetterList(ids: $ids) {
      isDeletedBySender
      isDeletedByReceiver
    }
  }
`);
const DELETE_GROUP = graphql(`
  mutation DeleteGroup($ids: [Int!]!) {
    deleteLetterConversationGroup(partnerMailboxIds: $ids) {
      id
    }
  }
`);
const PAPERS = graphql(`
  query Papers {
    getLetterFrontPaperList(data: { limit: 100 }) {
      letterFrontPaperList {
        id
        patternImageUrl
        letterPaperMaps {
          letterBackPaper {
            id
            patternImageUrl
            backgroundImageUrl
            centerImageUrl
          }
        }
      }
    }
  }
`);

const [JIEUN, SEOJUN] = ['22222222-2222-4222-8222-222222222222', '33333333-3333-4333-8333-333333333333'];

/**
 * Signs in and looks up the mailbox. An account without one gets the id 0, and the tests sign in
 * again after they move the clock.
 */
async function enter(name: string) {
  const { accessToken } = await signIn(name);
  const mailbox = (await ask(MINE, accessToken)).data?.getMyMailbox;
  // The limit of 100 is well above the 24 letters expected, so paging does not cut the counts
  // short.
  async function received(...statusList: Input<'LetterStatus'>[]) {
    const { data } = await ask(RECEIVED, accessToken, { data: { limit: 100, statusList } });
    return data?.getReceivedLetterList.letterList ?? [];
  }
  return { accessToken, mailbox, id: mailbox?.id ?? 0, received };
}

/** A letter from one account to another that would be taken. */
async function letterFor(from: string, to: string) {
  // The spaces and the newline round the content are there on purpose: a later test expects them
  // back unchanged. Back paper 1 is one of those that front paper 1 allows.
  const [writer, reader] = [await enter(from), await enter(to)];
  const data = {
    content: '  안녕\n',
    fromMailboxId: writer.id,
    fromName: '나',
    toMailboxId: reader.id,
    toName: '너',
    letterFrontPaperId: 1,
    letterBackPaperId: 1,
  };
  return { writer, reader, data };
}

it('counts the letters of a mailbox and ranks its writers', async () => {
  const { accessToken, mailbox, received } = await enter('minjun');
  expect(mailbox).toMatchObject({
    registeredLettersCount: 1,
    shippingLettersCount: 1,
    arrivedLettersCount: 24,
  });
  // The list holds as many letters as the mailbox counts, so none of them has been deleted by its
  // recipient.
  expect(await received('ARRIVED', 'OPENED')).toHaveLength(24);
  // The totals add up with the counts below: 5 written and 22 arrived make 27, 1 written and 2
  // arrived make 3, and 22 + 2 are the 24 arrived letters. Letters still on their way to the
  // reader are left out.
  expect((await ask(GROUPS, accessToken)).data?.getLetterConversationGroupList.conversationGroupList).toEqual(
    [
      { partnerMailbox: expect.objectContaining({ name: '지은' }), totalLetterCount: 27 },
      { partnerMailbox: expect.objectContaining({ name: '서준' }), totalLetterCount: 3 },
    ],
  );
  // The answer keeps the order of the addresses, with null in the place of the unknown one.
  // Written letters and rank are those of the user who asks: rank 2 means that one other writer
  // has sent that mailbox more.
  const { data } = await ask(THEIRS, accessToken, { secureIds: [SEOJUN, 'unknown', JIEUN] });
  expect(data?.getMailboxBySecureIds).toMatchObject([
    { arrivedLettersCount: 10, writtenLettersCount: 1, rank: 2 },
    null,
    { arrivedLettersCount: 5, writtenLettersCount: 5, rank: 1 },
  ]);
});

it('creates a mailbox on the first visit, and only one', async () => {
  const { accessToken } = await signIn('haneul');
  expect((await ask(MINE, accessToken)).code).toBe('MAILBOX_NOT_FOUND_ERROR');
  const create = () => ask<{ createMailbox: object }>('mutation { createMailbox { id name } }', accessToken);
  const first = await create();
  expect(first.data?.createMailbox).toMatchObject({ name: '익명의 유저' });
  // The second call answers with the same id, so it found the first mailbox and made no other.
  expect((await create()).data).toEqual(first.data);
});

it('delivers a letter on the next evening in Korea and shows it to nobody before', async () => {
  // Already the 10th in Korea.
  await control('clock', { now: '2025-03-09T15:30:00.000Z' });
  await control('reset');
  const { writer, reader, data } = await letterFor('partner', 'soldier');
  const created = (await ask(CREATE, writer.accessToken, { data })).data?.createLetter;
  const id = created?.id ?? 0;
  const readByRecipient = async () => (await ask(READ, reader.accessToken, { id })).code;
  // Signs in anew on each call, because the clock moves between calls. The list starts with the
  // newest letter, so a limit of 1 gives the one just created.
  const status = async () => {
    const { accessToken } = await signIn('partner');
    const sent = await ask(SENT, accessToken, { data: { limit: 1 } });
    return sent.data?.getSentLetterList.letterList[0];
  };

  const arrival = (await status())?.scheduledArrivalAt ?? '';
  // The letter is written at 00:30 on the 10th in Korea, so it is due on the 11th between 18:00
  // and 20:00 there, which is 09:00 to 11:00 in UTC. ISO strings of one format compare in the
  // order of time.
  expect(arrival >= '2025-03-11T09:00:00.000Z' && arrival < '2025-03-11T11:00:00.000Z').toBe(true);
  expect(await status()).toMatchObject({ id, status: 'REGISTERED' });
  // Until it arrives, the recipient gets the same answer to reading, opening and deleting as for a
  // letter that does not exist. Only the list shows it, with empty content.
  expect(await readByRecipient()).toBe('NOT_FOUND_ERROR');
  expect((await ask(OPEN, reader.accessToken, { id })).code).toBe('NOT_FOUND_ERROR');
  expect((await ask(DELETE, reader.accessToken, { ids: [id] })).code).toBe('NOT_FOUND_ERROR');
  expect(await reader.received('REGISTERED')).toMatchObject([{ id, content: '' }]);

  // Exactly 17:30 in Korea. The comparison includes the moment itself, so the letter is already
  // shipping.
  await control('clock', { now: '2025-03-11T08:30:00.000Z' });
  expect(await status()).toMatchObject({ id, status: 'SHIPPING' });

  // The exact moment of arrival counts as arrived too.
  await control('clock', { now: arrival });
  const { accessToken } = await signIn('soldier');
  expect((await ask(READ, accessToken, { id })).data?.getLetterById.content).toBe(data.content);
  // The writer may read the letter, but opening it is left to the recipient.
  expect((await ask(OPEN, (await signIn('partner')).accessToken, { id })).code).toBe('NOT_FOUND_ERROR');
  const opened = (await ask(OPEN, accessToken, { id })).data;
  expect(opened?.openLetter.status).toBe('OPENED');
  await control('clock', { now: '2025-03-12T00:00:00.000Z' });
  const later = await signIn('soldier');
  // Opening again a day later returns the first opening time, not a new one.
  expect((await ask(OPEN, later.accessToken, { id })).data).toEqual(opened);
});

it('takes one letter a day to each mailbox, from two quick presses too', async () => {
  // This is 23:59 on the 10th in Korea. One minute later, at 15:00 UTC, a new Korean day begins
  // and the limit starts afresh, although the date in UTC is still the same.
  await control('clock', { now: '2025-03-10T14:59:00.000Z' });
  await control('reset');
  const { writer, data } = await letterFor('partner', 'soldier');
  // Both requests go out before either is answered. Which of them wins is left open, so the codes
  // are sorted, which puts undefined last, and the successful answer is looked up by its missing
  // code.
  const answers = await Promise.all([1, 2].map(() => ask(CREATE, writer.accessToken, { data })));
  expect(answers.map(({ code }) => code).sort()).toEqual(['DAILY_LETTER_LIMIT_EXCEEDED_ERROR', undefined]);
  const created = answers.find(({ code }) => code === undefined)?.data?.createLetter;
  // The count of 12 includes the letter just taken.
  expect(created?.toMailbox).toEqual({ registeredLettersCount: 1, writtenLettersCount: 12, rank: 1 });
  await control('clock', { now: '2025-03-10T15:00:00.000Z' });
  expect((await ask(CREATE, writer.accessToken, { data })).code).toBeUndefined();
});

it.each([
  ['an empty letter', { content: '' }, 'INVALID_INPUT_ERROR'],
  ['a letter that is too long', { content: '가'.repeat(3001) }, 'INVALID_INPUT_ERROR'],
  ['a name that is too long', { toName: '가나다라마바사아' }, 'INVALID_INPUT_ERROR'],
  ["another front's back", { letterBackPaperId: 9 }, 'INVALID_INPUT_ERROR'],
  ['no back', { letterBackPaperId: null }, 'INVALID_INPUT_ERROR'],
  [
    'a photo from elsewhere',
    { letterBackPaperId: null, backImageUrl: 'https://x.test/a' },
    'INVALID_INPUT_ERROR',
  ],
  ['an unknown mailbox', { toMailboxId: 9999 }, 'MAILBOX_NOT_FOUND_ERROR'],
  ["somebody else's name", { fromMailboxId: 12 }, 'NOT_FOUND_ERROR'],
])('refuses %s', async (_, change, code) => {
  // Each row changes a single part of a letter that would otherwise be taken, so the code can come
  // from that part alone. Back paper 9 exists but does not go with front paper 1. A refused letter
  // is not stored, so the rows do not use up each other's daily letter.
  const { writer, data } = await letterFor('soldier', 'partner');
  expect((await ask(CREATE, writer.accessToken, { data: { ...data, ...change } })).code).toBe(code);
});

it('takes a letter to a new partner once the writer has found the mailbox by its address', async () => {
  const { writer, data } = await letterFor('fan', 'jieun');
  expect((await ask(CREATE, writer.accessToken, { data })).code).toBe('MAILBOX_NOT_FOUND_ERROR');
  // Asked for its side effect: looking a mailbox up by its address records the visit that allows
  // writing to it.
  await ask(THEIRS, writer.accessToken, { secureIds: [JIEUN] });
  expect((await ask(CREATE, writer.accessToken, { data })).code).toBeUndefined();
});

it('deletes on one side only, and conversations without the letters still to come', async () => {
  const [minjun, jieun] = [await enter('minjun'), await enter('jieun')];
  const conversation = async (me: typeof minjun, partner: typeof minjun) =>
    (await ask(CONVERSATION, me.accessToken, { id: partner.id })).data?.getLetterConversationList.letterList;
  // The newest arrived letter is from 지은, so deleting it brings that conversation from 27 down to
  // 26.
  const [newest] = await minjun.received('ARRIVED');
  const ids = [newest?.id ?? 0];
  expect((await ask(DELETE, minjun.accessToken, { ids })).data?.deleteLetterList).toEqual([
    { isDeletedBySender: false, isDeletedByReceiver: true },
  ]);
  // Somebody who neither wrote nor received the letter cannot tell that it exists.
  expect((await ask(DELETE, (await signIn('haneul')).accessToken, { ids })).code).toBe('NOT_FOUND_ERROR');
  expect(await conversation(minjun, jieun)).toHaveLength(26);

  await ask(DELETE_GROUP, minjun.accessToken, { ids: [jieun.id] });
  // An emptied conversation is still answered with an empty list and not refused, because deleted
  // letters keep counting as contact.
  expect(await conversation(minjun, jieun)).toEqual([]);
  // With the one that is on its way, which its writer sees already.
  expect(await conversation(jieun, minjun)).toHaveLength(28);
  // Moves 25 hours ahead, by which time the letter on its way has arrived. It was not part of the
  // deletion, so it stands alone in a new conversation.
  await control('clock', { now: new Date(Date.now() + 25 * 3_600_000).toISOString() });
  const later = await enter('minjun');
  expect(await conversation(later, jieun)).toHaveLength(1);
});

it('finds the neighbours of a letter in the order of its list', async () => {
  const { accessToken, received } = await enter('minjun');
  const list = (await received('ARRIVED', 'OPENED')).map(({ id }) => id);
  const around = async (letterId: number) =>
    (await ask(SIBLINGS, accessToken, { data: { letterId, type: 'RECEIVED' } })).data?.getLetterSiblingIds;
  // Left is the previous letter in the list and right the next, with null at either end.
  expect(await around(list[0] ?? 0)).toEqual({ leftId: null, rightId: list[1] });
  expect(await around(list[5] ?? 0)).toEqual({ leftId: list[4], rightId: list[6] });
  expect(await around(list.at(-1) ?? 0)).toEqual({ leftId: list.at(-2), rightId: null });
});

it('has a picture behind every address of its papers', async () => {
  const { accessToken } = await enter('soldier');
  const papers = (await ask(PAPERS, accessToken)).data?.getLetterFrontPaperList.letterFrontPaperList ?? [];
  expect(papers.length).toBeGreaterThanOrEqual(4);
  const addresses = papers.flatMap(({ patternImageUrl, letterPaperMaps }) => [
    patternImageUrl,
    ...letterPaperMaps.flatMap(({ letterBackPaper: { patternImageUrl: back, ...layers } }) => [
      back,
      layers.backgroundImageUrl,
      layers.centerImageUrl,
    ]),
  ]);
  // Without a profile picture this adds an empty address, which the URL constructor below rejects,
  // so the test fails instead of passing over it.
  addresses.push(
    (await ask(THEIRS, accessToken, { secureIds: [JIEUN] })).data?.getMailboxBySecureIds[0]
      ?.profileImageUrl ?? '',
  );
  // Several fronts share a back paper, so the set has each picture fetched once.
  for (const address of new Set(addresses)) {
    // Null stands for a layer that the back paper does not have.
    if (address === null) continue;
    const picture = await send('GET', new URL(address).pathname);
    // The address is compared along with the rest so that a failure shows which picture is
    // missing.
    expect([address, picture.status, picture.headers['content-type']]).toEqual([address, 200, 'image/png']);
  }
});
