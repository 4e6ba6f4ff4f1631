import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { useQuery } from '@apollo/client/react';

import { usePagedQuery } from './use-paged-query';

interface Page {
  pageInfo: { endCursor: string | null; hasNextPage: boolean };
}

type RowOf<List> = List extends readonly (infer Row)[] ? Row : never;

interface CursorList<Data, Variables extends OperationVariables, Field, List, Rows, Shown> extends Pick<
  useQuery.Options<Data, Variables>,
  'fetchPolicy'
> {
  /** Asks for nothing as long as it is true. */
  skip?: boolean;
  /** The query's one field, and the list in it. */
  field: Field;
  list: List;
  /** Of the first page. All loaded pages stand in the cache under them. */
  variables: Variables;
  /** Rows of each further page, where they are fewer. */
  nextLimit?: number;
  /** What may be seen of the loaded rows. Without it all rows show. */
  filter?: (rows: Rows) => readonly Shown[];
}

/** A `usePagedQuery` whose pages follow each other by cursor. */
export function useCursorList<
  Data extends Partial<Record<Field, unknown>>,
  Variables extends OperationVariables & { data: { limit: number } },
  Field extends keyof Data,
  List extends keyof NonNullable<Data[Field]>,
  Shown = RowOf<NonNullable<Data[Field]>[List]>,
>(
  query: TypedDocumentNode<Data, Variables>,
  {
    field,
    list,
    variables,
    nextLimit = variables.data.limit,
    filter,
    skip = false,
    ...options
  }: CursorList<Data, Variables, Field, List, NonNullable<Data[Field]>[List], Shown>,
) {
  const pageOf = (data: Data) => data[field] as (Page & Record<List, readonly unknown[]>) | null | undefined;

  return usePagedQuery<Data, Variables, Shown>(
    query,
    { ...options, skip, variables },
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
        const rows = data[field]?.[list];
        return rows && (filter ? filter(rows) : (rows as unknown as readonly Shown[]));
      },
    },
  );
}
