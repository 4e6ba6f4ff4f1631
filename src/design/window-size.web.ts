/*
 * Follows the browser's window through `useWindowDimensions`, so the hooks render anew when it is
 * resized; the constant `windowSize` keeps its first value.
 */
import { Dimensions, useWindowDimensions } from 'react-native';

import type * as phone from './window-size';

export const windowSize: typeof phone.windowSize = Dimensions.get('window');
export const useWindowSize: typeof phone.useWindowSize = useWindowDimensions;
export const useScreenSize: typeof phone.useScreenSize = useWindowDimensions;
export const useFrameHeight: typeof phone.useFrameHeight = () => useWindowDimensions().height;
