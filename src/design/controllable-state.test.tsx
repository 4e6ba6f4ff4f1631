/*
 * Checks that a setter taken from the first render stays usable after the handler has changed.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useControllableState } from './controllable-state';

test('a setter kept from an earlier drawing reaches the handler and the value of now', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const { result, rerender } = renderHook(
    ({ onChange }: { onChange: jest.Mock }) => useControllableState({ defaultValue: 0, onChange }),
    { initialProps: { onChange: first } },
  );
  const [, kept] = result.current;
  const increase = () => kept((count) => count + 1);
  rerender({ onChange: second });
  act(() => {
    increase();
    // The second call must see 1 before any new render, or both calls would report 1. The setter
    // writes the new value into its ref at once, so the handler hears 1 and then 2.
    increase();
  });
  expect(result.current[0]).toBe(2);
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([[1], [2]]);
});
