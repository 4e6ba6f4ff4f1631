/*
 * Renders the add-celebrity sheet with its real hooks and cache over canned answers, and works it
 * as a person would. Each test calls `open`, which draws the host under the sheet's ref provider
 * and presses the host's button to present the sheet. Taps and typing then lead to operations,
 * which `sent` lists, to dialogs, which are mocks, and to changes in the favourites, which the
 * host's label shows. The pathname is a shared variable that has to be set before `open`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { type Answers, draw, refusal } from '@/frame/testing/draw';

import { favoriteCelebrityListVariables, getFavoriteCelebrityListQuery } from '../favorite-celebrity-list';
import { testCelebrity } from '../testing';

import {
  AddCelebrityTrueBottomSheetRefProvider,
  useAddCelebrityTrueBottomSheetRefContext,
} from './add-celebrity-ref';
import { AddCelebrityTrueBottomSheet } from './add-celebrity-true-bottom-sheet';

/**
 * `usePathname` reads this on each call, so a test may change it before it renders. Jest lifts the
 * mock factories above the imports and lets them use only outer variables whose names begin with
 * `mock`.
 */
let mockPath = '/favorite-celebrities';
jest.mock('expo-router', () => ({
  usePathname: () => mockPath,
  useSegments: () => [],
  router: { push: jest.fn() },
}));
jest.mock('@/design/sheet/native-sheet', () => {
  const { useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  return {
    NativeSheet: ({ ref, onDidDismiss, children }: Record<'ref' | 'onDidDismiss' | 'children', never>) => {
      // `dismiss` is the did-dismiss callback itself, so closing needs no animation and no native
      // event.
      useImperativeHandle(ref, () => ({ dismiss: onDidDismiss, resize: () => undefined }) as never);
      return children;
    },
  };
});
// Only the dialog's calls are replaced. The module's other exports stay real for the components
// that render them.
jest.mock('@/design/toast/alert-dialog', () => ({
  ...jest.requireActual<object>('@/design/toast/alert-dialog'),
  AlertDialog: { hide: jest.fn(), error: jest.fn(), success: jest.fn(), warning: jest.fn() },
}));

const { push } = jest.requireMock<{ router: { push: jest.Mock } }>('expo-router').router;

const celebrity = (id: number, isFavorite = false) => testCelebrity(id, isFavorite);

function Host() {
  const sheetRef = useAddCelebrityTrueBottomSheetRefContext();
  const { data } = useCustomQuery(getFavoriteCelebrityListQuery, {
    variables: favoriteCelebrityListVariables,
  });
  // The ids become part of the button's label, so a test can read the cached list as text, such as
  // `favourites 1,2`. Until the query answers, the label ends in `undefined`, which `/favourites/`
  // matches as well.
  const ids = data?.favoriteCelebrityList.map(({ id }) => id);
  return (
    <>
      <Pressable
        role="button"
        aria-label={`favourites ${ids?.join()}`}
        onPress={() => sheetRef.current?.present()}
      />
      <AddCelebrityTrueBottomSheet />
    </>
  );
}

/**
 * The async `act` lets promises that the press started settle before the test goes on. `getByRole`
 * throws if no button or more than one fits the name.
 */
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

async function open(answers: Answers = {}) {
  const drawn = await draw(
    <AddCelebrityTrueBottomSheetRefProvider>
      <Host />
    </AddCelebrityTrueBottomSheetRefProvider>,
    {
      // The keyword `없음` finds nobody. Other keywords give celebrities 1 and 2, of whom 1 is
      // already a favourite. A test's own answers are spread last and so win over these.
      getCelebrityRankingList: ({ data }: { data: { searchKeyword: string } }) =>
        data.searchKeyword === '없음'
          ? []
          : [1, 2].map((id) => ({ celebrity: celebrity(id, id === 1), totalRank: id })),
      favoriteCelebrityList: [celebrity(1, true)],
      ...answers,
    },
  );
  await press(/favourites/);
  return drawn;
}

beforeEach(() => {
  // This forgets the recorded calls but keeps the mock implementations. The path is a plain
  // variable, so it needs its own reset.
  jest.clearAllMocks();
  mockPath = '/favorite-celebrities';
});

test('a tap adds a celebrity to the favourites and another takes it away', async () => {
  const { sent } = await open({
    createCelebrityFavorite: celebrity(2, true),
    deleteCelebrityFavoriteList: [celebrity(2)],
  });
  const row = screen.getByRole('button', { name: /별2/ });
  // Both presses fall into one `act`, so the second comes while the first change is still running.
  // It has to be dropped: one create is expected, and no delete.
  await act(async () => {
    fireEvent.press(row);
    fireEvent.press(row);
  });
  expect(sent('CreateCelebrityFavorite')).toEqual([{ celebrityId: 2 }]);
  expect(AlertDialog.success).toHaveBeenCalledWith({ title: '별2 님이 즐겨찾기에서 추가됐어요!' });
  expect(screen.getByRole('button', { name: 'favourites 1,2' })).toBeTruthy();
  expect(screen.getByRole('button', { name: /별2/ })).toBeSelected();
  await press(/별2/);
  expect(sent('DeleteCelebrityFavoriteList')).toEqual([{ ids: [2] }]);
  expect(screen.getByRole('button', { name: 'favourites 1' })).toBeTruthy();
});

test('the eighth favourite is refused, and its star is empty again', async () => {
  // The star fills before the server answers. After the refusal both the row and the host's list
  // must be back at celebrity 1 alone.
  await open({ createCelebrityFavorite: refusal('CELEBRITY_FAVORITE_LIMIT_EXCEEDED_ERROR') });
  await press(/별2/);
  expect(AlertDialog.warning).toHaveBeenCalledWith({ title: '즐겨찾기는 최대 7명까지 추가 할 수 있어요.' });
  expect(screen.getByRole('button', { name: /별2/ })).not.toBeSelected();
  expect(screen.getByRole('button', { name: 'favourites 1' })).toBeTruthy();
});

test('at home the sheet closes with the choice, which is told all the same', async () => {
  mockPath = '/';
  await open({ createCelebrityFavorite: celebrity(2, true) });
  await press(/별2/);
  expect(screen.queryByText('셀럽 추가')).toBeNull();
  expect(AlertDialog.success).toHaveBeenCalledTimes(1);
});

test('the list follows the submitted keyword; where it finds nobody, a request can be made', async () => {
  const { sent } = await open();
  const field = screen.getByPlaceholderText('셀럽 이름이나 그룹명 검색');
  // Typing alone must not search, so `별1` is still there until the field is submitted. The blanks
  // around the keyword are gone from the variables that are sent.
  await act(async () => fireEvent.changeText(field, ' 없음 '));
  expect(screen.getByText('별1')).toBeTruthy();
  await act(async () => fireEvent(field, 'submitEditing'));
  expect(screen.queryByText('별1')).toBeNull();
  expect(sent('GetSearchCelebrityList').at(-1)).toMatchObject({ data: { searchKeyword: '없음', offset: 0 } });
  await press('등록 요청');
  expect(push).toHaveBeenCalledWith('/cheer/celebrity-request');
  expect(screen.queryByText('셀럽 추가')).toBeNull();
});
