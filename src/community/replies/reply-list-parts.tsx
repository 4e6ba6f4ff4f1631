import { View } from 'react-native';

import { DotsBear, XBear } from '@/design/art/bear';
import { Spinner } from '@/design/spinner';
import { Text } from '@/design/text/text';
import { type FragmentOf, readFragment } from '@/frame/data/graphql';

import { replyListHeaderContainerFragment } from '../records/reply-counts';

export function ReplyListHeaderContainer({
  data,
}: {
  data: FragmentOf<typeof replyListHeaderContainerFragment>;
}) {
  return <ReplyListHeader {...readFragment(replyListHeaderContainerFragment, data)} />;
}

function ReplyListHeader({ replyCount }: { replyCount: number }) {
  return (
    <View className="h-12 flex-row items-center justify-between border-b border-semantic-line-normal px-4">
      <Text role="heading" className="font-semibold text-body1">
        댓글{' '}
        <Text className="font-semibold text-semantic-text-alternative">{replyCount.toLocaleString()}</Text>
      </Text>
      <Text className="text-label2 text-semantic-text-alternative">시간순</Text>
    </View>
  );
}

const note = 'text-center text-body1 text-semantic-text-alternative';

export function ReplyListEmpty() {
  return (
    <View className="items-center gap-3 px-4 py-10">
      <DotsBear />
      <Text className={note}>가장 먼저 댓글을 남겨보세요.</Text>
    </View>
  );
}

export function ReplyNotAllowed() {
  return (
    <View className="items-center gap-3 px-4 py-10">
      <XBear />
      <Text className={note}>댓글 작성이 허용되지 않은 게시글이에요.</Text>
    </View>
  );
}

export function ReplyListLoading() {
  return (
    <View className="items-center py-6">
      <Spinner />
    </View>
  );
}
