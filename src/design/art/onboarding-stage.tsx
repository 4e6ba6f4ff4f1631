/*
 * Supplies the stage and the small building blocks that illustrated scenes are put together from.
 * Stage stacks three SVG layers, and callers fill the back and front ones with the other pieces.
 * Those pieces draw in the units of the group around them and do not clip their children, so
 * fitting the content is up to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Ellipse, G, Path, Rect, Text } from 'react-native-svg';

import { ink } from '@/design/art/palette';
import { accessOf, type PictureProps } from '@/design/art/picture';

/**
 * Shared by the three layers, so that one coordinate means the same in each as long as the stage
 * keeps this ratio.
 */
const STAGE = { width: '100%', height: '100%', viewBox: '0 0 390 563' } as const;

/**
 * A scene that fills any width and height: the colour and the white hill stretch, what
 * stands on the hill keeps its shape. The hill runs into the white page below.
 */
export function Stage({
  background,
  back,
  front,
  width = '100%',
  height = '100%',
  label,
  style,
  ...props
}: PictureProps & { background: string; back: ReactNode; front: ReactNode }) {
  // The outer layers scale evenly and sit on the bottom edge; the hill stretches both ways. At 390
  // by 800 the scene keeps scale 1 and moves down 237, so a foot at 522 lands at 759, while the
  // hill's crest goes from 492 to about 699 and still lies behind it.
  return (
    <View {...accessOf(label)} {...props} style={[{ width, height, backgroundColor: background }, style]}>
      <View style={StyleSheet.absoluteFill}>
        <Svg {...STAGE} preserveAspectRatio="xMidYMax meet">
          {back}
        </Svg>
      </View>
      <View style={StyleSheet.absoluteFill}>
        <Svg {...STAGE} preserveAspectRatio="none">
          <Path d="M0 514Q195 470 390 514V564H0Z" fill={ink.paper} />
        </Svg>
      </View>
      <View style={StyleSheet.absoluteFill}>
        <Svg {...STAGE} preserveAspectRatio="xMidYMax meet">
          {front}
        </Svg>
      </View>
    </View>
  );
}

/** A phone of 210 by 430; its screen begins 8 inside. */
export function Phone({ screen = ink.paper, children }: { screen?: string; children: ReactNode }) {
  // Children come last and count from the outer corner, frame included: the screen runs from 8 to
  // 202 across, with its middle at 105.
  return (
    <G>
      <Rect x={0} y={6} width={210} height={430} rx={36} fill={ink.line} opacity={0.12} />
      <Rect width={210} height={430} rx={36} fill={ink.line} />
      <Rect x={8} y={8} width={194} height={414} rx={29} fill={screen} />
      <Rect x={86} y={17} width={38} height={9} rx={4.5} fill={ink.line} />
      {children}
    </G>
  );
}

/** Stands for a word, so that the pictures read the same in every language. */
export function Word({
  x,
  y,
  width,
  height = 6,
  color = ink.grey,
}: {
  x: number;
  y: number;
  width: number;
  height?: number;
  color?: string;
}) {
  return <Rect x={x} y={y} width={width} height={height} rx={height / 2} fill={color} />;
}

export function Figure({
  x,
  y,
  size,
  color = ink.line,
  anchor = 'middle',
  children,
}: {
  x: number;
  y: number;
  size: number;
  color?: string;
  anchor?: 'start' | 'middle' | 'end';
  children: string | number;
}) {
  // In SVG text y is the baseline, not the middle, so callers add a few units to centre a figure
  // on a line.
  return (
    <Text x={x} y={y} fontSize={size} fill={color} textAnchor={anchor} fontFamily="Pretendard-Bold">
      {children}
    </Text>
  );
}

export function Meter({
  x,
  y,
  width,
  value,
  height = 10,
  color = ink.yellow,
  track = '#ffffff59',
}: {
  x: number;
  y: number;
  width: number;
  /**
   * A share from 0 to 1. It is not clamped, so 1.2 would run past the track.
   */
  value: number;
  height?: number;
  color?: string;
  track?: string;
}) {
  return (
    <G>
      <Rect x={x} y={y} width={width} height={height} rx={height / 2} fill={track} />
      <Rect x={x} y={y} width={width * value} height={height} rx={height / 2} fill={color} />
    </G>
  );
}

/** A card that has stepped out of the phone. */
export function Sticker({
  width,
  height,
  radius = 18,
  fill = ink.paper,
  children,
}: {
  width: number;
  height: number;
  radius?: number;
  fill?: string;
  children?: ReactNode;
}) {
  // The outline straddles the edge, 1.75 inside and 1.75 outside, so a child that should touch the
  // border starts at 1.75.
  return (
    <G>
      <Rect y={5} width={width} height={height} rx={radius} fill={ink.line} opacity={0.14} />
      <Rect width={width} height={height} rx={radius} fill={fill} stroke={ink.line} strokeWidth={3.5} />
      {children}
    </G>
  );
}

export function Shadow({ x, y, rx }: { x: number; y: number; rx: number }) {
  return <Ellipse cx={x} cy={y} rx={rx} ry={7} fill={ink.sand} />;
}
