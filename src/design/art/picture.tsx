/*
 * Wraps SVG shapes in a `View` that carries the size, the style and the accessibility props. The
 * inner `Svg` fills that view, so the view alone decides the size and the viewBox scales the
 * shapes to it.
 */
import type { ReactNode } from 'react';
import { View, type DimensionValue, type ViewProps } from 'react-native';
import Svg from 'react-native-svg';

export type PictureProps = Omit<ViewProps, 'children'> & {
  width?: DimensionValue;
  height?: DimensionValue;
  /** What a screen reader says. Without it the picture is decoration and is skipped. */
  label?: string;
};

type FrameProps = PictureProps & {
  viewBox: string;
  preserveAspectRatio?: string;
  children: ReactNode;
};

/**
 * The test is for truthiness, so an empty label counts as decoration too.
 */
export const accessOf = (label: string | undefined) =>
  label
    ? { accessible: true, role: 'img' as const, 'aria-label': label }
    : { accessible: false, 'aria-hidden': true };

export function Picture({
  width,
  height,
  label,
  style,
  viewBox,
  preserveAspectRatio,
  children,
  ...props
}: FrameProps) {
  // Later entries win: a caller's own accessibility props override those from `accessOf`, and a
  // width in `style` overrides the `width` prop.
  return (
    <View {...accessOf(label)} {...props} style={[{ width, height }, style]}>
      <Svg width="100%" height="100%" viewBox={viewBox} preserveAspectRatio={preserveAspectRatio}>
        {children}
      </Svg>
    </View>
  );
}
