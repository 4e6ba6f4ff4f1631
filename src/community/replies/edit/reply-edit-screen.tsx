/*
 * Lets someone change the text of a reply of their own. The id from the address leads to a
 * fetcher, which takes the reply from the cache or the server and lets it through only if it may
 * be edited; the form then works on its own copy of the text. Pressing the button first checks for
 * words to warn about, then the schema validates the text and the mutation sends it. Success
 * leaves the screen, while a refused text stays in the field to be changed.
 */
import { useApolloClient } from '@apollo/client/react';
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { z } from 'zod';

import { TextInput } from '@/design/form/text-field';
import { FullKeyboardAvoidingView } from '@/design/full-keyboard-avoiding-view';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { LogEvent } from '@/frame/analytics/log-event';
import { usePageView } from '@/frame/analytics/use-page-view';
import { graphql } from '@/frame/data/graphql';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { useSubmitForm } from '@/frame/forms/use-submit-form';
import { UnmatchedError } from '@/frame/gates/unmatched-error';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { parseRouteId } from '@/frame/routing/route-id';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';

import { SubmitButton } from '../../editor/submit-button';
import type { CommunityGroup } from '../../records/community-group';
import { useEditedText } from '../../records/use-edited-text';
import { ProhibitedWordDialogForReply, REFUSED_REPLY } from '../../warnings/prohibited-word-dialog';
import { ProhibitedWordDialogStateStoreProvider } from '../../warnings/prohibited-word-store';
import { useHandleRefusedText } from '../../warnings/use-handle-refused-text';
import { useWarnBeforeSending } from '../../warnings/use-warn-before-sending';
import { WarningWordDialog } from '../../warnings/warning-word-dialog';

/**
 * The rows' fragments ask for all of these fields too, which is why the cache can answer this. A
 * field added here alone would make the screen wait for the server even when it is opened from a
 * row.
 */
const getEditedReplyQuery = graphql(`
  query GetEditedReply($replyId: Int!) {
    getReply(replyId: $replyId) {
      id
      status
      contents
      writer {
        id
      }
      post {
        id
        communityGroup {
          id
        }
      }
    }
  }
`);

/**
 * The id and type name let Apollo find the cached reply and put the new contents into it, so rows
 * that show this reply change without being fetched again.
 */
const updateReplyMutation = graphql(`
  mutation UpdateReply($data: UpdateReplyInput!) {
    updateReply(data: $data) {
      __typename
      id
      contents
    }
  }
`);

/**
 * The text is trimmed before its length is checked: two spaces become an empty text and fail,
 * while '새 글 ' passes and is sent as '새 글'.
 */
export const editReplyFormSchema = z.object({ contents: z.string().trim().min(1) });

const TITLE = '댓글 수정';

export function ReplyEditScreen() {
  usePageView(LogEvent.pv.commReplyEdit);
  const replyId = parseRouteId(useLocalSearchParams()['id']);
  if (replyId === undefined) return <UnmatchedError />;
  // The key makes another id start from nothing. Otherwise the text taken for the first reply
  // would stay in the fetcher's state and be offered under the second.
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <EditedReplyFetcher key={replyId} replyId={replyId} />
    </SafeAreaViewFixed>
  );
}

/** The row that led here has left the text in the cache. Only somebody who comes by the address waits for it. */
function EditedReplyFetcher({ replyId }: { replyId: number }) {
  const { data, loading, refetch } = useCustomQuery(getEditedReplyQuery, {
    variables: { replyId },
    fetchPolicy: 'cache-first',
  });
  // In the pass that takes the text this still returns undefined. React discards that pass and
  // renders again before drawing, so the error below doesn't flash up for one's own reply.
  const reply = useEditedText(data?.getReply);
  // An answer has come but holds nothing to edit: the reply is somebody else's or is deleted. This
  // has to be asked before the waiting view, which is for when there is no answer yet.
  if (!reply && data) return <UnmatchedError />;
  if (!reply) {
    return (
      <>
        <PushedAppBar title={TITLE} />
        <View className="flex-1">
          <NotThereYet isLoading={loading} onRetry={refetch} />
        </View>
      </>
    );
  }
  return (
    <WarningWordDialog.StateStoreProvider>
      <ProhibitedWordDialogStateStoreProvider>
        <EditReplyForm
          replyId={replyId}
          communityGroupId={reply.post.communityGroup.id}
          contents={reply.contents}
        />
        <ProhibitedWordDialogForReply />
      </ProhibitedWordDialogStateStoreProvider>
    </WarningWordDialog.StateStoreProvider>
  );
}

interface EditReplyFormProps {
  replyId: number;
  communityGroupId: CommunityGroup;
  contents: string;
}

function EditReplyForm({ replyId, communityGroupId, contents }: EditReplyFormProps) {
  // The cached text changes as soon as the new one is sent.
  const [initialText] = useState(contents);
  // This holds the text as typed, spaces included. Only the schema's output is trimmed, so the
  // field doesn't change while someone is writing.
  const [text, setText] = useState(initialText);
  const client = useApolloClient();
  const leaveScreen = useLeaveScreen();
  const { close } = WarningWordDialog.useActions();
  const handleError = useHandleRefusedText('활동 정지 중에는 댓글 수정이 불가능해요.', REFUSED_REPLY);

  const { submit, isSubmitting } = useSubmitForm({
    schema: editReplyFormSchema,
    getValues: () => ({ contents: text }),
    // The optimistic answer changes the cached text at once, and Apollo takes it back if the
    // server refuses. Leaving and handling an error are the two arms of one then, so just one of
    // them runs for an answer. Closing comes last and in both cases, as the warning dialog may
    // still be open from its continue button.
    save: (values) =>
      client
        .mutate({
          mutation: updateReplyMutation,
          variables: { data: { replyId, ...values } },
          optimisticResponse: { updateReply: { __typename: 'Reply', id: replyId, ...values } },
        })
        .then(leaveScreen, handleError)
        .finally(close),
  });
  // There are two ways to submit: this one from the button, and the dialog's continue button for a
  // text that was warned about. Both end in the same submit and so pass the same schema.
  const warnBeforeSending = useWarnBeforeSending(submit);

  // The button is off while the text is as it was at first or fails the schema, as blank text
  // does. While a text is under way, the button and the dialog both show it.
  return (
    <>
      <PushedAppBar title={TITLE}>
        <SubmitButton.Root
          isDisabled={text === initialText || !editReplyFormSchema.safeParse({ contents: text }).success}
          isLoading={isSubmitting}
          onPress={() => warnBeforeSending({ text, communityGroupId })}
        />
      </PushedAppBar>
      <FullKeyboardAvoidingView>
        <TextInput
          multiline
          aria-label="댓글"
          value={text}
          onChange={setText}
          // What is typed while the text is under way would be lost.
          editable={!isSubmitting}
          textAlignVertical="top"
          className="flex-1 p-4 font-regular leading-[24px]"
        />
      </FullKeyboardAvoidingView>
      <WarningWordDialog.Container isContinueButtonLoading={isSubmitting} onContinue={submit} />
    </>
  );
}
