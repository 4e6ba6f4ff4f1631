/*
 * Builds a lower bar with a centred title on the shared AppBar. Its left slot can hold a back
 * arrow or a cancelling word, and both leave the action to the caller.
 */
import ChevronLeftIcon from 'lucide-react-native/icons/chevron-left';
import { useTranslation } from 'react-i18next';
import { View, type ViewProps } from 'react-native';

import { cn } from '../cn';
import { SlopPressable } from '../slop-pressable';
import { Text, type TextProps } from '../text/text';
import { AppBar, AppBarLeft } from './app-bar';
import { AppBarIcon, AppBarIconButton, type AppBarIconButtonProps } from './app-bar-icon';

export {
  AppBarDivider as SubAppBarDivider,
  AppBarLeft as SubAppBarLeft,
  AppBarRight as SubAppBarRight,
} from './app-bar';
export { AppBarIcon as SubAppBarIcon, AppBarIconButton as SubAppBarIconButton } from './app-bar-icon';

export const SUB_APP_BAR_HEIGHT = 48;

export function SubAppBar({ style, ...props }: ViewProps) {
  // A height in the caller's style wins, because it comes later.
  return <AppBar style={[{ height: SUB_APP_BAR_HEIGHT }, style]} {...props} />;
}

export function SubAppBarTitle({ className, ...props }: ViewProps) {
  // The slots float and reserve no room, so the padding holds the title off them. It is equal on
  // both sides to keep the text centred.
  return <View className={cn('flex-1 px-8', className)} {...props} />;
}

export function SubAppBarTitleText({ className, ...props }: TextProps) {
  return (
    <Text
      role="heading"
      numberOfLines={1}
      className={cn('text-center font-semibold text-body1', className)}
      {...props}
    />
  );
}

export function SubAppBarLeftBackButton(props: AppBarIconButtonProps) {
  const { t } = useTranslation();
  // The props come after the label and the hitSlop, so a caller can change either. The wider
  // hitSlop here replaces the 6 set by AppBarIconButton.
  return (
    <AppBarLeft>
      <AppBarIconButton aria-label={t('뒤로 가기')} hitSlop={12} {...props}>
        <AppBarIcon as={ChevronLeftIcon} />
      </AppBarIconButton>
    </AppBarLeft>
  );
}

interface SubAppBarTextButtonProps {
  /**
   * Required because the word has no colour of its own, not even when it is disabled.
   */
  className: string;
  isDisabled?: boolean;
  onPress: () => void;
  children: string;
}

/** A word that acts when it is pressed. */
export function SubAppBarTextButton({
  className,
  isDisabled = false,
  onPress,
  children,
}: SubAppBarTextButtonProps) {
  // The first of the two disabled props stops the press, and the aria one tells a screen reader
  // about it.
  return (
    <SlopPressable
      role="button"
      hitSlop={{ top: 12, bottom: 12, left: 16, right: 16 }}
      disabled={isDisabled}
      aria-disabled={isDisabled}
      onPress={onPress}
    >
      <Text className={className}>{children}</Text>
    </SlopPressable>
  );
}

/** Stands in place of the way back, and ends what the screen is being used for. */
export function SubAppBarLeftCancelButton(props: Pick<SubAppBarTextButtonProps, 'onPress' | 'children'>) {
  // The type leaves out isDisabled, so cancelling stays possible, and className, so the colour
  // stays the same.
  return (
    <AppBarLeft>
      <SubAppBarTextButton className="text-semantic-text-neutral" {...props} />
    </AppBarLeft>
  );
}
