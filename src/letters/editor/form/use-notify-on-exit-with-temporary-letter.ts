import { useNavigation } from 'expo-router';
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BOTTOM_BUTTONS_CONTAINER_HEIGHT } from '@/design/bottom-buttons-container';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { BOTTOM_OFFSET } from '@/design/toast/toast-host';

import { useTemporaryLetterStore } from '../../records/temporary-letter';

/** Tells who leaves an unfinished letter that it is kept. */
export function useNotifyOnExitWithTemporaryLetter({ secureId }: { secureId: string }) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        // The form hears of it after this: it has yet to put the last words away.
        queueMicrotask(() => {
          if (!useTemporaryLetterStore.getState().temporaryLetter.has(secureId)) return;
          AlertDialog.success({
            title: '편지 내용이 임시저장됐어요.',
            // Clear of the buttons of the mailbox that the person returns to.
            bottomOffset: BOTTOM_BUTTONS_CONTAINER_HEIGHT + BOTTOM_OFFSET + bottom,
          });
        });
      }),
    [bottom, navigation, secureId],
  );
}
