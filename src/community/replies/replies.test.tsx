/*
 * Tests replies through whole screens against a faked server: writing, refusals, likes, the look
 * of deleted and blocked replies, the preview of re-replies and editing. The draw helper takes an
 * answer for each field of the schema and records what was sent under the name of the operation.
 * Answers that must come late are held back by later, so a test can look at the screen while
 * something is under way. Routing, analytics and alerts are mocked, and the stores are emptied
 * before each test because drafts live in memory.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';
import { resetAllStores } from '@/frame/storage/create';
import { type Answers, draw, never } from '@/frame/testing/draw';
import { testUser } from '@/frame/testing/test-user';

import { getReplyListQuery, replyListVariables } from '../records/reply';

import { ReplyDetailScreen } from './detail/reply-detail-screen';
import { ReplyEditScreen } from './edit/reply-edit-screen';
import { ReplyBottomSheetRefProvider } from './reply-bottom-sheet-refs';
import { ReplyBottomSheetStoreProvider } from './reply-bottom-sheet-store';
import { ReplyListItemWithThreeRepliesContainer } from './reply-rows';
import { testReply } from './testing';

/**
 * Jest lifts the mocks above this line and lets their factories use outer variables only if the
 * name begins with mock. The id is read when the hook is called, so a test can move to another
 * reply by setting it.
 */
let mockId = '1';
jest.mock('expo-router', () => ({
  useLocalSearchParams: () => ({ id: mockId }),
  useNavigation: () => ({ isFocused: () => true }),
  router: { push: jest.fn(), back: jest.fn(), canGoBack: () => true },
}));
jest.mock('@/frame/analytics/use-page-view', () => ({ usePageView: jest.fn() }));
jest.mock('@/device/analytics', () => ({ analytics: {} }));
jest.mock('@/design/toast/alert-dialog', () => ({
  AlertDialog: { error: jest.fn(), success: jest.fn(), warning: jest.fn() },
}));

/**
 * These are the mock's own functions, the same ones the screens call.
 */
const { back, push } = jest.requireMock<{ router: { back: jest.Mock; push: jest.Mock } }>(
  'expo-router',
).router;

// Clearing mocks forgets their calls and keeps what they do. The user is set after the stores are
// reset, since the reset would otherwise take it away again; drafts are kept by user, so the tests
// need one.
beforeEach(() => {
  mockId = '1';
  jest.clearAllMocks();
  resetAllStores();
  useAuthTokenStore.setState({ currentUserId: '7' });
});

/** An answer that waits until the test gives it. */
function later<Value>() {
  // The waiting questions form a queue, and each answer goes to the oldest. An error is handed
  // over as a value like any other answer.
  const answers: ((value: Value) => void)[] = [];
  return {
    ask: () => new Promise<Value>((resolve) => answers.push(resolve)),
    answer: (value: Value) => act(async () => answers.shift()?.(value)),
  };
}

const page = (reReplies: ReturnType<typeof testReply>[], hasNextPage = false) => ({
  reReplies,
  pageInfo: { endCursor: hasNextPage ? 'next' : null, hasNextPage },
});
/**
 * The given answers are spread last, so a test names only what differs from a reply with one
 * re-reply.
 */
const drawDetail = (answers: Answers) =>
  draw(<ReplyDetailScreen />, {
    user: testUser(1),
    getReply: testReply(1),
    getReReplyList: page([testReply(11, { parentReplyId: 1 })]),
    ...answers,
  });
const box = () => screen.getByLabelText('서로를 존중하는 댓글을 남겨주세요.');
/**
 * Types and sends in one go. Where a test wants a text to stay in the box, it changes the text
 * without pressing.
 */
const write = (text: string) => {
  fireEvent.changeText(box(), text);
  fireEvent.press(screen.getByLabelText('보내기'));
};
/**
 * The words are what the server objects to; null stands for a refusal that doesn't name them.
 */
const refused = (words: unknown) =>
  new GraphQLError('no', { extensions: { code: 'PROHIBITED_WORD_DETECTED_ERROR', data: words } });

test('two re-replies are under way at once; the refused one goes back into its box', async () => {
  const { ask, answer } = later<ReturnType<typeof testReply> | Error>();
  const { sent } = await drawDetail({ createReply: ask });
  write('  첫째 ');
  write('둘째 불법도박');
  // Both were sent without waiting for each other, and the spaces around the first are gone.
  expect(sent('CreateReReply')).toEqual([
    { data: { content: '첫째', postId: 3, parentReplyId: 1 } },
    { data: { content: '둘째 불법도박', postId: 3, parentReplyId: 1 } },
  ]);
  expect(await screen.findByText('첫째')).toBeVisible();
  expect(screen.getByText('둘째 불법도박')).toBeVisible();
  // The server doesn't know them yet: nothing can be done to them.
  const [head, before, ...underWay] = screen.getAllByLabelText('더보기');
  // The dots come in the order of the rows: the reply at the head, the re-reply that was there
  // before, then the two under way.
  for (const dots of [head, before]) expect(dots).toBeEnabled();
  for (const dots of underWay) expect(dots).toBeDisabled();
  expect(underWay).toHaveLength(2);
  expect(box()).toHaveDisplayValue('');

  // The queue gives this answer to the first text and the refusal after it to the second.
  await answer(testReply(12, { contents: '첫째', parentReplyId: 1 }));
  await answer(refused(['불법도박', '대리입대']));
  expect(screen.getByText('첫째')).toBeVisible();
  // The refusal removes the optimistic row, and as the box is empty the text returns to it at
  // once.
  expect(screen.queryByText('둘째 불법도박')).toBeNull();
  expect(screen.getByText('불법도박, 대리입대')).toBeVisible();
  expect(box()).toHaveDisplayValue('둘째 불법도박');
});

