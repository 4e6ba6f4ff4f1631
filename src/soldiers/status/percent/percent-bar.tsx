/*
 * Stateless pieces for drawing a percentage: a clipped track, a fill inside it and text laid over
 * both. The wrapper takes fill and label as children, and the label is placed absolutely, so it
 * takes no room from the fill. A number reaches the screen through getPercentText, which cuts it,
 * while the hidden variant puts a title in the same spot. The remaining pieces lay out the smaller
 * percentages with their labels.
 */
import { View, type ViewProps } from 'react-native';

import { cn } from '@/design/cn';
import { tabularDigits } from '@/design/text/tabular-digits';
import { Text, type TextProps } from '@/design/text/text';

import { getPercentText } from './get-percent-text';

export function PercentBarWrapper({ className, ...props }: ViewProps) {
  return (
    <View
      className={cn('justify-center overflow-hidden rounded-[4px] bg-[rgba(255,255,255,0.12)]', className)}
      {...props}
    />
  );
}

/** The fill. As a share of the track it needs no measuring, so it is right from the first frame. */
export function PercentBar({ percent, className, style, ...props }: ViewProps & { percent: number }) {
  // The number is used as it comes: 63.2 gives a width of "63.2%". A width in the caller's style
  // wins, as it stands later in the array.
  return <View className={cn('flex-1', className)} style={[{ width: `${percent}%` }, style]} {...props} />;
}

/** A label on the track. Its digits keep their places while they move. */
export function PercentLabel({ className, style, ...props }: TextProps) {
  return <Text className={cn('absolute left-2', className)} style={[tabularDigits, style]} {...props} />;
}

interface PercentTextProps extends TextProps {
  percent: number;
  fractionDigits?: number;
}

/**
 * With the default of five digits, 63.2598765 reads "63.25987%".
 */
export function PercentText({ percent, fractionDigits = 5, ...props }: PercentTextProps) {
  return <PercentLabel {...props}>{getPercentText({ percent, fractionDigits })}</PercentLabel>;
}

export function PercentHiddenText({ title, ...props }: TextProps & { title: string }) {
  return <PercentLabel {...props}>{title}</PercentLabel>;
}

export function PercentTileContainer({ className, ...props }: ViewProps) {
  return <View className={cn('flex-row items-end justify-between gap-1', className)} {...props} />;
}

export function SubPercentSectionContainer({ className, ...props }: ViewProps) {
  return <View className={cn('flex-row items-end gap-10', className)} {...props} />;
}

export function SubPercentSectionContent({ className, ...props }: ViewProps) {
  return <View className={cn('flex-1 gap-[6px]', className)} {...props} />;
}

/**
 * Takes the width its row has left and wraps to a second line before it is cut off.
 */
export function SubPercentLabelText({ className, ...props }: TextProps) {
  return (
    <Text
      numberOfLines={2}
      className={cn('flex-1 font-semibold text-[rgba(255,255,255,0.80)]', className)}
      {...props}
    />
  );
}

export function SubPercentDdayText({ className, ...props }: TextProps) {
  return (
    <Text
      numberOfLines={1}
      className={cn('font-medium text-[rgba(255,255,255,0.60)]', className)}
      {...props}
    />
  );
}
