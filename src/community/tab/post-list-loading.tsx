/*
 * Draws the placeholder for a page of posts, two line pins above ten general rows, in the order of
 * the loaded list and clipped at the bottom.
 */
import { View } from 'react-native';

import { GeneralPostListItemLoading } from '../rows/general-post-list-item';
import { LinePinnedNoticePostListItemLoading } from '../rows/pinned-notice-post-list-item';

export function PostListLoading() {
  return (
    <View className="flex-1 overflow-hidden">
      {Array.from({ length: 2 }, (_, index) => (
        <LinePinnedNoticePostListItemLoading key={index} />
      ))}
      {Array.from({ length: 10 }, (_, index) => (
        <GeneralPostListItemLoading key={index} />
      ))}
    </View>
  );
}
