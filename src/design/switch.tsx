import * as Primitive from '@rn-primitives/switch';
import { useEffect } from 'react';
import { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Animated } from './animated';
import { useControllableState } from './controllable-state';
import { colorOf } from './tokens/colors';

const TRAVEL = 20;
const OFF_COLOR = '#E9E9EA';
const ON_COLOR = colorOf('semantic-fill-primary');

type PrimitiveProps = React.ComponentProps<typeof Primitive.Root>;

interface SwitchProps extends Omit<PrimitiveProps, 'checked' | 'onCheckedChange' | 'disabled' | 'className'> {
  value?: boolean;
  defaultValue?: boolean;
  onToggle?: (value: boolean) => void;
  isDisabled?: boolean;
}

export function Switch({ value, defaultValue = false, onToggle, isDisabled = false, ...props }: SwitchProps) {
  const [isOn, setIsOn] = useControllableState({ value, defaultValue, onChange: onToggle });
  const x = useSharedValue(isOn ? TRAVEL : 0);

  useEffect(() => {
    x.set(withTiming(isOn ? TRAVEL : 0, { duration: 200 }));
  }, [isOn, x]);

  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(x.get(), [0, TRAVEL], [OFF_COLOR, ON_COLOR]),
  }));
  const thumb = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));

  return (
    <Animated.View
      style={[{ width: 51, height: 31, borderRadius: 9999, opacity: isDisabled ? 0.4 : 1 }, track]}
    >
      <Primitive.Root
        {...props}
        checked={isOn}
        onCheckedChange={setIsOn}
        disabled={isDisabled}
        className="h-[31px] w-[51px] shrink-0 flex-row p-0.5"
      >
        <Animated.View style={thumb}>
          <Primitive.Thumb
            className="size-[27px] rounded-full bg-semantic-background-normal"
            style={{ boxShadow: '0px 3px 1px rgba(0, 0, 0, 0.06)' }}
          />
        </Animated.View>
      </Primitive.Root>
    </Animated.View>
  );
}
