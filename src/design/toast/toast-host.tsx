import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FadeIn } from '../fade-in';

/** The gap between a toast and whatever it sits above. */
export const BOTTOM_OFFSET = 8;

/** Where toasts stand. */
export interface ToastPlace {
  position?: 'top' | 'bottom';
  topOffset?: number;
  bottomOffset?: number;
  /** Distance from the keyboard while it is open. */
  keyboardOffset?: number;
}

export interface ToastOptions extends ToastPlace {
  /** The name of the view to draw in the host's configuration. */
  type?: string;
  text1?: string | undefined;
  text2?: string | undefined;
  /** Milliseconds until the toast goes away by itself. */
  visibilityTime?: number;
  /** Called once when the toast goes away: its time ran out, it was hidden, or another took its place. */
  onHide?: () => void;
  props?: unknown;
}

export interface ToastViewProps<Props = unknown> {
  text1?: string | undefined;
  text2?: string | undefined;
  props: Props;
  hide: () => void;
}

export type ToastConfig = Record<string, (view: ToastViewProps) => ReactNode>;

interface ShownToast {
  id: number;
  options: ToastOptions;
}

type Host = (toast: ShownToast | null) => void;

/** The host mounted last shows the toasts: one inside a sheet takes over from the root's. */
const hosts: Host[] = [];
let current: { toast: ShownToast; host: Host; timer: ReturnType<typeof setTimeout> } | null = null;
let lastId = 0;

export function hideToast(id = current?.toast.id) {
  if (!current || current.toast.id !== id) return;
  const { toast, host, timer } = current;
  current = null;
  clearTimeout(timer);
  host(null);
  toast.options.onHide?.();
}

export function showToast(options: ToastOptions) {
  hideToast();
  const host = hosts.at(-1);
  if (!host) {
    // Work that waits for the toast to go away must not get lost.
    options.onHide?.();
    return;
  }
  const toast = { id: ++lastId, options };
  const timer = setTimeout(() => hideToast(toast.id), options.visibilityTime ?? 2000);
  current = { toast, host, timer };
  host(toast);
}

/** How far the keyboard reaches above the safe area. */
function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', (event) => setHeight(event.endCoordinates.height)),
      Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);
  return height;
}

export function ToastHost({ config, ...defaults }: ToastPlace & { config: ToastConfig }) {
  const [toast, setToast] = useState<ShownToast | null>(null);
  const keyboardHeight = useKeyboardHeight();
  const insets = useSafeAreaInsets();

  useEffect(() => {
    hosts.push(setToast);
    return () => {
      hosts.splice(hosts.indexOf(setToast), 1);
      if (current?.host === setToast) hideToast();
    };
  }, []);

  // A toast without an offset of its own follows the host's, which changes with the route.
  const { position, topOffset, bottomOffset = 0, keyboardOffset = 0 } = { ...defaults, ...toast?.options };
  const isAtTop = position === 'top';
  const aboveKeyboard = keyboardHeight > 0 ? keyboardHeight + insets.bottom + keyboardOffset : 0;
  const place = isAtTop ? { top: topOffset ?? 0 } : { bottom: Math.max(bottomOffset, aboveKeyboard) };

  return (
    <View
      pointerEvents="box-none"
      testID="toast-host"
      aria-live="polite"
      style={[{ position: 'absolute', left: 0, right: 0 }, place]}
    >
      {toast && (
        <FadeIn
          key={toast.id}
          pointerEvents="box-none"
          from={isAtTop ? 'above' : 'below'}
          duration={200}
          outDuration={150}
        >
          {config[toast.options.type ?? '']?.({
            text1: toast.options.text1,
            text2: toast.options.text2,
            props: toast.options.props,
            hide: () => hideToast(toast.id),
          })}
        </FadeIn>
      )}
    </View>
  );
}
