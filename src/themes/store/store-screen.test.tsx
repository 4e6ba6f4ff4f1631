/*
 * Draws the whole store screen against made-up answers of the server and reads the names off it in
 * the order shown. The first page always comes, while the second is refused until the test lets it
 * through, so one run covers sorting, hiding, a failed page and the end of the list.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { FlatListProps } from 'react-native';

import { draw, refusal } from '@/frame/testing/draw';

import { StoreScreen } from './store-screen';

jest.mock('expo-router', () => ({
  useNavigation: () => ({ isFocused: () => true }),
  router: { push: jest.fn() },
}));

// A plain FlatList stands in, with a test ID by which the test can report that the end was
// reached. It is required inside because Jest lifts the mock above the imports.
jest.mock('@/design/scroll/custom-recycler-list', () => {
  const { FlatList } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    CustomRecyclerList: (props: FlatListProps<unknown>) => <FlatList testID="themes" {...props} />,
  };
});
jest.mock('@/device/analytics', () => ({ analytics: { logEvent: async () => undefined } }));

const theme = (id: number, fields = {}) => ({
  id,
  name: `테마 ${id}`,
  enName: `Theme ${id}`,
  price: 10,
  status: '',
  isExpired: false,
  isPurchased: false,
  defaultImageUrl: `https://example.com/${id}`,
  inAppPromotion: null,
  ...fields,
});
/**
 * Without a cursor a page is the last one.
 */
const page = (profileProductList: ReturnType<typeof theme>[], endCursor: string | null = null) => ({
  profileProductList,
  pageInfo: { endCursor, hasNextPage: endCursor !== null },
});
const names = () => screen.getAllByText(/^테마 \d+$/).map(({ props }) => String(props['children']));

/**
 * Theme 3 is expired and not owned, so it must not show; theme 4 is expired too, but owned, and
 * stays.
 */
const first = page(
  [
    theme(1),
    theme(2, { status: 'NEW', price: 0 }),
    theme(3, { isExpired: true }),
    theme(4, { isExpired: true, isPurchased: true }),
    theme(5, { status: 'HOT' }),
  ],
  'next',
);

test('hot and new themes lead over all pages, and a failed page takes nothing away', async () => {
  let isBroken = true;
  const { sent } = await draw(<StoreScreen />, {
    getProfileProductList: ({ data }: { data: { cursor?: string | null } }) => {
      if (!data.cursor) return first;
      return isBroken ? refusal('ANY') : page([theme(6, { status: 'HOT' }), theme(7)]);
    },
  });
  expect(names()).toEqual(['테마 5', '테마 2', '테마 1', '테마 4']);
  // Each label must be there exactly once: only theme 2 costs 0 and only theme 4 is owned.
  expect(screen.getByText('무료')).toBeTruthy();
  expect(screen.getByText('보유중')).toBeTruthy();

  const reachEnd = () => act(async () => fireEvent(screen.getByTestId('themes'), 'endReached'));
  await reachEnd();
  expect(names()).toHaveLength(4);
  isBroken = false;
  await reachEnd();
  // Theme 6 comes with the second page, yet goes in behind the other hot one and before the new
  // one.
  expect(names()).toEqual(['테마 5', '테마 6', '테마 2', '테마 1', '테마 4', '테마 7']);
  await reachEnd();
  // The first page, the refused one and its repeat: the last call asks for nothing, as no page
  // follows.
  expect(sent('GetProfileProductList')).toHaveLength(3);
});
