/*
 * Drives the request form through its rendered labels and placeholders, with routing, analytics,
 * photo picking and uploading replaced by mocks. Server answers go in through `draw`, which hands
 * back `sent` to read what went out. The draft store is the real one and outlives a screen, so it
 * is emptied before each test, and some tests unmount the screen to see what the next visit finds.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { type Answers, draw, never, refusal } from '@/frame/testing/draw';
import { testUser } from '@/frame/testing/test-user';
import { isPictureThere, uploadForNewRecord } from '@/frame/upload/upload-image';

import { RequestCelebrityScreen } from './request-celebrity-screen';
import { temporaryRequestCelebrityStore } from './temporary-request-celebrity';

/**
 * Jest lifts the `jest.mock` calls above this line and lets their factories use outside variables
 * only if the name starts with `mock`. The object is read when `useNavigation` runs, by which time
 * it exists.
 */
const mockNavigation = { isFocused: jest.fn(() => true), addListener: jest.fn() };
jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  // Equals the id of 배우 below. The tests expect category 2 in the draft and in the request, though
  // none of them picks one in the sheet.
  useLocalSearchParams: () => ({ id: '2' }),
  useNavigation: () => mockNavigation,
  useSegments: () => [],
  router: { back: jest.fn(), replace: jest.fn(), canGoBack: () => true },
}));
jest.mock('@/frame/analytics/use-page-view', () => ({ usePageView: jest.fn() }));
jest.mock('@/device/analytics', () => ({ analytics: { logEvent: async () => undefined } }));
jest.mock('@/device/photo-picker', () => ({ pickSquarePhoto: async () => 'file:///photo.jpg' }));
// An upload succeeds unless a test says otherwise, while `isPictureThere` yields undefined by
// default, which counts as a photo that is gone.
jest.mock('@/frame/upload/upload-image', () => ({
  uploadForNewRecord: jest.fn(async () => 'http://images/1'),
  isPictureThere: jest.fn(),
}));
jest.mock('@/design/toast/alert-dialog', () => ({
  AlertDialog: { error: jest.fn(), success: jest.fn(), warning: jest.fn() },
}));

const { router } = jest.requireMock<{ router: Record<'back' | 'replace', jest.Mock> }>('expo-router');

const category = (id: number, name: string, status = 'ACTIVE') => ({ id, name, enName: name, status });
/**
 * The third category is inactive. A test's own answers are spread last, so they can replace these.
 */
const drawScreen = (answers: Answers = {}) =>
  draw(<RequestCelebrityScreen />, {
    user: testUser(4),
    getCelebrityCategoryList: [category(1, '가수'), category(2, '배우'), category(4, '유튜버', 'INACTIVE')],
    ...answers,
  });

const type = (placeholder: string | RegExp, text: string) =>
  act(async () => fireEvent.changeText(screen.getByPlaceholderText(placeholder), text));
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));
/**
 * Android's picker is opened by a call and draws nothing here, so the choice is made by calling
 * the handler given to the latest `open`. A date text without a zone is read as local time.
 */
const pickDate = async (name: RegExp, date: string) => {
  await press(name);
  const [options] = jest.mocked(DateTimePickerAndroid.open).mock.lastCall ?? [];
  await act(async () => options?.onValueChange?.({} as never, new Date(date)));
};

/**
 * Fills in what the submit button waits for. The category, the service type, the discharge date
 * and the keywords are left as the form sets them.
 */
async function fill() {
  await press('프로필 사진');
  await type('셀럽의 활동명을 적어주세요.', ' 별빛 ');
  await type('셀럽의 활동명을 영어로 적어주세요.', 'Star');
  await type('셀럽의 진짜 이름을 적어주세요.', '김별');
  await type('셀럽의 소속 그룹을 적어주세요.', '새벽');
  await pickDate(/^생일/, '2000-01-02T00:00');
  await pickDate(/^입대일/, '2025-03-01T00:00');
}

