/*
 * Asks once, as the editor opens, whether to go on with a letter found in the store. One answer
 * deletes that letter, the other loads it into the form; both close the dialog.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';

import { ConfirmDialog } from '@/design/confirm-dialog';
import { useCurrentUserId } from '@/frame/session/auth-token-store';

import { findTemporaryLetter, useTemporaryLetterStore } from '../../records/temporary-letter';

import { useEditModeForm } from './edit-mode-form';

/** Offers to go on with a letter that was begun earlier. */
export function TemporaryLetterDialog() {
  const { secureId } = useLocalSearchParams<{ secureId: string }>();
  const userId = useCurrentUserId();
  const { reset } = useEditModeForm();
  // Letters that are kept later are this screen's own.
  const [isOpen, setIsOpen] = useState(() => findTemporaryLetter(secureId, userId) !== undefined);

  const startAnew = () => {
    useTemporaryLetterStore.getState().actions.reset(secureId, userId);
    setIsOpen(false);
  };
  const goOn = () => {
    setIsOpen(false);
    // Looked up again at the press, since it may have changed or gone since the dialog opened.
    // When it has gone, the form stays as it is.
    const saved = findTemporaryLetter(secureId, userId);
    // The saved values become the form's new defaults, so the letter counts as unchanged until the
    // next edit.
    if (saved) reset(saved);
  };
  return (
    <ConfirmDialog
      open={isOpen}
      title="임시저장한 편지가 있어요"
      body="이어서 쓸까요?"
      cancel="새로 쓰기"
      cancelVariant="outline"
      onCancel={startAnew}
      action="이어서 쓰기"
      onAction={goOn}
    />
  );
}
