import { createContext, type ReactNode, use, useEffect, useEffectEvent, useId } from 'react';
import { BackHandler, View, type ViewProps } from 'react-native';
import { create } from 'zustand';

import { IsLateContext } from '../form/typed-text';
import { IsShownContext } from './shown-context';

/** The paths of the open modals, the topmost last. */
const useOpenModals = create<readonly string[]>(() => []);

/** Every modal and background adds a step to the path of the one that it stands in. */
const PathContext = createContext('');

/** Android's screen reader would read on behind a modal: all that isn't part of the topmost one is hidden from it. */
function useLayer() {
  const path = `${use(PathContext)}${useId()}/`;
  const isCovered = useOpenModals((open) => {
    const top = open.at(-1);
    return top !== undefined && !top.startsWith(path) && !path.startsWith(top);
  });
  return { path, importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto' } as const;
}

export interface ModalScopeProps extends ViewProps {
  /** Asked for by the back button, by Escape and by a screen reader's gesture of going back. */
  onClose: () => void;
  className?: string;
  children: ReactNode;
}

/** A layer that keeps the focus while it is shown and gives it back afterwards. */
export function ModalScope({ onClose, children, ...props }: ModalScopeProps) {
  const { path, importantForAccessibility } = useLayer();
  const isShown = use(IsShownContext);
  const onBack = useEffectEvent(() => {
    onClose();
    return true;
  });

  useEffect(() => {
    // A notification may have opened another screen over this one.
    if (!isShown) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => onBack());
    useOpenModals.setState((open) => [...open, path], true);
    return () => {
      subscription.remove();
      useOpenModals.setState((open) => open.filter((other) => other !== path), true);
    };
  }, [path, isShown]);

  return (
    <View
      accessibilityViewIsModal
      importantForAccessibility={importantForAccessibility}
      onAccessibilityEscape={onClose}
      {...props}
    >
      <PathContext value={path}>
        <IsLateContext value>{children}</IsLateContext>
      </PathContext>
    </View>
  );
}

/** Holds what modals cover, but not the place where they are drawn. */
export function ModalBackground({ children, ...props }: ViewProps) {
  const { path, importantForAccessibility } = useLayer();
  return (
    <View importantForAccessibility={importantForAccessibility} {...props}>
      <PathContext value={path}>{children}</PathContext>
    </View>
  );
}
