/*
 * Exercises alerts and toasts through a mounted host: how long they stay, how often `onHide` runs,
 * which host draws them and how far from the edge they sit. Fake timers drive every wait, so a
 * toast's life is measured exactly and no test really sleeps. The host's state lives at module
 * level, outside the components, which is why calls such as `AlertDialog.success` need no
 * reference to what was rendered.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, type KeyboardEventListener } from 'react-native';

import { AlertDialog } from './alert-dialog';
import { AlertDialogAndToast } from './alert-dialog-and-toast';
import { Toast, ToastButton, ToastButtonText } from './toast';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`. The arrow function reads the variable at each call, so a test can
 * change the route by assigning a new array.
 */
let mockSegments: string[] = [];
jest.mock('expo-router', () => ({ useSegments: () => mockSegments }));
jest.mock('../bottom-navigation-bar', () => ({ BOTTOM_NAVIGATION_BAR_HEIGHT: 50 }));

/**
 * Timers set state when they fire, so the clock moves inside `act` to have the drawing finished
 * before the next check.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  mockSegments = [];
});
afterEach(() => jest.useRealTimers());

test('an alert stays its time and reports once that it went away, whatever took it away', () => {
  render(<AlertDialogAndToast />);
  const onHide = jest.fn();
  const show = () => act(() => AlertDialog.success({ title: '저장했어요', onHide }));

  show();
  wait(1499);
  expect(screen.getByText('저장했어요')).toBeVisible();
  expect(onHide).not.toHaveBeenCalled();
  wait(1);
  expect(screen.queryByText('저장했어요')).toBeNull();
  // The alert's time has already run out, so this extra hide must leave the count at 1.
  act(() => AlertDialog.hide());
  expect(onHide).toHaveBeenCalledTimes(1);

  show();
  fireEvent.press(screen.getByRole('button', { name: '닫기' }));
  wait(5000);
  expect(onHide).toHaveBeenCalledTimes(2);

  show();
  // Showing a toast first hides the current one, so the replaced alert reports at once. The new
  // one has no `onHide`, and the first one's timer is cleared, so the count stays at 3 after the
  // wait.
  act(() => AlertDialog.error({ title: '다른 알림' }));
  expect(onHide).toHaveBeenCalledTimes(3);
  wait(5000);
  expect(onHide).toHaveBeenCalledTimes(3);
});

test('a toast comes one turn after the call: a hide before it spares it, an alert is replaced by it', () => {
  render(<AlertDialogAndToast />);
  act(() => {
    Toast.show({ title: '새 토스트' });
    AlertDialog.warning({ title: '알림' });
  });
  expect(screen.getByText('알림')).toBeVisible();
  // `Toast.show` defers its work with a timer of no delay; moving the clock by 0 is enough to run
  // it.
  wait(0);
  expect(screen.queryByText('알림')).toBeNull();
  expect(screen.getByText('새 토스트')).toBeVisible();

  act(() => {
    Toast.hide();
    Toast.show({ title: '다음 토스트' });
  });
  expect(screen.queryByText('새 토스트')).toBeNull();
  wait(0);
  expect(screen.getByText('다음 토스트')).toBeVisible();
});

test('the right element takes its own presses', () => {
  render(<AlertDialogAndToast />);
  const onPress = jest.fn();
  const undo = jest.fn();
  const right = (
    <ToastButton onPress={undo}>
      <ToastButtonText>되돌리기</ToastButtonText>
    </ToastButton>
  );
  // `Toast.show` writes its own `props` after spreading the options, so the `right: null` given
  // here must not remove the button.
  act(() => Toast.show({ description: '숨겼어요', right, onPress, props: { right: null } }));
  wait(0);
  fireEvent.press(screen.getByText('되돌리기'));
  expect([undo, onPress].map((press) => press.mock.calls.length)).toEqual([1, 0]);
  fireEvent.press(screen.getByText('숨겼어요'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a host inside a sheet takes over while it is mounted; its toast ends with it', () => {
  render(<AlertDialogAndToast />);
  const inSheet = render(<AlertDialogAndToast position="top" topOffset={70} />);
  const onHide = jest.fn();
  act(() => AlertDialog.error({ title: '시트 위 알림', onHide }));
  expect(inSheet.getByText('시트 위 알림')).toBeVisible();
  expect(inSheet.getByTestId('toast-host')).toHaveStyle({ top: 70 });
  // Unmounting takes the host off the list and hides the toast it was showing, which runs `onHide`
  // without any time passing.
  inSheet.unmount();
  expect(onHide).toHaveBeenCalledTimes(1);
});

test('a toast follows the edge it sits above, unless it has an offset of its own', () => {
  const { rerender } = render(<AlertDialogAndToast />);
  act(() => AlertDialog.success({ title: '저장했어요' }));
  expect(screen.getByTestId('toast-host')).toHaveStyle({ bottom: 8 });
  mockSegments = ['(tabs)'];
  rerender(<AlertDialogAndToast />);
  // The mocked bar's 50 is added to the gap of 8.
  expect(screen.getByTestId('toast-host')).toHaveStyle({ bottom: 58 });
  act(() => AlertDialog.success({ title: '저장했어요', bottomOffset: 100 }));
  expect(screen.getByTestId('toast-host')).toHaveStyle({ bottom: 100 });
});

test('a toast that no host can show still reports that it is gone', () => {
  const onHide = jest.fn();
  // Nothing is rendered here, so the list of hosts is empty and `onHide` runs within the call
  // itself.
  AlertDialog.error({ title: '아무도 못 보는 알림', onHide });
  expect(onHide).toHaveBeenCalledTimes(1);
});

// The host takes the larger of the two distances. With the keyboard open, 300 + 34 + 8 = 342
// replaces the tab bar's 50 + 34 + 8 = 92 and is not added to it.
test.each([
  { where: 'on a pushed screen', segments: ['soldier'], bottom: 34 + 8 },
  { where: 'above the tab bar', segments: ['(signed-in)', '(tabs)', 'home'], bottom: 50 + 34 + 8 },
  { where: 'above the keyboard', segments: ['(tabs)'], keyboard: 300, bottom: 300 + 34 + 8 },
])('$where it sits $bottom from the edge', ({ segments, keyboard, bottom }) => {
  mockSegments = segments;
  const insets = jest.requireMock<{ useSafeAreaInsets: jest.Mock }>('react-native-safe-area-context');
  jest.spyOn(insets, 'useSafeAreaInsets').mockReturnValue({ top: 24, bottom: 34, left: 0, right: 0 });
  const listeners: Record<string, KeyboardEventListener> = {};
  // Keeps the listeners so that the test can raise keyboard events itself. This must be in place
  // before the render, because the host subscribes when it mounts.
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners[event] = listener;
    return { remove: jest.fn() } as never;
  });

  render(<AlertDialogAndToast />);
  if (keyboard) act(() => listeners['keyboardDidShow']?.({ endCoordinates: { height: keyboard } } as never));
  expect(screen.getByTestId('toast-host')).toHaveStyle({ bottom });
  jest.restoreAllMocks();
});
