import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native-gesture-handler';

/** A scroll view that shares its touches with the gestures around it. */
export function CustomGestureScrollView(props: ComponentProps<typeof ScrollView>) {
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      showsHorizontalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      {...props}
    />
  );
}
