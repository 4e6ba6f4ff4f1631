import { Image, type ImageProps } from 'expo-image';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface FadeInImageProps extends ImageProps {
  className?: string | undefined;
  /** Milliseconds. */
  duration?: number;
}

/** The image library's own transition sometimes hides a picture again in a browser. */
export function FadeInImage({ duration = 400, ...props }: FadeInImageProps) {
  const opacity = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View style={style}>
      <Image {...props} onLoadEnd={() => opacity.set(withTiming(1, { duration }))} />
    </Animated.View>
  );
}
