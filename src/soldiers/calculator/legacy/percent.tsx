/*
 * Holds the visual pieces of the percent sections: the bar with its figure, and the container and
 * texts that stand above it. None of them works out a percent; the caller passes the number for
 * the bar and, separately, the text to show. Only the bar and its figure depend on the soldier's
 * theme.
 */
import type { PropsWithChildren } from 'react';
import { View, type ViewProps } from 'react-native';

import { cn } from '@/design/cn';
import { tabularDigits } from '@/design/text/tabular-digits';
import { Text, type TextProps } from '@/design/text/text';
import { ThemeId } from '@/frame/soldier-record/theme-id';
import { PercentBar } from '@/soldiers/status/percent/percent-bar';

import { useSoldierRecord } from './soldier-context';

/**
 * The class names are written out in full because Tailwind finds them by scanning the source; a
 * name pieced together at runtime would get no style.
 */
const STYLES = {
  main: {
    track: 'h-3',
    fill: 'bg-calculator-point1',
    text: 'text-calculator-point1',
    textOnBlack: 'text-calculator-point1Text',
  },
  sub: {
    track: 'h-1',
    fill: 'bg-calculator-point2',
    text: 'text-calculator-point2',
    textOnBlack: 'text-calculator-point2Text',
  },
};

interface PercentProps extends PropsWithChildren {
  size: keyof typeof STYLES;
  /**
   * On a scale of 100, since it is used directly as a width: 42.5 puts the start of the text 42.5%
   * along the track.
   */
  percent: number;
}

/** A bar over its percent, whose text stands as its children: running digits draw nothing but themselves. */
export function Percent({ size, percent, children }: PercentProps) {
  // The only theme with colours of its own for the tracks and the texts.
  const isBlack = useSoldierRecord().themeId === String(ThemeId.Black);
  const { track, fill, text, textOnBlack } = STYLES[size];
  return (
    <View className="gap-1">
      <View className={cn('bg-[#ffffff25]', track, isBlack && 'bg-calculator-track')}>
        <PercentBar percent={percent} className={fill} />
      </View>
      <View className="flex-row">
        {/* The text starts where the fill ends, and pushes this back rather than run past the track. */}
        <View className="shrink" style={{ width: `${percent}%` }} />
        <Text
          className={cn('shrink-0 text-[14px] leading-4 tracking-[-0.3px]', isBlack ? textOnBlack : text)}
          style={tabularDigits}
        >
          {children}
        </Text>
      </View>
    </View>
  );
}

/**
 * Merges the caller's classes with its own, so a section can add a background and keep the layout.
 */
export function PercentSectionContainer({ className, ...props }: ViewProps) {
  return <View className={cn('flex-1 justify-center px-5', className)} {...props} />;
}

/**
 * Here and in the texts below the props are spread last, so a className passed in replaces these
 * classes instead of adding to them.
 */
export function PercentSectionTextContainer(props: ViewProps) {
  return <View className="mb-2 flex-row justify-between gap-2" {...props} />;
}

export function PercentSectionLeftText(props: TextProps) {
  return <Text className="shrink font-bold text-[14px] leading-4 text-semantic-static-white" {...props} />;
}

export function PercentSectionRightText(props: TextProps) {
  return <Text className="shrink text-right text-[14px] leading-4 text-semantic-static-white" {...props} />;
}

export function PercentSectionRightTopText(props: TextProps) {
  return (
    <Text
      className="absolute -top-[11px] right-0 text-[10px] leading-3 text-semantic-static-white"
      {...props}
    />
  );
}
