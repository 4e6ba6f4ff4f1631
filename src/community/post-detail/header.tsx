import EllipsisIcon from 'lucide-react-native/icons/ellipsis';
import type { ReactNode } from 'react';

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarIcon,
  SubAppBarIconButton,
  SubAppBarLeftBackButton,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { type FragmentOf, readFragment } from '@/frame/data/graphql';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useIsMe } from '@/frame/session/current-user';

import { headerFragment } from '../records/post';

import { MyPostBottomSheet } from './my-post-bottom-sheet';
import { OthersPostBottomSheet } from './others-post-bottom-sheet';

function Bar({ title, onMorePress }: { title?: ReactNode; onMorePress?: (() => void) | undefined }) {
  const leaveScreen = useLeaveScreen();
  return (
    <SubAppBar>
      <SubAppBarDivider />
      <SubAppBarLeftBackButton onPress={leaveScreen} />
      <SubAppBarTitle>{title}</SubAppBarTitle>
      <SubAppBarRight>
        <SubAppBarIconButton
          aria-label="더보기"
          isDisabled={!onMorePress}
          aria-disabled={!onMorePress}
          {...(onMorePress && { onPress: onMorePress })}
        >
          <SubAppBarIcon as={EllipsisIcon} />
        </SubAppBarIconButton>
      </SubAppBarRight>
    </SubAppBar>
  );
}

export const HeaderWithoutData = () => <Bar />;

export function Header({ data }: { data: FragmentOf<typeof headerFragment> }) {
  const post = readFragment(headerFragment, data);
  const isMe = useIsMe(post.writer.id);
  const menuRef = useBottomSheetRef();
  const Menu = isMe ? MyPostBottomSheet : OthersPostBottomSheet;
  return (
    <>
      <Bar
        title={<SubAppBarTitleText>{post.communityGroup.name}</SubAppBarTitleText>}
        onMorePress={post.isNotice ? undefined : () => menuRef.current?.present()}
      />
      <Menu ref={menuRef} data={post} />
    </>
  );
}
