/*
 * Tests what a long press on a dish does to the user's keywords, with the real provider and cache
 * and a server played by the answers given to draw. Dishes reads the keywords by query and prints
 * them, so that each cache edit shows up as text. The tests hold dishes, then compare that text
 * and the mutations that were sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Toast } from '@/design/toast/toast';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { type Answers, draw, refusal } from '@/frame/testing/draw';

import { useFoodSettingActions } from '../records/food-settings';

import {
  DeliciousMenuActionsProvider,
  deliciousMenuActionsProviderFragment,
  useDeliciousMenuActionsContext,
} from './delicious-menu-actions';

jest.mock('@/device/analytics', () => ({ analytics: { logEvent: async () => undefined } }));
// The router can be empty because no test presses the button inside the toast.
jest.mock('expo-router', () => ({ router: {}, useNavigation: () => ({ isFocused: () => true }) }));

const query = graphql(
  `
    query Keywords {
      getUserDeliciousMenuKeywordList {
        id
        ...DeliciousMenuActionsProviderFragment
      }
    }
  `,
  [deliciousMenuActionsProviderFragment],
);

/**
 * The ids are printed with the words, so that a test can tell a pending keyword from a saved one
 * and also sees their order.
 */
function Dishes() {
  const list = useCustomQuery(query).data?.getUserDeliciousMenuKeywordList ?? [];
  return (
    <DeliciousMenuActionsProvider data={list}>
      <Text testID="keywords">{list.map(({ id, keyword }) => `${id} ${keyword}`).join()}</Text>
      <Dish name="닭 갈비 볶음" />
      <Dish name=" 제육" />
      <Dish name="우유" />
    </DeliciousMenuActionsProvider>
  );
}

/**
 * A plain press switches the favourite marks off, which gives the last test its way to the
 * setting.
 */
function Dish({ name }: { name: string }) {
  const { onLongPress } = useDeliciousMenuActionsContext();
  const { setShowDeliciousMenu } = useFoodSettingActions();
  return (
    <Text
      onPress={() => setShowDeliciousMenu(false)}
      onLongPress={() => onLongPress({ menu: name, from: 'test' })}
    >
      {name}
    </Text>
  );
}

/**
 * All presses happen inside one act, and being async it also lets promises that are already
 * settled run before the test goes on.
 */
const holdAll = (...names: string[]) =>
  act(async () => names.forEach((name) => fireEvent(screen.getByText(name), 'longPress')));
const keywords = () => screen.getByTestId('keywords').props['children'] as string;

/**
 * Ids follow the position from 1, so the third saved word has id 3. Further answers are laid over
 * the list.
 */
async function drawWith(saved: string[], answers: Answers = {}) {
  const list = saved.map((keyword, index) => ({ id: index + 1, keyword }));
  return draw(<Dishes />, { getUserDeliciousMenuKeywordList: list, ...answers });
}

// Toast.show is replaced so that no toast is drawn, and its count starts at zero for each test.
beforeEach(() => jest.spyOn(Toast, 'show').mockClear().mockReturnValue());

test('a favourite loses all keywords that it contains; one that the server keeps comes back', async () => {
  const { sent } = await drawWith(['갈비볶음', '볶 음', '우유'], {
    deleteUserDeliciousMenuKeyword: ({ keywordId }: { keywordId: number }) =>
      keywordId === 1 ? { id: 1, keyword: '갈비볶음' } : refusal('NOT_FOUND_ERROR'),
  });
  await holdAll('닭 갈비 볶음');
  // Spaces don't count in the match: "닭 갈비 볶음" contains both "갈비볶음" and "볶 음", but not "우유", so
  // ids 1 and 2 are sent.
  expect(sent('DeleteUserDeliciousMenuKeyword')).toEqual([{ keywordId: 1 }, { keywordId: 2 }]);
  // The refused deletion is rolled back, so id 2 stands in its old place again.
  expect(keywords()).toBe('2 볶 음,3 우유');
  expect(Toast.show).toHaveBeenCalledTimes(1);
});

test('new favourites stand there at once; until the server knows them, they are left alone', async () => {
  // Holds the server's replies back until the test lets them go, so that the pending state can be
  // looked at.
  const answers: (() => void)[] = [];
  let id = 10;
  const { sent } = await drawWith(['갈비볶음'], {
    createUserDeliciousMenuKeyword: ({ deliciousMenuKeyword: keyword }: { deliciousMenuKeyword: string }) =>
      new Promise((resolve) => answers.push(() => resolve({ id: id++, keyword }))),
  });
  await holdAll(' 제육');
  await holdAll('우유');
  // With only id 1 in the list the next pending id is -1, and with -1 there it is -2. The two
  // spaces before "제육" are the separator and the dish name's own leading space.
  expect(keywords()).toBe('1 갈비볶음,-1  제육,-2 우유');
  // This dish now matches a keyword that is still pending, so it is neither deleted nor added a
  // second time.
  await holdAll('우유');
  expect(sent('DeleteUserDeliciousMenuKeyword')).toEqual([]);

  await act(async () => answers.forEach((answer) => answer()));
  expect(keywords()).toBe('1 갈비볶음,10  제육,11 우유');
});

test('with the marks switched off, a long press does nothing', async () => {
  const { sent } = await drawWith(['갈비볶음']);
  fireEvent.press(screen.getByText('우유'));
  await holdAll('우유', '닭 갈비 볶음');
  expect([...sent('CreateUserDeliciousMenuKeyword'), ...sent('DeleteUserDeliciousMenuKeyword')]).toEqual([]);
});
