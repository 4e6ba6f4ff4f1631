import { View } from 'react-native';

import type * as phone from './touch-scope';

/** A browser needs nothing of it. */
export const TouchScope: typeof phone.TouchScope = ({ children }) => (
  <View className="flex-1">{children}</View>
);
