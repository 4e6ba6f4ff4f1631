import { useCheckIfUserSuspended } from '@/frame/suspension/use-check-if-user-suspended';

import type { CommunityGroup } from '../records/community-group';
import { REFUSED_REPLY } from '../warnings/prohibited-word-dialog';
import { useHandleRefusedText } from '../warnings/use-handle-refused-text';
import { useWarnBeforeSending } from '../warnings/use-warn-before-sending';
import { WarningWordDialog } from '../warnings/warning-word-dialog';

import { type Thread, useDraft } from './drafts';
import { ReplyInput } from './reply-input';

interface ReplyComposerProps {
  thread: Thread;
  communityGroupId: CommunityGroup;
  /** Fails when the reply was refused. */
  send: (contents: string) => Promise<unknown>;
}

/** Sends a reply without waiting: the next one can be written at once. */
export function ReplyComposer({ thread, communityGroupId, send }: ReplyComposerProps) {
  const isSuspended = useCheckIfUserSuspended();
  const draft = useDraft(thread);
  const { close } = WarningWordDialog.useActions();
  const handleError = useHandleRefusedText('활동 정지 중에는 글쓰기가 불가능해요.', REFUSED_REPLY);

  const submit = () => {
    const text = draft.read();
    const contents = text.trim();
    if (!contents) return;
    draft.clear();
    send(contents).catch((error: Error) => {
      draft.giveBack(text);
      handleError(error);
    });
  };
  const warnBeforeSending = useWarnBeforeSending(submit);

  if (isSuspended) return <ReplyInput disabled placeholder="정지 중 댓글 쓰기가 불가능해요." />;
  return (
    <>
      <ReplyInput
        value={draft.text}
        onChange={draft.write}
        onSubmit={() => warnBeforeSending({ text: draft.read(), communityGroupId })}
      />
      <WarningWordDialog.Container
        isContinueButtonLoading={false}
        onContinue={() => {
          submit();
          close();
        }}
      />
    </>
  );
}
