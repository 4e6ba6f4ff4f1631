/*
 * Checks the press rules and the colours that the button families and the chip share, judged by
 * what is rendered. The helpers find the single control by its role, fire press events at it and
 * read colours from its flattened style. They query the screen anew at each call, so after a
 * rerender they see the current state and not an older node.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { Chip, ChipText } from '../chip';
import { ButtonLoading } from './button-parts';
import { OutlineButton, OutlineButtonText } from './outline-button';
import { SolidButton, SolidButtonGesture, SolidButtonText } from './solid-button';
import { TextButton, TextButtonText } from './text-button';

const button = () => screen.getByRole('button');
/**
 * flatten gives undefined when there is no style, hence the empty object: the colour then reads as
 * undefined instead of throwing.
 */
const fill = () => (StyleSheet.flatten(button().props['style'] as ViewStyle) ?? {}).backgroundColor;
const labelColor = () =>
  (StyleSheet.flatten(screen.getByText('확인').props['style'] as TextStyle) ?? {}).color;

const handlers = () => ({ onPress: jest.fn(), onPressIn: jest.fn(), onPressOut: jest.fn() });
const press = () => {
  fireEvent(button(), 'pressIn');
  fireEvent(button(), 'pressOut');
  fireEvent.press(button());
};

test.each([
  ['solid', SolidButton, SolidButtonText],
  ['gesture', SolidButtonGesture, SolidButtonText],
  ['outline', OutlineButton, OutlineButtonText],
  ['text', TextButton, TextButtonText],
  ['chip', Chip, ChipText],
])('%s: a press counts only while the control is free', (_, Control, Label) => {
  const calls = handlers();
  const { rerender } = render(
    <Control {...calls}>
      <Label>확인</Label>
    </Control>,
  );
  press();
  for (const call of Object.values(calls)) expect(call).toHaveBeenCalledTimes(1);

  rerender(
    <Control isDisabled {...calls}>
      <Label>확인</Label>
    </Control>,
  );
  expect(button()).toBeDisabled();
  press();
  // The mocks are not reset between the two rounds, so a count still at 1 proves that the disabled
  // round added nothing.
  for (const call of Object.values(calls)) expect(call).toHaveBeenCalledTimes(1);
});

test('a press that starts the loading leaves the name, but no pressed look behind', () => {
  const calls = handlers();
  const solid = (isLoading: boolean) => (
    <SolidButton isLoading={isLoading} {...calls}>
      <SolidButtonText>확인</SolidButtonText>
    </SolidButton>
  );
  const { rerender } = render(solid(false));
  const rest = fill();
  fireEvent(button(), 'pressIn');
  const pressed = fill();
  expect(pressed).not.toBe(rest);

  rerender(solid(true));
  expect(fill()).toBe(pressed);
  expect(screen.getByRole('button', { name: '확인' })).toBeBusy();
  expect(screen.getByText('확인')).not.toBeVisible();
  press();
  expect(calls.onPress).not.toHaveBeenCalled();

  // The release inside press() came during the loading, when usePress ignores it. The resting fill
  // can return only if the hold was dropped as the loading began.
  rerender(solid(false));
  expect(fill()).toBe(rest);
});

// A resting and a disabled secondary button share the fill #bfe9d7, so only the label, #3fb382
// against #f7f7f7, tells those rows apart. The last two rows fix the precedence of fills:
// className beats the variant's pressed fill, and pressedClassName beats className. Neither
// touches the label, which stays at the pressed #276f51.
test.each<[string, React.ComponentProps<typeof SolidButton>, fillColor: string, label: string]>([
  ['rest', {}, '#bfe9d7', '#3fb382'],
  ['pressed by the caller', { isPressed: true }, '#65c99f', '#276f51'],
  ['disabled wins over pressed', { isPressed: true, isDisabled: true }, '#bfe9d7', '#f7f7f7'],
  ["the caller's fill", { className: 'bg-semantic-static-black', isPressed: true }, '#000000', '#276f51'],
  [
    "the caller's pressed fill",
    {
      className: 'bg-semantic-static-black',
      pressedClassName: 'bg-theme-neutral-30',
      isPressed: true,
    },
    '#474747',
    '#276f51',
  ],
])('colours of a solid button: %s', (_, props, fillColor, label) => {
  render(
    <SolidButton variant="secondary" {...props}>
      <SolidButtonText>확인</SolidButtonText>
    </SolidButton>,
  );
  expect([fill(), labelColor()]).toEqual([fillColor, label]);
});

// Passing false differs from leaving isPressed out: usePress falls back to its own tracking only
// on null or undefined.
test('isPressed false keeps the look while a finger is down', () => {
  render(<SolidButton isPressed={false} />);
  const rest = fill();
  fireEvent(button(), 'pressIn');
  expect(fill()).toBe(rest);
});

test('a spinner belongs inside a button', () => {
  // React also reports an error thrown while rendering through console.error, which would clutter
  // the output of a passing test.
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<ButtonLoading />)).toThrow('Missing ButtonContextProvider');
});
