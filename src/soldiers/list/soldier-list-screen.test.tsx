/*
 * Draws the whole list screen against canned server answers and works it through its buttons, by
 * their accessible names. Fake timers stand in for the wait between confirming a deletion and
 * sending it. The tests compare the names on the screen with the requests that went out, so they
 * cover the stores, the list, the notices and the requests together.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Fragment, type ReactNode } from 'react';

import { AlertDialogAndToast } from '@/design/toast/alert-dialog-and-toast';
import { Toast } from '@/design/toast/toast';
import { type Answers, draw, refusal } from '@/frame/testing/draw';
import { testUser } from '@/frame/testing/test-user';

import { SoldierListScreen } from './soldier-list-screen';

// The screen counts as focused throughout, and focus effects do not run.
jest.mock('expo-router', () => ({
  useFocusEffect: () => undefined,
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true }),
  useSegments: () => [],
}));
/**
 * Jest lifts the mock factories above the other code and lets them refer to an outer variable when
 * its name begins with `mock`, in upper or lower case. `Fragment` under its own name would be
 * turned down.
 */
const MockRow = Fragment;
// The grid measures its rows before it draws them.
jest.mock('react-native-sortables', () => ({
  __esModule: true,
  default: {
    Grid: ({
      data,
      renderItem,
    }: {
      data: { id: number }[];
      renderItem: (row: { item: object; index: number }) => ReactNode;
    }) => data.map((item, index) => <MockRow key={item.id}>{renderItem({ item, index })}</MockRow>),
    Handle: ({ children }: { children: ReactNode }) => children,
  },
}));
jest.mock('@/design/lifted-shadow', () => ({ LiftedShadow: () => null }));
jest.mock('./add/add-button', () => ({ AddButtonContainer: () => null }));

/**
 * The order equals the id, so the stored list reads 가, 나, 다.
 */
const soldier = (id: number, name: string) => ({
  id,
  name,
  isDeleted: false,
  userSoldier: { id: 100 + id, order: id },
  startDate: '2020-01-05T15:00:00.000Z',
  endDate: '2021-07-05T15:00:00.000Z',
  soldierType: 'Army',
});
const user = { ...testUser(3), representativeSoldier: { id: 1 } };
/**
 * The async variant lets promises settle between timers, and `act` applies the React updates they
 * cause before the test goes on.
 */
const after = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * Lets 10 ms pass after the press, so that a quick answer is on the screen when the caller looks.
 */
const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
    await jest.advanceTimersByTimeAsync(10);
  });
/**
 * Matches texts that consist of one of the three names alone, so labels such as `가 삭제` are left
 * out. The result follows the order on the screen.
 */
const names = () => screen.queryAllByText(/^[가나다]$/).map(({ props }) => props['children'] as string);

/**
 * Answers given by a test replace the defaults of the same name. `deleted` lists the ids of each
 * deletion request, one array per request.
 */
