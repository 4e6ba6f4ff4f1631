/*
 * Lets Animated.View take className, which nativewind turns into its style.
 */
import { cssInterop } from 'nativewind';
import Animated from 'react-native-reanimated';

cssInterop(Animated.View, { className: 'style' });

export { Animated };
