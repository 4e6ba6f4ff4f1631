import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

import type { GesturePressEvent } from '../gesture-pressable';

interface PressSettings<Event> {
  /** Decides the pressed look in place of the control's own tracking. */
  isPressed?: boolean | undefined;
  isDisabled?: boolean | undefined;
  isLoading?: boolean | undefined;
  onPress?: ((event: Event) => void) | null | undefined;
  onPressIn?: ((event: Event) => void) | null | undefined;
  onPressOut?: ((event: Event) => void) | null | undefined;
}

/** The press rules of every control: while disabled or loading, nothing that a finger does counts. */
export function usePress<Event = GestureResponderEvent>({
  isPressed,
  isDisabled = false,
  isLoading = false,
  onPress,
  onPressIn,
  onPressOut,
}: PressSettings<Event>) {
  const [isHeld, setIsHeld] = useState(false);
  const isBlocked = isDisabled || isLoading;
  // A press that starts the loading ends unheard: without this the control would look pressed ever after.
  if (isBlocked && isHeld) setIsHeld(false);

  return {
    isPressed: isPressed ?? isHeld,
    pressProps: {
      onPressIn: (event: Event) => {
        if (isBlocked) return;
        setIsHeld(true);
        onPressIn?.(event);
      },
      onPressOut: (event: Event) => {
        if (isBlocked) return;
        setIsHeld(false);
        onPressOut?.(event);
      },
      onPress: (event: Event) => {
        if (!isBlocked) onPress?.(event);
      },
      'aria-busy': isLoading,
      'aria-disabled': isDisabled,
      // The browser's pressable drops aria-disabled and reads this one.
      accessibilityDisabled: isDisabled,
    },
  };
}

export const usePressForGesture = usePress<GesturePressEvent>;