async function open(answers: Answers = {}) {
  const drawn = await draw(
    <>
      <SoldierListScreen />
      <AlertDialogAndToast />
    </>,
    {
      user,
      remoteConfig: null,
      getSoldierList: [soldier(1, '가'), soldier(2, '나'), soldier(3, '다')],
      deleteSoldierListV2: ({ ids }: { ids: number[] }) => ({ user, soldiers: ids.map((id) => ({ id })) }),
      ...answers,
    },
  );
  await after(10);
  return { ...drawn, deleted: () => drawn.sent('DeleteSoldierList').map(({ ids }) => ids) };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Goes through a whole deletion: enters the delete mode, marks the names in the given order and
 * confirms.
 */
async function markAndComplete(...marked: string[]) {
  await press('군인 삭제');
  for (const name of marked) await press(`${name} 삭제`);
  await press('완료');
}

test('marked soldiers hide at once and are deleted when the notice has gone', async () => {
  const { deleted } = await open();
  await markAndComplete('다', '가');
  expect(names()).toEqual(['나']);
  // Together with the 10 ms of the last press, this is 2410 ms after confirming, and nothing has
  // been sent. The next 200 ms bring the request.
  await after(2400);
  expect(deleted()).toEqual([]);
  await after(200);
  // The ids come in the order of marking, 다 before 가, not in that of the list.
  expect(deleted()).toEqual([[3, 1]]);
  expect(names()).toEqual(['나']);
});

test('a deletion taken back is never sent', async () => {
  const { deleted } = await open();
  await markAndComplete('나');
  await press('취소하기');
  expect(names()).toEqual(['가', '나', '다']);
  await after(5000);
  expect(deleted()).toEqual([]);
});

test('each deletion sends its own soldiers, once, and leaves the others hidden', async () => {
  const { deleted } = await open();
  await markAndComplete('가');
  await press('군인 삭제');
  await press('나 삭제');
  // Cancelling drops the mark on 나, while 가, confirmed before, stays hidden.
  await press('취소');
  expect(names()).toEqual(['나', '다']);
  await markAndComplete('다');
  // Hides the second notice early. The 5000 ms that follow would bring to light a request sent
  // twice.
  await act(async () => Toast.hide());
  await after(5000);
  expect(deleted()).toEqual([[1], [3]]);
  expect(names()).toEqual(['나']);
});

test('refused soldiers come back', async () => {
  await open({ deleteSoldierListV2: refusal('REPRESENTATIVE_SOLDIER_NOT_ALLOWED_DELETE_ERROR') });
  await markAndComplete('가', '나');
  await after(2600);
  // The refusal releases both ids, so both soldiers return to their old places.
  expect(names()).toEqual(['가', '나', '다']);
  expect(screen.getByText('대표는 삭제할 수 없어요.')).toBeTruthy();
});

test('a screen reader moves soldiers, but nobody above the representative', async () => {
  const user = { ...testUser(1), representativeSoldier: { id: 1 } };
  const { sent } = await open({
    user,
    // Answers with each soldier's index as the new order, so the list redraws in the sequence that
    // was sent.
    updateSoldierOrderV2: ({ soldierIds }: { soldierIds: number[] }) => ({
      user,
      soldiers: soldierIds.map((id, order) => ({ id, userSoldier: { id: 100 + id, order } })),
    }),
  });
  const move = (name: string, actionName: string) =>
    act(async () => {
      const row = screen.getByRole('slider', { name });
      fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName } });
      await jest.advanceTimersByTimeAsync(10);
    });
  await move('다', 'increment');
  // 다 is already second, right below the representative, so this step changes nothing and sends no
  // request. That is why two requests are expected for three moves.
  await move('다', 'increment');
  expect(names()).toEqual(['가', '다', '나']);
  await move('다', 'decrement');
  expect(names()).toEqual(['가', '나', '다']);
  expect(sent('UpdateSoldierOrder').map(({ soldierIds }) => soldierIds)).toEqual([
    [1, 3, 2],
    [1, 2, 3],
  ]);
});

test('a new representative who is refused at once leaves the failure on the screen, not the success', async () => {
  await open({
    user: { ...testUser(1), representativeSoldier: { id: 1 } },
    updateToRepresentativeSoldierV2: refusal('AT_LEAST_TWO_SOLDIERS_REQUIRED_ERROR'),
  });
  await press('편집');
  await act(async () => fireEvent.press(screen.getByRole('menuitem', { name: '대표 변경' })));
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: /나/ })));
  // The choice leads the list before anything has been saved.
  expect(names()).toEqual(['나', '가', '다']);
  await press('완료');
  expect(screen.getByText('2인 이상의 군인이 등록돼야 편집할 수 있어요.')).toBeTruthy();
  // After the refusal the choice is dropped and the stored representative leads again.
  expect(names()).toEqual(['가', '나', '다']);
});
