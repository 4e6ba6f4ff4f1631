/*
 * Tests deletion with undo against real list hooks and a test client with canned answers. A small
 * component draws the ids of the visible rows as one string and hands its hooks' functions to
 * variables outside, which the tests then call. Time is faked, so each test steps through the life
 * of the toast: hidden at once, sent on expiry, or brought back by undo.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { toastHostConfig } from '@/design/toast/toast';
import { alertDialogHostConfig } from '@/design/toast/alert-dialog';
import { ToastHost } from '@/design/toast/toast-host';
import { cache } from '@/frame/data/cache';
import { type Answers, createTestClient, refusal } from '@/frame/testing/draw';

import { useDeletion } from './deletion';
import { useConversationGroupList } from './documents/conversation-groups';
import { useReceivedLetterList } from './documents/received-letters';

const pageInfo = { endCursor: null, hasNextPage: false, hasPrevPage: false, startCursor: null };
const mailbox = (id: number) => ({ id, secureId: `m${id}`, name: `${id}`, profileImageUrl: null });
/**
 * Starts with both deletion flags false, so a letter missing from the drawn string was hidden by
 * the deletion and not by the answer.
 */
const letter = (id: number) => ({
  id,
  content: `${id}`,
  fromName: '지은',
  arrivedAt: null,
  openedAt: null,
  scheduledArrivalAt: '2026-01-02T09:00:00.000Z',
  status: 'ARRIVED' as const,
  isDeletedByReceiver: false,
  isDeletedBySender: false,
  fromMailbox: mailbox(12),
});

let deletion: ReturnType<typeof useDeletion>;
let refetch: () => Promise<unknown>;

function Lists() {
  const actions = useDeletion();
  const received = useReceivedLetterList();
  const groups = useConversationGroupList();
  // Has no dependency list and so runs after every render, which keeps the outer variables on the
  // latest functions.
  useEffect(() => {
    deletion = actions;
    refetch = () => Promise.all([received.refetch(), groups.refetch()]);
  });
  return (
    <Text testID="shown">
      {[
        ...received.rows.map(({ id }) => id),
        ...groups.rows.map(({ partnerMailbox }) => `with ${partnerMailbox.id}`),
      ].join()}
    </Text>
  );
}

/**
 * Draws the lists, waits for their first answers and checks the starting state, so that each test
 * begins from the same five rows. Entries in `answers` replace the default ones of the same name.
 */
async function open(answers: Answers = {}) {
  jest.useFakeTimers();
  const { client, sent } = createTestClient({
    getReceivedLetterList: { pageInfo, letterList: [letter(1), letter(2), letter(3)] },
    getLetterConversationGroupList: {
      pageInfo,
      conversationGroupList: [12, 13].map((id) => ({
        partnerMailbox: mailbox(id),
        lastLetter: letter(id),
        totalLetterCount: 1,
      })),
    },
    deleteLetterList: ({ ids }: { ids: number[] }) =>
      ids.map((id) => ({ id, isDeletedByReceiver: true, isDeletedBySender: false })),
    deleteLetterConversationGroup: ({ partnerMailboxIds }: { partnerMailboxIds: number[] }) =>
      partnerMailboxIds.map((id) => ({ id })),
    ...answers,
  });
  // The toast host is a sibling of the lists. `leave` takes away only the lists, so a toast
  // already showing lives on, as it would when the user changes screens.
  const view = (child: React.ReactNode) => (
    <ApolloProvider client={client}>
      {child}
      <ToastHost config={{ ...toastHostConfig, ...alertDialogHostConfig }} />
    </ApolloProvider>
  );
  const { rerender } = render(view(<Lists />));
  await pass(50);
  expect(shown()).toBe('1,2,3,with 12,with 13');
  return {
    leave: () => rerender(view(null)),
    sent: () => sent('DeleteLetterList').map(({ ids }) => ids),
    sentConversations: () => sent('DeleteLetterConversationGroup'),
  };
}

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const shown = () => screen.getByTestId('shown').props['children'] as string;
/**
 * Deletes as the receiver, the flag by which the list of received letters filters.
 */
const received = (...ids: number[]) =>
  act(() => deletion.deleteLetters(ids.map((id) => ({ id, side: 'isDeletedByReceiver' }))));

test('a deletion hides at once, survives a reload, and is sent once when its toast has gone', async () => {
  const { sent } = await open();
  await received(1, 3);
  await pass(100);
  expect(shown()).toBe('2,with 12,with 13');
  // The canned answer still holds letters 1 and 3 as not deleted. They stay out of sight only
  // because the deletion's layer lies over whatever is loaded.
  await act(async () => void (await refetch()));
  expect(shown()).toBe('2,with 12,with 13');
  expect(sent()).toEqual([]);
  // What the device keeps knows nothing of it yet.
  expect(cache.extract()['Letter:1']).toMatchObject({ isDeletedByReceiver: false });
  // Long enough for the toast to expire, which is what sends the request.
  await pass(5000);
  expect(sent()).toEqual([[1, 3]]);
  expect(cache.extract()['Letter:1']).toMatchObject({ isDeletedByReceiver: true });
});

test('a second deletion sends the first; its undo brings back only its own', async () => {
  const { sent, sentConversations } = await open();
  await received(1);
  await pass(100);
  // Showing a second undo toast ends the first one, and that counts as its expiry: letter 1 is
  // sent without waiting out its time.
  act(() => deletion.deleteConversations([12]));
  await pass(100);
  expect(sent()).toEqual([[1]]);
  // The first one's answer loads the conversations again, and still hides the second.
  expect(shown()).toBe('2,3,with 13');
  // Only the second toast is left to press, so conversation 12 returns while letter 1 stays
  // deleted.
  fireEvent.press(screen.getByText('취소하기'));
  await pass(5000);
  expect(shown()).toBe('2,3,with 12,with 13');
  expect(sent()).toHaveLength(1);
  expect(sentConversations()).toEqual([]);
});

test('a deletion whose screen has gone is sent all the same', async () => {
  const { leave, sent } = await open();
  await received(2);
  leave();
  await pass(5000);
  expect(sent()).toEqual([[2]]);
});

test('a refusal is told; the letter comes back with its list', async () => {
  await open({ deleteLetterList: refusal('UNKNOWN_ERROR') });
  await received(2);
  // By now the undo toast has run out, the request was refused and the message is on screen. The
  // letter is still hidden, since the finished deletion writes its flag to the cache even after a
  // failure.
  await pass(2500);
  expect(screen.getByText(/^시스템에 잠깐 문제가/)).toBeTruthy();
  expect(shown()).toBe('1,3,with 12,with 13');
  // Loading again overwrites that flag with the server's false, and letter 2 is back.
  await act(async () => void (await refetch()));
  expect(shown()).toBe('1,2,3,with 12,with 13');
});