test('a refused text waits until the next one has left the box', async () => {
  const { ask, answer } = later<Error>();
  await drawDetail({ createReply: ask });
  write('첫째 불법도박');
  // The draft's list goes from empty to ['둘'], and the refusal puts the first text behind it.
  // Writing '둘째' replaces the front, and sending takes that out, which leaves ['첫째 불법도박'] for the
  // box.
  fireEvent.changeText(box(), '둘');
  await answer(refused(null));
  expect(box()).toHaveDisplayValue('둘');
  write('둘째');
  expect(box()).toHaveDisplayValue('첫째 불법도박');
});

test('a text is neither lost by leaving nor found under another reply', async () => {
  const { ask, answer } = later<Error>();
  await drawDetail({ createReply: ask });
  write('아직 안 갔어요');
  // The answer arrives with the screen gone, so the refusal can't be shown there and comes as an
  // alert.
  screen.unmount();
  await answer(refused(['불법도박']));
  expect(AlertDialog.warning).toHaveBeenCalledWith({
    title: '부적절한 키워드로\n댓글이 미등록되었습니다',
    description: '불법도박',
  });
  // Reply 2 has a draft of its own and starts empty. Back at reply 1, the refused text is found
  // again.
  mockId = '2';
  await drawDetail({ getReply: testReply(2) });
  expect(box()).toHaveDisplayValue('');
  screen.unmount();
  mockId = '1';
  await drawDetail({});
  expect(box()).toHaveDisplayValue('아직 안 갔어요');
});

test('a sensitive word is asked about first, and a blank text is not sent', async () => {
  const { sent } = await drawDetail({ createReply: testReply(12) });
  write('   ');
  write('고딩 때');
  // The dialog shows the word by itself. The text in the box is longer and wouldn't match this.
  expect(screen.getByText('고딩')).toBeVisible();
  fireEvent.press(screen.getByText('돌아가기'));
  expect(box()).toHaveDisplayValue('고딩 때');
  // This covers the blank text as well as the one that was turned back from: neither has reached
  // the server.
  expect(sent('CreateReReply')).toEqual([]);
  fireEvent.press(screen.getByLabelText('보내기'));
  await act(async () => fireEvent.press(screen.getByText('게시하기')));
  expect(screen.queryByText('게시하기')).toBeNull();
  expect(sent('CreateReReply')).toHaveLength(1);
});

test('a new re-reply waits for the last page', async () => {
  await drawDetail({
    // The first page comes for a null cursor and says that more follows. The next one never
    // arrives, so the list stays short of its end.
    getReReplyList: ({ data }: { data: { cursor: string | null } }) =>
      data.cursor ? never() : page([testReply(11)], true),
    createReply: testReply(12, { contents: '새 댓글' }),
  });
  write('새 댓글');
  // Lets the answers that are ready go through, so the check below looks at the screen after the
  // reply was created.
  await act(async () => undefined);
  expect(screen.queryByText('새 댓글')).toBeNull();
});

test.each([
  ['a reply', {}, '댓글 1'],
  [
    'one of a blocked writer',
    { writer: { ...testReply(1).writer, id: 9, isBlocked: true } },
    '차단한 유저의 댓글이에요.',
  ],
  ['one deleted by its writer', { status: 'DELETED_BY_USER' }, '작성자가 삭제한 댓글이에요.'],
  ['one deleted by the staff', { status: 'DELETED_BY_ADMIN' }, '관리자에 의해 삭제된 댓글이에요.'],
])('%s reads', async (_, changes, text) => {
  await drawDetail({
    getReply: testReply(1, changes),
    getReReplyList: page([testReply(11), testReply(12, { status: 'DELETED_BY_USER' })]),
  });
  expect(screen.getByText(text)).toBeVisible();
  expect(screen.getByText('댓글 11')).toBeVisible();
  // A deleted re-reply has no row at all, unlike a deleted reply at the head, which keeps its
  // place with a notice.
  expect(screen.queryByText('댓글 12')).toBeNull();
  // The input that takes no text has its placeholder as its label. It is expected only in the
  // cases that change the status, so a blocked writer's reply still has an open input.
  expect(screen.queryByLabelText('삭제된 이후에는 대댓글을 쓸 수 없어요.') !== null).toBe(
    'status' in changes,
  );
});

