/*
 * Draws count lines, each 1 high below a margin of 31, so that they repeat every 32 like the text.
 */
import { View } from 'react-native';

import { LINE_HEIGHT } from './paper-text';

interface RuledLinesProps {
  count: number;
  color: string | undefined;
}

export function RuledLines({ count, color }: RuledLinesProps) {
  return Array.from({ length: count }, (_, index) => (
    <View key={index} style={{ height: 1, marginTop: LINE_HEIGHT - 1, backgroundColor: color }} />
  ));
}
