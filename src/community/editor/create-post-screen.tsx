/*
 * Runs the post editor for a new post, starting from empty values. The editor hands over the
 * checked post, which is sent by a mutation whose answer is written into the Apollo cache before
 * the screen is replaced by the new post's own. Its id travels from send through the editor to
 * onSent.
 */
import { useApolloClient } from '@apollo/client/react';
import { router, useNavigation } from 'expo-router';

import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';

import { CommunityGroup, isLounge, useOwnCommunityGroup } from '../records/community-group';
import { getPostQuery, postFragment } from '../records/post';
import { getFilteredPostListFragment } from '../records/post-list';

import { PostEditor } from './post-editor';
import { createPostFormSchema, type PostFormValues, toPostInput } from './post-form-schema';
import { changePostList } from './post-lists';

const createPostMutation = graphql(
  `
    mutation CreatePost($data: CreatePostInput!) {
      createPost(data: $data) {
        __typename
        id
        ...PostFragment
        ...GetFilteredPostListFragment
      }
    }
  `,
  [postFragment, getFilteredPostListFragment],
);

/**
 * Null for board and category is allowed in the editor but refused by createPostFormSchema, so
 * neither can be forgotten.
 */
const EMPTY: PostFormValues = {
  community: null,
  subCategory: null,
  subTags: [],
  title: '',
  contents: '',
  images: [],
};

export function CreatePostScreen() {
  usePageView(LogEvent.pv.commPostCreate);
  const client = useApolloClient();
  const navigation = useNavigation();
  const ownGroup = useOwnCommunityGroup();
  // Somebody of the group 지인 can post to the lounge only; others get their own board first, then
  // the lounge.
  const boards =
    ownGroup === CommunityGroup.지인 ? [CommunityGroup.라운지] : [ownGroup, CommunityGroup.라운지];

  return (
    <PostEditor
      defaultValues={EMPTY}
      schema={createPostFormSchema}
      boards={boards}
      send={async ({ community, ...post }) => {
        // The board is split off before toPostInput and is not sent. It serves only to find the
        // cached lists below.
        const { data } = await client.mutate({
          mutation: createPostMutation,
          variables: { data: toPostInput(post) },
          update: (cache, { data: answer }) => {
            const created = answer?.createPost;
            if (!created) return;
            // Stored under the query for a single post with the new id, so a screen that reads
            // this query from the cache finds the post there.
            cache.writeQuery({
              query: getPostQuery,
              variables: { postId: created.id },
              data: { getPost: created },
            });
            const isPublic = isLounge(community.id);
            // A post in category 7 is handed to changePostList twice, with null and with 7, so the
            // list without a category is kept up as well.
            for (const categoryId of [null, post.subCategory.id]) {
              changePostList(cache, { isPublic, categoryId }, created.id, created);
            }
          },
        });
        return data?.createPost?.id;
      }}
      onSent={(id) => {
        // The writer may have moved to another screen while the post was being sent; replacing
        // then would take away the screen in front.
        if (!navigation.isFocused()) return;
        router.replace({ pathname: '/community/posts/[id]', params: { id: String(id) } });
      }}
      suspensionText="활동 정지 중에는 글쓰기가 불가능해요."
      leaveTitle="글쓰기를 취소할까요?"
      leaveText="작성한 내용은 저장되지 않아요."
    />
  );
}
