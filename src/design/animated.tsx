import { cssInterop } from 'nativewind';
import type { ComponentProps } from 'react';
import Reanimated from 'react-native-reanimated';

type AnimatedViewProps = ComponentProps<typeof Reanimated.View>;

// On the phone the kit makes one object of a view's classes and its style. Of an object with an animated style in it
// only that would be drawn: the classes need a place of their own.
function AnimatedView({
  classStyle,
  style,
  ...props
}: AnimatedViewProps & { classStyle?: AnimatedViewProps['style'] }) {
  return <Reanimated.View {...props} style={[classStyle, style]} />;
}

cssInterop(AnimatedView, { className: 'classStyle' });

export const Animated = {
  View: AnimatedView,
  createAnimatedComponent: Reanimated.createAnimatedComponent,
};
