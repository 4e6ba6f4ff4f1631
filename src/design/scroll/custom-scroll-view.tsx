import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

export interface CustomScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
}

export function CustomScrollView(props: CustomScrollViewProps) {
  return (
    <ScrollView showsVerticalScrollIndicator={false} showsHorizontalScrollIndicator={false} {...props} />
  );
}
