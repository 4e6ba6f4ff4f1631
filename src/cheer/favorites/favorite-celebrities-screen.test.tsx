/*
 * Plays the editing of favourites through the whole screen, with the server's answers given to
 * `draw` and the time moved by hand. The sortable grid is replaced by a plain one that keeps its
 * latest props, so a drag can be played by calling its handler. `choose` goes through the buttons,
 * `drop` through the kept props, and `shown` reads the rows back. What reached the server is read
 * from `sent`, apart from what is on the screen, because a removal is hidden first and sent later.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import type Sortable from 'react-native-sortables';

import { AlertDialogAndToast } from '@/design/toast/alert-dialog-and-toast';
import { type Answers, draw, refusal } from '@/frame/testing/draw';

import { testCelebrity } from '../testing';
import { FavoriteCelebritiesScreen } from './favorite-celebrities-screen';

jest.mock('expo-router', () => ({
  useNavigation: () => ({ isFocused: () => true }),
  usePathname: () => '/favorite-celebrities',
  useSegments: () => [],
  router: {},
}));

type Grid = ComponentProps<typeof Sortable.Grid<{ id: number }>>;
jest.mock('@/design/sheet/native-sheet', () => ({}));

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use variables of the file only if
 * their names begin with `mock`, hence the name.
 */
const mockGrid: { props?: Grid } = {};
jest.mock('react-native-sortables', () => ({
  __esModule: true,
  useItemContext: () => ({ activationAnimationProgress: { get: () => 0 } }),
  default: {
    Grid: (props: Grid) => {
      mockGrid.props = props;
      // The lifted factory can't use the file's imports, so `Fragment` is taken from the real
      // React here.
      const { Fragment } = jest.requireActual<typeof import('react')>('react');
      return props.data.map((item, index) => (
        <Fragment key={item.id}>{props.renderItem({ item, index })}</Fragment>
      ));
    },
    Handle: ({ children }: { children: unknown }) => children,
  },
}));

const celebrity = (id: number, isFavorite = true) => testCelebrity(id, isFavorite);

const DELETE = 'DeleteCelebrityFavoriteList';
const drawScreen = (answers: Answers = {}) =>
  draw(
    <>
      <AlertDialogAndToast />
      <FavoriteCelebritiesScreen />
    </>,
    {
      favoriteCelebrityList: [1, 2, 3, 4].map((id) => celebrity(id)),
      // The answer holds the ids that were asked for, no longer as favourites, so the cache update
      // has something to take out.
      deleteCelebrityFavoriteList: ({ ids }: { ids: number[] }) => ids.map((id) => celebrity(id, false)),
      updateCelebrityFavorite: ({ data }: { data: { celebrityId: number } }) => celebrity(data.celebrityId),
      ...answers,
    },
  );

/**
 * Timers run inside `act`, so the state they change is drawn before the next check. A wait of 0
 * still runs what is due now.
 */
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const press = async (name: string) => {
  await act(async () => fireEvent.press(screen.getByRole('button', { name })));
  await wait(0);
};
const shown = () => screen.queryAllByText(/^별\d$/).map(({ props }) => String(props['children']));

async function choose(...names: string[]) {
  await press('삭제');
  for (const name of names) await press(`${name} 삭제`);
  await press('완료');
}

