import { useEffect, useRef } from 'react';

import { AlertDialog } from '@/design/toast/alert-dialog';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

import { useProhibitedWordDialogStateActions } from './prohibited-word-store';

const isTexts = (data: unknown): data is string[] =>
  Array.isArray(data) && data.every((each) => typeof each === 'string');

/**
 * Tells why a text was refused: prohibited words in their dialog, a suspension by the given words. The dialog goes with
 * its screen: whoever has left is told of the words under `refusedTitle`.
 */
export function useHandleRefusedText(suspensionText: string, refusedTitle: string) {
  const { open } = useProhibitedWordDialogStateActions();
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);
  return useCreateMutationErrorHandler({
    handlers: {
      PROHIBITED_WORD_DETECTED_ERROR: ({ extensions }) => {
        const data = extensions?.['data'];
        const words = isTexts(data) ? data.join(', ') : '';
        if (hasLeft.current) AlertDialog.warning({ title: refusedTitle, description: words });
        else if (words) open(words);
      },
      SUSPENDED_USER_ACTIVITY_ERROR: () => AlertDialog.warning({ title: suspensionText }),
    },
  });
}
