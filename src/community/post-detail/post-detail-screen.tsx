import { useLocalSearchParams } from 'expo-router';

import { SheetHost } from '@/design/sheet/sheet-host';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { parseRouteId } from '@/frame/routing/route-id';

import { ReplyBottomSheets } from '../replies/menus/reply-bottom-sheets';
import { ReplyBottomSheetRefProvider } from '../replies/reply-bottom-sheet-refs';
import { ReplyBottomSheetStoreProvider } from '../replies/reply-bottom-sheet-store';

import { PostAndReplyListFetcher } from './post-and-reply-list-fetcher';
import { PostDetailViewRefProvider } from './view-ref';

export function PostDetailScreen() {
  usePageView(LogEvent.pv.commPostDetail);
  const postId = parseRouteId(useLocalSearchParams()['id']);
  if (postId === undefined) return <UnmatchedError />;
  return (
    <PostDetailViewRefProvider>
      <ReplyBottomSheetRefProvider>
        <ReplyBottomSheetStoreProvider>
          <SheetHost>
            <PostAndReplyListFetcher postId={postId} />
            <ReplyBottomSheets />
          </SheetHost>
        </ReplyBottomSheetStoreProvider>
      </ReplyBottomSheetRefProvider>
    </PostDetailViewRefProvider>
  );
}
