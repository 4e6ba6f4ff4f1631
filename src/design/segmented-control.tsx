import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, Pressable, View, type ViewProps } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { cn } from './cn';
import { Text } from './text/text';

export interface SegmentedControlChangeEvent {
  nativeEvent: { value: string; selectedSegmentIndex: number };
}

interface SegmentedControlProps extends ViewProps {
  values: readonly string[];
  /** -1 selects none. */
  selectedIndex?: number;
  onChange?: (event: SegmentedControlChangeEvent) => void;
  enabled?: boolean;
  className?: string;
  tintClassName?: string;
  fontClassName?: string;
  activeFontClassName?: string;
}

export function SegmentedControl({
  values,
  selectedIndex = -1,
  onChange,
  enabled = true,
  className,
  tintClassName,
  fontClassName,
  activeFontClassName,
  ...props
}: SegmentedControlProps) {
  return (
    <View
      role="radiogroup"
      className={cn('h-8 flex-row rounded-[9px] bg-[#eeeef0] p-0.5', !enabled && 'opacity-40', className)}
      {...props}
    >
      <Slider
        count={values.length}
        index={selectedIndex}
        className={cn('flex-1 rounded-[7px] bg-semantic-fill-primary', tintClassName)}
      />
      {values.map((value, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Pressable
            key={index}
            role="radio"
            aria-checked={isSelected}
            aria-disabled={!enabled}
            disabled={!enabled}
            onPress={() => {
              if (!isSelected) onChange?.({ nativeEvent: { value, selectedSegmentIndex: index } });
            }}
            className="flex-1 items-center justify-center"
          >
            <Text
              numberOfLines={1}
              className={
                isSelected
                  ? cn('font-semibold font-[400] text-[14px] text-semantic-text-inverse', activeFontClassName)
                  : cn('font-medium text-[14px] text-semantic-text-alternative', fontClassName)
              }
            >
              {value}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/** The tinted field behind the selected label. */
function Slider({ count, index, className }: { count: number; index: number; className: string }) {
  const [trackWidth, setTrackWidth] = useState(0);
  const position = useSharedValue(index);
  useEffect(() => {
    position.set(withTiming(index, { duration: 300, easing: Easing.out(Easing.quad) }));
  }, [index, position]);

  const width = trackWidth / count;
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: position.get() * width }] }));
  return (
    <View
      pointerEvents="none"
      className="absolute inset-0.5"
      onLayout={(event: LayoutChangeEvent) => setTrackWidth(event.nativeEvent.layout.width)}
    >
      {index >= 0 && (
        <Animated.View style={[{ flex: 1, width }, slide]}>
          <View className={className} />
        </Animated.View>
      )}
    </View>
  );
}
