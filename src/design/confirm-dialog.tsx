/*
 * Draws a question with a cancel and an action button on top of the parts in `./dialog`. The owner
 * keeps the open state: there is no trigger inside, so without `open` set to true nothing is
 * shown. Cancelling goes out through `onOpenChange(false)` and then `onCancel`, while the action
 * button only calls `onAction` and leaves closing to the owner.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { OutlineButton, OutlineButtonText } from './button/outline-button';
import { SolidButton, SolidButtonText } from './button/solid-button';
import {
  Dialog,
  DialogBody,
  DialogBodyText,
  DialogContent,
  DialogFooter,
  DialogHeader,
  DialogHeaderText,
  type DialogProps,
} from './dialog';

interface ConfirmDialogProps extends Omit<DialogProps, 'children'> {
  title: string;
  /** A text, or whole paragraphs of `DialogBodyText`. */
  body?: ReactNode;
  cancel?: string;
  cancelVariant?: 'solid' | 'outline';
  /**
   * Runs for the cancel button only: a press beside the card or the back button reaches
   * `onOpenChange` alone.
   */
  onCancel?: () => void;
  action: string;
  actionVariant?: 'primary' | 'danger';
  /** The dialog doesn't close by itself: the action may have to be waited for. */
  onAction: () => void;
  /**
   * Disables the cancel button and is handed on to the action button while the action runs.
   */
  isLoading?: boolean;
}

/** Asks before something is done. */
export function ConfirmDialog({
  title,
  body,
  cancel,
  cancelVariant = 'solid',
  onCancel,
  action,
  actionVariant = 'primary',
  onAction,
  isLoading = false,
  onOpenChange,
  ...props
}: ConfirmDialogProps) {
  const { t } = useTranslation();
  const dismiss = () => {
    onOpenChange?.(false);
    onCancel?.();
  };
  // The button and its text are chosen as a pair, so that an outline button never gets the text
  // part of a solid one.
  const [CancelButton, CancelText] =
    cancelVariant === 'solid' ? [SolidButton, SolidButtonText] : [OutlineButton, OutlineButtonText];
  return (
    <Dialog {...props} {...(onOpenChange && { onOpenChange })}>
      <DialogContent>
        <DialogHeader>
          <DialogHeaderText>{title}</DialogHeaderText>
        </DialogHeader>
        {body !== undefined && (
          <DialogBody variant="text">
            {typeof body === 'string' ? <DialogBodyText>{body}</DialogBodyText> : body}
          </DialogBody>
        )}
        <DialogFooter orientation="horizontal">
          <CancelButton
            size="xl"
            variant="tertiary"
            className="flex-1"
            disabled={isLoading}
            onPress={dismiss}
          >
            <CancelText>{cancel ?? t('취소')}</CancelText>
          </CancelButton>
          <SolidButton
            size="xl"
            variant={actionVariant}
            className="flex-1"
            isLoading={isLoading}
            onPress={onAction}
          >
            <SolidButtonText>{action}</SolidButtonText>
          </SolidButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}
