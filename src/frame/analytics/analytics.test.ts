/*
 * Checks what reaches the analytics service when user properties are set or cleared and when an
 * event is logged. The service is replaced by mocks, and the clock stands still at a day on which
 * the expected rank and status hold. Each case of the table changes one thing about a soldier and
 * names the properties that must follow from it.
 */
import { analytics } from '@/device/analytics';

import { setFirebaseUserProperties } from './firebase-user';
import { LogEvent, logEvent } from './log-event';

// Jest lifts this above the imports, so the code under test gets the mocks as well. They return
// promises because the callers chain `catch` onto the result.
jest.mock('@/device/analytics', () => ({
  analytics: { logEvent: jest.fn(async () => undefined), setUserProperties: jest.fn(async () => undefined) },
}));

const service = jest.mocked(analytics);
/**
 * Midnight in Korea with a written offset, so that the results don't depend on the time zone of
 * the machine that runs the tests.
 */
const korea = (day: string) => `${day}T00:00:00+09:00`;
const at = (day: string) => String(new Date(korea(day)).getTime());

const conscript = {
  startDate: korea('2024-03-15'),
  endDate: korea('2025-09-14'),
  soldierType: 'Army',
  customedCls: null,
  clsPromotionDates0: null,
  clsPromotionDates1: null,
  clsPromotionDates2: null,
};
/**
 * What `conscript` must yield on the fixed day. His stored end is also the one that the calendar
 * computes, 18 months less a day after the start, which is why the cases with senseless dates can
 * expect these same values.
 */
const serving = {
  soldier_start_date: at('2024-03-15'),
  soldier_end_date: at('2025-09-14'),
  soldier_type: '육군',
  soldier_kind: '병사',
  soldier_cls: '일병',
  soldier_cls_hobong: '2',
  soldier_status: '복무중',
};
const sergeant = { ...conscript, soldierType: 'ShortSergeant', customedCls: 11 };

// Rank and status are worked out from the current time. On 10 July 2024 the conscript of 15 March
// is serving, whereas a start on 5 August still lies ahead.
beforeEach(() => jest.useFakeTimers({ now: new Date(korea('2024-07-10')) }));
afterEach(() => jest.useRealTimers());

// The third column may name just some of the properties. With the promotion moved to 1 July, nine
// days before the fixed day, the count in `soldier_cls_hobong` is 1 where the computed promotion
// gives 2. The sergeant with a wrong end keeps his chosen rank and gets an end four years less a
// day after the start.
test.each([
  ['a serving conscript', conscript, serving],
  [
    'one who has not enlisted yet',
    { ...conscript, startDate: korea('2024-08-05'), endDate: korea('2026-02-04') },
    { soldier_cls: '민간인', soldier_cls_hobong: null, soldier_status: '입대전' },
  ],
  [
    'a promotion date of his own',
    { ...conscript, clsPromotionDates0: korea('2024-07-01') },
    { soldier_cls: '일병', soldier_cls_hobong: '1' },
  ],
  ['an end before the start', { ...conscript, endDate: korea('2020-01-01') }, serving],
  ['promotions in the wrong order', { ...conscript, clsPromotionDates1: korea('2024-04-01') }, serving],
  [
    'a career soldier',
    sergeant,
    { soldier_type: '단기하사', soldier_kind: '부사관', soldier_cls: '중사', soldier_cls_hobong: null },
  ],
  [
    'a career soldier with a wrong end',
    { ...sergeant, endDate: korea('2020-01-01') },
    { soldier_cls: '중사', soldier_end_date: at('2028-03-14') },
  ],
  ['no soldier', null, Object.fromEntries(Object.keys(serving).map((name) => [name, null]))],
])('the user properties of %s', (_, soldierData, expected) => {
  setFirebaseUserProperties({
    userType: 7,
    communityGroupName: '육군',
    signupDate: korea('2024-01-01'),
    soldierData,
    calculatorType: '신규',
  });
  // Takes the last call because the mock is shared by all cases, and matches loosely so that a
  // case can leave out what it isn't about.
  expect(service.setUserProperties.mock.lastCall?.[0]).toMatchObject({
    user_type: '지인',
    community_group: '육군',
    signup_date: at('2024-01-01'),
    calculator_type: '신규',
    ...expected,
  });
});

test('signing out clears every property', () => {
  setFirebaseUserProperties(null);
  const sent = Object.values(service.setUserProperties.mock.lastCall?.[0] ?? {});
  // Four properties of the user and seven of the soldier; a property added to either group changes
  // this count.
  expect(sent).toEqual(Array(11).fill(null));
});

test('an event leaves out parameters without a value, and a failing service harms nobody', async () => {
  // Fails a single call. The awaited `logEvent` has to resolve all the same, or the test would
  // fail there.
  service.logEvent.mockRejectedValueOnce(new Error('offline'));
  await logEvent(LogEvent.pv.letterWrite, { inbound_from: undefined, is_reply: false });
  expect(service.logEvent).toHaveBeenCalledWith('pv_letterWrite', { is_reply: false });
});
