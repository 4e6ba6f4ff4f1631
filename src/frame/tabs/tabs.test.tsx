import { screen } from '@testing-library/react-native';

import { draw } from '../testing/draw';
import { testUser } from '../testing/test-user';
import { UserType } from '../user-type/user-type';

import { useLastBenefitTabSeenAtStore } from './last-benefit-tab-seen-at';
import { TabsLayout } from './layout';

jest.mock('../review/request-review', () => ({ requestReviewOnTabPress: jest.fn() }));
jest.mock('@/design/bottom-navigation-bar', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  function Bar({ children }: { children: React.ReactNode }) {
    return children;
  }
  function Screen({
    options,
  }: {
    options: {
      title: string;
      tabBarIcon: (state: { focused: boolean }) => boolean;
      tabBarItemStyle?: { display: string };
    };
  }) {
    return options.tabBarItemStyle?.display === 'none' ? null : (
      <Text>{options.title + (options.tabBarIcon({ focused: false }) ? ' •' : '')}</Text>
    );
  }
  return {
    BottomNavigationBar: Object.assign(Bar, { Screen }),
    getBottomNavigationBarIcon: ({ isDot }: { isDot: boolean }) => isDot,
  };
});

const seenAt = '2026-03-01T00:00:00.000Z';

async function open(userType: number | null, remoteConfig: string | null, newest?: string) {
  const { sent } = await draw(<TabsLayout />, {
    user: testUser(userType),
    remoteConfig,
    getBenefitListV2: newest ? [{ id: 1, createdAt: newest }] : [],
  });
  return { tabs: screen.getAllByText(/./).map(({ children }) => children.join('')), sent };
}

test.each([
  [UserType.병사, null, '홈 휴가 커뮤니티 식단표 혜택'],
  [UserType.기타, 'TRUE', '홈 휴가 커뮤니티 식단표 혜택'],
  [null, null, '홈 휴가 커뮤니티 식단표 혜택'],
  [UserType.장교, 'true', '홈 커뮤니티 혜택'],
  [UserType.팬, null, '홈 휴가 응원하기 식단표 스토어'],
  [UserType.팬, 'true', '홈 응원하기 스토어'],
])('type %s with the switch at %s has the tabs %s', async (userType, value, expected) => {
  useLastBenefitTabSeenAtStore.setState({ lastBenefitTabSeenAt: seenAt });
  expect((await open(userType, value)).tabs.join(' ')).toBe(expected);
});

test.each([
  ['the tab was never seen', null, seenAt, true, false],
  ['a newer benefit has come', seenAt, '2026-03-01T09:00:01+09:00', true, true],
  ['the newest is as old as the visit', seenAt, '2026-03-01T09:00:00+09:00', false, true],
  ['there is none', seenAt, undefined, false, true],
])('the dot when %s', async (_, lastBenefitTabSeenAt, newest, hasDot, isAsked) => {
  useLastBenefitTabSeenAtStore.setState({ lastBenefitTabSeenAt });
  const { tabs, sent } = await open(UserType.병사, null, newest);
  expect(tabs.at(-1)).toBe(hasDot ? '혜택 •' : '혜택');
  expect(sent('GetBenefitListQuery').length > 0).toBe(isAsked);
});
