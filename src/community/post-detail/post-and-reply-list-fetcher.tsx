import { NetworkStatus } from '@apollo/client';
import { View } from 'react-native';

import { XBear } from '@/design/art/bear';
import { FullKeyboardAvoidingView } from '@/design/full-keyboard-avoiding-view';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Text } from '@/design/text/text';
import { UnifiedBannerAd } from '@/frame/ads/unified-banner-ad';
import { AdmobUnitIds, PrimaryUnitIds } from '@/frame/ads/unit-ids';
import { readFragment, type ResultOf } from '@/frame/data/graphql';
import { PagedList } from '@/frame/data/paged-list';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { CommonError } from '@/frame/errors/common-error';
import { useHandleQueryError } from '@/frame/errors/handlers';
import { NotThereYet } from '@/frame/errors/not-there-yet';

import { getPostQuery, postFragment } from '../records/post';
import { PostDetailReplyInputContainer } from '../replies/post-detail-reply-input-container';
import {
  ReplyListEmpty,
  ReplyListHeaderContainer,
  ReplyListLoading,
  ReplyNotAllowed,
} from '../replies/reply-list-parts';
import { ReplyListItemWithThreeRepliesContainer } from '../replies/reply-rows';
import { useShowNewReply } from '../replies/use-show-new-reply';
import { ProhibitedWordDialogForReply } from '../warnings/prohibited-word-dialog';
import { ProhibitedWordDialogStateStoreProvider } from '../warnings/prohibited-word-store';
import { WarningWordDialog } from '../warnings/warning-word-dialog';

import { CommunityGuidelineBanner } from './community-guideline-banner';
import { Header, HeaderWithoutData } from './header';
import { PostDetailContainer } from './post-detail-container';
import { useReplyList } from './use-reply-list';

type Post = ResultOf<typeof postFragment>;

/** A post, and under it what others say. */
export function PostAndReplyListFetcher({ postId }: { postId: number }) {
  const { data, loading, networkStatus, refetch } = useCustomQuery(getPostQuery, { variables: { postId } });
  const replies = useReplyList(postId);
  const showNewReply = useShowNewReply(replies.rows);
  const handleQueryError = useHandleQueryError();
  const post = readFragment(postFragment, data?.getPost);
  const retry = () => Promise.all(replies.hasFailed ? [refetch(), replies.refetch()] : [refetch()]);

  if (post?.status !== 'ACTIVE') {
    return (
      <SafeAreaViewFixed className="bg-semantic-background-normal">
        <HeaderWithoutData />
        <View className="flex-1">
          {post ? <DeletedPost /> : <NotThereYet isLoading={loading} onRetry={retry} />}
        </View>
      </SafeAreaViewFixed>
    );
  }

  const part = partOf(post, replies);
  const isOpen = part === 'replies';
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <Header data={post} />
      <FullKeyboardAvoidingView>
        <PagedList
          {...showNewReply}
          // One list in all states, so that the post stays where it is.
          list={{ ...replies, rows: isOpen ? replies.rows : [], loading: false, hasFailed: false }}
          ListHeaderComponent={<ListHeader post={post} part={part} />}
          ListEmptyComponent={
            {
              closed: <ReplyNotAllowed />,
              loading: <ReplyListLoading />,
              failed: (
                <View className="py-10">
                  <CommonError onPress={replies.retry} />
                </View>
              ),
              replies: <ReplyListEmpty />,
            }[part]
          }
          renderItem={renderReply}
          keyExtractor={({ id }, index) => `${index}-${id}`}
          more={<ReplyListLoading />}
          keyboardShouldPersistTaps="handled"
          refreshing={
            networkStatus === NetworkStatus.refetch ||
            (isOpen && replies.networkStatus === NetworkStatus.refetch)
          }
          onRefresh={() => handleQueryError(isOpen ? Promise.all([refetch(), replies.refetch()]) : refetch())}
        />
        {isOpen && (
          <WarningWordDialog.StateStoreProvider>
            <ProhibitedWordDialogStateStoreProvider>
              <PostDetailReplyInputContainer data={post} />
              <ProhibitedWordDialogForReply />
            </ProhibitedWordDialogStateStoreProvider>
          </WarningWordDialog.StateStoreProvider>
        )}
      </FullKeyboardAvoidingView>
    </SafeAreaViewFixed>
  );
}

/** What stands under the post. */
type Part = 'closed' | 'loading' | 'failed' | 'replies';

function partOf({ showComment }: Post, { loading, hasFailed }: ReturnType<typeof useReplyList>): Part {
  if (!showComment) return 'closed';
  if (loading) return 'loading';
  return hasFailed ? 'failed' : 'replies';
}

const renderReply = ({ item }: { item: ReturnType<typeof useReplyList>['rows'][number] }) => (
  <ReplyListItemWithThreeRepliesContainer data={item} />
);

function ListHeader({ post, part }: { post: Post; part: Part }) {
  return (
    <>
      <PostDetailContainer data={post} />
      <View className="h-2 bg-semantic-background-alternative" />
      {(part === 'closed' || part === 'replies') && (
        <View className="bg-semantic-background-normal px-4 py-3">
          <UnifiedBannerAd
            primaryUnitId={PrimaryUnitIds.banner.communityPostDetail}
            admobUnitId={AdmobUnitIds.banner.communityPostDetail}
          />
        </View>
      )}
      <ReplyListHeaderContainer data={post} />
      {part === 'replies' && <CommunityGuidelineBanner />}
    </>
  );
}

function DeletedPost() {
  return (
    <View className="flex-1 items-center justify-center gap-4">
      <XBear />
      <Text className="text-semantic-text-alternative">삭제된 게시글이에요.</Text>
    </View>
  );
}