const submitButton = () => screen.getByRole('button', { name: '등록 요청' });
const REQUEST = 'CreateCelebrityRegistrationRequest';

// Clearing forgets the recorded calls but keeps the mocks' implementations, such as the upload's
// address.
beforeEach(() => {
  jest.clearAllMocks();
  temporaryRequestCelebrityStore.getState().actions.reset();
});

test('a complete request is sent once, with its days in Korea, and leads to the first cheer', async () => {
  const { sent } = await drawScreen({ createCelebrityRegistrationRequest: { id: 7 } });
  expect(submitButton()).toBeDisabled();
  await fill();
  for (const keyword of ['춤', '노래']) {
    await type(/키워드/, keyword);
    await press('추가');
  }
  // Puts a draft in the store, so that finding null at the end shows that sending removed it.
  await act(async () => temporaryRequestCelebrityStore.getState().actions.update({} as never));
  const button = submitButton();
  // Both presses happen before the first request can be answered, so a single entry in `sent`
  // shows that the second was ignored.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  // Midnight in Korea is 15:00 UTC of the day before: 2 January 2000 is sent as 2000-01-01T15:00Z.
  // The name has lost its outer spaces, and the keywords are joined by a comma.
  expect(sent(REQUEST)).toEqual([
    {
      data: {
        profileImageUrl: 'http://images/1',
        celebrityCategoryId: 2,
        name: '별빛',
        englishName: 'Star',
        birthName: '김별',
        groupName: '새벽',
        birthDate: '2000-01-01T15:00:00.000Z',
        soldierType: 'Army',
        startDate: '2025-02-28T15:00:00.000Z',
        endDate: '2026-08-27T15:00:00.000Z',
        searchKeyword: '춤,노래',
      },
    },
  ]);
  expect(temporaryRequestCelebrityStore.getState().temporaryRequestCelebrity).toBeNull();
  await press('첫 응원 남기기');
  expect(router.replace).toHaveBeenCalledWith({
    pathname: '/cheer/celebrity-request/create',
    params: { id: '7' },
  });
});

test('whoever leaves while it is sent is told that it went well', async () => {
  await drawScreen({ createCelebrityRegistrationRequest: { id: 7 } });
  await fill();
  // Holds for one call only. Finding the screen out of focus, the form reports success as a
  // message and opens no dialog.
  mockNavigation.isFocused.mockReturnValueOnce(false);
  await press('등록 요청');
  expect(AlertDialog.success).toHaveBeenCalledWith({ title: '성공적으로 셀럽을 등록 요청했어요' });
  expect(screen.queryByRole('button', { name: '첫 응원 남기기' })).toBeNull();
});

test('what keeps a request from being sent is told', async () => {
  const answers = { createCelebrityRegistrationRequest: refusal('USER_ALREADY_UNSUSPENDED_ERROR') };
  const { sent } = await drawScreen(answers);
  await fill();

  // Service starts on 2025-03-01, so the same day is refused as its end, while the next day
  // passes.
  await pickDate(/^전역일/, '2025-03-01T00:00');
  await press('등록 요청');
  expect(AlertDialog.warning).toHaveBeenCalledWith({ title: '전역일을 올바르게 조정해주세요.' });

  await pickDate(/^전역일/, '2025-03-02T00:00');
  // Fails a single upload; the press after it gets the usual address again.
  jest.mocked(uploadForNewRecord).mockRejectedValueOnce(new Error('The picture is gone'));
  await press('등록 요청');
  expect(AlertDialog.error).toHaveBeenCalledWith({
    title: '문제가 발생했습니다. 나중에 다시 시도해 주세요.',
  });
  expect(sent(REQUEST)).toHaveLength(0);

  // This time the request goes out, with null for the missing keywords, and the server's refusal
  // opens the dialog that offers to stay.
  await press('등록 요청');
  expect(sent(REQUEST)).toMatchObject([{ data: { searchKeyword: null } }]);
  await press('머무르기');
  expect(router.back).not.toHaveBeenCalled();
});

