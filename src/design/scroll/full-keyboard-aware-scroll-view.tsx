import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import type { CustomScrollViewProps } from './custom-scroll-view';

export interface FullKeyboardAwareScrollViewProps extends Omit<CustomScrollViewProps, 'ref'> {
  /** How far above the keyboard the focused input stays. */
  bottomOffset?: number;
}

/** Scrolls the focused input out from under the keyboard. */
export function FullKeyboardAwareScrollView(props: FullKeyboardAwareScrollViewProps) {
  return (
    <KeyboardAwareScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      {...props}
    />
  );
}
