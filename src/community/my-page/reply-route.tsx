import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NothingYet } from '@/design/nothing-yet';
import { Placeholder } from '@/design/placeholder';
import { PlaceholderRows } from '@/design/placeholder-rows';
import { Text } from '@/design/text/text';
import { useRelativeTime } from '@/frame/clock/use-relative-time';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { PagedList } from '@/frame/data/paged-list';
import { useCursorList } from '@/frame/data/use-cursor-list';
import { LIMIT_COUNT } from '@/frame/env';

import { PostLink } from '../rows/post-link';

import { getPostTitle } from './post-title';

const myPageReplyListItemContainerFragment = graphql(`
  fragment MyPageReplyListItemContainerFragment on Reply {
    id
    contents
    createdAt
    post {
      id
      title
      category {
        id
        name
      }
      communityGroup {
        id
        name
      }
      writer {
        id
        isBlocked
      }
      status
    }
  }
`);

const getMyReplyListQuery = graphql(
  `
    query GetMyReplyList($data: GetMyReplyListInput!) {
      getMyReplyList(data: $data) {
        myReply {
          id
          ...MyPageReplyListItemContainerFragment
        }
        pageInfo {
          hasNextPage
          endCursor
        }
      }
    }
  `,
  [myPageReplyListItemContainerFragment],
);

export function ReplyRoute() {
  const { bottom } = useSafeAreaInsets();
  const list = useCursorList(getMyReplyListQuery, {
    field: 'getMyReplyList',
    list: 'myReply',
    variables: { data: { limit: LIMIT_COUNT, cursor: null } },
  });
  return (
    <PagedList
      list={list}
      placeholder={<ReplyRouteLoading />}
      more={<MyPageReplyListItemLoading />}
      empty={<NothingYet title="작성한 댓글이 없어요." description="댓글을 작성해보세요!" />}
      renderItem={({ item }) => <MyPageReplyListItemContainer data={item} />}
      keyExtractor={({ id }, index) => `${index}-${id}`}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
}

export const ReplyRouteLoading = () => <PlaceholderRows as={MyPageReplyListItemLoading} />;

const MyPageReplyListItemLayoutContainer = (props: ViewProps) => (
  <View className="gap-1 border-b border-semantic-line-normal px-4 py-3" {...props} />
);

function MyPageReplyListItemContainer({
  data,
}: {
  data: FragmentOf<typeof myPageReplyListItemContainerFragment>;
}) {
  const { contents, createdAt, post } = readFragment(myPageReplyListItemContainerFragment, data);
  const { title, status, writer, communityGroup, category } = post;
  const age = useRelativeTime(createdAt);
  return (
    <PostLink id={post.id}>
      <MyPageReplyListItemLayoutContainer>
        <Text numberOfLines={1} className="font-semibold">
          {contents}
        </Text>
        <Text className="text-label2 text-semantic-text-alternative">
          {getPostTitle({ title, status, isBlocked: writer.isBlocked })}
        </Text>
        <Text numberOfLines={1} className="text-caption1 text-semantic-text-alternative">
          {`${communityGroup.name} · ${category.name} · ${age}`}
        </Text>
      </MyPageReplyListItemLayoutContainer>
    </PostLink>
  );
}

function MyPageReplyListItemLoading() {
  return (
    <MyPageReplyListItemLayoutContainer>
      <Placeholder.Text width="80%" fontSize={16} lineHeight={24} />
      <Placeholder.Text width="55%" fontSize={14} lineHeight={18} />
      <Placeholder.Text width={136} fontSize={12} lineHeight={16} />
    </MyPageReplyListItemLayoutContainer>
  );
}
