import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type RefreshControlProps, View } from 'react-native';
import { FadeOut, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Animated } from '../animated';
import { Spinner } from '../spinner';

import { watchVerticalDrag } from './vertical-drag';

const SIZE = 40;
/** Where the spinner rests while refreshing, and how far it must have come to start it. */
const REST = SIZE + 16;
const FARTHEST = REST + 32;
/** The spinner lags behind the finger. */
const RESISTANCE = 0.5;

/** A browser has no pulling to refresh. A list that is given this view stands inside it. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) {
  const ref = useRef<View>(null);
  const [isPulled, setIsPulled] = useState(false);
  const pull = useSharedValue(0);
  useEffect(() => {
    if (refreshing) pull.set(withTiming(REST));
  }, [refreshing, pull]);

  const accepts = useEffectEvent((distance: number) => {
    const list = (ref.current as unknown as HTMLElement).firstElementChild;
    return enabled && !refreshing && distance > 0 && list !== null && list.scrollTop <= 0;
  });
  const move = useEffectEvent((distance: number) => {
    setIsPulled(true);
    pull.set(Math.min(Math.max(distance, 0) * RESISTANCE, FARTHEST));
  });
  const end = useEffectEvent(() => {
    setIsPulled(false);
    if (pull.get() >= REST) onRefresh?.();
  });
  useEffect(
    () =>
      watchVerticalDrag(ref.current as unknown as HTMLElement, {
        accepts: (distance) => accepts(distance),
        onMove: (distance) => move(distance),
        onEnd: () => end(),
      }),
    [],
  );

  const spinnerStyle = useAnimatedStyle(() => ({
    opacity: Math.min(pull.get() / SIZE, 1),
    transform: [{ translateY: pull.get() - SIZE }],
  }));
  return (
    <View ref={ref} style={[style, { overflow: 'hidden' }]}>
      {children}
      {(isPulled || refreshing) && (
        <Animated.View
          exiting={FadeOut}
          className="pointer-events-none absolute size-10 items-center justify-center self-center rounded-full bg-semantic-static-white"
          style={[
            { top: progressViewOffset, boxShadow: '0px 2px 6px 0px rgba(0, 0, 0, 0.16)' },
            spinnerStyle,
          ]}
        >
          <Spinner />
        </Animated.View>
      )}
    </View>
  );
}
