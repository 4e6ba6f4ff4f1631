import type { ReactNode } from 'react';

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';

import { BackButton } from './back-button';

/** The usual bar above a screen that lies on another: the way back, the title, and what stands at the right. */
export function PushedAppBar({ title, children }: { title?: string; children?: ReactNode }) {
  return (
    <SubAppBar>
      <BackButton />
      <SubAppBarTitle>
        {title !== undefined && <SubAppBarTitleText>{title}</SubAppBarTitleText>}
      </SubAppBarTitle>
      {children && <SubAppBarRight>{children}</SubAppBarRight>}
      <SubAppBarDivider />
    </SubAppBar>
  );
}
