import EllipsisIcon from 'lucide-react-native/icons/ellipsis';

import { SubAppBarIcon, SubAppBarIconButton } from '@/design/app-bar/sub-app-bar';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { type FragmentOf, readFragment } from '@/frame/data/graphql';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useIsMe } from '@/frame/session/current-user';

import { headerFragment } from '../records/post';

import { MyPostBottomSheet } from './my-post-bottom-sheet';
import { OthersPostBottomSheet } from './others-post-bottom-sheet';

function Bar({ title, onMorePress }: { title?: string; onMorePress?: (() => void) | undefined }) {
  return (
    <PushedAppBar {...(title !== undefined && { title })}>
      <SubAppBarIconButton
        aria-label="더보기"
        isDisabled={!onMorePress}
        aria-disabled={!onMorePress}
        {...(onMorePress && { onPress: onMorePress })}
      >
        <SubAppBarIcon as={EllipsisIcon} />
      </SubAppBarIconButton>
    </PushedAppBar>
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
        title={post.communityGroup.name}
        onMorePress={post.isNotice ? undefined : () => menuRef.current?.present()}
      />
      <Menu ref={menuRef} data={post} />
    </>
  );
}
