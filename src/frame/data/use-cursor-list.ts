import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

import { usePagedQuery } from './use-paged-query';

interface Page {
  pageInfo: { endCursor: string | null; hasNextPage: boolean };
}

type RowOf<List> = List extends readonly (infer Row)[] ? Row : never;

interface CursorList<Variables, Field, List> {
  /** The query's one field, and the list in it. */
  field: Field;
  list: List;
  /** Of the first page. */
  variables: Variables;
  /** Rows of each further page, where they are fewer. */
  nextLimit?: number;
}

/** A `usePagedQuery` whose pages follow each other by cursor and show all their rows. */
export function useCursorList<
  Data extends Partial<Record<Field, unknown>>,
  Variables extends OperationVariables & { data: { limit: number } },
  Field extends keyof Data,
  List extends keyof NonNullable<Data[Field]>,
>(
  query: TypedDocumentNode<Data, Variables>,
  { field, list, variables, nextLimit = variables.data.limit }: CursorList<Variables, Field, List>,
) {
  type Row = RowOf<NonNullable<Data[Field]>[List]>;
  const pageOf = (data: Data) => data[field] as (Page & Record<List, readonly Row[]>) | null | undefined;

  return usePagedQuery<Data, Variables, Row>(
    query,
    { variables },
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
      rows: (data) => pageOf(data)?.[list],
    },
  );
}
