import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { useQuery } from '@apollo/client/react';

import { usePagedQuery } from './use-paged-query';

interface Page {
  pageInfo: { endCursor: string | null; hasNextPage: boolean };
}

type RowOf<List> = List extends readonly (infer Row)[] ? Row : never;

interface CursorList<Data, Variables extends OperationVariables, Field, List, Row> extends Pick<
  useQuery.Options<Data, Variables>,
  'fetchPolicy'
> {
  /** The query's one field, and the list in it. */
  field: Field;
  list: List;
  /** Of the first page. All loaded pages stand in the cache under them. */
  variables: Variables;
  /** Rows of each further page, where they are fewer. */
  nextLimit?: number;
  /** Tells hidden and deleted rows from the others. Without it all rows show. */
  isShown?: (row: Row) => boolean;
}

/** A `usePagedQuery` whose pages follow each other by cursor. */
export function useCursorList<
  Data extends Partial<Record<Field, unknown>>,
  Variables extends OperationVariables & { data: { limit: number } },
  Field extends keyof Data,
  List extends keyof NonNullable<Data[Field]>,
>(
  query: TypedDocumentNode<Data, Variables>,
  {
    field,
    list,
    variables,
    nextLimit = variables.data.limit,
    isShown,
    ...options
  }: CursorList<Data, Variables, Field, List, RowOf<NonNullable<Data[Field]>[List]>>,
) {
  type Row = RowOf<NonNullable<Data[Field]>[List]>;
  const pageOf = (data: Data) => data[field] as (Page & Record<List, readonly Row[]>) | null | undefined;

  return usePagedQuery<Data, Variables, Row>(
    query,
    { ...options, variables },
    {
      next: (data) => {
        const { endCursor = null, hasNextPage = false } = pageOf(data)?.pageInfo ?? {};
        if (!hasNextPage) return undefined;
        return { ...variables, data: { ...variables.data, limit: nextLimit, cursor: endCursor } };
      },
      append: (loaded, page) => ({
        ...page,
        [field]: {
          ...pageOf(page),
          [list]: [...(pageOf(loaded)?.[list] ?? []), ...(pageOf(page)?.[list] ?? [])],
        },
      }),
      rows: (data) => {
        const rows = pageOf(data)?.[list];
        return isShown ? rows?.filter(isShown) : rows;
      },
    },
  );
}
