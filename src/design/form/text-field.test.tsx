import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useForm, type UseFormReturn } from 'react-hook-form';
import { StyleSheet, type TextInput } from 'react-native';

import { Form, FormField, FormItem, FormLabel, FormMessage } from './form';
import { TextField, TextFieldIconButton, TextFieldInput } from './text-field';

type Values = { nickname: string; unit: string };
let form: UseFormReturn<Values>;
let inputView: TextInput;

beforeEach(() => {
  const options = { mode: 'onChange', defaultValues: { nickname: 'bear', unit: '' } } as const;
  form = renderHook(() => useForm<Values>(options)).result.current;
});

function Fields({ onClear, ...field }: { onClear?: () => void; isError?: boolean; isDisabled?: boolean }) {
  return (
    <Form {...form}>
      {(['nickname', 'unit'] as const).map((name) => (
        <FormField
          key={name}
          control={form.control}
          name={name}
          rules={{ minLength: { value: 2, message: `${name} is short` } }}
          render={({ field: binding }) => (
            <FormItem>
              <FormLabel variant="optional">{name}</FormLabel>
              <TextField testID={`${name} box`} {...field}>
                <TextFieldInput
                  {...binding}
                  ref={(view) => {
                    binding.ref(view);
                    if (view && name === 'nickname') inputView = view;
                  }}
                />
                <TextFieldIconButton
                  aria-label={`clear ${name}`}
                  onPress={() => {
                    binding.onChange('');
                    onClear?.();
                  }}
                />
              </TextField>
              <FormMessage>{`${name} help`}</FormMessage>
            </FormItem>
          )}
        />
      ))}
    </Form>
  );
}

const styleOf = (element: ReturnType<typeof screen.getByText>) =>
  StyleSheet.flatten(element.props['style'] as object) as Record<string, unknown>;
const border = (name: string) => styleOf(screen.getByTestId(`${name} box`))['borderColor'];
const input = () => screen.getByLabelText('nickname');
// The check of a value ends a turn later.
const type = (text: string) => act(async () => fireEvent.changeText(input(), text));

const STRONG = '#dcdcdc';
const PRIMARY = '#3fb382';
const DANGER = '#ff4242';

test('the frame shows focus and, above it, the error of its own field', async () => {
  render(<Fields />);
  expect(border('nickname')).toBe(STRONG);
  fireEvent(input(), 'focus');
  expect(border('nickname')).toBe(PRIMARY);

  await type('b');
  expect(border('nickname')).toBe(DANGER);
  expect(border('unit')).toBe(STRONG);
  expect(styleOf(screen.getByText('nickname is short'))['color']).toBe('#e52222');
  expect(screen.queryByText('nickname help')).toBeNull();
  expect(screen.getByText('unit help')).toBeVisible();

  await type('bears');
  expect(form.getValues('nickname')).toBe('bears');
  expect(styleOf(screen.getByText('nickname help'))['color']).toBe('#171717');
  fireEvent(input(), 'blur');
  expect(border('nickname')).toBe(STRONG);
});

test('the caller decides about the error look when it says so', () => {
  const { rerender } = render(<Fields isError />);
  expect(border('nickname')).toBe(DANGER);
  rerender(<Fields isError={false} />);
  act(() => form.setError('nickname', { message: 'taken' }));
  expect(border('nickname')).toBe(STRONG);
  expect(screen.getByText('taken')).toBeVisible();
});

test('a disabled field cannot be edited and hides its error', async () => {
  render(<Fields isDisabled isError />);
  expect(border('nickname')).toBe(STRONG);
  expect(styleOf(screen.getByTestId('nickname box'))['backgroundColor']).toBe('#f7f7f7');
  expect(styleOf(input())['color']).toBe('#c4c4c4');
  await type('other');
  expect(form.getValues('nickname')).toBe('bear');
});

test('a clear button focuses the input first, then empties it', async () => {
  const order: string[] = [];
  render(<Fields onClear={() => order.push('pressed')} />);
  jest.spyOn(inputView, 'focus').mockImplementation(() => void order.push('focused'));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'clear nickname' })));
  expect(order).toEqual(['focused', 'pressed']);
  expect(form.getValues('nickname')).toBe('');
});

afterEach(() => jest.restoreAllMocks());

test('a field outside a form field is refused', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const Lost = () => (
    <Form {...useForm()}>
      <TextField />
    </Form>
  );
  expect(() => render(<Lost />)).toThrow('useFormField should be used within <FormField>');
});
