import { act, fireEvent, screen } from '@testing-library/react-native';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { Toast } from '@/design/toast/toast';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';
import { resetAllStores } from '@/frame/storage/create';
import { type Answers, draw, never, refusal } from '@/frame/testing/draw';
import { testUser } from '@/frame/testing/test-user';

import { useLastWrittenCheerMessageStore } from '../last-written-cheer-message';
import { CreateFirstCheerMessageScreen } from '../request/create-first-cheer-message-screen';
import { CreateCheerMessageScreen } from '../writer/create-cheer-message-screen';

import { CelebrityScreen } from './celebrity-screen';

jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  useFocusEffect: () => undefined,
  useLocalSearchParams: () => ({ id: '1' }),
  useNavigation: () => ({ isFocused: () => true }),
  router: { push: jest.fn(), back: jest.fn(), canGoBack: () => true },
}));
jest.mock('@/frame/routing/use-on-opened', () => ({ useOnOpened: () => undefined }));
jest.mock('@/frame/analytics/use-page-view', () => ({ usePageView: jest.fn() }));
jest.mock('@/device/analytics', () => ({ analytics: { logEvent: async () => undefined } }));
jest.mock('@/device/admob', () => ({
  createRewardedAd: () => ({ watch: () => () => undefined, load: () => undefined }),
}));
jest.mock('@/design/toast/alert-dialog', () => ({
  AlertDialog: { error: jest.fn(), success: jest.fn(), warning: jest.fn() },
}));
jest.mock('@/design/toast/toast', () => ({ Toast: { show: jest.fn() } }));

const { push, back } = jest.requireMock<{ router: { push: jest.Mock; back: jest.Mock } }>(
  'expo-router',
).router;

beforeEach(() => {
  jest.clearAllMocks();
  resetAllStores();
  useAuthTokenStore.setState({ currentUserId: '7' });
});

const celebrity = {
  id: 1,
  profileImageUrl: 'https://images.example/1',
  birthDate: '1996-01-01T00:00:00.000Z',
  startDate: '2025-03-09T15:00:00.000Z',
  endDate: '2026-09-08T15:00:00.000Z',
  name: '한별찬',
  englishName: 'Han Byeolchan',
  groupName: null,
  soldierType: 'Army',
  totalCheerMessageCount: 123,
  dailyCheerMessageCount: null,
};

const testMessage = (id: number, userId: number, changes: object = {}) => ({
  id,
  status: 'ACTIVE',
  title: null,
  content: `응원 메시지 ${id}`,
  createdAt: new Date(Date.now() + 9 * 3_600_000).toISOString(),
  userId,
  user: { id: userId, userName: `팬${userId}`, isBlocked: false },
  isLiked: false,
  likeCount: 0,
  ...changes,
});

const fan = { ...testUser(4), userName: '별지기' };
const answers: Answers = {
  user: fan,
  getSoldierList: [],
  getCelebrityRankingById: { celebrity, totalRank: 1, dailyRank: null },
  cheerMessageList: [testMessage(1, 8)],
};
const drawPage = (changes: Answers = {}) => draw(<CelebrityScreen />, { ...answers, ...changes });
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

test('a message is liked once, however fast one taps, and a refusal takes the like back', async () => {
  let refuse: (error: Error) => void = () => undefined;
  const { sent } = await drawPage({
    likeCheerMessage: () => new Promise<Error>((resolve) => (refuse = resolve)),
  });
  await press('좋아요 0');
  await press('좋아요 1');
  expect(sent('likeCheerMessage')).toEqual([{ data: { cheerMessageId: 1 } }]);
  await act(async () => refuse(refusal('ANY_ERROR')));
  expect(screen.getByRole('button', { name: '좋아요 0' })).toBeVisible();
  expect(AlertDialog.error).toHaveBeenCalledTimes(1);
});

test('a foreign message is translated once and can be read in both languages', async () => {
  const content = 'You have always been our shining star. We will wait for you.';
  const { sent } = await drawPage({
    cheerMessageList: [
      testMessage(1, 8, { title: 'Hello', content }),
      testMessage(2, 7, { content: `Mine: ${content}` }),
      testMessage(3, 8),
    ],
    translateCheerMessage: { title: 'null', content: '우리의 별' },
  });
  await press('번역하기');
  expect(screen.getByText('우리의 별')).toBeVisible();
  expect(screen.getByText('Hello')).toBeVisible();
  await press('원문보기');
  expect(screen.getByText(content)).toBeVisible();
  await press('번역하기');
  expect(screen.getByText('우리의 별')).toBeVisible();
  expect(sent('TranslateCheerMessage')).toEqual([{ data: { cheerMessageId: 1, language: 'ko' } }]);
});

