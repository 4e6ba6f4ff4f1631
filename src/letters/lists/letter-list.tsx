import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PagedList } from '@/frame/data/paged-list';

import { DeleteGuideBanner } from './delete-mode/delete-guide-banner';

/** The rows of a screen in which they can be selected for deletion. */
export function LetterList<Row>(props: ComponentProps<typeof PagedList<Row>>) {
  const paddingBottom = useSafeAreaInsets().bottom + 8;
  return (
    <View className="flex-1">
      {props.list.rows.length > 0 && <DeleteGuideBanner />}
      <PagedList<Row>
        contentContainerStyle={{ paddingHorizontal: 16, paddingTop: 8, paddingBottom }}
        {...props}
      />
    </View>
  );
}