test('five keywords at most, and one that is taken away makes room', async () => {
  await drawScreen();
  const input = () => screen.getByLabelText('키워드');
  const submit = async (text: string) => {
    await act(async () => fireEvent.changeText(input(), text));
    await act(async () => fireEvent(input(), 'submitEditing'));
  };
  // The repeated 가 counts twice, so these five fill the list and the sixth is dropped.
  for (const keyword of ['가', '가', '나', '다', '라']) await submit(keyword);
  expect(input()).toHaveProp('placeholder', '키워드를 모두 등록했어요.');
  await submit('마');
  expect(screen.queryByText('#마')).toBeNull();
  // Removes one of two equal keywords; the other has to remain.
  await act(async () => fireEvent.press(screen.getAllByRole('button', { name: '#가 삭제' })[0]!));
  expect(screen.getAllByText('#가')).toHaveLength(1);
  await submit('마');
  expect(screen.getByText('#마')).toBeVisible();
});

describe('a draft', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());
  const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  const draft = () => temporaryRequestCelebrityStore.getState().temporaryRequestCelebrity;

  test('is kept a second after the last change, but not once it was sent', async () => {
    await drawScreen({ createCelebrityRegistrationRequest: never });
    await type('셀럽의 활동명을 적어주세요.', '별');
    // Back to the empty start, so there is nothing worth keeping even after a full second.
    await type('셀럽의 활동명을 적어주세요.', '');
    await wait(1000);
    expect(draft()).toBeNull();
    await type('셀럽의 활동명을 적어주세요.', '별');
    await wait(999);
    expect(draft()).toBeNull();
    await wait(1);
    expect(draft()).toMatchObject({ name: '별', celebrityType: { id: 2 } });

    // No time passes between filling in and sending, so the draft still holds 별, not 별빛. It has to
    // stay so after a later change too.
    await fill();
    await press('등록 요청');
    await type('셀럽의 소속 그룹을 적어주세요.', '다른 그룹');
    await wait(2000);
    expect(draft()).toMatchObject({ name: '별' });
  });

  test('has the last words of whoever leaves, who is told so', async () => {
    await drawScreen();
    await type('셀럽의 활동명을 적어주세요.', '별');
    // Leaves before the second is over, so the draft has to be written by leaving itself.
    await act(async () => screen.unmount());
    await wait(0);
    expect(draft()).toMatchObject({ name: '별' });
    expect(AlertDialog.success).toHaveBeenCalledWith(
      expect.objectContaining({ title: '셀럽 등록 정보가 임시저장됐어요.' }),
    );
  });

  test.each([
    ['can be sent', true],
    ['waits for another photo when its own is gone', false],
  ])('that was complete %s', async (_, isThere) => {
    // Answers the check made when the second visit takes up the draft. Without its photo the form
    // is incomplete again.
    jest.mocked(isPictureThere).mockResolvedValueOnce(isThere);
    await drawScreen();
    await fill();
    await act(async () => screen.unmount());
    await drawScreen();
    await press('이어서 쓰기');
    if (isThere) expect(submitButton()).toBeEnabled();
    else expect(submitButton()).toBeDisabled();
  });

  test('is offered, and continued', async () => {
    const date = new Date('2024-05-01T00:00');
    const celebrityType = { id: 1, name: '가수', enName: 'Singer' };
    // Written straight to the store, as if left by an earlier visit. Navy differs from the Army of
    // an untouched form, so seeing 해군 shows that the draft was taken over.
    temporaryRequestCelebrityStore
      .getState()
      .actions.update({ celebrityType, soldierType: 'Navy', startDate: date, endDate: date, name: '도담' });
    await drawScreen();
    await press('이어서 쓰기');
    expect(screen.getByDisplayValue('도담')).toBeVisible();
    expect(screen.getByRole('button', { name: '군별 해군' })).toBeVisible();
    expect(screen.getByRole('button', { name: '입대일 2024-05-01' })).toBeVisible();
  });
});
