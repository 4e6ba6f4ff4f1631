import { useState } from 'react';

import { useBottomOffsetWithButtons } from '@/design/bottom-buttons-container';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useOnExit } from '@/frame/routing/use-on-exit';
import { useAuthTokenStore } from '@/frame/session/auth-token-store';

import { findTemporaryLetter } from '../../records/temporary-letter';

/** Tells who leaves an unfinished letter that it is kept. */
export function useNotifyOnExitWithTemporaryLetter({ secureId }: { secureId: string }) {
  // Clear of the buttons of the mailbox that the person returns to.
  const bottomOffset = useBottomOffsetWithButtons();
  const [userId] = useState(() => useAuthTokenStore.getState().currentUserId);
  useOnExit(() => {
    if (!findTemporaryLetter(secureId, userId)) return;
    AlertDialog.success({ title: '편지 내용이 임시저장됐어요.', bottomOffset });
  });
}