/** Drops a celebrity at a place among those on the screen, counted from 0. */
const drop = async (id: number, toIndex: number) => {
  const { data = [], onDragEnd } = mockGrid.props ?? {};
  // Taken out first, then put in: with 1, 2, 3, 4 shown, dropping 3 at 0 gives 3, 1, 2, 4.
  const moved = data.filter((other) => other.id !== id);
  moved.splice(toIndex, 0, { id });
  const fromIndex = data.findIndex((other) => other.id === id);
  const event = { key: String(id), fromIndex, toIndex, data: moved, indexToKey: [], keyToIndex: {} };
  await act(async () => onDragEnd?.(event));
  await wait(0);
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a removal is sent once, when it can no longer be undone', async () => {
  const { sent } = await drawScreen();
  await choose('별3', '별1');
  expect(screen.getByText('별3, 별1 님이 즐겨찾기에서 삭제됐어요!')).toBeTruthy();
  expect(shown()).toEqual(['별2', '별4']);
  expect(screen.getByRole('button', { name: '셀럽 추가하기' })).toBeDisabled();
  // One millisecond before the undo time of 2500 ends, nothing may have gone out.
  await wait(2499);
  expect(sent(DELETE)).toHaveLength(0);
  await wait(1);
  expect(sent(DELETE)).toEqual([{ ids: [3, 1] }]);
  expect(shown()).toEqual(['별2', '별4']);
  expect(screen.getByRole('button', { name: '셀럽 추가하기' })).toBeEnabled();
});

test('undone, it sends nothing and everybody is back in place', async () => {
  const { sent } = await drawScreen();
  await choose('별3', '별1');
  await press('취소하기');
  expect(shown()).toEqual(['별1', '별2', '별3', '별4']);
  expect(screen.getByText('삭제가 취소됐어요.')).toBeTruthy();
  await wait(5000);
  expect(sent(DELETE)).toHaveLength(0);
});

test.each([
  ['the next choice begins', () => press('삭제')],
  ['another notice takes its place', () => drop(4, 0)],
  ['the screen closes', () => act(async () => screen.unmount())],
])('it is sent at once when %s', async (_, end) => {
  const { sent } = await drawScreen();
  await choose('별1');
  await end();
  expect(sent(DELETE)).toEqual([{ ids: [1] }]);
  // Well past the undo time, a second request would show that the same removal was sent twice.
  await wait(5000);
  expect(sent(DELETE)).toHaveLength(1);
});

test('a choice made while the last removal is under way stays', async () => {
  let answer: (() => void) | undefined;
  await drawScreen({
    deleteCelebrityFavoriteList: () =>
      new Promise((resolve) => {
        answer = () => resolve([celebrity(1, false)]);
      }),
  });
  await choose('별1');
  await press('삭제');
  await press('별2 삭제');
  // The answer settles only celebrity 1. Number 2, chosen meanwhile, must stay hidden until the
  // choice is cancelled.
  await act(async () => answer?.());
  expect(shown()).toEqual(['별3', '별4']);
  await press('취소');
  expect(shown()).toEqual(['별2', '별3', '별4']);
});

test('those whose removal fails are there again', async () => {
  await drawScreen({ deleteCelebrityFavoriteList: refusal('SOMETHING') });
  await choose('별1');
  await wait(2500);
  // The wait before this one ends the undo time and sends; this one lets the refusal come through.
  await wait(0);
  expect(shown()).toEqual(['별1', '별2', '별3', '별4']);
});

test('a celebrity dropped elsewhere takes that place, also among those that are only hidden', async () => {
  const { sent } = await drawScreen();
  const orders = () => sent('UpdateCelebrityFavorite').map(({ data }) => data);
  await drop(3, 2);
  expect(orders()).toEqual([]);
  await drop(3, 0);
  expect(shown()).toEqual(['별3', '별1', '별2', '별4']);
  await drop(3, 3);
  expect(shown()).toEqual(['별1', '별2', '별4', '별3']);
  await choose('별1');
  // The cached order is 1, 2, 4, 3 with 1 hidden. Behind 2, celebrity 3 gets order 3; counted
  // among the shown rows it would be 2.
  await drop(3, 1);
  expect(shown()).toEqual(['별2', '별3', '별4']);
  expect(orders()).toEqual([
    { celebrityId: 3, order: 1 },
    { celebrityId: 3, order: 4 },
    { celebrityId: 3, order: 3 },
  ]);
});

test('a refused order is taken back', async () => {
  await drawScreen({ updateCelebrityFavorite: refusal('SOMETHING') });
  await drop(4, 0);
  expect(shown()).toEqual(['별1', '별2', '별3', '별4']);
});