test('without a soldier left the celebrity is copied at once, and only once', async () => {
  const { sent } = await drawPage({
    getSoldierList: [{ id: 3, isDeleted: true }],
    celebrityById: celebrity,
    createSoldierV2: never,
  });
  await press('군인프로필 복사');
  expect(sent('CreateSoldierInCelebrityDashboard')).toHaveLength(1);
  expect(screen.getByRole('button', { busy: true })).toBeVisible();
});

test.each([
  ['a thirteenth soldier', { createSoldierV2: refusal('SOLDIER_USAGE_EXCEEDED_ERROR') }, 'warning', 1],
  ['a sergeant', { celebrityById: { ...celebrity, soldierType: 'ShortSergeant' } }, 'error', 0],
  ['one without an end', { celebrityById: { ...celebrity, endDate: null } }, 'error', 0],
  ['nobody', { celebrityById: null }, 'error', 0],
] as const)('%s is not copied', async (_, changes, alert, requests) => {
  const { sent } = await drawPage({ celebrityById: celebrity, ...changes });
  await press('군인프로필 복사');
  expect(AlertDialog[alert]).toHaveBeenCalledTimes(1);
  expect(sent('CreateSoldierInCelebrityDashboard')).toHaveLength(requests);
  expect(Toast.show).not.toHaveBeenCalled();
  expect(screen.queryByRole('button', { busy: true })).toBeNull();
});

test.each([
  ['a fan', {}, false, [1, undefined]],
  ['a fan who has just written', {}, true, [0, '응원 메시지는 1시간에 한 번만 작성할 수 있어요!']],
  ['a parent', { userType: 3 }, never, [0, '연예인 팬 사용자분만 응원 메시지를 작성할 수 있어요!']],
  [
    'a suspended fan',
    { suspensionEndDate: '2999-12-31T00:00:00.000Z' },
    never,
    [0, '활동 정지 중에는 응원할 수 없어요.'],
  ],
] as const)('%s presses the cheer button', async (_, user, checkCheerMessageWritten, [opened, warning]) => {
  const { sent } = await drawPage({ user: { ...fan, ...user }, checkCheerMessageWritten });
  await press('응원하기');
  expect(push).toHaveBeenCalledTimes(opened);
  expect(jest.mocked(AlertDialog.warning).mock.calls[0]?.[0].title).toBe(warning);
  expect(sent('CheckCheerMessageWritten')).toHaveLength(checkCheerMessageWritten === never ? 0 : 1);
});

test('a new message stands first on the page, counts at once, and is remembered', async () => {
  const created = testMessage(2, 7, { content: '' });
  const { sent } = await draw(
    <>
      <CelebrityScreen />
      <CreateCheerMessageScreen />
    </>,
    { ...answers, createCheerMessage: created },
  );
  const contents = screen.getByLabelText('내용');
  await act(async () => fireEvent.changeText(contents, ' '.repeat(19)));
  await press('등록');
  expect(sent('CreateCheerMessage')).toHaveLength(0);

  // As long as it must be, whatever it says.
  await act(async () => fireEvent.changeText(contents, ' '.repeat(20)));
  await press('등록');
  expect(sent('CreateCheerMessage')).toMatchObject([{ data: { title: '', content: '', celebrityId: 1 } }]);
  expect(back).toHaveBeenCalledTimes(1);
  expect(screen.getByText('1,240')).toBeVisible();
  expect(screen.getByText('10')).toBeVisible();
  expect(screen.getAllByText(/^팬\d$/).map(({ props }) => props['children'] as string)).toEqual([
    '팬7',
    '팬8',
  ]);
  expect(useLastWrittenCheerMessageStore.getState().lastWrittenCheerMessage.get('7')?.has('1')).toBe(true);
});

test.each([
  ['a celebrity', CreateCheerMessageScreen, 'createCheerMessage'],
  ['one asked for', CreateFirstCheerMessageScreen, 'createFirstCheerMessage'],
])('whoever was suspended while writing to %s is told so', async (_, Screen, field) => {
  await draw(<Screen />, { ...answers, [field]: refusal('SUSPENDED_USER_ACTIVITY_ERROR') });
  await act(async () => fireEvent.changeText(screen.getByLabelText('내용'), '응원해요'.repeat(5)));
  await press('등록');
  expect(AlertDialog.warning).toHaveBeenCalledWith({ title: '활동 정지 중에는 응원할 수 없어요.' });
  expect(back).not.toHaveBeenCalled();
});
