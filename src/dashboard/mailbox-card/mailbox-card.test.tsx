/*
 * Tests the mailbox card on a fake clock with made-up server answers. A test draws the card, moves
 * time or changes the focus, and then checks the text shown and how often the query was sent.
 * Answers are swapped by assigning into the object given to draw, so the next request gets the new
 * ones.
 */
import { act, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { type Answers, draw } from '@/frame/testing/draw';

import { MailboxDashboardListItem } from './mailbox-dashboard-list-item';

/**
 * The name must begin with mock, or Jest refuses its use in the hoisted factory below. It is read
 * on each call, so a change counts from the next render.
 */
let mockIsFocused = true;
jest.mock('expo-router', () => ({
  useIsFocused: () => mockIsFocused,
  useNavigation: () => ({ isFocused: () => true }),
  router: {},
}));
jest.mock('@/letters/visited-list/visited-mailbox-list-bottom-sheet', () => ({
  VisitedMailboxListBottomSheet: () => null,
}));

beforeEach(() =>
  jest.useFakeTimers({
    now: new Date('2026-03-17T12:00:30.000Z'),
    doNotFake: ['queueMicrotask', 'nextTick'],
  }),
);
afterEach(() => jest.useRealTimers());

const letter = (id: number, status: 'SHIPPING' | 'ARRIVED', scheduledArrivalAt: string) => ({
  id,
  status,
  scheduledArrivalAt,
  isDeletedByReceiver: false,
});

/**
 * Both aliases of the query end up in this one resolver, which tells them apart by statusList.
 */
function answers(shipping: string | null, hasArrived = false): Answers {
  return {
    getReceivedLetterList: ({ dataV2 }: { dataV2: { statusList: string[] } }) => {
      const isShipping = dataV2.statusList[0] === 'SHIPPING';
      if (isShipping) return { letterList: shipping ? [letter(1, 'SHIPPING', shipping)] : [] };
      return { letterList: hasArrived ? [letter(2, 'ARRIVED', '2026-03-17T11:00:00.000Z')] : [] };
    },
  };
}

/**
 * Promises can settle between the timers, and act applies the updates that follow. Waiting 0
 * seconds still does both.
 */
const wait = (seconds: number) => act(async () => jest.advanceTimersByTimeAsync(seconds * 1000));
const QUERY = 'GetReceivedLetterListForDashboard';

test('a letter on its way is counted down, and asked for once a minute when it is due', async () => {
  // The clock starts at 12:00:30, so 90 seconds remain, which the card rounds up to 2 minutes.
  const given = answers('2026-03-17T12:02:00.000Z', true);
  const { sent } = await draw(<MailboxDashboardListItem />, given);
  expect(screen.getByText('2분 후면 편지가 도착해요!')).toBeVisible();
  await wait(30);
  expect(screen.getByText('1분 후면 편지가 도착해요!')).toBeVisible();
  expect(sent(QUERY)).toHaveLength(1);
  // It is now 12:02:00 and the letter is due. The server still calls it on its way, so the text
  // stays at 1 minute.
  await wait(60);
  expect(screen.getByText('1분 후면 편지가 도착해요!')).toBeVisible();
  expect(sent(QUERY)).toHaveLength(2);
  // At 12:02:59 no full minute has passed since the last request; the next second brings the
  // third.
  await wait(59);
  expect(sent(QUERY)).toHaveLength(2);
  Object.assign(given, answers(null, true));
  await wait(1);
  expect(screen.getByText('도착한 편지가 있어요')).toBeVisible();
  await wait(300);
  expect(sent(QUERY)).toHaveLength(3);
});

test('a letter that was opened elsewhere makes room for the next one', async () => {
  const given = answers(null, true);
  const { client, sent } = await draw(<MailboxDashboardListItem />, given);
  // Swapped before the cache changes, because that change sets off the request which should find
  // no letter.
  Object.assign(given, answers(null));
  await act(async () => {
    client.cache.modify({ id: 'Letter:2', fields: { status: () => 'OPENED' } });
  });
  await wait(0);
  expect(screen.getByText('편지를 주고 받으며')).toBeVisible();
  expect(sent(QUERY)).toHaveLength(2);
});

test('letters are asked for again when the home screen or the app is back in front', async () => {
  const given = answers(null);
  const { sent } = await draw(<MailboxDashboardListItem />, given);
  // React doesn't notice a change of the plain variable, so the card has to be rendered again.
  const focus = async (isFocused: boolean) => {
    mockIsFocused = isFocused;
    screen.rerender(<MailboxDashboardListItem />);
    await wait(0);
  };
  await focus(false);
  expect(sent(QUERY)).toHaveLength(1);
  Object.assign(given, answers(null, true));
  await focus(true);
  expect(screen.getByText('도착한 편지가 있어요')).toBeVisible();

  // Takes the handler registered last and plays a trip to the background and back, which accounts
  // for the third request.
  const [, changeState] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
  changeState?.('background');
  changeState?.('active');
  await wait(0);
  expect(sent(QUERY)).toHaveLength(3);
});
