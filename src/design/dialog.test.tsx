/*
 * Draws dialogs with a portal host beside them, without which the content would have no place to
 * appear. The cases cover a dialog whose owner keeps the state, one held open with no handler, and
 * one that keeps its own state.
 */
import { PortalHost } from '@rn-primitives/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BackHandler, DeviceEventEmitter, Text } from 'react-native';

import { Dialog, DialogContent, DialogHeader, DialogHeaderCloseButton, DialogTrigger } from './dialog';

/**
 * React Native's `BackHandler` listens to this event on Android, so sending it stands for a real
 * press of the back button.
 */
const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

function Question({ onPress }: { onPress?: () => void }) {
  return (
    <DialogContent>
      <DialogHeader>
        <DialogHeaderCloseButton onPress={onPress} />
      </DialogHeader>
      <Text>삭제할까요?</Text>
    </DialogContent>
  );
}

/**
 * Keeps the state outside the dialog, so that closing works only if `onOpenChange` is really
 * called.
 */
function Owner() {
  const [open, setOpen] = useState(true);
  return (
    <Dialog open={open} onOpenChange={setOpen}>
      <Question />
    </Dialog>
  );
}

test.each([
  ['back button', pressBack],
  ['close button', () => fireEvent.press(screen.getByRole('button', { name: '닫기' }))],
])('the %s closes a dialog through its owner', (_name, close) => {
  render(
    <>
      <Owner />
      <PortalHost />
    </>,
  );
  expect(screen.getByText('삭제할까요?')).toBeVisible();
  close();
  expect(screen.queryByText('삭제할까요?')).toBeNull();
});

test('without a handler the dialog stays, and the caller still hears of the press', () => {
  const onPress = jest.fn();
  // `BackHandler` leaves the app when no listener claims the press, so a call here would show that
  // the dialog had let it through.
  const exit = jest.spyOn(BackHandler, 'exitApp');
  render(
    <>
      <Dialog open>
        <Question onPress={onPress} />
      </Dialog>
      <PortalHost />
    </>,
  );
  pressBack();
  fireEvent.press(screen.getByRole('button', { name: '닫기' }));
  // The close button tells its caller of the press even though the dialog can't close.
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('삭제할까요?')).toBeVisible();
  // The press of the back button must not reach the screen behind either.
  expect(exit).not.toHaveBeenCalled();
});

test('a dialog of its own keeping is opened by its trigger', () => {
  render(
    <>
      <Dialog>
        <DialogTrigger>
          <Text>열기</Text>
        </DialogTrigger>
        <Question />
      </Dialog>
      <PortalHost />
    </>,
  );
  // Without `open` the dialog starts closed, and its content isn't in the tree at all.
  expect(screen.queryByText('삭제할까요?')).toBeNull();
  fireEvent.press(screen.getByText('열기'));
  expect(screen.getByText('삭제할까요?')).toBeVisible();
});
