import { useEffect, useEffectEvent, useState } from 'react';

import { useBottomOffsetWithButtons } from '@/design/bottom-buttons-container';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';

import { findTemporaryLetter } from '../../records/temporary-letter';

/** Tells who leaves an unfinished letter that it is kept. */
export function useNotifyOnExitWithTemporaryLetter({ secureId }: { secureId: string }) {
  // Clear of the buttons of the mailbox that the person returns to.
  const bottomOffset = useBottomOffsetWithButtons();
  const [userId] = useState(() => useAuthTokenStore.getState().currentUserId);
  const notify = useEffectEvent(() => {
    if (!findTemporaryLetter(secureId, userId)) return;
    AlertDialog.success({ title: '편지 내용이 임시저장됐어요.', bottomOffset });
  });
  // The navigator's own event doesn't come when a browser goes back. The form, which goes after this hook, has yet to
  // put the last words away.
  useEffect(() => () => queueMicrotask(notify), []);
}
