import type { ViewStyle } from 'react-native';

/** The phone itself takes hidden tabs off the screen. */
export const sceneStyle = (_isShown: boolean): ViewStyle => ({});
