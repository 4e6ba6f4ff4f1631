import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';
import { type Answers, draw, refusal } from '@/frame/testing/draw';
import { testUser } from '@/frame/testing/test-user';

import { CheerHome } from './cheer-home';

jest.mock('expo-router', () => ({
  useFocusEffect: () => undefined,
  useNavigation: () => ({ isFocused: () => true }),
  router: { push: jest.fn() },
}));
jest.mock('@/frame/analytics/use-page-view', () => ({ usePageView: jest.fn() }));
jest.mock('@/device/analytics', () => ({ analytics: { logEvent: async () => undefined } }));
jest.mock('@/design/toast/alert-dialog', () => ({
  AlertDialog: { error: jest.fn(), success: jest.fn(), warning: jest.fn() },
}));

jest.mock('@/design/sheet/bottom-sheet', () => {
  const { useImperativeHandle, useState } = jest.requireActual<typeof import('react')>('react');
  return {
    ...jest.requireActual<object>('@/design/sheet/bottom-sheet'),
    BottomSheet: function Sheet({ ref, onDismiss, children }: Record<string, never>) {
      const [isOpen, setIsOpen] = useState(false);
      const dismiss = () => {
        setIsOpen(false);
        if (onDismiss) queueMicrotask(onDismiss);
      };
      useImperativeHandle(ref, () => ({ present: () => setIsOpen(true), dismiss }) as never);
      return isOpen && children;
    },
  };
});
jest.mock('@gorhom/bottom-sheet', () => {
  const { TextInput, View } = jest.requireActual<typeof import('react-native')>('react-native');
  return { BottomSheetView: View, BottomSheetTextInput: TextInput };
});

const { push } = jest.requireMock<{ router: { push: jest.Mock } }>('expo-router').router;

afterEach(() => jest.useRealTimers());
beforeEach(() => {
  jest.clearAllMocks();
  useAuthTokenStore.setState({ currentUserId: '7' });
});

const answers = {
  user: testUser(4),
  getCelebrityCategoryList: [],
  getCelebrityRankingList: [],
  checkUserNameExist: false,
  updateUser: ({ data }: { data: { userName: string } }) => ({ id: 7, userName: data.userName }),
} satisfies Answers;
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as never));
const request = { pathname: '/cheer/celebrity-request', params: {} };

async function openNicknameSheet(changes: Answers = {}) {
  const drawn = await draw(<CheerHome />, { ...answers, ...changes });
  await press('셀럽 등록');
  await press('프로필 만들기');
  return drawn;
}
const save = async (name: string) => {
  fireEvent.changeText(await screen.findByPlaceholderText('닉네임을 입력해주세요'), name);
  await press('저장하기');
};

test('an empty ranking speaks of what was looked for, in good Korean', async () => {
  await draw(<CheerHome />, answers);
  expect(await screen.findByText('현재 등록된 셀럽이 없어요.')).toBeVisible();
  expect(screen.getByText('응원하고 싶은 셀럽을 등록해 볼까요?')).toBeVisible();
});

test("a soldier's mother can't ask for a celebrity", async () => {
  await draw(<CheerHome />, { ...answers, user: testUser(3) });
  await press('셀럽 등록');
  expect(AlertDialog.warning).toHaveBeenCalledWith({
    title: '연예인 팬 사용자분만 셀럽을 등록할 수 있어요!',
  });
});

test('a partner who has a name goes straight on', async () => {
  await draw(<CheerHome />, { ...answers, user: { ...testUser(2), userName: '꽃신' } });
  await press('셀럽 등록');
  expect(push.mock.lastCall?.[0]).toEqual(request);
});

test('a new name is saved without its blanks, once, and the request opens', async () => {
  const { sent } = await openNicknameSheet();
  fireEvent.changeText(await screen.findByPlaceholderText('닉네임을 입력해주세요'), ' ㅋㅋ별1 ');
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name: '저장하기' }));
    fireEvent.press(screen.getByRole('button', { name: '저장하기' }));
  });
  await waitFor(() => expect(push.mock.lastCall?.[0]).toEqual(request));
  expect(push).toHaveBeenCalledTimes(1);
  expect(sent('UpdateUserName')).toEqual([{ data: { id: 7, userName: 'ㅋㅋ별1' } }]);
});

test.each<[string, string, Answers]>([
  ['  ', '닉네임 입력은 필수입니다.', {}],
  ['별 지기', '영어, 한글, 숫자만 입력 가능합니다.', {}],
  ['별지기', '중복된 닉네임이에요.', { checkUserNameExist: true }],
  ['금칙어', '사용 불가능한 닉네임이에요.', { updateUser: refusal('PROHIBITED_WORD_DETECTED_ERROR') }],
])('the name "%s" is refused under its field: %s', async (name, message, changes) => {
  await openNicknameSheet(changes);
  await save(name);
  expect(await screen.findByText(message)).toBeVisible();
  fireEvent.changeText(screen.getByPlaceholderText('닉네임을 입력해주세요'), '다른이름');
  expect(screen.getByText(message)).toBeVisible();
  expect(push).not.toHaveBeenCalled();
});

test('a search starts with the submit key; its word stays until the search is cancelled', async () => {
  const { sent } = await draw(<CheerHome />, answers);
  const keywords = () => sent('DailyCelebrityList').map(({ data }) => (data as never)['searchKeyword']);
  const field = screen.getByPlaceholderText('셀럽 이름이나 그룹명 검색');
  fireEvent.changeText(field, ' 별 ');
  expect(keywords()).toEqual([null]);
  await act(async () => fireEvent(field, 'submitEditing', { nativeEvent: { text: ' 별 ' } }));
  await waitFor(() => expect(keywords()).toEqual([null, '별']));
  await press('검색어 지우기');
  expect(keywords()).toEqual([null, '별']);
  await press('취소');
  await waitFor(() => expect(keywords()).toEqual([null, '별', null]));
});

test("the day's ranking is asked for again when Korea has a new day", async () => {
  jest.useFakeTimers({
    now: new Date('2026-03-17T23:59:59+09:00'),
    doNotFake: ['queueMicrotask', 'nextTick'],
  });
  const { sent } = await draw(<CheerHome />, answers);
  const wait = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));
  await wait(999);
  expect(sent('DailyCelebrityList')).toHaveLength(1);
  await wait(1);
  expect(sent('DailyCelebrityList')).toHaveLength(2);
});
