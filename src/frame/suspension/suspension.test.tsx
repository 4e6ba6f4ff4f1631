import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { PortalHost } from '@rn-primitives/portal';

import { useCurrentUser } from '../session/current-user';
import { resetAllStores } from '../storage/create';

import { useCheckIfUserSuspended } from './use-check-if-user-suspended';
import { suspensionEndText, UserSuspensionDialog } from './user-suspension-dialog';
import { UserSuspensionDialogStoreProvider } from './user-suspension-dialog-store';

jest.mock('../session/current-user', () => ({ useCurrentUser: jest.fn() }));
jest.mock('../data/use-custom-query', () => ({
  useCustomQuery: () => ({ data: { user: { id: 7, adminSuspensionLog: { reasonType: 'SPAM' } } } }),
}));

const HOUR = 3_600_000;
const suspendFor = (ms: number) => {
  const suspensionEndDate = new Date(Date.now() + ms).toISOString();
  jest.mocked(useCurrentUser, { shallow: true }).mockReturnValue({ suspensionEndDate } as never);
};

beforeEach(() => {
  jest.useFakeTimers();
  resetAllStores();
});
afterEach(() => jest.useRealTimers());

test.each([
  [-60_000, [false, false]],
  [HOUR, [true, false]],
  [60 * 24 * HOUR, [true, true]],
])('a suspension that ends in %i ms', (ms, expected) => {
  suspendFor(ms);
  const { result } = renderHook(useCheckIfUserSuspended);
  const before = result.current;
  act(() => jest.advanceTimersByTime(30 * 24 * HOUR));
  expect([before, result.current]).toEqual(expected);
});

test.each([
  [null, ''],
  ['2999-12-31T23:00:00Z', '(무기한)'],
  ['2026-03-01T09:00:00Z', '(2026년 03월 01일 해제 예정)', 'Asia/Seoul'],
  [
    '2026-03-01T16:00:00Z',
    `(${new Date('2026-03-01T16:00:00Z').toLocaleString()} 해제 예정)`,
    'America/Los_Angeles',
  ],
])('a suspension until %s reads %s', (end, text, timeZone = 'Asia/Seoul') => {
  const options = Intl.DateTimeFormat().resolvedOptions();
  jest.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions').mockReturnValue({ ...options, timeZone });
  expect(suspensionEndText(end, (key) => key)).toBe(text);
});

test('the notice opens by itself until it was confirmed once', () => {
  suspendFor(HOUR);
  const visit = () =>
    render(
      <>
        <UserSuspensionDialogStoreProvider>
          <UserSuspensionDialog />
        </UserSuspensionDialogStoreProvider>
        <PortalHost />
      </>,
    );
  visit();
  expect(screen.getByText('정지 사유: 도배하는 행위')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('네, 확인했어요'));
  expect(screen.queryByText(/정지 사유/)).toBeNull();
  screen.unmount();
  visit();
  expect(screen.queryByText(/정지 사유/)).toBeNull();
});
