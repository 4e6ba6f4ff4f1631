/*
 * Draws the bar at the top of the reader, with the way back, the writer's name and the deletion of
 * the letter, and a plainer bar for when there is no letter to show. The delete button only opens
 * the dialog, whose open state is kept here; the dialog gets the letter's id and the side for
 * which it is to be deleted.
 */
import TrashIcon from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarIcon,
  SubAppBarIconButton,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { BackButton } from '@/frame/routing/back-button';

import { DeleteLetterDialog } from './delete-letter-dialog';
import { ShownWithNav } from './shown-with-nav';

export const headerFragment = graphql(`
  fragment HeaderFragment on Letter {
    id
    fromName
  }
`);

interface HeaderProps {
  /**
   * Undefined until the letter has loaded: the bar is drawn all the same, without a title, and the
   * dialog gets no id.
   */
  data: FragmentOf<typeof headerFragment> | undefined;
  /** Whether the letter came to the user: deleting it concerns one side only. */
  isReceived: boolean;
}

export function Header({ data, isReceived }: HeaderProps) {
  const letter = readFragment(headerFragment, data);
  const paddingTop = useSafeAreaInsets().top;
  const [isDeleteDialogOpen, setIsDeleteDialogOpen] = useState(false);
  return (
    <ShownWithNav className="absolute inset-x-0 top-0 z-10 bg-semantic-static-white" style={{ paddingTop }}>
      <SubAppBar>
        <BackButton />
        <SubAppBarTitle>
          {!!letter?.fromName && <SubAppBarTitleText>{`${letter.fromName}님의 편지`}</SubAppBarTitleText>}
        </SubAppBarTitle>
        <SubAppBarRight>
          <SubAppBarIconButton aria-label="편지 삭제" onPress={() => setIsDeleteDialogOpen(true)}>
            <SubAppBarIcon as={TrashIcon} />
          </SubAppBarIconButton>
        </SubAppBarRight>
      </SubAppBar>
      <DeleteLetterDialog
        letterId={letter?.id}
        side={isReceived ? 'isDeletedByReceiver' : 'isDeletedBySender'}
        open={isDeleteDialogOpen}
        onOpenChange={setIsDeleteDialogOpen}
      />
    </ShownWithNav>
  );
}

/**
 * It doesn't depend on the nav being shown, which starts out hidden: the way back must be visible
 * beside an error. It also takes up its own space at the top instead of lying over the page.
 */
export function FallbackHeader() {
  return (
    <SafeAreaViewFixed edges={['top']} className="flex-none">
      <SubAppBar>
        <BackButton />
        <SubAppBarDivider />
      </SubAppBar>
    </SafeAreaViewFixed>
  );
}
