import ChevronLeftIcon from 'lucide-react-native/icons/chevron-left';
import { useTranslation } from 'react-i18next';
import { View, type ViewProps } from 'react-native';

import { cn } from '../cn';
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
  return <AppBar style={[{ height: SUB_APP_BAR_HEIGHT }, style]} {...props} />;
}

export function SubAppBarTitle({ className, ...props }: ViewProps) {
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
  return (
    <AppBarLeft>
      <AppBarIconButton aria-label={t('뒤로 가기')} hitSlop={12} {...props}>
        <AppBarIcon as={ChevronLeftIcon} />
      </AppBarIconButton>
    </AppBarLeft>
  );
}
