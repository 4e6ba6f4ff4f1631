import { View } from 'react-native';

import type { SceneProps } from './scene';

/** Keeps the tab key out of the pages beside the one shown: the browser would scroll to them. */
export function Scene({ isActive, children }: SceneProps) {
  return (
    <View className="flex-1" {...{ inert: !isActive }}>
      {children}
    </View>
  );
}
