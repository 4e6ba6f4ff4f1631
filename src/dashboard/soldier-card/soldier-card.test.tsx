/*
 * Tests `cutPercent` by itself and the dashboard's card as a whole, drawn with prepared answers
 * for the user and the list of soldiers. Routing, ads, notifications, the widget, the photo upload
 * and the sheets are replaced by small fakes. The soldiers come from one builder with dates
 * relative to now, so they are in the middle of their service whenever the tests run.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import type { PropsWithChildren } from 'react';

import { setWidgetFeed } from '@/device/widget-feed';
import { type Answers, draw } from '@/frame/testing/draw';
import { testUser } from '@/frame/testing/test-user';

import { cutPercent } from './cut-percent';
import { SoldierDashboardListItem } from './soldier-dashboard-list-item';

// The mock function is made in here because jest lifts these calls above the imports; the tests
// fetch it again with `jest.requireMock`.
jest.mock('expo-router', () => ({
  router: { push: jest.fn() },
  useRouter: () => ({}),
  useNavigation: () => ({ isFocused: () => true }),
  useIsFocused: () => true,
  // The screen counts as focused throughout, so a focus effect can run as an ordinary one. React
  // is required inside the factory, which may not use the file's imports.
  useFocusEffect: (effect: () => void) =>
    jest.requireActual<typeof import('react')>('react').useEffect(effect),
}));
jest.mock('@/device/analytics', () => ({ analytics: {} }));
jest.mock('@/device/admob', () => ({
  createRewardedAd: () => ({ load: () => undefined, watch: () => () => undefined }),
}));
jest.mock('@/device/notifications', () => ({
  getScheduledNotifications: async () => [],
  cancelScheduledNotification: async () => undefined,
}));
jest.mock('@/soldiers/photo/profile-image-upload-action-context', () => ({
  ProfileImageUploadActionContextProvider: ({ children }: PropsWithChildren) => children,
  useProfileImageUploadActionContext: () => ({}),
}));
jest.mock('./sheets/soldier-bottom-sheets', () => ({ SoldierBottomSheets: () => null }));
jest.mock('@/device/widget-feed', () => ({ setWidgetFeed: jest.fn() }));

// The digits are cut: rounding would turn 12.34567899 into 12.3456790. The case of 4.35 catches
// sums, as 4.35 * 100 gives 434.99999999999994 and would end up as 4.34. And 1e-7 is a number
// whose text has an exponent.
test.each([
  [12.3456789, 7, '12.3456789%'],
  [12.34567899, 7, '12.3456789%'],
  [4.35, 2, '4.35%'],
  [99.999999999, 2, '99.99%'],
  [1e-7, 2, '0.00%'],
  [100, 7, '100.0000000%'],
])('%d with %i digits reads as %s', (percent, digits, text) => {
  expect(cutPercent(percent, digits)).toBe(text);
});

const DAY = 24 * 60 * 60 * 1000;
const dayFromNow = (days: number) => new Date(Date.now() + days * DAY).toISOString();

/**
 * `link` is the user's tie to the soldier: an object overrides single fields of it, and null
 * leaves no tie at all. Unless overridden, the order equals the id.
 */
function soldier(id: number, name: string, link: object | null = {}, isDeleted = false) {
  return {
    id,
    name,
    isDeleted,
    themeId: 'MAIN',
    startDate: dayFromNow(-100),
    endDate: dayFromNow(100),
    soldierKind: 'GeneralSoldier',
    soldierType: 'Army',
    customedCls: null,
    clsPromotionDates0: null,
    clsPromotionDates1: null,
    clsPromotionDates2: null,
    profileImageUrl: null,
    profileProduct: null,
    userSoldier: link && {
      id: id + 100,
      order: id,
      hidePercentage: false,
      isCongratsNotificationOn: false,
      ...link,
    },
  };
}

/**
 * Soldier 1 is the representative in each of these tests; only the list and the user's type vary.
 */
const drawCard = (list: object[], userType = 1) =>
  draw(<SoldierDashboardListItem />, {
    user: { ...testUser(userType), representativeSoldier: { id: 1 } } as NonNullable<Answers['user']>,
    getSoldierList: list as NonNullable<Answers['getSoldierList']>,
  });

// Soldier 2 comes before soldier 1 in the answer, so the expected names also prove the sorting.
// The other three are left out for one reason each: deleted, without an order, without a link.
test('only soldiers with a place in the order have a page and reach the widget', async () => {
  await drawCard([
    soldier(2, '둘째'),
    soldier(1, '첫째', { hidePercentage: true }),
    soldier(3, '지운이', {}, true),
    soldier(4, '순서 없음', { order: null }),
    soldier(5, '연결 없음', null),
  ]);
  // The neighbours of the first page come a little later.
  await screen.findByText('둘째');
  // The pattern fits all five names, so a soldier who should have been left out would turn up here
  // and fail the comparison.
  const names = screen.getAllByText(/째$|없음|지운이/).map(({ children }) => children[0]);
  expect(names).toEqual(['첫째', '둘째']);
  expect(screen.getByText('퍼센트 숨김')).toBeVisible();
  // The first soldier hides the figures, so the button's label is the bare name, without the days.
  expect(screen.getByRole('button', { name: '첫째' })).toBeVisible();
  expect(screen.getAllByText('대표')).toHaveLength(1);
  const feed = JSON.parse(jest.mocked(setWidgetFeed).mock.lastCall?.[0] ?? '') as { id: number }[];
  expect(feed.map(({ id }) => id)).toEqual([1, 2]);
});

test('a family has no representative', async () => {
  await drawCard([soldier(1, '첫째')], 3);
  expect(screen.queryByText('대표')).toBeNull();
});

// At 12 soldiers the page for adding is already gone, and a longer list isn't cut: 13 soldiers
// give 13 entries.
test.each([
  [1, true],
  [12, false],
  [13, false],
])('with %i soldiers a page to add one: %s', async (count, hasAddPage) => {
  await drawCard(Array.from({ length: count }, (_, index) => soldier(index + 1, `군인${index + 1}`)));
  // Counts the carousel's entries and not what is on the screen, since the pages aren't all drawn
  // at once.
  const { data } = screen.getByTestId('soldier-carousel').props as { data: unknown[] };
  expect(data).toHaveLength(count + (hasAddPage ? 1 : 0));
});

// The only soldier is deleted, which has to count as having none.
test('without soldiers the card offers the first at once, without an ad', async () => {
  await drawCard([soldier(3, '지운이', {}, true)]);
  fireEvent.press(screen.getByText('등록하기'));
  const { router } = jest.requireMock<{ router: { push: jest.Mock } }>('expo-router');
  expect(router.push).toHaveBeenCalledWith('/soldiers/create');
});

// The finger moves 4 to the right and 3 up between touch and press, which is within the tolerance
// of 10 that the page's button allows.
test('a thumb that trembles opens the soldier all the same', async () => {
  await drawCard([soldier(1, '첫째')]);
  // A pattern, because the label goes on with the days after the name.
  const card = screen.getByRole('button', { name: /^첫째/ });
  fireEvent(card, 'pressIn', { nativeEvent: { pageX: 100, pageY: 300 } });
  fireEvent.press(card, { nativeEvent: { pageX: 104, pageY: 297 } });
  const { router } = jest.requireMock<{ router: { push: jest.Mock } }>('expo-router');
  expect(router.push).toHaveBeenCalledWith({ pathname: '/soldiers', params: { soldierId: 1 } });
});
