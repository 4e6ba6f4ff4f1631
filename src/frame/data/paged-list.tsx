import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';

import { CustomRecyclerList } from '@/design/scroll/custom-recycler-list';
import { Spinner } from '@/design/spinner';

import { NotThereYet } from '../errors/not-there-yet';

import type { usePagedQuery } from './use-paged-query';

interface PagedListProps<Row> extends Omit<
  ComponentProps<typeof CustomRecyclerList<Row>>,
  'data' | 'onEndReached' | 'ListFooterComponent'
> {
  list: Pick<
    ReturnType<typeof usePagedQuery<unknown, Record<string, unknown>, Row>>,
    'rows' | 'loading' | 'hasFailed' | 'loadMore' | 'isLoadingMore'
  > & { retry: NonNullable<ComponentProps<typeof NotThereYet>['onRetry']> };
  /** Stands there when there is nothing to see, all pages considered. Without it the list itself does. */
  empty?: ReactNode;
  /** The picture above what is said when nothing could be loaded. */
  errorType?: ComponentProps<typeof NotThereYet>['type'];
  /** Stands there while nothing is known yet, in place of a spinner. */
  placeholder?: ReactNode;
  /** Stands under the last row while the next page comes, in place of a spinner. */
  more?: ReactNode;
  /** Stands under the last row once all are loaded. */
  end?: ReactNode;
}

/** The rows of a `usePagedQuery`, with what shows before, after and instead of them. */
export function PagedList<Row>({
  list,
  empty,
  errorType,
  placeholder,
  more,
  end,
  ...props
}: PagedListProps<Row>) {
  const { rows, loading, hasFailed, loadMore, isLoadingMore, retry } = list;
  if (loading || hasFailed) {
    return (
      <NotThereYet
        isLoading={loading}
        onRetry={retry}
        placeholder={placeholder}
        {...(errorType && { type: errorType })}
      />
    );
  }
  if (rows.length === 0 && empty !== undefined) return empty;
  return (
    <CustomRecyclerList<Row>
      data={rows}
      onEndReachedThreshold={0.6}
      onEndReached={() => void loadMore()}
      ListFooterComponent={isLoadingMore ? <>{more ?? <MoreLoading />}</> : <>{end}</>}
      {...props}
    />
  );
}

function MoreLoading() {
  return (
    <View className="items-center py-4">
      <Spinner />
    </View>
  );
}
