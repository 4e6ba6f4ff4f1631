/*
 * Types days into the browser's date field and presses confirm, to check which ones reach the
 * handler and with what time of day.
 */
import { PortalHost } from '@rn-primitives/portal';
import { fireEvent, render, screen } from '@testing-library/react-native';

import { DateTimePickerModal } from './date-time-picker-modal.web';

const afternoon = new Date(2025, 2, 7, 13, 30);

test('the browser keeps the time of day and refuses days out of range', () => {
  const onConfirm = jest.fn();
  render(
    <>
      <DateTimePickerModal isVisible date={afternoon} onConfirm={onConfirm} onCancel={jest.fn()} />
      <PortalHost />
    </>,
  );
  const pick = (value: string) => {
    fireEvent(screen.getByLabelText('날짜'), 'change', { target: { value } });
    fireEvent.press(screen.getByRole('button', { name: '확인' }));
  };
  // An emptied field, the day before the first allowed one and the day after the last one. The
  // dialog stays open throughout, as `isVisible` never changes.
  for (const refused of ['', '1949-12-31', '2101-01-01']) pick(refused);
  expect(onConfirm).not.toHaveBeenCalled();
  // The last allowed day passes although 13:30 on it is later than `MAXIMUM_DATE`, which is
  // midnight.
  pick('2100-12-31');
  expect(onConfirm).toHaveBeenCalledWith(new Date(2100, 11, 31, 13, 30));
});
