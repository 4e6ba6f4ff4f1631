/*
 * Keeps an image transparent until its loading has ended and then fades it in. The opacity sits on
 * a wrapper, while the caller's props, `style` among them, go to the image inside.
 */
import type { ImageProps } from 'expo-image';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Animated } from './animated';
import { Image } from './image';

interface FadeInImageProps extends ImageProps {
  className?: string | undefined;
  /** Milliseconds. */
  duration?: number;
}

/** The image library's own transition sometimes hides a picture again in a browser. */
export function FadeInImage({ duration = 400, onLoadEnd, ...props }: FadeInImageProps) {
  // Lives as long as the component, not the source: it never goes back to 0, so a later source
  // appears without a new fade.
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View style={style}>
      <Image
        {...props}
        onLoadEnd={() => {
          // The end of loading includes a failed one, so an error also makes the wrapper opaque.
          opacity.set(withTiming(1, { duration }));
          onLoadEnd?.();
        }}
      />
    </Animated.View>
  );
}
