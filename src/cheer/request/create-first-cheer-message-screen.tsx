/*
 * Lets a user write the first cheer for a celebrity they have requested. The request id comes from
 * the route, and the writer is shown only once that id has parsed. On submit the title and
 * contents go out in one mutation; success leaves the screen and then shows a dialog, while a
 * rejected mutation goes to the error handler.
 */
import { useApolloClient } from '@apollo/client/react';
import { useLocalSearchParams } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { useBottomOffsetWithNavigationBar } from '@/design/toast/alert-dialog-and-toast';
import { graphql } from '@/frame/data/graphql';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { parseRouteId } from '@/frame/routing/route-id';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';

import { CheerMessageWriter } from '../writer/cheer-message-writer';
import { useTellSuspended } from '../writer/use-tell-suspended';

const createFirstCheerMessageMutation = graphql(`
  mutation CreateFirstCheerMessage($data: CreateFirstCheerMessageInput!) {
    createFirstCheerMessage(data: $data) {
      id
    }
  }
`);

/** For whoever has asked for a celebrity: their message waits until the request is accepted. */
export function CreateFirstCheerMessageScreen() {
  const celebrityRegistrationRequestId = parseRouteId(useLocalSearchParams()['id']);
  if (celebrityRegistrationRequestId === undefined) return <UnmatchedError />;
  return <Writer celebrityRegistrationRequestId={celebrityRegistrationRequestId} />;
}

/**
 * Kept apart from the screen because its hooks may not follow a conditional return; here the id is
 * known to be a number.
 */
function Writer({ celebrityRegistrationRequestId }: { celebrityRegistrationRequestId: number }) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const leaveScreen = useLeaveScreen();
  const bottomOffset = useBottomOffsetWithNavigationBar();
  const handleError = useCreateMutationErrorHandler({
    handlers: { SUSPENDED_USER_ACTIVITY_ERROR: useTellSuspended() },
  });
  return (
    <CheerMessageWriter
      onSubmit={({ title, contents }) => {
        Keyboard.dismiss();
        const sent = client.mutate({
          mutation: createFirstCheerMessageMutation,
          variables: { data: { celebrityRegistrationRequestId, title, content: contents } },
        });
        // The promise is returned so that the writer can wait for the sending. As the second
        // argument of then, handleError sees only a rejected mutation, not an error thrown while
        // leaving or showing the dialog.
        return sent.then(() => {
          leaveScreen();
          AlertDialog.success({
            title: t('첫 응원이 등록됐어요. 신규 셀럽 등록 요청이 통과되면, 응원을 확인할 수 있어요!'),
            bottomOffset,
          });
        }, handleError);
      }}
    />
  );
}
