import { AlertDialog } from '@/design/toast/alert-dialog';
import { useCreateMutationErrorHandler } from '@/frame/errors/handlers';

import { useProhibitedWordDialogStateActions } from './prohibited-word-store';

const isTexts = (data: unknown): data is string[] =>
  Array.isArray(data) && data.every((each) => typeof each === 'string');

/** Tells why a text was refused: prohibited words in their dialog, a suspension by the given words. */
export function useHandleRefusedText(suspensionText: string) {
  const { open } = useProhibitedWordDialogStateActions();
  return useCreateMutationErrorHandler({
    handlers: {
      PROHIBITED_WORD_DETECTED_ERROR: ({ extensions }) => {
        const words = extensions?.['data'];
        if (isTexts(words)) open(words.join(', '));
      },
      SUSPENDED_USER_ACTIVITY_ERROR: () => AlertDialog.warning({ title: suspensionText }),
    },
  });
}
