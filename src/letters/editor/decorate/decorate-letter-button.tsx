/*
 * Opens decorating from the foot of the letter.
 */
import { Keyboard, Pressable } from 'react-native';

import { Text } from '@/design/text/text';

import { useModeActions } from '../mode-store';

export const DECORATE_LETTER_BUTTON_HEIGHT = 34;

export function DecorateLetterButton() {
  const { setMode } = useModeActions();
  return (
    <Pressable
      role="button"
      onPress={() => {
        // The new mode replaces this button with the sheet; the keyboard, if still up from
        // writing, is put away to make room for it.
        setMode('decorate');
        Keyboard.dismiss();
      }}
      className="w-full items-center justify-center bg-semantic-background-normal"
      style={{ height: DECORATE_LETTER_BUTTON_HEIGHT }}
    >
      <Text className="font-medium text-label2">편지 꾸미기</Text>
    </Pressable>
  );
}
