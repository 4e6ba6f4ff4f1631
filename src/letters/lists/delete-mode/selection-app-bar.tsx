import TrashIcon from 'lucide-react-native/icons/trash-2';

import {
  SubAppBar,
  SubAppBarIcon,
  SubAppBarIconButton,
  SubAppBarRight,
  SubAppBarTitle,
  SubAppBarTitleText,
} from '@/design/app-bar/sub-app-bar';
import { cn } from '@/design/cn';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { BackButton } from '@/frame/routing/back-button';

import { BAR_TEXT_SLOP, CancelButton } from '../../cancel-button';

import { useMode, useModeActions } from './mode-store';

interface SelectionAppBarProps {
  title: string | null;
  isNothingSelected: boolean;
  /** Forgets what was selected the last time. */
  onBegin: () => void;
  onDelete: () => void;
}

/** The top bar of a screen whose rows can be selected and deleted. */
export function SelectionAppBar({ title, isNothingSelected, onBegin, onDelete }: SelectionAppBarProps) {
  const isDeleting = useMode() === 'delete';
  const { setMode } = useModeActions();
  return (
    <SubAppBar>
      {isDeleting ? <CancelButton onPress={() => setMode('default')} /> : <BackButton />}
      <SubAppBarTitle>{!!title && <SubAppBarTitleText>{title}</SubAppBarTitleText>}</SubAppBarTitle>
      <SubAppBarRight>
        {isDeleting ? (
          <SlopPressable
            role="button"
            hitSlop={BAR_TEXT_SLOP}
            disabled={isNothingSelected}
            aria-disabled={isNothingSelected}
            onPress={onDelete}
          >
            <Text
              className={cn('font-semibold text-semantic-text-danger', isNothingSelected && 'opacity-50')}
            >
              삭제
            </Text>
          </SlopPressable>
        ) : (
          <SubAppBarIconButton
            aria-label="편지 삭제"
            onPress={() => {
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
