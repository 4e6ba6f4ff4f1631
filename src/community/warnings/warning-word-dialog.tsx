/*
 * Asks writers to confirm before they send a text with sensitive words. Root draws the dialog from
 * props alone, while Container fills those props from the store and leaves the sending to its
 * caller. The store, its hooks and both components are exported as one object.
 */
import type { ComponentProps } from 'react';

import { ConfirmDialog } from '@/design/confirm-dialog';
import { DialogBodyText } from '@/design/dialog';

import { StateStoreProvider, useActions, useIsOpen, useWarningWords } from './warning-word-store';

interface RootProps {
  isOpen: boolean;
  warningWords: string;
  onCancel: () => void;
  onContinue: () => void;
  isContinueButtonLoading: boolean;
}

function Root({ isOpen, warningWords, onCancel, onContinue, isContinueButtonLoading }: RootProps) {
  return (
    <ConfirmDialog
      open={isOpen}
      title="특정 키워드 사용에 주의해 주세요"
      body={
        <>
          <DialogBodyText>
            해당 키워드는 커뮤니티에서 민감하게 다뤄질 수 있으니, 특별한 경우가 아니라면 사용을 피하거나 다른
            표현으로 대체해 주세요.
          </DialogBodyText>
          <DialogBodyText className="text-semantic-text-danger">{warningWords}</DialogBodyText>
        </>
      }
      cancel="돌아가기"
      cancelVariant="outline"
      onCancel={onCancel}
      action="게시하기"
      actionVariant="danger"
      onAction={onContinue}
      isLoading={isContinueButtonLoading}
    />
  );
}

/**
 * Cancelling closes the dialog through the store. Continuing just calls onContinue, so closing
 * after that is up to the caller.
 */
function Container(
  props: Pick<RootProps, 'onContinue' | 'isContinueButtonLoading'> & Partial<ComponentProps<typeof Root>>,
) {
  const isOpen = useIsOpen();
  // The words are null while the dialog is closed, and join needs an array.
  const warningWords = useWarningWords() ?? [];
  const { close } = useActions();
  // The caller's props come last and win over the store's values: a given onCancel replaces close,
  // which then has to be called from there.
  return <Root isOpen={isOpen} warningWords={warningWords.join(', ')} onCancel={close} {...props} />;
}

/** Names the sensitive words in a text before it is sent: the writer goes back or sends it all the same. */
export const WarningWordDialog = {
  StateStoreProvider,
  useIsOpen,
  useWarningWords,
  useActions,
  Root,
  Container,
};
