import type { ReactNode } from 'react';

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';

import { BackButton } from './back-button';

interface PushedAppBarProps {
  title?: string;
  /** The line along the bottom. */
  divider?: ReactNode;
  children?: ReactNode;
}

/** The usual bar above a screen that lies on another: the way back, the title, and what stands at the right. */
export function PushedAppBar({ title, divider = <SubAppBarDivider />, children }: PushedAppBarProps) {
  return (
    <SubAppBar>
      <BackButton />
      <SubAppBarTitle>
        {title !== undefined && <SubAppBarTitleText>{title}</SubAppBarTitleText>}
      </SubAppBarTitle>
      {children && <SubAppBarRight>{children}</SubAppBarRight>}
      {divider}
    </SubAppBar>
  );
}
