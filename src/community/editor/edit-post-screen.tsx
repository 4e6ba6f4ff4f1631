/*
 * Loads a post by the id in the route, turns it into form values and runs the same editor as for a
 * new one. Control narrows step by step: a bad id ends at once, the fetcher waits for the post,
 * and the form is mounted only when there is something to edit. Saving sends the whole post again
 * and, if its category changed, moves it between the cached lists.
 */
import { useApolloClient } from '@apollo/client/react';
import { useLocalSearchParams } from 'expo-router';
import { View } from 'react-native';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { type FragmentOf, graphql, readFragment, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { parseRouteId } from '@/frame/routing/route-id';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';

import { isLounge } from '../records/community-group';
import { defaultValueContextFragment, postFragment } from '../records/post';
import { getFilteredPostListFragment } from '../records/post-list';
import { useEditedText } from '../records/use-edited-text';

import { PostEditor } from './post-editor';
import { editPostFormSchema, type PostFormValues, toPostInput } from './post-form-schema';
import { changePostList } from './post-lists';

const getEditedPostQuery = graphql(
  `
    query GetEditedPost($postId: Int!) {
      getPost(postId: $postId) {
        id
        status
        writer {
          id
        }
        ...DefaultValueContextFragment
      }
    }
  `,
  [defaultValueContextFragment],
);

const updatePostMutation = graphql(
  `
    mutation UpdatePost($data: UpdatePostInput!) {
      updatePost(data: $data) {
        __typename
        id
        ...PostFragment
        ...GetFilteredPostListFragment
      }
    }
  `,
  [postFragment, getFilteredPostListFragment],
);

export function EditPostScreen() {
  usePageView(LogEvent.pv.commPostEdit);
  const postId = parseRouteId(useLocalSearchParams()['id']);
  if (postId === undefined) return <UnmatchedError />;
  // The key mounts everything anew for another id. The editor reads its default values once, so
  // without it the text of the former post would stay in the form.
  return <EditedPostFetcher key={postId} postId={postId} />;
}

/** The post's own screen has left it in the cache. Only somebody who comes by the address waits for it. */
function EditedPostFetcher({ postId }: { postId: number }) {
  const { data, loading, refetch } = useCustomQuery(getEditedPostQuery, {
    variables: { postId },
    fetchPolicy: 'cache-first',
  });
  const edited = useEditedText(data?.getPost);

  // The order matters: an editable post wins, then missing data means loading or a failure that
  // can be retried. What is left is an answer without an editable post, for which a retry is not
  // offered.
  if (edited) return <EditPostForm data={edited} />;
  if (!data) {
    return (
      <SafeAreaViewFixed className="bg-semantic-background-normal">
        <PushedAppBar title="글쓰기" />
        <View className="flex-1">
          <NotThereYet isLoading={loading} onRetry={refetch} />
        </View>
      </SafeAreaViewFixed>
    );
  }
  return <UnmatchedError />;
}

/**
 * Builds the form from the stored post. Stored pictures count as SUCCESS with their address as
 * uploadedUrl, so they pass the schema and toPostInput sends them back without a new upload. Ids
 * come from the place at the start: three pictures get "stored 0" to "stored 2", and taking out
 * the first leaves the others' ids alone. A missing caption becomes an empty string, as the form
 * needs text.
 */
const toFormValues = (post: ResultOf<typeof defaultValueContextFragment>): PostFormValues => ({
  community: { id: post.communityGroup.id, name: post.communityGroup.name },
  subCategory: { id: post.category.id, name: post.category.name },
  subTags: post.subTags.map(({ id, name }) => ({ id, name })),
  title: post.title,
  contents: post.contents,
  images: post.images.map(({ url, caption }, index) => ({
    id: `stored ${index}`,
    uri: url,
    uploadedUrl: url,
    caption: caption ?? '',
    status: 'SUCCESS',
  })),
});

function EditPostForm({ data }: { data: FragmentOf<typeof defaultValueContextFragment> }) {
  const client = useApolloClient();
  const leaveScreen = useLeaveScreen();
  const post = readFragment(defaultValueContextFragment, data);
  // The category as it was when this render took place. The closures below compare with it, so it
  // stays the old one even when the answer changes the cache.
  const { id: postId, communityGroup, category } = post;

  return (
    <PostEditor
      defaultValues={toFormValues(post)}
      schema={editPostFormSchema}
      send={async (changed) => {
        // postId comes last in the data, next to the fields of toPostInput, and tells which post
        // is changed.
        const { data: answer } = await client.mutate({
          mutation: updatePostMutation,
          variables: { data: { ...toPostInput(changed), postId } },
          update: (cache, { data: result }) => {
            const updated = result?.updatePost;
            // With the category unchanged the post stays in its lists, and its new text arrives
            // through the normalized cache.
            if (!updated || changed.subCategory.id === category.id) return;
            // Taken from the stored post because editPostFormSchema has no board: an edit cannot
            // move the post to another one.
            const isPublic = isLounge(communityGroup.id);
            // From category 3 to 5, the list of 3 is called with the id alone and the list of 5
            // with the updated post as well.
            changePostList(cache, { isPublic, categoryId: category.id }, postId);
            changePostList(cache, { isPublic, categoryId: changed.subCategory.id }, postId, updated);
          },
        });
        return answer?.updatePost?.id;
      }}
      onSent={leaveScreen}
      suspensionText="활동 정지 중에는 게시글 수정이 불가능해요."
      leaveTitle="글 수정을 취소할까요?"
      leaveText="수정된 내용은 저장되지 않아요."
    />
  );
}
