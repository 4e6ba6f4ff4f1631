/*
 * Draws the bar above the favourites in two states: with a trash button that opens a choice, or as
 * an editing bar that cancels or completes it. The state and the chosen celebrities come from the
 * delete store, and completing hands them to the removal with undo. Hiding the current notice ends
 * its time for undoing, so an earlier removal is sent when a new choice begins or the header goes
 * away.
 */
import TrashIcon from 'lucide-react-native/icons/trash-2';
import CloseIcon from 'lucide-react-native/icons/x';
import { type ReactNode, useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { EditingBar } from '@/design/app-bar/editing-bar';
import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarIcon,
  SubAppBarIconButton,
  SubAppBarLeft,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { Toast } from '@/design/toast/toast';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';

import {
  useDecidedIds,
  useDeleteStateActions,
  useIsChoosing,
  useSoftDeletedCelebrities,
} from './delete-state-store';
import { useRemoveWithUndo } from './use-remove-with-undo';

/**
 * Reads nothing from the delete store, so it also works where its provider isn't mounted, as under
 * `FallbackHeader`.
 */
function Bar({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  return (
    <SubAppBar>
      <CloseButton />
      <SubAppBarTitle>
        <SubAppBarTitleText>{t('셀럽 편집')}</SubAppBarTitleText>
      </SubAppBarTitle>
      <SubAppBarRight>{children}</SubAppBarRight>
      <SubAppBarDivider />
    </SubAppBar>
  );
}

function CloseButton() {
  const { t } = useTranslation();
  return (
    <SubAppBarLeft>
      <SubAppBarIconButton aria-label={t('닫기')} hitSlop={12} onPress={useLeaveScreen()}>
        <SubAppBarIcon as={CloseIcon} />
      </SubAppBarIconButton>
    </SubAppBarLeft>
  );
}

function TrashButton({ isDisabled, onPress }: { isDisabled: boolean; onPress?: () => void }) {
  const { t } = useTranslation();
  return (
    <SubAppBarIconButton aria-label={t('삭제')} isDisabled={isDisabled} onPress={onPress}>
      <SubAppBarIcon as={TrashIcon} />
    </SubAppBarIconButton>
  );
}

/** Stands there while there is nothing to edit. */
export const FallbackHeader = () => (
  <Bar>
    <TrashButton isDisabled />
  </Bar>
);

export function Header({ isEmpty }: { isEmpty: boolean }) {
  const { t } = useTranslation();
  const isChoosing = useIsChoosing();
  const { beginChoice, cancelChoice } = useDeleteStateActions();
  const decidedIds = useDecidedIds();
  // What an earlier removal still has under way is left out. With 3, 1, 2 hidden and 3, 1 decided,
  // only 2 counts as chosen.
  const chosen = useSoftDeletedCelebrities().filter(({ id }) => !decidedIds.includes(id));
  const removeWithUndo = useRemoveWithUndo();

  // A removal that could still be undone here is sent.
  useEffect(() => AlertDialog.hide, []);

  // The hooks stand above this return, as React needs them to run in the same order on each
  // drawing.
  if (!isChoosing) {
    const begin = () => {
      beginChoice();
      AlertDialog.hide();
    };
    return (
      <Bar>
        <TrashButton isDisabled={isEmpty} onPress={begin} />
      </Bar>
    );
  }

  const cancel = () => {
    cancelChoice();
    // `chosen` is from this drawing, so it still holds what the line above has just let go.
    if (chosen.length > 0) Toast.show({ description: t('삭제가 취소됐어요.') });
  };
  return (
    <EditingBar
      title={t('셀럽 편집')}
      onCancel={cancel}
      isActive={chosen.length > 0}
      onComplete={() => removeWithUndo(chosen)}
    />
  );
}
