import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SUB_APP_BAR_HEIGHT } from '@/design/app-bar/sub-app-bar';

export const FOOTER_HEIGHT = 64;

// The sheet leaves room for both bars, whether they show or not.
export const useHeaderHeight = () => useSafeAreaInsets().top + SUB_APP_BAR_HEIGHT;
export const useFooterHeight = () => useSafeAreaInsets().bottom + FOOTER_HEIGHT;
