import { useSegments } from 'expo-router';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BOTTOM_NAVIGATION_BAR_HEIGHT } from '../bottom-navigation-bar';
import { alertDialogHostConfig } from './alert-dialog';
import { toastHostConfig } from './toast';
import { BOTTOM_OFFSET, ToastHost, type ToastPlace } from './toast-host';

const config = { ...alertDialogHostConfig, ...toastHostConfig };

/** The `bottomOffset` of a toast that sits above the tab bar. */
export function useBottomOffsetWithNavigationBar() {
  return BOTTOM_NAVIGATION_BAR_HEIGHT + useSafeAreaInsets().bottom + BOTTOM_OFFSET;
}

/** Mounted once at the root, and again inside a native sheet, which covers the root's. */
export function AlertDialogAndToast(props: ToastPlace) {
  const isInTabs = useSegments().some((segment) => segment === '(tabs)');
  const aboveTabs = useBottomOffsetWithNavigationBar();
  const aboveEdge = useSafeAreaInsets().bottom + BOTTOM_OFFSET;
  return (
    <ToastHost
      config={config}
      position="bottom"
      bottomOffset={isInTabs ? aboveTabs : aboveEdge}
      keyboardOffset={BOTTOM_OFFSET}
      {...props}
    />
  );
}
