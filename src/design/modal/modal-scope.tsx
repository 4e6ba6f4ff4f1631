import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { BackHandler, View, type ViewProps } from 'react-native';
import { create } from 'zustand';

import { IsLateContext } from '../form/typed-text';

const useOpenModals = create(() => 0);

export interface ModalScopeProps extends ViewProps {
  /** Asked for by the back button, by Escape and by a screen reader's gesture of going back. */
  onClose: () => void;
  className?: string;
  children: ReactNode;
}

/** A layer that keeps the focus while it is shown and gives it back afterwards. */
export function ModalScope({ onClose, children, ...props }: ModalScopeProps) {
  const onBack = useEffectEvent(() => {
    onClose();
    return true;
  });

  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => onBack());
    useOpenModals.setState((count) => count + 1, true);
    return () => {
      subscription.remove();
      useOpenModals.setState((count) => count - 1, true);
    };
  }, []);

  return (
    <View accessibilityViewIsModal onAccessibilityEscape={onClose} {...props}>
      <IsLateContext value>{children}</IsLateContext>
    </View>
  );
}

/** Holds the screens: Android's screen reader would otherwise read on behind an open dialog. */
export function ModalBackground({ children }: { children: ReactNode }) {
  const isCovered = useOpenModals((count) => count > 0);
  return (
    <View style={{ flex: 1 }} importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}>
      {children}
    </View>
  );
}
