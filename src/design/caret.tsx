/*
 * Draws a small filled triangle with a rounded tip as an SVG. caretPath computes the outline from
 * the box and the rounding, and Caret supplies defaults and a viewBox equal to the size, so one
 * path unit is one layout unit.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

interface CaretProps {
  width?: number;
  height?: number;
  /** How far the tip is rounded to either side. */
  roundness?: number;
  color?: string;
  direction?: 'up' | 'down' | 'left' | 'right';
  className?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The sides stop r short of the tip, and a quadratic curve with its control point on the tip joins
 * them. For 'up' with 12, 6 and 2 the path is M0 6L4 2Q6 0 8 2L12 6Z. Both sides slope at 45
 * degrees there, so they run into the curve without a kink. An unknown direction gives an empty
 * path, which draws nothing.
 */
export function caretPath(direction: string, w: number, h: number, r: number) {
  switch (direction) {
    case 'up':
      return `M0 ${h}L${w / 2 - r} ${r}Q${w / 2} 0 ${w / 2 + r} ${r}L${w} ${h}Z`;
    case 'down':
      return `M0 0L${w / 2 - r} ${h - r}Q${w / 2} ${h} ${w / 2 + r} ${h - r}L${w} 0Z`;
    case 'left':
      return `M${w} 0L${r} ${h / 2 - r}Q0 ${h / 2} ${r} ${h / 2 + r}L${w} ${h}Z`;
    case 'right':
      return `M0 0L${w - r} ${h / 2 - r}Q${w} ${h / 2} ${w - r} ${h / 2 + r}L0 ${h}Z`;
    default:
      return '';
  }
}

/**
 * Width and height are those of the drawn box and are not swapped for 'left' and 'right', so a
 * sideways caret of the default shape needs 6 by 12 from its caller.
 */
export function Caret({
  width = 12,
  height = 6,
  roundness = 2,
  color = '#000000',
  direction = 'up',
  ...props
}: CaretProps) {
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...props}>
      <Path d={caretPath(direction, width, height, roundness)} fill={color} />
    </Svg>
  );
}
