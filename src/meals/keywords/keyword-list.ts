import type { ApolloCache, Reference } from '@apollo/client';
import { useMutation } from '@apollo/client/react';

import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

const deleteKeywordMutation = graphql(`
  mutation DeleteUserDeliciousMenuKeyword($keywordId: Int!) {
    deleteUserDeliciousMenuKeyword(keywordId: $keywordId) {
      __typename
      id
      keyword
    }
  }
`);

export interface Keyword {
  id: number;
  keyword: string;
}

/** Until the server has answered, a new keyword has an id of the app's own, by which nothing can be deleted. */
export const isPending = ({ id }: Keyword) => id < 0;

/** Several can be on their way at once. */
export const nextPendingId = (keywords: readonly Keyword[]) =>
  Math.min(0, ...keywords.map(({ id }) => id)) - 1;

/** Changes the one list that every screen with menus reads. While nobody has loaded it, there is nothing to change. */
function editKeywords(
  cache: ApolloCache,
  { id }: Keyword,
  edit: (keyword: Reference, others: readonly Reference[]) => readonly Reference[],
) {
  const keyword = { __ref: cache.identify({ __typename: 'UserMenuKeyword', id }) } as Reference;
  cache.modify<{ getUserDeliciousMenuKeywordList: readonly Reference[] }>({
    fields: {
      getUserDeliciousMenuKeywordList: (list) =>
        edit(
          keyword,
          (list as readonly Reference[]).filter(({ __ref }) => __ref !== keyword.__ref),
        ),
    },
  });
}

export const addKeyword = (cache: ApolloCache, added: Keyword, place: 'first' | 'last') =>
  editKeywords(cache, added, (keyword, others) =>
    place === 'first' ? [keyword, ...others] : [...others, keyword],
  );

export function useDeleteKeyword() {
  const handleError = useCreateMutationErrorHandler();
  const [deleteKeyword] = useMutation(deleteKeywordMutation, {
    update: (cache, { data }) => {
      const deleted = data?.deleteUserDeliciousMenuKeyword;
      if (deleted) editKeywords(cache, deleted, (_, others) => others);
    },
  });
  return ({ id, keyword }: Keyword, onDeleted?: () => void) =>
    void deleteKeyword({
      variables: { keywordId: id },
      optimisticResponse: {
        deleteUserDeliciousMenuKeyword: { __typename: 'UserMenuKeyword', id, keyword },
      },
    }).then(onDeleted, handleError);
}
