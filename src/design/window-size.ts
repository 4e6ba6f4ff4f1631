import { Dimensions } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

/** The app's window as it was at start; it doesn't follow a rotation or a split screen. */
export const windowSize = Dimensions.get('window');

const screenSize = Dimensions.get('screen');

/** The app's window. In a browser it changes its size; on a phone it is the one of the start. */
export const useWindowSize = () => windowSize;

/** The whole screen, of which a browser's window is all that the app has. */
export const useScreenSize = () => screenSize;

/** What the insets are taken from. In a browser the library reads it only once. */
export const useFrameHeight = () => useSafeAreaFrame().height;
