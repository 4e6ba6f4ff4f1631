/** @jest-environment node */
import { startTestBackEnd } from './testing';

jest.setTimeout(60_000);

const { ask, signIn } = startTestBackEnd();

/**
 * This id and the next are asked for by the same outsider. Here the soldier's type and start are
 * answered, but with an empty name and no end date; for the partner's mailbox the soldier is left
 * out altogether.
 */
const MINJUN = '11111111-1111-4111-8111-111111111111';
const PARTNER = '00000012-0000-4000-8000-000000000000';
/**
 * Asks for the withheld fields by name, so that each has to come back as null or empty text and
 * can't go unnoticed.
 */
const owner = (secureId: string) =>
  `{ getMailboxBySecureId(secureId: "${secureId}") { user { nickname representativeSoldier { name soldierType startDate endDate } } } }`;
/**
 * With a limit of 1 the offset picks a single message, so these rows depend on the order of the
 * seeded cheer messages.
 */
const cheer = (offset: number) =>
  `{ cheerMessageList(data: { celebrityId: 1, limit: 1, offset: ${offset} }) { status title content } }`;
/**
 * One guessed id among several is enough for the whole deletion to be refused, not just skipped
 * over.
 */
const noMailbox = 'MAILBOX_NOT_FOUND_ERROR';

// Each row has a title, the account that asks, the query and what it must get: an object is the
// whole `data`, a text is an error code.
it.each<[string, string, string, object | string]>([
  [
    'the author of a post',
    'partner',
    '{ getPost(postId: 501) { writer { nickname userName representativeSoldier { name startDate } } } }',
    { getPost: { writer: { nickname: '초록군화', userName: null, representativeSoldier: null } } },
  ],
  [
    'the author of a cheer message',
    'stars',
    '{ cheerMessageList(data: { celebrityId: 101, limit: 1, offset: 1 }) { user { nickname userName } } }',
    { cheerMessageList: [{ user: { nickname: null, userName: '꽃신' } }] },
  ],
  [
    'a soldier to whom one writes',
    'haneul',
    owner(MINJUN),
    {
      getMailboxBySecureId: {
        user: {
          nickname: null,
          representativeSoldier: {
            name: '',
            soldierType: 'Army',
            startDate: '2024-06-16T15:00:00.000Z',
            endDate: null,
          },
        },
      },
    },
  ],
  [
    "a partner's soldier",
    'haneul',
    owner(PARTNER),
    { getMailboxBySecureId: { user: { nickname: null, representativeSoldier: null } } },
  ],
  [
    'mailboxes with guessed ids, by a deletion',
    'fan',
    'mutation { deleteLetterConversationGroup(partnerMailboxIds: [16, 11]) { secureId } }',
    noMailbox,
  ],
  [
    'a mailbox with a guessed id, by a conversation',
    'fan',
    '{ getLetterConversationList(data: { partnerMailboxId: 11, limit: 1 }) { partnerMailbox { secureId } } }',
    noMailbox,
  ],
  [
    'a deleted post',
    'boots',
    '{ getPost(postId: 510) { status title contents images { url } } }',
    { getPost: { status: 'DELETED_BY_USER', title: '', contents: '', images: [] } },
  ],
  [
    'a deleted reply',
    'boots',
    '{ getReply(replyId: 705) { status contents } }',
    { getReply: { status: 'DELETED_BY_ADMIN', contents: '' } },
  ],
  [
    'a hidden cheer message',
    'fan',
    cheer(2),
    { cheerMessageList: [{ status: 'BLIND_TEMPORARY', title: null, content: '' }] },
  ],
  [
    'a hidden cheer message, by a translation',
    'fan',
    'mutation { translateCheerMessage(data: { cheerMessageId: 3, language: "en" }) { content } }',
    'NOT_FOUND_ERROR',
  ],
  [
    "one's own hidden cheer message",
    'stars',
    cheer(2),
    {
      cheerMessageList: [
        { status: 'BLIND_TEMPORARY', title: null, content: '제 글은 저만 보여요. 그래도 응원합니다!' },
      ],
    },
  ],
  [
    "one's own deleted cheer message",
    'cheerking',
    cheer(4),
    { cheerMessageList: [{ status: 'DELETED_BY_ADMIN', title: null, content: '' }] },
  ],
  [
    'the photo of a letter that is on its way',
    'soldier',
    '{ getReceivedLetterList(dataV2: { limit: 1, statusList: [SHIPPING] }) { letterList { content backImageUrl } } }',
    { getReceivedLetterList: { letterList: [{ content: '', backImageUrl: null }] } },
  ],
])('tells no more than it may of %s', async (_, name, query, expected) => {
  // Who asks matters as much as what is asked: the message at offset 2 comes without content for
  // 'fan' but with it for 'stars', who wrote it.
  const { accessToken } = await signIn(name);
  const { code, data } = await ask(query, accessToken);
  // A refusal is compared by its code and anything else by its data, so a row that expects data
  // also fails on an unexpected error. `toEqual` tells null from empty text, and the rows rely on
  // that.
  expect(code ?? data).toEqual(expected);
});
