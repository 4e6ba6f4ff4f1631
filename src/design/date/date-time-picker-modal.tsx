/*
 * Turns the `isVisible` prop into calls that open and dismiss Android's own date picker, and draws
 * nothing itself. The owner has to set `isVisible` back to false after a confirm or a cancel,
 * since only a change of it opens the picker again.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent } from 'react';
import { KeyboardController } from 'react-native-keyboard-controller';

import { type DateTimePickerModalProps, MAXIMUM_DATE, MINIMUM_DATE } from './bounds';

export function DateTimePickerModal({ isVisible, date, onConfirm, onCancel }: DateTimePickerModalProps) {
  // An effect event reads the props of the moment without being a dependency, so a new `date` or
  // handler doesn't reopen the picker.
  const open = useEffectEvent(() => {
    void KeyboardController.dismiss();
    DateTimePickerAndroid.open({
      mode: 'date',
      value: date ?? new Date(),
      minimumDate: MINIMUM_DATE,
      maximumDate: MAXIMUM_DATE,
      onValueChange: (_, picked) => onConfirm(picked),
      onDismiss: onCancel,
    });
  });
  useEffect(() => {
    if (!isVisible) return;
    open();
    // Runs on hiding and on unmounting alike, so the picker doesn't outlive its screen.
    return () => void DateTimePickerAndroid.dismiss('date');
  }, [isVisible]);
  return null;
}
