/*
 * Merges pinned notices, hot posts and paged posts into one flat list and draws each row by its
 * type. Two requests feed it, one for the pins and one for the posts, and they count as one: they
 * load, fail, retry and refresh together. A parent can scroll the list and refetch both requests
 * through the ref, without holding either request itself.
 */
import { NetworkStatus } from '@apollo/client';
import type { FlashListRef } from '@shopify/flash-list';
import { type ComponentProps, type Ref, useImperativeHandle, useRef } from 'react';

import type { FragmentOf } from '@/frame/data/graphql';
import { PagedList } from '@/frame/data/paged-list';
import { useHandleQueryError } from '@/frame/errors/handlers';

import type { generalPostListItemWithDataFragment } from '../records/post-list';
import { GeneralPostListItemLoading, GeneralPostListItemWithData } from '../rows/general-post-list-item';
import {
  type fullPinnedNoticePostListItemWithDataFragment,
  FullPinnedNoticePostListItemWithData,
  type linePinnedNoticePostListItemWithDataFragment,
  LinePinnedNoticePostListItemWithData,
} from '../rows/pinned-notice-post-list-item';

import { PostListLoading } from './post-list-loading';

type GeneralPost = FragmentOf<typeof generalPostListItemWithDataFragment> & { id: number };
type Row =
  | {
      type: 'LinePinnedNoticePostListItem';
      post: FragmentOf<typeof linePinnedNoticePostListItemWithDataFragment> & { id: number };
    }
  | {
      type: 'FullPinnedNoticePostListItem';
      post: FragmentOf<typeof fullPinnedNoticePostListItemWithDataFragment> & { id: number };
    }
  | { type: 'HotPostListItem' | 'GeneralPostListItem'; post: GeneralPost };

/**
 * Tags posts with their row type. The default turns a missing list, such as pins that haven't
 * arrived, into no rows instead of an error.
 */
const typed = <Type extends Row['type'], Post>(type: Type, posts: readonly Post[] = []) =>
  posts.map((post) => ({ type, post }));

export interface PostListHandle {
  scrollToOffset: FlashListRef<Row>['scrollToOffset'];
  /**
   * Settles when both requests have; rejects as soon as one of them does, so the caller has to
   * handle that.
   */
  refetchAll: () => Promise<readonly { data?: unknown }[]>;
}

interface Request {
  networkStatus: NetworkStatus;
  refetch: () => Promise<{ data?: unknown }>;
}

interface PostListProps {
  ref?: Ref<PostListHandle> | undefined;
  pins: Request & {
    loading: boolean;
    data:
      | {
          getLinePinnedNoticePostList: readonly Extract<
            Row,
            { type: 'LinePinnedNoticePostListItem' }
          >['post'][];
          getFullPinnedNoticePostList: readonly Extract<
            Row,
            { type: 'FullPinnedNoticePostListItem' }
          >['post'][];
        }
      | undefined;
  };
  /**
   * Left out by the pages that show no hot posts above the general ones.
   */
  hotPosts?: readonly GeneralPost[] | undefined;
  posts: Request & ComponentProps<typeof PagedList<GeneralPost>>['list'];
}

/**
 * Stands outside the component so that its identity stays the same between renders. Hot and
 * general posts share the default case and differ in the isHot flag alone.
 */
const renderItem = ({ item }: { item: Row }) => {
  switch (item.type) {
    case 'LinePinnedNoticePostListItem':
      return <LinePinnedNoticePostListItemWithData data={item.post} />;
    case 'FullPinnedNoticePostListItem':
      return <FullPinnedNoticePostListItemWithData data={item.post} />;
    default:
      return <GeneralPostListItemWithData data={item.post} isHot={item.type === 'HotPostListItem'} />;
  }
};

/** One page of the tab: the board's pins, above posts that grow by pages. */
export function PostList({ ref, pins, hotPosts, posts }: PostListProps) {
  const listRef = useRef<FlashListRef<Row>>(null);
  const handleQueryError = useHandleQueryError();
  const refetchAll = () => Promise.all([pins.refetch(), posts.refetch()]);
  useImperativeHandle(ref, () => ({
    scrollToOffset: (options) => listRef.current?.scrollToOffset(options),
    refetchAll,
  }));

  // The order here is the order on screen: line pins, full pins, hot posts, then the pages, which
  // must come last because they grow at the end.
  const rows: Row[] = [
    ...typed('LinePinnedNoticePostListItem', pins.data?.getLinePinnedNoticePostList),
    ...typed('FullPinnedNoticePostListItem', pins.data?.getFullPinnedNoticePostList),
    ...typed('HotPostListItem', hotPosts),
    ...typed('GeneralPostListItem', posts.rows),
  ];
  // Either request keeps the whole list loading, and a failure counts once both are done. Posts
  // that arrived without pins data are therefore still reported as failed, and retry asks for both
  // again.
  const loading = pins.loading || posts.loading;
  // One post can stand in the list twice, say as hot and as general, so its id alone would give
  // duplicate keys: post 5 at rows 2 and 7 gets "2-5" and "7-5". The refresh spinner follows the
  // refetch status, so a first load or a further page doesn't show it.
  return (
    <PagedList
      ref={listRef}
      list={{
        ...posts,
        rows,
        loading,
        hasFailed: !loading && (posts.hasFailed || !pins.data),
        retry: refetchAll,
      }}
      placeholder={<PostListLoading />}
      more={<GeneralPostListItemLoading />}
      renderItem={renderItem}
      getItemType={({ type }) => type}
      keyExtractor={({ post }, index) => `${index}-${post.id}`}
      onEndReachedThreshold={1}
      refreshing={[pins, posts].some(({ networkStatus }) => networkStatus === NetworkStatus.refetch)}
      onRefresh={() => handleQueryError(refetchAll())}
      contentContainerStyle={contentStyle}
    />
  );
}

// The last row can be scrolled out from under the floating button.
const contentStyle = { paddingBottom: 88 };
