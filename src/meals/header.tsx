import type { ReactNode } from 'react';
import { View } from 'react-native';

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarLeftBackButton,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { goBack } from '@/frame/routing/go-back';

interface HeaderProps {
  title: string;
  /** The line along the bottom. */
  divider?: ReactNode;
  /** At the right end. */
  children?: ReactNode;
}

/** The bar of every screen that the meal tab opens. */
export function Header({ title, divider = <SubAppBarDivider />, children }: HeaderProps) {
  return (
    <SubAppBar>
      <SubAppBarLeftBackButton onPress={goBack} />
      <SubAppBarTitle>
        <SubAppBarTitleText>{title}</SubAppBarTitleText>
      </SubAppBarTitle>
      {children !== undefined && <SubAppBarRight>{children}</SubAppBarRight>}
      {divider}
    </SubAppBar>
  );
}

export const FoodAppBarDivider = () => (
  <View className="absolute inset-x-0 bottom-0 h-px bg-semantic-line-strong" />
);
