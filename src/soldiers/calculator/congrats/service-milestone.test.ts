/*
 * Pins the clock to moments around a service from 4 March 2025 to 3 September 2026 and checks
 * which label the milestone message carries, with undefined standing for no message. The rows
 * cover both edges of the discharge day, promotion days, counts of days, and a soldier type that
 * gets no promotion greeting.
 */
import { createSoldierInstance } from '@/soldiers/records/soldier-instance';

import { getServiceMilestoneMessage } from './service-milestone';

/**
 * The explicit offset fixes the instant, whatever timezone the machine running the tests is in.
 */
const at = (koreaTime: string) => new Date(`${koreaTime}+09:00`);
const conscript = {
  startDate: at('2025-03-04T00:00').toISOString(),
  endDate: at('2026-09-03T00:00').toISOString(),
  soldierType: 'Army',
  customedCls: null,
  clsPromotionDates0: null,
  clsPromotionDates1: null,
  clsPromotionDates2: null,
};
const officer = { ...conscript, soldierType: 'ROTC' };
/** A hundred days before the end. */
const promotedLate = { ...conscript, clsPromotionDates2: at('2026-05-26T00:00').toISOString() };

afterEach(() => jest.useRealTimers());

test.each([
  ['before the discharge day', conscript, '2026-09-02T23:59', undefined],
  ['from its first minute', conscript, '2026-09-03T00:00', '전역'],
  ['to its last', conscript, '2026-09-03T23:59', '전역'],
  ['and not after it', conscript, '2026-09-04T00:00', undefined],
  ['on the day of a promotion', conscript, '2025-12-01T08:00', '상병'],
  ['with a promotion before a count of days', promotedLate, '2026-05-26T08:00', '병장'],
  ['with a count of days', conscript, '2026-05-26T08:00', 'D-100'],
  ['of an officer, whom the calendar promotes not', officer, '2025-12-01T08:00', undefined],
  ['of an officer, with a count of days', officer, '2026-08-04T08:00', 'D-30'],
])('the app congratulates %s', (_, stored, now, label) => {
  // The clock has to be faked before the call below, which reads the current time itself.
  jest.useFakeTimers({ now: at(now) });
  expect(getServiceMilestoneMessage(createSoldierInstance(stored), '김민준')?.label).toBe(label);
});
