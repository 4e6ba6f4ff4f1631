/*
 * Shows one reply at the head of a list of its re-replies, with an input below. The id comes from
 * the address; one request loads the reply and another the paged list, and nothing of either is
 * drawn until both have data. The reply's data then goes to the header, the head row and the
 * input, which each read their own fragment of it. A sent re-reply reaches the list through the
 * Apollo cache, because the input's update and the list query use the same variables. The menus
 * stand beside the content and share its selected reply through the providers around both.
 */
import { NetworkStatus } from '@apollo/client';
import { useLocalSearchParams } from 'expo-router';
import { View } from 'react-native';

import { FullKeyboardAvoidingView } from '@/design/full-keyboard-avoiding-view';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { PagedList } from '@/frame/data/paged-list';
import { useCursorList } from '@/frame/data/use-cursor-list';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { useHandleQueryError } from '@/frame/errors/handlers';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { parseRouteId } from '@/frame/routing/route-id';

import {
  getReReplyListQuery,
  replyListItemWithoutReReplyContainerFragment,
  reReplyListVariables,
} from '../../records/reply';
import { ProhibitedWordDialogForReply } from '../../warnings/prohibited-word-dialog';
import { ProhibitedWordDialogStateStoreProvider } from '../../warnings/prohibited-word-store';
import { WarningWordDialog } from '../../warnings/warning-word-dialog';
import { ReplyBottomSheets } from '../menus/reply-bottom-sheets';
import { ReplyBottomSheetRefProvider } from '../reply-bottom-sheet-refs';
import { ReplyBottomSheetStoreProvider } from '../reply-bottom-sheet-store';
import { ReplyListItemWithoutReReplyContainer } from '../reply-rows';
import { useShowNewReply } from '../use-show-new-reply';

import {
  ReplyDetailReplyInputContainer,
  replyDetailReplyInputContainerFragment,
} from './reply-detail-reply-input-container';

const headerFragment = graphql(`
  fragment HeaderFragment on Reply {
    id
    post {
      id
      title
    }
  }
`);

/**
 * One request serves the head row, the input and the title. Each of them gets the whole answer and
 * can read only what its own fragment names.
 */
const getReplyQuery = graphql(
  `
    query GetReply($replyId: Int!) {
      getReply(replyId: $replyId) {
        id
        ...ReplyListItemWithoutReReplyContainerFragment
        ...ReplyDetailReplyInputContainerFragment
        ...HeaderFragment
      }
    }
  `,
  [replyListItemWithoutReReplyContainerFragment, replyDetailReplyInputContainerFragment, headerFragment],
);

/** One reply with everything that was said to it. */
export function ReplyDetailScreen() {
  usePageView(LogEvent.pv.commReplyDetail);
  const replyId = parseRouteId(useLocalSearchParams()['id']);
  // An address without a usable id ends here, before anything is asked of the server.
  if (replyId === undefined) return <UnmatchedError />;
  return (
    // Another reply at the same address must not take over this one's menus.
    <ReplyBottomSheetRefProvider key={replyId}>
      <ReplyBottomSheetStoreProvider>
        <ReplyAndReReplyListFetcher replyId={replyId} />
        <ReplyBottomSheets />
      </ReplyBottomSheetStoreProvider>
    </ReplyBottomSheetRefProvider>
  );
}

/**
 * Kept apart from the screen so that its hooks run only with a valid id and inside the menus'
 * providers.
 */
function ReplyAndReReplyListFetcher({ replyId }: { replyId: number }) {
  const request = useCustomQuery(getReplyQuery, { variables: { replyId } });
  // These have to be the variables under which the input adds a new re-reply. With others the
  // cache would hold two lists, and the new row would go into the one that isn't drawn.
  const list = useCursorList(getReReplyListQuery, {
    field: 'getReReplyList',
    list: 'reReplies',
    variables: reReplyListVariables(replyId),
    // Deleted re-replies are left out altogether. The reply at the head doesn't pass through this
    // filter, so when it is deleted its row still stands there with a notice in place of the text.
    filter: (replies) => replies.filter(({ status }) => status === 'ACTIVE'),
  });
  const handleQueryError = useHandleQueryError();
  // Serves both the retry button and pulling down. The joint promise rejects as soon as one of the
  // two requests does, so either failure reaches the caller.
  const refetch = () => Promise.all([request.refetch(), list.refetch()]);
  const reply = request.data?.getReply;
  const showNewReply = useShowNewReply(list.rows);

  // The list's loading counts only while it has no data at all. If the reply has failed and the
  // list is there, retrying is offered at once.
  if (!reply || !list.data) {
    const isLoading = request.loading || (!list.data && list.loading);
    return (
      <SafeAreaViewFixed className="bg-semantic-background-normal">
        <PushedAppBar />
        <View className="flex-1">
          <NotThereYet isLoading={isLoading} onRetry={refetch} />
        </View>
      </SafeAreaViewFixed>
    );
  }
  // The refresh mark follows the refetch status alone, so loading a further page doesn't set it
  // off. The input and the dialog for prohibited words stand inside the same store providers,
  // since a refused reply has to be told to the dialog.
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <Header data={reply} />
      <FullKeyboardAvoidingView>
        <View className="flex-1">
          <PagedList
            {...showNewReply}
            // The reply itself stands there whatever becomes of the list.
            list={{ ...list, loading: false, hasFailed: false }}
            ListHeaderComponent={<ReplyListItemWithoutReReplyContainer data={reply} isReReply={false} />}
            keyExtractor={({ id }, index) => `${index}-${id}`}
            renderItem={({ item }) => <ReplyListItemWithoutReReplyContainer data={item} isReReply />}
            refreshing={[request, list].some(({ networkStatus }) => networkStatus === NetworkStatus.refetch)}
            onRefresh={() => handleQueryError(refetch())}
            keyboardShouldPersistTaps="handled"
          />
        </View>
        <WarningWordDialog.StateStoreProvider>
          <ProhibitedWordDialogStateStoreProvider>
            <ReplyDetailReplyInputContainer data={reply} />
            <ProhibitedWordDialogForReply />
          </ProhibitedWordDialogStateStoreProvider>
        </WarningWordDialog.StateStoreProvider>
      </FullKeyboardAvoidingView>
    </SafeAreaViewFixed>
  );
}

/**
 * The title is that of the post, as a reply has none. Until the reply has come the screen draws
 * the bar without a title.
 */
function Header({ data }: { data: FragmentOf<typeof headerFragment> }) {
  return <PushedAppBar title={readFragment(headerFragment, data).post.title} />;
}
