/*
 * Checks in tables when a version asks for an update, which texts count as a maintenance notice,
 * and how a maintenance's length is put into words.
 */
import { checkShouldUpdate } from './check-should-update';
import { maintenanceLength, parseMaintenance } from './maintenance';

// Parts compare as numbers, so 4.10.0 is above 4.9.0, and a release ranks above its own release
// candidate.
test.each([
  ['4.9.0', '4.8.2', true],
  ['4.10.0', '4.9.0', true],
  ['4.8.2', '4.8.2', false],
  ['4.8.2', '4.8.2-rc.1', true],
  ['4.8.1', '4.8.2', false],
  ['', '4.8.2', false],
  [null, '4.8.2', false],
  ['latest', '4.8.2', false],
  ['4.9.0', '', false],
])('version %j asks an app of version %j to update: %s', (target, current, shouldUpdate) =>
  expect(checkShouldUpdate(target, current).shouldUpdate).toBe(shouldUpdate),
);

/**
 * The start is 02:00 on 2 March at +09:00, so an end at 06:30 there is 4 hours 30 minutes later.
 */
const notice = {
  maintenance: true as const,
  startDate: '2026-03-01T17:00:00Z',
  endDate: '2026-03-02T06:30:00+09:00',
};

test.each([
  [JSON.stringify({ ...notice, more: 1 }), true],
  [JSON.stringify({ ...notice, maintenance: false }), false],
  [JSON.stringify({ ...notice, endDate: '2026-03-02 06:30' }), false],
  ['{', false],
  [null, false],
])('%s announces a maintenance: %s', (value, success) =>
  expect(parseMaintenance(value).success).toBe(success),
);

// The last end is 26 hours after the start, hence one day and two hours.
test.each([
  ['2026-03-02T06:30:00+09:00', 'ko', '4시간 30분'],
  ['2026-03-02T06:30:00+09:00', 'ja', '4 hours 30 minutes'],
  ['2026-03-02T19:00:00Z', 'ko', '1일 2시간'],
])('a maintenance until %s takes in %s %s', (endDate, language, words) =>
  expect(maintenanceLength({ ...notice, endDate }, language)).toBe(words),
);
