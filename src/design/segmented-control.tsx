/*
 * Draws a row of equal segments of which one at most is selected, with a tinted field that slides
 * behind the selected label. The parent owns the selection: a press only reports the new index
 * through onChange, and the field moves once that index comes back as selectedIndex. Slider turns
 * the index into an animated share of the width.
 */
import { useEffect } from 'react';
import { Pressable, View, type ViewProps } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Animated } from './animated';
import { arrowKeys } from './arrow-keys';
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

/**
 * The Slider is drawn before the segments so that it lies behind their labels. Its inset equals
 * the control's padding, so its percentages are of the same width that the segments divide.
 */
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
        // With nothing selected, Math.max turns -1 into 0, so the first segment is the one for
        // which arrowKeys gets true.
        return (
          <Pressable
            key={index}
            role="radio"
            aria-checked={isSelected}
            aria-disabled={!enabled}
            disabled={!enabled}
            onPress={() => {
              // A press on the selected segment reports nothing, so onChange means a real change.
              if (!isSelected) onChange?.({ nativeEvent: { value, selectedSegmentIndex: index } });
            }}
            className="flex-1 items-center justify-center"
            {...arrowKeys(index === Math.max(selectedIndex, 0))}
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
  // Starts at the index itself, so the field is in place at the first draw and doesn't slide in.
  const position = useSharedValue(index);
  useEffect(() => {
    // From and to "none" there is no way to slide.
    const isSliding = index >= 0 && position.get() >= 0;
    // A new index during a slide starts from wherever the field is then. To or from -1 the value
    // jumps at once.
    position.set(isSliding ? withTiming(index, { duration: 300, easing: Easing.out(Easing.quad) }) : index);
  }, [index, position]);

  // Percent of the width for one segment: with 4 segments 25, so index 2 stands at 50%, and
  // halfway between 1 and 2 the field is at 37.5%.
  const share = 100 / count;
  const slide = useAnimatedStyle(() => ({ left: `${position.get() * share}%` }));
  return (
    <View pointerEvents="none" className="absolute inset-0.5">
      {index >= 0 && (
        <Animated.View style={[{ height: '100%', width: `${share}%` }, slide]}>
          <View className={className} />
        </Animated.View>
      )}
    </View>
  );
}
