/*
 * Checks what the home screen opens first, by running useInitialize with the router, session,
 * query, link and popup mocked. A test sets the answers of the mocks with given(), renders the
 * hook, lets its timer run with settle() and compares the result of outcome(). The store of
 * dismissed dates, the reading of links and the choice of days to celebrate are the real ones.
 */
import { act, renderHook } from '@testing-library/react-native';
import { router } from 'expo-router';

import { useLinkingAddress } from '@/device/linking-address';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { isOpenedByNotification } from '@/frame/push/use-notification-observer';
import { useCurrentUser } from '@/frame/session/current-user';

import { useCongratsDismissedDatesStore } from './congrats/dismissed-dates-store';
import { useInitialize } from './use-initialize';

/**
 * Jest lifts the mock calls above these lines and allows their factories to use outside names that
 * begin with "mock". Both values are read when the hook renders, so a change shows after the next
 * rerender.
 */
let mockIsFocused = true;
let mockPathname = '/';
const mockShowPopup = jest.fn();
jest.mock('expo-router', () => ({
  router: { push: jest.fn() },
  useIsFocused: () => mockIsFocused,
  usePathname: () => mockPathname,
}));
jest.mock('@/device/linking-address', () => ({
  useLinkingAddress: jest.fn(),
  forgetLinkingAddress: jest.fn(),
}));
jest.mock('@/frame/ads/use-show-primary-main-popup', () => ({
  useShowPrimaryMainPopup: () => mockShowPopup,
}));
jest.mock('@/frame/data/use-custom-query', () => ({ useCustomQuery: jest.fn() }));
jest.mock('@/frame/push/use-notification-observer', () => ({ isOpenedByNotification: jest.fn() }));
jest.mock('@/frame/session/current-user', () => ({ useCurrentUser: jest.fn() }));

const NOW = new Date('2026-08-04T12:00+09:00');
/**
 * The end date is midnight in Korea written in UTC: 2026-09-03 becomes 2026-09-02T15:00:00.000Z.
 */
const soldier = (endDate: string) => ({
  id: 7,
  name: '김민준',
  startDate: '2025-03-03T15:00:00.000Z',
  endDate: new Date(`${endDate}T00:00+09:00`).toISOString(),
  soldierType: 'Army',
  customedCls: null,
  clsPromotionDates0: null,
  clsPromotionDates1: null,
  clsPromotionDates2: null,
});
/**
 * Counted from 4 August, 3 September is 30 days away, which is celebrated; 2 September is 29 days
 * away, which is not.
 */
const WITH_30_DAYS = soldier('2026-09-03');
const WITH_29_DAYS = soldier('2026-09-02');

interface Start {
  userType?: number;
  representative?: ReturnType<typeof soldier> | null;
  loading?: boolean;
  address?: string;
  isTapped?: boolean;
  dismissedAt?: string;
}

function given({ userType = 1, representative = null, loading = false, address, isTapped = false }: Start) {
  jest.mocked(useCurrentUser).mockReturnValue({ userType } as ReturnType<typeof useCurrentUser>);
  // While loading there is no data at all, unlike a finished answer whose soldier is null.
  const data = loading ? undefined : { user: { representativeSoldier: representative } };
  jest.mocked(useCustomQuery).mockReturnValue({ data, loading } as ReturnType<typeof useCustomQuery>);
  jest.mocked(useLinkingAddress).mockReturnValue(address ?? null);
  jest.mocked(isOpenedByNotification).mockReturnValue(isTapped);
}

/**
 * Lists pushes before popups, whatever order they came in. An href given as an object counts by
 * its pathname, without its params.
 */
const outcome = () => [
  ...jest.mocked(router.push).mock.calls.map(([href]) => (typeof href === 'string' ? href : href.pathname)),
  ...mockShowPopup.mock.calls.map(() => 'popup'),
];
const settle = () => act(() => jest.runAllTimers());

// The hook doesn't judge a soldier's day before this store has hydrated.
beforeAll(() => useCongratsDismissedDatesStore.persist.rehydrate());
beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  jest.clearAllMocks();
  // Clearing the mocks doesn't touch plain variables, so these are set back by hand.
  mockIsFocused = true;
  mockPathname = '/';
});
afterEach(() => jest.useRealTimers());

const CONGRATS = '/soldiers/[id]/congrats';
/**
 * A dismissal holds for 24 hours. At noon on 4 August this one is 23 hours and 59 minutes old and
 * still counts; the one below is two minutes older and has run out.
 */
const YESTERDAY_LATER = '2026-08-03T12:01+09:00';
const YESTERDAY_EARLIER = '2026-08-03T11:59+09:00';

test.each<[string, Start, string[]]>([
  ['a tapped notification', { isTapped: true, address: 'bramvelt://community' }, []],
  [
    'a link',
    { address: 'bramvelt://community/posts/7', representative: WITH_30_DAYS },
    ['/community/posts/7'],
  ],
  ['a link that is not ours', { address: 'exp+bramvelt://x', representative: WITH_30_DAYS }, [CONGRATS]],
  ['an officer without a soldier', { userType: 6 }, ['/soldiers/create']],
  ['a partner without a soldier', { userType: 2 }, ['popup']],
  ['a day to celebrate', { userType: 2, representative: WITH_30_DAYS }, [CONGRATS]],
  ['any other day', { representative: WITH_29_DAYS }, ['popup']],
  [
    'less than a day after "no more"',
    { representative: WITH_30_DAYS, dismissedAt: YESTERDAY_LATER },
    ['popup'],
  ],
  ['a day after "no more"', { representative: WITH_30_DAYS, dismissedAt: YESTERDAY_EARLIER }, [CONGRATS]],
])('the home screen begins with what fits %s', (_, start, expected) => {
  given(start);
  const dismissed = new Map(start.dismissedAt ? [['7', start.dismissedAt]] : []);
  useCongratsDismissedDatesStore.setState({ congratsDismissedDates: dismissed });
  const { rerender } = renderHook(useInitialize);
  settle();
  expect(outcome()).toEqual(expected);

  // A second round with other answers: no link, no soldier and a user type that would lead to the
  // form. The outcome has to stay the same, which shows that the decision falls only once.
  given({ userType: 1 });
  rerender(undefined);
  settle();
  expect(outcome()).toEqual(expected);
});

// First the query is loading, then the answer is there but the screen isn't in front. Neither may
// open anything, nor use up the one decision.
test('it waits for the soldier and until it is in front', () => {
  mockIsFocused = false;
  given({ loading: true });
  const { rerender } = renderHook(useInitialize);
  settle();
  given({ userType: 1 });
  rerender(undefined);
  settle();
  expect(outcome()).toEqual([]);
  mockIsFocused = true;
  rerender(undefined);
  settle();
  expect(outcome()).toEqual(['/soldiers/create']);
});

test('a link that the router has followed by itself is not opened twice', () => {
  // The router already stands on the path of the link. The query "?from=chat" is left out of the
  // comparison, and the form for a first soldier must not open in its stead.
  mockPathname = '/community/posts/7';
  given({ address: 'bramvelt://community/posts/7?from=chat' });
  renderHook(useInitialize);
  settle();
  expect(outcome()).toEqual([]);
});
