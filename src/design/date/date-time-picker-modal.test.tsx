/*
 * Drives the phone's version by its `isVisible` prop and checks the calls to the platform's
 * picker, whose `open` and `dismiss` have to be mock functions here.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { render } from '@testing-library/react-native';
import { KeyboardController } from 'react-native-keyboard-controller';

import { DateTimePickerModal } from './date-time-picker-modal';

const afternoon = new Date(2025, 2, 7, 13, 30);

test('the phone opens its own picker once, without the keyboard, and closes it', () => {
  const open = jest.mocked(DateTimePickerAndroid.open);
  const dismiss = jest.mocked(DateTimePickerAndroid.dismiss);
  const onConfirm = jest.fn();
  const picker = (isVisible: boolean) => (
    <DateTimePickerModal isVisible={isVisible} date={afternoon} onConfirm={onConfirm} onCancel={jest.fn()} />
  );
  const { rerender } = render(picker(false));
  expect(open).not.toHaveBeenCalled();
  rerender(picker(true));
  // The same `isVisible` again must not run the effect a second time, though `onCancel` is a new
  // function at each render.
  rerender(picker(true));
  expect(open).toHaveBeenCalledTimes(1);
  expect(KeyboardController.dismiss).toHaveBeenCalled();
  expect(open.mock.lastCall?.[0]).toMatchObject({
    value: afternoon,
    minimumDate: new Date(1950, 0, 1),
    maximumDate: new Date(2100, 11, 31),
  });
  // Plays the user's choice by calling the handler that was given to the picker; the event is
  // dropped and only the date reaches `onConfirm`.
  open.mock.lastCall?.[0].onValueChange?.({ nativeEvent: { timestamp: 0, utcOffset: 0 } }, new Date(0));
  expect(onConfirm).toHaveBeenCalledWith(new Date(0));
  // Hiding runs the effect's cleanup, which takes the picker away.
  rerender(picker(false));
  expect(dismiss).toHaveBeenCalled();
});