test('a second tap takes a like back that is still under way', async () => {
  // Neither request is ever answered, so what the test sees is the optimistic state alone.
  const { sent } = await drawDetail({ getReReplyList: page([]), likeReply: never, dislikeReply: never });
  // Matched by its beginning, since the label may go on after the word.
  const like = () => act(async () => fireEvent.press(screen.getByLabelText(/^좋아요/)));
  await like();
  expect(screen.getByText('1')).toBeVisible();
  await like();
  expect(screen.getByText('좋아요')).toBeVisible();
  // One request of each kind: the second tap sends its own mutation and doesn't wait for the
  // first.
  expect([sent('LikeReply'), sent('DislikeReply')]).toEqual([[{ replyId: 1 }], [{ replyId: 1 }]]);
});

/**
 * Draws the rows of a post's list without the rest of the post's screen. The menus' providers are
 * there because the rows need them.
 */
function ReplyBlocks() {
  const { data } = useCustomQuery(getReplyListQuery, { variables: replyListVariables(3) });
  return (
    <ReplyBottomSheetRefProvider>
      <ReplyBottomSheetStoreProvider>
        {data?.getReplyList.reply.map((reply) => (
          <ReplyListItemWithThreeRepliesContainer key={reply.id} data={reply} />
        ))}
      </ReplyBottomSheetStoreProvider>
    </ReplyBottomSheetRefProvider>
  );
}

// The rest is the count less the rows shown. In the first case the deleted and the null entry
// don't show, so 5 less 2 leaves 3. With no list at all 4 less 0 leaves 4. In the last case two
// rows stand against a count of 1, nothing is left over, and no button is drawn.
test.each([
  [5, [testReply(11), testReply(12, { status: 'DELETED_BY_USER' }), null, testReply(13)], 3],
  [4, null, 4],
  [1, [testReply(11), testReply(13)], null],
])('of %i re-replies the rest is counted', async (reReplyCount, reReplies, more) => {
  const pageInfo = { endCursor: null, hasNextPage: false };
  await draw(<ReplyBlocks />, {
    getReplyList: { reply: [testReply(1, { reReplyCount, reReplies })], pageInfo },
  });
  // The pattern wants a digit after the 1, so it finds rows 11 and 13 and not the reply above
  // them.
  expect(screen.queryAllByText(/^댓글 1\d/)).toHaveLength(reReplies ? 2 : 0);
  expect(screen.queryByText(/더 보기/)?.props['children'] ?? null).toBe(more && `대댓글 ${more}개 더 보기`);
  fireEvent.press(screen.getByText('댓글 1'));
  expect(push).toHaveBeenCalledWith({ pathname: '/community/replies/[id]', params: { id: 1 } });
});

test.each([
  ["somebody else's reply", { writer: { ...testReply(1).writer, id: 9 } }],
  ['a deleted reply', { status: 'DELETED_BY_ADMIN' }],
])('nobody edits %s', async (_, changes) => {
  await draw(<ReplyEditScreen />, { user: testUser(1), getReply: testReply(1, changes) });
  // Looks for the field and for the text, as neither may appear.
  expect(screen.queryByLabelText('댓글')).toBeNull();
  expect(screen.queryByDisplayValue('댓글 1')).toBeNull();
});

test('an edited reply is sent once; refused, it stays on its screen', async () => {
  const { ask, answer } = later<object | Error>();
  const { sent } = await draw(<ReplyEditScreen />, {
    user: testUser(1),
    getReply: testReply(1),
    updateReply: ask as never,
  });
  const input = screen.getByLabelText('댓글');
  const submit = () => fireEvent.press(screen.getByRole('button', { name: '등록' }));
  // Nothing comes of this press, as the text is unchanged, nor of the next one, as the text is
  // blank. Of the two presses after '새 글 ' only the first sends, since the second finds the text
  // under way.
  submit();
  fireEvent.changeText(input, '  ');
  submit();
  fireEvent.changeText(input, '새 글 ');
  submit();
  submit();
  expect(sent('UpdateReply')).toEqual([{ data: { replyId: 1, contents: '새 글' } }]);
  await answer(new GraphQLError('no', { extensions: { code: 'SUSPENDED_USER_ACTIVITY_ERROR' } }));
  expect(AlertDialog.warning).toHaveBeenCalledWith({ title: '활동 정지 중에는 댓글 수정이 불가능해요.' });
  // The field keeps the space at the end, though the text was sent without it.
  expect(input).toHaveDisplayValue('새 글 ');
  expect(back).not.toHaveBeenCalled();
  // The same text can be sent again after a refusal, and only its success leads back.
  submit();
  await answer(testReply(1, { contents: '새 글' }));
  expect(back).toHaveBeenCalledTimes(1);
});
