import TrashIcon from 'lucide-react-native/icons/trash-2';
import CloseIcon from 'lucide-react-native/icons/x';
import { type ReactNode, useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarIcon,
  SubAppBarIconButton,
  SubAppBarLeft,
  SubAppBarLeftCancelButton,
  SubAppBarRight,
  SubAppBarTextButton,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { cn } from '@/design/cn';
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

interface BarProps {
  left: ReactNode;
  right: ReactNode;
}

function Bar({ left, right }: BarProps) {
  const { t } = useTranslation();
  return (
    <SubAppBar>
      {left}
      <SubAppBarTitle>
        <SubAppBarTitleText>{t('셀럽 편집')}</SubAppBarTitleText>
      </SubAppBarTitle>
      <SubAppBarRight>{right}</SubAppBarRight>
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
export const FallbackHeader = () => <Bar left={<CloseButton />} right={<TrashButton isDisabled />} />;

export function Header({ isEmpty }: { isEmpty: boolean }) {
  const { t } = useTranslation();
  const isChoosing = useIsChoosing();
  const { beginChoice, cancelChoice } = useDeleteStateActions();
  const decidedIds = useDecidedIds();
  const chosen = useSoftDeletedCelebrities().filter(({ id }) => !decidedIds.includes(id));
  const removeWithUndo = useRemoveWithUndo();

  // A removal that could still be undone here is sent.
  useEffect(() => AlertDialog.hide, []);

  if (!isChoosing) {
    const begin = () => {
      beginChoice();
      AlertDialog.hide();
    };
    return <Bar left={<CloseButton />} right={<TrashButton isDisabled={isEmpty} onPress={begin} />} />;
  }

  const cancel = () => {
    cancelChoice();
    if (chosen.length > 0) Toast.show({ description: t('삭제가 취소됐어요.') });
  };
  const isNothingChosen = chosen.length === 0;
  return (
    <Bar
      left={<SubAppBarLeftCancelButton onPress={cancel}>{t('취소')}</SubAppBarLeftCancelButton>}
      right={
        <SubAppBarTextButton
          isDisabled={isNothingChosen}
          className={cn(
            'font-medium text-semantic-text-primary',
            isNothingChosen && 'text-semantic-text-disable',
          )}
          onPress={() => removeWithUndo(chosen)}
        >
          {t('완료')}
        </SubAppBarTextButton>
      }
    />
  );
}
