/*
 * Draws an app bar with two faces, chosen by the shared mode: back button and trash icon in
 * 'default', cancel and delete buttons in 'delete'. The bar switches the mode itself on begin and
 * cancel, but knows the selection only through its props, so the screen using it must clear and
 * delete.
 */
import TrashIcon from 'lucide-react-native/icons/trash-2';

import {
  SubAppBar,
  SubAppBarIcon,
  SubAppBarIconButton,
  SubAppBarLeftCancelButton,
  SubAppBarRight,
  SubAppBarTextButton,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { cn } from '@/design/cn';
import { BackButton } from '@/frame/routing/back-button';

import { useMode, useModeActions } from './mode-store';

interface SelectionAppBarProps {
  title: string | null;
  isNothingSelected: boolean;
  /** Forgets what was selected the last time. */
  onBegin: () => void;
  /**
   * The bar stays in 'delete' mode after this call, so the handler has to set the mode back
   * itself.
   */
  onDelete: () => void;
}

/** The top bar of a screen whose rows can be selected and deleted. */
export function SelectionAppBar({ title, isNothingSelected, onBegin, onDelete }: SelectionAppBarProps) {
  const isDeleting = useMode() === 'delete';
  const { setMode } = useModeActions();
  return (
    <SubAppBar>
      {isDeleting ? (
        <SubAppBarLeftCancelButton onPress={() => setMode('default')}>취소</SubAppBarLeftCancelButton>
      ) : (
        <BackButton />
      )}
      <SubAppBarTitle>{!!title && <SubAppBarTitleText>{title}</SubAppBarTitleText>}</SubAppBarTitle>
      <SubAppBarRight>
        {isDeleting ? (
          <SubAppBarTextButton
            isDisabled={isNothingSelected}
            className={cn('font-semibold text-semantic-text-danger', isNothingSelected && 'opacity-50')}
            onPress={onDelete}
          >
            삭제
          </SubAppBarTextButton>
        ) : (
          <SubAppBarIconButton
            aria-label="편지 삭제"
            onPress={() => {
              // Cancelling changes only the mode and leaves the old selection in the store.
              // Clearing it on the way in keeps those rows from showing up as selected again.
              setMode('delete');
              onBegin();
            }}
          >
            <SubAppBarIcon as={TrashIcon} />
          </SubAppBarIconButton>
        )}
      </SubAppBarRight>
    </SubAppBar>
  );
}
