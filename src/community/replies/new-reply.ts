/*
 * Builds a complete reply out of what the device already knows, so that a row can be drawn before
 * the server answers. The input containers use it as the optimistic response of their mutations.
 */
import { useCurrentUser } from '@/frame/session/current-user';
import { UserType } from '@/frame/user-type/user-type';

import type { CommunityGroup } from '../records/community-group';

import { createTemporaryId } from './temporary-id';

/**
 * The part of a post that a new reply needs; data read from either input container's fragment fits
 * it.
 */
interface Post {
  id: number;
  writer: { id: number };
  communityGroup: { id: CommunityGroup };
}

/** Makes the reply that shows until the server has answered. */
export function useCreateNewReply() {
  const me = useCurrentUser();
  // The parent is null for a reply to the post itself. The id is a temporary one and gives way to
  // the server's. Without a loaded user the writer gets -1 and an empty nickname, so the object
  // still has its full shape.
  return ({ id, writer, communityGroup }: Post, contents: string, parentReplyId: number | null) => ({
    __typename: 'Reply' as const,
    id: createTemporaryId(),
    status: 'ACTIVE' as const,
    contents,
    createdAt: new Date().toISOString(),
    isLike: false,
    likeCount: 0,
    parentReplyId,
    post: {
      __typename: 'Post' as const,
      id,
      writer: { __typename: 'User' as const, id: writer.id },
      communityGroup: { __typename: 'CommunityGroup' as const, id: communityGroup.id },
    },
    writer: {
      __typename: 'User' as const,
      id: me?.id ?? -1,
      isDeleted: false,
      nickname: me ? me.nickname : '',
      userType: me?.userType ?? UserType.병사,
      isBlocked: false,
    },
  });
}
