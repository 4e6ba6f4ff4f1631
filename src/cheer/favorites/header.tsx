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
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { cn } from '@/design/cn';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { Toast } from '@/design/toast/toast';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { BAR_TEXT_SLOP, CancelButton } from '@/letters/cancel-button';
import { useMode, useModeActions } from '@/letters/lists/delete-mode/mode-store';

import { useDecidedIds, useDeleteStateActions, useSoftDeletedCelebrities } from './delete-state-store';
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
  const isChoosing = useMode() === 'delete';
  const { setMode } = useModeActions();
  const { reset, setIsDeleting } = useDeleteStateActions();
  const decidedIds = useDecidedIds();
  const chosen = useSoftDeletedCelebrities().filter(({ id }) => !decidedIds.includes(id));
  const removeWithUndo = useRemoveWithUndo();

  // A removal that could still be undone here is sent.
  useEffect(() => AlertDialog.hide, []);

  if (!isChoosing) {
    const begin = () => {
      setMode('delete');
      setIsDeleting(true);
      AlertDialog.hide();
    };
    return <Bar left={<CloseButton />} right={<TrashButton isDisabled={isEmpty} onPress={begin} />} />;
  }

  const cancel = () => {
    setMode('default');
    reset();
    if (chosen.length > 0) Toast.show({ description: t('삭제가 취소됐어요.') });
  };
  const finish = () => {
    setMode('default');
    setIsDeleting(true);
    removeWithUndo(chosen);
  };
  const isNothingChosen = chosen.length === 0;
  return (
    <Bar
      left={<CancelButton onPress={cancel} />}
      right={
        <SlopPressable
          role="button"
          hitSlop={BAR_TEXT_SLOP}
          disabled={isNothingChosen}
          aria-disabled={isNothingChosen}
          onPress={finish}
        >
          <Text
            className={cn(
              'font-medium text-semantic-text-primary',
              isNothingChosen && 'text-semantic-text-disable',
            )}
          >
            {t('완료')}
          </Text>
        </SlopPressable>
      }
    />
  );
}
