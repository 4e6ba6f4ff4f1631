import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

import { usePagedQuery } from './use-paged-query';

type RowOf<List> = List extends readonly (infer Row)[] ? Row : never;

interface OffsetList<Variables, Field, List, Shown> {
  /** The query's one field: the list itself. */
  field: Field;
  /** Of the first page. All loaded pages stand in the cache under them. */
  variables: Variables;
  /** What may be seen of the loaded rows. Without it all rows show. */
  filter?: (rows: List) => readonly Shown[];
}

/** A `usePagedQuery` whose pages follow each other by the number of rows before them. */
export function useOffsetList<
  Data extends Record<Field, readonly unknown[]>,
  Variables extends OperationVariables & { data: { limit: number; offset: number } },
  Field extends keyof Data,
  Shown = RowOf<Data[Field]>,
>(
  query: TypedDocumentNode<Data, Variables>,
  { field, variables, filter }: OffsetList<Variables, Field, Data[Field], Shown>,
) {
  const { limit } = variables.data;
  return usePagedQuery<Data, Variables, Shown>(
    query,
    { variables },
    {
      next: ({ [field]: { length } }) =>
        length < limit ? undefined : { ...variables, data: { ...variables.data, offset: length } },
      append: (loaded, page) => ({ ...page, [field]: [...loaded[field], ...page[field]] }),
      isLast: (page) => page[field].length < limit,
      rows: (data) => {
        // A refusal can come without the list.
        const rows = data[field] as Data[Field] | undefined;
        return rows && (filter ? filter(rows) : (rows as unknown as readonly Shown[]));
      },
    },
  );
}
