import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { IsLateContext, useTypedText } from './typed-text';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function open(first: string) {
  const onChange = jest.fn();
  const { result, rerender } = renderHook(({ value }: { value: string }) => useTypedText(value, onChange), {
    initialProps: { value: first },
    wrapper: ({ children }: { children: ReactNode }) => <IsLateContext value>{children}</IsLateContext>,
  });
  const shown = () => result.current.value;
  return {
    type: (text: string) => {
      act(() => result.current.onChangeText?.(text));
      return shown();
    },
    arrive: (value: string) => {
      rerender({ value });
      return shown();
    },
    wait: () => {
      act(() => jest.runAllTimers());
      return shown();
    },
  };
}

test('a text that comes back late never replaces a later one', () => {
  const { type, arrive, wait } = open('');
  expect(type('ㅎ')).toBe('ㅎ');
  expect(type('하')).toBe('하');
  expect(arrive('ㅎ')).toBe('하');
  expect(type('한')).toBe('한');
  expect(arrive('하')).toBe('한');
  expect(arrive('한')).toBe('한');
  expect(wait()).toBe('한');
});

test('the screen has the last word: it may change, empty or refuse a text', () => {
  const { type, arrive, wait } = open('1');
  type('12a');
  expect(arrive('12')).toBe('12');
  type('123');
  arrive('123');
  expect(arrive('')).toBe('');
  expect(type('x')).toBe('x');
  expect(wait()).toBe('');
});
