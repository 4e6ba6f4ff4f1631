/*
 * Takes the celebrity's id from the route and sends what the writer hands over as a new cheer
 * message. `send` stops suspended users first, then picks a date, runs the mutation and puts the
 * answer into the cache. On success it leaves the screen, says so and notes when this user last
 * wrote to this celebrity. On failure the screen stays open. The last attempt is remembered, so
 * that sending the same text again repeats the same request.
 */
import type { ApolloCache } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useLocalSearchParams } from 'expo-router';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql, type ResultOf } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { parseRouteId } from '@/frame/routing/route-id';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useCurrentUserId } from '@/frame/session/auth-token-store';
import { useCheckIfUserSuspended } from '@/frame/suspension/use-check-if-user-suspended';

import {
  cheerMessageListVariables,
  getCheerMessageListQuery,
  getFilteredCheerMessageListFragment,
} from '../cheer-message-list';
import { useLastWrittenCheerMessageActions } from '../last-written-cheer-message';

import type { CheckedCheerMessage } from './cheer-message-schema';
import { CheerMessageWriter } from './cheer-message-writer';
import { useTellSuspended } from './use-tell-suspended';

/**
 * The answer carries the fragment of the message list, so it can go into the cached list without
 * another request.
 */
const createCheerMessageMutation = graphql(
  `
    mutation CreateCheerMessage($data: CreateCheerMessageInput!) {
      createCheerMessage(data: $data) {
        id
        ...GetFilteredCheerMessageListFragment
      }
    }
  `,
  [getFilteredCheerMessageListFragment],
);

export function CreateCheerMessageScreen() {
  usePageView(LogEvent.pv.cheerMessageRegister);
  const celebrityId = parseRouteId(useLocalSearchParams()['id']);
  if (celebrityId === undefined) return <UnmatchedError />;
  // The key mounts a new writer for another celebrity. Without it the typed text and the last
  // attempt would carry over from one to the next.
  return <Writer key={celebrityId} celebrityId={celebrityId} />;
}

function Writer({ celebrityId }: { celebrityId: number }) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const leaveScreen = useLeaveScreen();
  const currentUserId = useCurrentUserId();
  const isSuspended = useCheckIfUserSuspended();
  const { updateLastWrittenCheerMessage } = useLastWrittenCheerMessageActions();
  const tellSuspended = useTellSuspended();
  const handleError = useCreateMutationErrorHandler({
    handlers: { SUSPENDED_USER_ACTIVITY_ERROR: tellSuspended },
  });

  // A ref keeps this across renders and failed attempts without causing a render. The texts are
  // the checked ones, so a change only in the blanks around them still counts as the same message.
  const lastTry = useRef({ title: '', contents: '', date: '' });

  const send = async ({ title, contents }: CheckedCheerMessage) => {
    void logEvent(LogEvent.cl.cheerWriteComplete);
    // This comes before the attempt is noted, so a stopped message leaves no date behind.
    if (isSuspended) return tellSuspended();
    const { current: before } = lastTry;
    const isSame = before.title === title && before.contents === contents;
    // With another date, a message whose answer got lost would be a second one.
    const date = isSame ? before.date : new Date().toISOString();
    // Noted before the request starts, because it is needed when no answer comes. If a message
    // first sent at 10:00 is sent again unchanged at 10:05, it goes out with the date of 10:00.
    // After an edit it gets a new date.
    lastTry.current = { title, contents, date };
    const sent = client.mutate({
      mutation: createCheerMessageMutation,
      variables: { data: { title, content: contents, celebrityId, date } },
      update: (cache, { data }) => {
        if (data) showNewMessage(cache, celebrityId, data.createCheerMessage);
      },
    });
    // The error handler is the second argument, so it sees the failed mutation but not an error
    // from the steps that follow a success.
    return sent.then(() => {
      leaveScreen();
      AlertDialog.success({ title: `${t('성공적으로 등록되었습니다')}.` });
      // The note is kept for each user, so without a user id there is nothing to file it under. It
      // uses the date that was sent, not the time of the answer.
      if (currentUserId !== null) {
        updateLastWrittenCheerMessage(currentUserId, String(celebrityId), date);
      }
    }, handleError);
  };
  return <CheerMessageWriter onSubmit={send} />;
}

type CheerMessage = ResultOf<typeof createCheerMessageMutation>['createCheerMessage'];

/** Puts a message on the celebrity's page, and counts it, as far as the page is known. */
function showNewMessage(cache: ApolloCache, celebrityId: number, message: CheerMessage) {
  // The callback of `updateQuery` runs before that call returns, so the value can be read right
  // below. If the list isn't cached, it stays false and the counts still go up.
  let isListed = false;
  cache.updateQuery(
    { query: getCheerMessageListQuery, variables: cheerMessageListVariables(celebrityId) },
    (known) => {
      // With no cached list there is nothing to add to. Returning the null as it came writes
      // nothing, so a list of one message is not taken for the whole.
      if (!known) return known;
      // A copy with the same id is taken out before the message goes to the top, so it can't be
      // listed twice. A shorter list afterwards shows that it was there.
      const others = known.cheerMessageList.filter(({ id }) => id !== message.id);
      isListed = others.length < known.cheerMessageList.length;
      return { cheerMessageList: [message, ...others] };
    },
  );
  // One whose first answer got lost may have been loaded, and counted, since.
  if (isListed) return;
  // A missing count is taken as zero: null becomes 1, and 4 becomes 5.
  const oneMore = (count: number | null) => (count ?? 0) + 1;
  // `modify` touches only fields that are already cached. A celebrity or a count that was never
  // loaded is left alone.
  cache.modify({
    id: `Celebrity:${celebrityId}`,
    fields: { dailyCheerMessageCount: oneMore, totalCheerMessageCount: oneMore },
  });
}
