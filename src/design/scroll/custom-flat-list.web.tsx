import { FlatList } from 'react-native';

import type { CustomFlatListProps } from './custom-flat-list';
import { CustomScrollView } from './custom-scroll-view';

/** The plain list inside the scroll view that can page in a browser. */
export function CustomFlatList<Item>(props: CustomFlatListProps<Item>) {
  return (
    <FlatList
      showsVerticalScrollIndicator={false}
      renderScrollComponent={(scrollProps) => <CustomScrollView {...scrollProps} />}
      {...props}
    />
  );
}
