/*
 * Folds and unfolds content under a trigger. The outer component holds the open state and shares
 * it through a context, the trigger flips it and turns its arrow, and the content animates its
 * height to match. Trigger and content therefore have to stand inside the same accordion, in
 * whatever order.
 */
import ChevronDownIcon from 'lucide-react-native/icons/chevron-down';
import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import {
  FadeIn,
  FadeOutUp,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { Icon } from '@/design/icon';
import { createProvidedContext } from '@/frame/storage/provided';

const [AccordionContext, useAccordion] = createProvidedContext<{ isExpanded: boolean; toggle: () => void }>(
  'Missing Accordion',
);
export { useAccordion };

/** Content that a trigger unfolds; folded at first. */
export function Accordion({ children }: { children: ReactNode }) {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <AccordionContext value={{ isExpanded, toggle: () => setIsExpanded(!isExpanded) }}>
      {children}
    </AccordionContext>
  );
}

export function AccordionTrigger({ children }: { children: ReactNode }) {
  const { isExpanded, toggle } = useAccordion();
  // Opening takes 250 ms and closing 200, the same times as the height of the content, so the
  // arrow and the rows finish together.
  const progress = useDerivedValue(() =>
    withTiming(isExpanded ? 1 : 0, { duration: isExpanded ? 250 : 200 }),
  );
  // Halfway, at 0.5, the arrow has turned 90 degrees and its opacity is 0.9.
  const turn = useAnimatedStyle(() => ({
    opacity: 1 - 0.2 * progress.get(),
    transform: [{ rotate: `${progress.get() * 180}deg` }],
  }));
  return (
    <Pressable
      role="button"
      aria-expanded={isExpanded}
      onPress={toggle}
      className="h-full flex-row items-center justify-center gap-0.5 active:opacity-60"
    >
      {children}
      <Animated.View style={turn}>
        <Icon as={ChevronDownIcon} className="size-4 text-semantic-icon-alternative" />
      </Animated.View>
    </Pressable>
  );
}

/** Takes its room little by little, so that what stands below slides instead of jumping. */
export function AccordionContent({ children }: { children: ReactNode }) {
  const { isExpanded } = useAccordion();
  const [contentHeight, setContentHeight] = useState(0);
  const height = useSharedValue(0);
  // Opening takes two runs the first time: the height is still 0 until the content is laid out,
  // then the measured value, say 180, starts the real movement. The last height is kept when
  // folded, so the next opening can start at once, and content that grows while open is followed
  // too.
  useEffect(() => {
    height.set(withTiming(isExpanded ? contentHeight : 0, { duration: isExpanded ? 250 : 200 }));
  }, [contentHeight, height, isExpanded]);
  const room = useAnimatedStyle(() => ({ height: height.get() }));

  // The content is positioned absolutely, which keeps its measured height independent of the
  // animated frame around it; the frame clips what does not fit yet.
  return (
    <Animated.View style={[{ overflow: 'hidden' }, room]}>
      {isExpanded && (
        <Animated.View
          entering={FadeIn}
          exiting={FadeOutUp.duration(200)}
          style={{ position: 'absolute', left: 0, right: 0 }}
        >
          <View onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}>{children}</View>
        </Animated.View>
      )}
    </Animated.View>
  );
}
