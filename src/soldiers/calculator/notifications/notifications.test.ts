/*
 * Tests the congratulation notifications in two halves. The first checks the plan as plain data:
 * which messages are due, at what moment, and how many are kept. The second runs the scheduling
 * against a mocked device whose notifications live in a Map, and checks what is left there after
 * overlapping runs and after signing out. Dates are written in Korean time and compared as
 * instants, so the results do not depend on the zone of the machine.
 */
import { renderHook, waitFor } from '@testing-library/react-native';

import * as device from '@/device/notifications';
import { maskFragments } from '@/frame/data/graphql';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';

import { getPercentageCongratsSchedules, planCongrats, scheduleCongratsFragment } from './plan-congrats';
import { scheduleCongrats, useScheduleCongrats } from './use-schedule-congrats';

// Jest lifts this call above the imports, so the scheduling code receives the mocks as well.
jest.mock('@/device/notifications', () => ({
  getScheduledNotifications: jest.fn(),
  cancelScheduledNotification: jest.fn(),
  scheduleNotification: jest.fn(),
}));

const at = (koreaTime: string) => new Date(`${koreaTime}+09:00`);
/**
 * Gives a Korean midnight as a UTC string: 2030-09-03 becomes 2030-09-02T15:00:00.000Z.
 */
const stored = (koreaDay: string) => at(`${koreaDay}T00:00`).toISOString();
const soldierOf = (fields: { id?: number; endDate?: string | null; isOn?: boolean } = {}) => {
  // Defaults replace undefined but not null, which lets a test pass endDate: null to mean a
  // soldier without an end.
  const { id = 1, endDate = stored('2030-09-03'), isOn = true } = fields;
  return maskFragments([scheduleCongratsFragment], {
    id,
    name: '김민준',
    startDate: stored('2029-03-04'),
    endDate,
    clsPromotionDates0: stored('2029-06-01'),
    clsPromotionDates1: null,
    clsPromotionDates2: null,
    userSoldier: { id: 100 + id, isCongratsNotificationOn: isOn },
  });
};

describe('the plan', () => {
  const typesFrom = (now: string, soldiers = [soldierOf()]) =>
    planCongrats(soldiers, at(now)).map(({ type, trigger }) => `${type} ${trigger.toISOString()}`);

  test('holds what is still ahead, each at its hour in Korea', () => {
    // 17:59 in Korea is 08:59 UTC, one minute before D-10 is due, so it is still in the plan. The
    // last entry falls at 09:00 in Korea, the others at 18:00.
    expect(typesFrom('2030-08-24T17:59')).toEqual([
      'D-10 2030-08-24T09:00:00.000Z',
      'D-7 2030-08-27T09:00:00.000Z',
      '전역 2030-09-03T00:00:00.000Z',
    ]);
    // Now equals the trigger of D-7 exactly, and it is left out: a notification has to lie
    // strictly ahead.
    expect(typesFrom('2030-08-27T18:00')).toEqual(['전역 2030-09-03T00:00:00.000Z']);
  });

  test('leaves out dates that are not there and soldiers that are switched off', () => {
    const soldiers = [soldierOf({ endDate: null }), soldierOf({ isOn: false })];
    // With the clock in 1960 nothing is missing for being past. The promotion alone remains, since
    // the D-days and percentages need an end date.
    expect(typesFrom('1960-01-01T00:00', soldiers)).toEqual(['일병 2029-06-01T09:00:00.000Z']);
  });

  test('keeps the earliest 64, at the same moment those of the earlier soldier', () => {
    // All four soldiers have the same dates, so their first messages fall at one moment and the
    // order of ids shows how ties are settled.
    const plan = planCongrats(
      [1, 2, 3, 4].map((id) => soldierOf({ id })),
      at('2029-03-04T00:00'),
    );
    expect(plan).toHaveLength(64);
    expect(plan.slice(0, 4).map(({ soldierId }) => soldierId)).toEqual([1, 2, 3, 4]);
  });

  test.each([
    ['2030-01-01T17:00', '2030-01-01T18:00'],
    ['2030-01-01T18:00', '2030-01-01T18:00'],
    ['2030-01-01T19:00', '2030-01-02T18:00'],
    ['2030-01-01T03:00', '2030-01-01T18:00'],
  ])('half of the service, over at %s, is told at %s', (half, evening) => {
    const day = 86_400_000;
    // One day to either side puts the middle of the service exactly at half. For 17:00 on 1
    // January it runs from 17:00 on 31 December to 17:00 on 2 January. An hour up to and including
    // 18:00 is told that evening, 19:00 the next.
    const [startDate, endDate] = [-day, day].map((by) => new Date(at(half).getTime() + by).toISOString());
    const plan = getPercentageCongratsSchedules({ startDate: startDate!, endDate: endDate!, soldierId: 1 });
    expect(plan.find(({ type }) => type === '50%')?.trigger).toEqual(at(evening));
  });
});

describe('the phone', () => {
  let held: Map<string, device.LocalNotification>;
  const heldIds = () => [...held.values()].map(({ data }) => data['soldierId']);
  const other = { title: '편지', body: undefined, data: {} };

  beforeEach(() => {
    held = new Map([['letter', other]]);
    // Each device call waits for a timer, which gives overlapping runs the chance to interleave as
    // they could on a phone.
    const turn = () => new Promise((resolve) => setTimeout(resolve));
    jest.mocked(device.getScheduledNotifications).mockImplementation(async () => {
      await turn();
      return [...held].map(([id, { data }]) => ({ id, data }));
    });
    jest.mocked(device.cancelScheduledNotification).mockImplementation(async (id) => {
      await turn();
      held.delete(id);
    });
    jest.mocked(device.scheduleNotification).mockImplementation(async (notification) => {
      await turn();
      const id = String(Math.random());
      held.set(id, notification);
      return id;
    });
  });

  test('holds the newest plan alone, however fast the list changes, beside what others scheduled', async () => {
    // The first two runs are not awaited, so the third starts while they are under way; the fourth
    // then has a finished plan to replace.
    void scheduleCongrats([soldierOf({ id: 1 })]);
    void scheduleCongrats([soldierOf({ id: 2 })]);
    await scheduleCongrats([soldierOf({ id: 3 })]);
    await scheduleCongrats([soldierOf({ id: 4 })]);
    // Undefined stands for the letter, which carries no soldierId and must survive. A Set hides
    // duplicates, so the count on the next line is needed to show that nothing was scheduled
    // twice.
    expect(new Set(heldIds())).toEqual(new Set([undefined, 4]));
    expect(heldIds()).toHaveLength(1 + planCongrats([soldierOf()], new Date()).length);
  });

  test('is left without a plan by a run that signing out overtakes', async () => {
    useAuthTokenStore.setState({ accessToken: 'a' });
    const soldiers = [soldierOf()];
    const { unmount } = renderHook(() => useScheduleCongrats(soldiers));
    // The letter is already there, so a size above 1 means that the run has begun to store its
    // plan. Signing out at that point can catch it halfway, and the last wait allows the cleanup
    // to finish.
    await waitFor(() => expect(held.size).toBeGreaterThan(1));
    useAuthTokenStore.setState({ accessToken: null });
    unmount();
    await waitFor(() => expect([...held.values()]).toEqual([other]));
  });
});
