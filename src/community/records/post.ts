import { graphql } from '@/frame/data/graphql';

import { postDetailReplyInputContainerFragment, replyListHeaderContainerFragment } from './reply-counts';

export const postDetailLikeButtonContainerFragment = graphql(`
  fragment PostDetailLikeButtonContainerFragment on Post {
    id
    isLike
    likeCount
  }
`);

export const postDetailContainerFragment = graphql(
  `
    fragment PostDetailContainerFragment on Post {
      id
      category {
        id
        name
      }
      communityGroup {
        id
      }
      title
      writer {
        id
        isBlocked
        isDeleted
        nickname
        userType
      }
      createdAt
      viewCount
      contents
      images {
        url
        caption
      }
      subTags {
        id
        name
      }
      isNotice
      badgeType
      ...PostDetailLikeButtonContainerFragment
    }
  `,
  [postDetailLikeButtonContainerFragment],
);

/** What the edit screen starts from: it reads the cache and asks for nothing. */
export const defaultValueContextFragment = graphql(`
  fragment DefaultValueContextFragment on Post {
    id
    category {
      id
      name
    }
    communityGroup {
      id
      name
    }
    subTags {
      id
      name
    }
    title
    contents
    images {
      caption
      url
    }
  }
`);

export const deletePostConfirmDialogFragment = graphql(`
  fragment DeletePostConfirmDialogFragment on Post {
    id
  }
`);

export const myPostBottomSheetFragment = graphql(
  `
    fragment MyPostBottomSheetFragment on Post {
      id
      ...DeletePostConfirmDialogFragment
      ...DefaultValueContextFragment
    }
  `,
  [deletePostConfirmDialogFragment, defaultValueContextFragment],
);

export const blockPostWriterBottomSheetFragment = graphql(`
  fragment BlockPostWriterBottomSheetFragment on User {
    id
    nickname
    isDeleted
  }
`);

export const reportPostBottomSheetFragment = graphql(`
  fragment ReportPostBottomSheetFragment on Post {
    id
  }
`);

export const othersPostBottomSheetFragment = graphql(
  `
    fragment OthersPostBottomSheetFragment on Post {
      id
      writer {
        id
        isBlocked
        ...BlockPostWriterBottomSheetFragment
      }
      ...ReportPostBottomSheetFragment
    }
  `,
  [blockPostWriterBottomSheetFragment, reportPostBottomSheetFragment],
);

export const headerFragment = graphql(
  `
    fragment HeaderFragment on Post {
      id
      writer {
        id
      }
      communityGroup {
        id
        name
      }
      isNotice
      ...MyPostBottomSheetFragment
      ...OthersPostBottomSheetFragment
    }
  `,
  [myPostBottomSheetFragment, othersPostBottomSheetFragment],
);

/** Everything that the post's screen shows. */
export const postFragment = graphql(
  `
    fragment PostFragment on Post {
      status
      showComment
      ...PostDetailContainerFragment
      ...ReplyListHeaderContainerFragment
      ...PostDetailReplyInputContainerFragment
      ...HeaderFragment
    }
  `,
  [
    postDetailContainerFragment,
    replyListHeaderContainerFragment,
    postDetailReplyInputContainerFragment,
    headerFragment,
  ],
);

export const getPostQuery = graphql(
  `
    query GetPost($postId: Int!) {
      getPost(postId: $postId) {
        id
        ...PostFragment
      }
    }
  `,
  [postFragment],
);
