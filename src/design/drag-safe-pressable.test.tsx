/*
 * Presses at a distance from where the finger went down, to check the default tolerance of 2 on
 * both sides of its limit.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { DragSafePressable } from './drag-safe-pressable';

// Each axis is measured by itself and exactly 2 still counts as still: 2 across and -2 down press,
// although the straight distance is about 2.8.
test.each([
  { dx: 0, dy: 0, presses: 1 },
  { dx: 2, dy: -2, presses: 1 },
  { dx: -3, dy: 0, presses: 0 },
  { dx: 0, dy: 3, presses: 0 },
])('a finger that moved by $dx/$dy presses $presses times', ({ dx, dy, presses }) => {
  const onPress = jest.fn();
  render(
    <DragSafePressable onPress={onPress}>
      <Text>카드</Text>
    </DragSafePressable>,
  );
  const at = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY } });
  // The start has to be recorded first, since the press is compared with it.
  fireEvent(screen.getByText('카드'), 'pressIn', at(100, 200));
  fireEvent.press(screen.getByText('카드'), at(100 + dx, 200 + dy));
  expect(onPress).toHaveBeenCalledTimes(presses);
});
