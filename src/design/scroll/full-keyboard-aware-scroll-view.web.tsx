import { CustomScrollView } from './custom-scroll-view';
import type { FullKeyboardAwareScrollViewProps } from './full-keyboard-aware-scroll-view';

/** A browser scrolls to the focused input by itself. */
export function FullKeyboardAwareScrollView({ bottomOffset: _, ...props }: FullKeyboardAwareScrollViewProps) {
  return <CustomScrollView keyboardShouldPersistTaps="handled" {...props} />;
}
