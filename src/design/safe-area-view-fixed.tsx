import { View, type ViewProps } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';

import { cn } from './cn';

interface SafeAreaViewFixedProps extends ViewProps {
  edges?: readonly Edge[];
  className?: string;
}

const ALL_EDGES: readonly Edge[] = ['top', 'bottom', 'left', 'right'];

/** A full-size view padded by the insets: padding from the hook doesn't jump on the first frame. */
export function SafeAreaViewFixed({ edges = ALL_EDGES, className, style, ...props }: SafeAreaViewFixedProps) {
  const insets = useSafeAreaInsets();
  const padding = {
    ...(edges.includes('top') && { paddingTop: insets.top }),
    ...(edges.includes('bottom') && { paddingBottom: insets.bottom }),
    ...(edges.includes('left') && { paddingLeft: insets.left }),
    ...(edges.includes('right') && { paddingRight: insets.right }),
  };
  return <View className={cn('flex-1', className)} style={[padding, style]} {...props} />;
}
