/*
 * Builds a bar of fixed height on AppBar, and passes on the shared slots, divider and icon parts
 * under names that match it.
 */
import { View, type ViewProps } from 'react-native';

import { cn } from '../cn';
import { Text, type TextProps } from '../text/text';
import { AppBar } from './app-bar';

export {
  AppBarDivider as MainAppBarDivider,
  AppBarLeft as MainAppBarLeft,
  AppBarRight as MainAppBarRight,
} from './app-bar';
export { AppBarIcon as MainAppBarIcon, AppBarIconButton as MainAppBarIconButton } from './app-bar-icon';

export const MAIN_APP_BAR_HEIGHT = 56;

export function MainAppBar({ style, ...props }: ViewProps) {
  // The caller's style follows the height and can therefore override it.
  return <AppBar style={[{ height: MAIN_APP_BAR_HEIGHT }, style]} {...props} />;
}

export function MainAppBarTitle({ className, ...props }: ViewProps) {
  // Fills the row, since the floating slots take no width from it.
  return <View className={cn('flex-1', className)} {...props} />;
}

export function MainAppBarTitleText({ className, ...props }: TextProps) {
  return (
    <Text role="heading" numberOfLines={1} className={cn('font-bold text-headline2', className)} {...props} />
  );
}
