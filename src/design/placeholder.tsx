import { type DimensionValue, View } from 'react-native';

import { cn } from './cn';

interface SquareProps {
  width: DimensionValue;
  height: DimensionValue;
  borderRadius?: number;
  className?: string | undefined;
}

function Square({ width, height, borderRadius, className }: SquareProps) {
  return (
    <View
      className={cn('bg-semantic-fill-interactive-quaternary', className)}
      style={{ width, height, borderRadius }}
    />
  );
}

interface TextProps {
  width: DimensionValue;
  fontSize: number;
  lineHeight: number;
  borderRadius?: number;
  className?: string | undefined;
}

/** A bar that takes the room of one line of text. */
function Text({ width, fontSize, lineHeight, borderRadius = 4, className }: TextProps) {
  return (
    <View
      className={cn('bg-semantic-fill-interactive-quaternary', className)}
      style={{ width, height: fontSize, borderRadius, marginVertical: (lineHeight - fontSize) / 2 }}
    />
  );
}

/** Grey shapes that hold the place of what is still loading. */
export const Placeholder = { Square, Text };
