import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { KeyboardToolbar } from 'react-native-keyboard-controller';

type ButtonProps = ComponentProps<NonNullable<ComponentProps<typeof KeyboardToolbar.Done>['button']>>;

function KeyboardToolbarButton({ rippleRadius: _, theme: __, ...props }: ButtonProps) {
  return <Pressable accessibilityRole="button" hitSlop={8} {...props} />;
}

/** Above the keyboard: leads from one input to the next, and closes the keyboard. */
export function FormKeyboardToolbar({ doneText }: { doneText: string }) {
  return (
    <KeyboardToolbar>
      <KeyboardToolbar.Prev button={KeyboardToolbarButton} />
      <KeyboardToolbar.Next button={KeyboardToolbarButton} />
      <KeyboardToolbar.Done button={KeyboardToolbarButton} text={doneText} />
    </KeyboardToolbar>
  );
}
