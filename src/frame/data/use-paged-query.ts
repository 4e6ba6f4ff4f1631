import { NetworkStatus, type OperationVariables, type TypedDocumentNode } from '@apollo/client';
import type { useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useCustomQuery } from './use-custom-query';

const isUnderWay = (status: NetworkStatus) => status < NetworkStatus.ready;

interface Paging<Data, Variables, Row> {
  /** Variables of the page that follows these data, or nothing at the end. */
  next: (data: Data) => Variables | undefined;
  /** The loaded data with one more page behind them. */
  append: (loaded: Data, page: Data) => Data;
  /** Whether nothing follows a page, where only the page itself tells. A reload forgets it. */
  isLast?: (page: Data) => boolean;
  /** What there is to see: without hidden and deleted rows. Nothing, where an answer came without its list. */
  rows: (data: Data) => readonly Row[] | undefined;
}

/**
 * A watched query that grows by pages. All pages stand in the cache under the first request's variables, where a
 * change can edit them.
 */
export function usePagedQuery<Data, Variables extends OperationVariables, Row>(
  query: TypedDocumentNode<Data, Variables>,
  options: useQuery.Options<Data, Variables>,
  { next: nextOf, append, isLast, rows: rowsOf }: Paging<Data, Variables, Row>,
) {
  const { loading, ...result } = useCustomQuery(query, options);
  const { observable, networkStatus } = result;
  const isLoadingMore = networkStatus === NetworkStatus.fetchMore;
  // A refusal can come with null.
  const answer = (result.data ?? undefined) as Data | undefined;
  /** What would be asked for after the last page. */
  const [end, setEnd] = useState<string>();
  if (end !== undefined && isUnderWay(networkStatus) && !isLoadingMore) setEnd(undefined);
  const next = (loaded: Data) => {
    const variables = nextOf(loaded);
    return JSON.stringify(variables) === end ? undefined : variables;
  };
  const foundRows = answer && rowsOf(answer);
  const data = foundRows && answer;
  const rows = foundRows ?? [];
  const hasMore = data !== undefined && next(data) !== undefined;
  const [hasPageFailed, setHasPageFailed] = useState(false);
  // Kept outside the drawn state: several "end reached" can come before the next draw.
  const isRunning = useRef(false);
  const isWanted = useRef(false);

  /** Loads the next page. Answers whether to go on, since it brought nothing to see. */
  async function loadPage() {
    // From the cache itself: the watched result follows it a moment later.
    const loaded = result.client.readQuery({
      query,
      variables: observable.variables as Variables,
    }) as Data | null;
    const variables = loaded && next(loaded);
    if (!variables) return false;
    const asked = JSON.stringify(variables);
    let grown: Data | undefined;
    let hasEnded = false;
    await observable.fetchMore({
      variables,
      updateQuery: (previous, { fetchMoreResult }) => {
        // A reload or other variables may have changed the list meanwhile: the page no longer fits behind it.
        if (
          !previous ||
          !fetchMoreResult ||
          !rowsOf(fetchMoreResult as Data) ||
          JSON.stringify(nextOf(previous as Data)) !== asked
        ) {
          return previous as typeof fetchMoreResult;
        }
        grown = append(previous as Data, fetchMoreResult as Data);
        hasEnded = isLast?.(fetchMoreResult as Data) ?? false;
        return grown as typeof fetchMoreResult;
      },
    });
    const following = grown && nextOf(grown);
    if (hasEnded) {
      setEnd(JSON.stringify(following));
      return false;
    }
    // A server that answers the same page for ever must not be asked for ever.
    if (!grown || !following || JSON.stringify(following) === asked) return false;
    return (rowsOf(grown) ?? []).length <= (rowsOf(loaded) ?? []).length;
  }

  const loadMore = async () => {
    if (isRunning.current) return;
    if (isUnderWay(observable.getCurrentResult().networkStatus)) {
      isWanted.current = true;
      return;
    }
    isRunning.current = true;
    try {
      while (await loadPage());
      setHasPageFailed(false);
    } catch {
      setHasPageFailed(true);
    } finally {
      isRunning.current = false;
    }
  };

  const goOn = useEffectEvent(() => {
    if (isUnderWay(networkStatus)) return;
    const isEmpty = rows.length === 0 && !hasPageFailed;
    if (hasMore && (isEmpty || isWanted.current)) void loadMore();
    isWanted.current = false;
  });
  useEffect(() => goOn(), [data, networkStatus]);

  const isSearching = rows.length === 0 && hasMore;
  return {
    ...result,
    data,
    rows,
    /** True while it isn't known whether there is anything to see. */
    loading: loading || (isSearching && (isLoadingMore || !hasPageFailed)),
    /** True when there is nothing to see because a request failed. */
    hasFailed: !loading && !isLoadingMore && (data === undefined || (isSearching && hasPageFailed)),
    /** Asks again for what has failed. */
    retry: () => (data === undefined ? result.refetch() : loadMore()),
    loadMore,
    isLoadingMore,
  };
}
