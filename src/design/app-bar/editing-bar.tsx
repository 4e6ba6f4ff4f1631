/*
 * Lays out a bar with a cancelling word on the left, a title in the middle and a completing word
 * on the right. It keeps no state: the caller says through isActive whether completing is
 * possible, and presses go straight to its callbacks.
 */
import { useTranslation } from 'react-i18next';

import { cn } from '../cn';

import {
  SubAppBar,
  SubAppBarDivider,
  SubAppBarLeftCancelButton,
  SubAppBarRight,
  SubAppBarTextButton,
  SubAppBarTitle,
  SubAppBarTitleText,
} from './sub-app-bar';

interface EditingBarProps {
  /**
   * Shown as given, while the two words are translated here.
   */
  title: string;
  onCancel: () => void;
  /** Whether there is anything to complete. */
  isActive: boolean;
  /**
   * Not reached by a press while isActive is false, as the word is then disabled.
   */
  onComplete: () => void;
}

/** The bar while rows are being chosen: its words end that, one way or the other. */
export function EditingBar({ title, onCancel, isActive, onComplete }: EditingBarProps) {
  const { t } = useTranslation();
  return (
    <SubAppBar>
      <SubAppBarLeftCancelButton onPress={onCancel}>{t('취소')}</SubAppBarLeftCancelButton>
      <SubAppBarTitle>
        <SubAppBarTitleText>{title}</SubAppBarTitleText>
      </SubAppBarTitle>
      <SubAppBarRight>
        <SubAppBarTextButton
          isDisabled={!isActive}
          className={cn(
            'font-medium',
            isActive ? 'text-semantic-text-primary' : 'text-semantic-text-disable',
          )}
          onPress={onComplete}
        >
          {t('완료')}
        </SubAppBarTextButton>
      </SubAppBarRight>
      <SubAppBarDivider />
    </SubAppBar>
  );
}
