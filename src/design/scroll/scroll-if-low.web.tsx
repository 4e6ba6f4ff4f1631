import { View } from 'react-native';

import { cn } from '../cn';
import type { ScrollIfLowProps } from './scroll-if-low';

/** A browser's window can become low at any time: the parts stay mounted, and keep what was done in them. */
export function ScrollIfLow({ isLow, height, children }: ScrollIfLowProps) {
  return (
    <View className={cn('flex-1', isLow && 'overflow-y-auto [scrollbar-width:none]')}>
      <View className={cn(!isLow && 'flex-1')} style={isLow && { height }}>
        {children}
      </View>
    </View>
  );
}
