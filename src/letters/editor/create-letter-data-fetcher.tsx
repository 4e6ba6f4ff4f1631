/*
 * Loads what the letter editor needs and decides between the editor, a not-found notice and a
 * loading or retry notice. When just the user's own mailbox is missing, it is created and the
 * query asked again, while the notice stays on loading. Data once received is kept in state, so
 * the editor survives a failed refresh. The body then wraps the editor in its providers, from
 * mailbox and paper data through the form to the mode and the papers on trial.
 */
import { useApolloClient } from '@apollo/client/react';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';

import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useHasHydrated } from '@/frame/storage/persisted';

import { createMailbox, useCreateWhenMissing } from '../mailbox/create-mailbox';
import { checkNotFoundError, isOnlyOwnMissing, MailboxNotFound } from '../records/mailbox-not-found';
import { useTemporaryLetterStore } from '../records/temporary-letter';
import { useVisit } from '../visited/use-visit';

import { DecorateLetterBottomSheetContainer } from './decorate/decorate-letter-bottom-sheet';
import { DecorateLetterBottomSheetRefProvider } from './decorate/sheet-ref';
import { DecorateModeTempStoreProvider } from './decorate/temp-store';
import { FlipStateStoreProvider } from './flip-state-store';
import { EditModeFormProvider } from './form/edit-mode-form';
import { TemporaryLetterDialog } from './form/temporary-letter-dialog';
import { ToFromFields } from './form/to-from-fields';
import {
  frontLetterPaperListDataFragment,
  FrontLetterPaperListDataProvider,
} from './front-letter-paper-list-data';
import { FallbackHeader, Header } from './header';
import { MailboxDataProvider, myMailboxDataFragment, othersMailboxDataFragment } from './mailbox-data';
import { ModeStoreProvider } from './mode-store';
import { LetterPaper } from './paper/letter-paper';

/**
 * Both mailboxes and the papers come from a single query, so its error has to be examined for
 * which mailbox is lacking.
 */
const getCreateLetterDataQuery = graphql(
  `
    query GetCreateLetterData($secureId: String!, $data: CursorPaginationInput!) {
      getMyMailbox {
        id
        ...MyMailboxDataFragment
      }
      getMailboxBySecureId(secureId: $secureId) {
        id
        userId
        ...OthersMailboxDataFragment
      }
      getLetterFrontPaperList(data: $data) {
        letterFrontPaperList {
          id
          ...FrontLetterPaperListDataFragment
        }
      }
    }
  `,
  [myMailboxDataFragment, othersMailboxDataFragment, frontLetterPaperListDataFragment],
);

/**
 * No cursor is given, so this asks for the beginning of the list, 100 papers at most.
 */
const PAPERS = { limit: 100 };

/** Creates the user's own mailbox when it is missing, then asks again. Answers whether that is still to come. */
function useOwnMailbox<Result>(isMissing: boolean, refetch: () => Promise<Result>) {
  const client = useApolloClient();
  const [hasEnded, setHasEnded] = useState(false);
  // What a refetch is given becomes its variables.
  const create = () => createMailbox(client).then(() => refetch());
  // A failure is swallowed here, because the ending alone matters: hasEnded turns true either way,
  // and the loading notice gives way to one that offers a retry.
  useCreateWhenMissing(
    isMissing,
    () =>
      void create()
        .catch(() => undefined)
        .finally(() => setHasEnded(true)),
  );
  // While the mailbox is missing, a retry has to create it first; asking again alone would meet
  // the same error.
  return { isAwaited: isMissing && !hasEnded, retry: isMissing ? create : refetch };
}

export function CreateLetterDataFetcher() {
  const { secureId } = useLocalSearchParams<{ secureId: string }>();
  const { data, loading, error, refetch } = useCustomQuery(getCreateLetterDataQuery, {
    variables: { secureId, data: PAPERS },
  });
  const isOwnMissing = isOnlyOwnMissing(error);
  const { isAwaited, retry } = useOwnMailbox(isOwnMissing, refetch);
  // A missing mailbox of the user's own can be mended, so it does not count as not found; a
  // missing recipient does.
  const isNotFound = checkNotFoundError(error) && !isOwnMissing;
  // A refresh that the server refuses must not take the paper from under the pen.
  const [latest, setLatest] = useState(data);
  // Setting state while rendering makes React render again at once with the new value. The
  // comparison ends that loop, and undefined data leaves the last answer in place. The screen keys
  // this component by secureId, so one recipient's answer is not carried over to the next.
  if (data && data !== latest) setLatest(data);
  // Whether there is a letter to go on with is decided when the editor first shows.
  const isReady = useHasHydrated(useTemporaryLetterStore);

  // Kept data does not outweigh a not-found error: if a refresh reports the recipient's mailbox
  // gone, the editor gives way to the notice.
  if (latest && isReady && !isNotFound) return <CreateLetterBody data={latest} />;
  return (
    <>
      <FallbackHeader />
      <View className="flex-1">
        {isNotFound ? (
          <MailboxNotFound />
        ) : (
          <NotThereYet isLoading={loading || isAwaited || !isReady} onRetry={retry} />
        )}
      </View>
    </>
  );
}

function CreateLetterBody({ data }: { data: ResultOf<typeof getCreateLetterDataQuery> }) {
  const { getMyMailbox, getMailboxBySecureId: mailbox, getLetterFrontPaperList } = data;
  const { secureId } = useLocalSearchParams<{ secureId: string }>();
  const isOwn = useVisit({ secureId, userId: mailbox.userId });
  // For the user's own mailbox nothing is drawn, and neither the form nor the dialog mounts.
  if (isOwn) return null;
  // The nesting has an order to keep: the store of papers on trial reads both the form and the
  // mode, so it must stay inside their providers.
  return (
    <MailboxDataProvider myMailboxData={getMyMailbox} othersMailboxData={mailbox}>
      <FrontLetterPaperListDataProvider data={getLetterFrontPaperList.letterFrontPaperList}>
        <EditModeFormProvider>
          <TemporaryLetterDialog />
          <ModeStoreProvider>
            <DecorateModeTempStoreProvider>
              <FlipStateStoreProvider>
                <DecorateLetterBottomSheetRefProvider>
                  <Header />
                  <ToFromFields />
                  <View className="flex-1 overflow-hidden bg-theme-neutral-40">
                    <LetterPaper />
                    <DecorateLetterBottomSheetContainer />
                  </View>
                </DecorateLetterBottomSheetRefProvider>
              </FlipStateStoreProvider>
            </DecorateModeTempStoreProvider>
          </ModeStoreProvider>
        </EditModeFormProvider>
      </FrontLetterPaperListDataProvider>
    </MailboxDataProvider>
  );
}
