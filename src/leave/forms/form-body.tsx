import type { ReactNode } from 'react';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  BUTTON_SM_HEIGHT,
  BUTTON_XL_HEIGHT,
  SolidButton,
  type SolidButtonProps,
  SolidButtonText,
} from '@/design/button/solid-button';
import { FullKeyboardAvoidingView } from '@/design/full-keyboard-avoiding-view';
import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { SheetHost } from '@/design/sheet/sheet-host';
import { BOTTOM_OFFSET } from '@/design/toast/toast-host';

const [GAP, FOOT] = [12, 16];

/** Rows that scroll, over buttons that don't. The sheets of the rows are drawn here, where they find the form. */
export function FormBody({ children, buttons }: { children: ReactNode; buttons: ReactNode }) {
  return (
    <SheetHost>
      <FullKeyboardAvoidingView>
        <CustomScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingVertical: 16 }}
          className="flex-1"
        >
          {children}
        </CustomScrollView>
        <View
          className="bg-semantic-background-normal px-4"
          style={{ gap: GAP, paddingTop: GAP, paddingBottom: FOOT }}
        >
          {buttons}
        </View>
      </FullKeyboardAvoidingView>
    </SheetHost>
  );
}

interface SubmitButtonProps extends Pick<SolidButtonProps, 'isDisabled' | 'isLoading'> {
  title: string;
  onPress: () => void;
}

export function SubmitButton({ title, onPress, ...props }: SubmitButtonProps) {
  const press = () => {
    // What there is to tell stands above this button, not above the keyboard.
    Keyboard.dismiss();
    onPress();
  };
  return (
    <SolidButton size="xl" onPress={press} {...props}>
      <SolidButtonText>{title}</SolidButtonText>
    </SolidButton>
  );
}

const aboveSave = FOOT + BUTTON_XL_HEIGHT + GAP + BOTTOM_OFFSET;

/** Where toasts clear the button that saves. */
export const useOffsetAboveSave = () => useSafeAreaInsets().bottom + aboveSave;

/** Where toasts clear the buttons that change and delete. */
export const useOffsetAboveUpdateAndDelete = () =>
  useSafeAreaInsets().bottom + aboveSave + BUTTON_SM_HEIGHT + GAP;
