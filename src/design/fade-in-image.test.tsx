/*
 * Follows the opacity of the wrapper around the image through loading and a change of source.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';

import { FadeInImage } from './fade-in-image';

test('an image shows once it has loaded, and stays for the next source', () => {
  jest.useFakeTimers();
  const { rerender } = render(<FadeInImage testID="image" source="first" />);
  // Read anew at each call, since the animated style changes without a new render.
  const opacity = () => getAnimatedStyle(screen.root as never)['opacity'];
  expect(opacity()).toBe(0);
  fireEvent(screen.getByTestId('image', { includeHiddenElements: true }), 'loadEnd');
  // A little longer than the default duration of 400, so the fade has ended.
  act(() => jest.advanceTimersByTime(450));
  expect(opacity()).toBe(1);
  rerender(<FadeInImage testID="image" source="second" />);
  expect(opacity()).toBe(1);
});
