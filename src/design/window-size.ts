import { Dimensions } from 'react-native';

/** The app's window as it was at start; it doesn't follow a rotation or a split screen. */
export const windowSize = Dimensions.get('window');

/** The whole screen as it was at start. */
export const screenSize = Dimensions.get('screen');
