import { fireEvent, render, screen } from '@testing-library/react-native';

import { Switch } from './switch';

test.each([
  ['left to itself it turns', {}, true],
  ['a controlled one waits for its caller', { value: false }, false],
])('%s', (_, props, isOn) => {
  const onToggle = jest.fn();
  render(<Switch onToggle={onToggle} {...props} />);
  fireEvent.press(screen.getByRole('switch'));
  expect(onToggle.mock.calls).toEqual([[true]]);
  expect(screen.getByRole('switch', { checked: isOn })).toBeTruthy();
});

test('a disabled switch stays as it is', () => {
  const onToggle = jest.fn();
  render(<Switch defaultValue isDisabled onToggle={onToggle} />);
  fireEvent.press(screen.getByRole('switch'));
  expect(onToggle).not.toHaveBeenCalled();
  expect(screen.getByRole('switch', { checked: true })).toBeDisabled();
});
