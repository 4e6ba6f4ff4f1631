/*
 * Draws the dashboard with an empty answer shortly before midnight, lets the clock pass it, and
 * checks by the month and the today button whether the chosen day has moved along.
 */
import { act, screen } from '@testing-library/react-native';

import { draw } from '@/frame/testing/draw';

import { VacationDashboardDataFetcher } from './vacation-dashboard';

jest.mock('@/device/analytics', () => ({}));
jest.mock('@/frame/routing/use-open-screen', () => ({ useOpenScreen: () => jest.fn() }));

afterEach(() => jest.useRealTimers());

test.each([
  ['a day of the same week leaves nothing to return to', '2026-03-31', '4월', true],
  ['a new week turns no page, but is a press away', '2026-04-04', '4월', false],
])('over midnight %s', async (_, day, month, isDisabled) => {
  // A time without a zone is read as local, so midnight falls 30 seconds later wherever the test
  // runs.
  jest.useFakeTimers({ now: new Date(`${day}T23:59:30`) });
  await draw(<VacationDashboardDataFetcher />, {
    user: { id: 1, representativeSoldier: null },
    getUserScheduleList: [],
  });
  const button = () => screen.getByRole('button', { name: '오늘' });
  // The chosen day is still today.
  expect(button()).toBeDisabled();
  act(() => jest.advanceTimersByTime(30_000));
  expect(screen.getByText(month)).toBeOnTheScreen();
  if (isDisabled) expect(button()).toBeDisabled();
  else expect(button()).toBeEnabled();
});
