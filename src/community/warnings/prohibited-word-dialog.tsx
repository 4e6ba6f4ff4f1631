/*
 * Shows the dialog for refused text, with the words taken from the prohibited word store. The
 * shared dialog gets its title and explanation as props, and two wrappers fill these in for posts
 * and for replies. Whoever opens the store decides when it appears; the button closes it through
 * the same store.
 */
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import {
  Dialog,
  DialogBody,
  DialogBodyText,
  DialogContent,
  DialogFooter,
  DialogHeader,
  DialogHeaderText,
} from '@/design/dialog';

import { useIsOpen, useProhibitedWordDialogStateActions, useProhibitedWords } from './prohibited-word-store';

/**
 * The line break splits the title in two, which is also the number of lines the dialog header
 * allows.
 */
export const REFUSED_POST = '부적절한 키워드로\n게시글이 미등록되었습니다';
export const REFUSED_REPLY = '부적절한 키워드로\n댓글이 미등록되었습니다';

/** Tells which words the server refused. */
export function ProhibitedWordDialog({ title, description }: { title: string; description: string }) {
  const isOpen = useIsOpen();
  const prohibitedWords = useProhibitedWords();
  const { close } = useProhibitedWordDialogStateActions();

  // The dialog follows the store and is given no handler of its own for closing, so the confirm
  // button is what calls close here. That also clears the words.
  return (
    <Dialog open={isOpen}>
      <DialogContent>
        <DialogHeader className="h-auto pb-3">
          <DialogHeaderText numberOfLines={2}>{title}</DialogHeaderText>
        </DialogHeader>
        <DialogBody variant="text">
          <DialogBodyText>{description}</DialogBodyText>
          <DialogBodyText className="text-semantic-text-danger">{prohibitedWords}</DialogBodyText>
        </DialogBody>
        <DialogFooter>
          <SolidButton size="xl" onPress={close}>
            <SolidButtonText>확인하기</SolidButtonText>
          </SolidButton>
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}

export function ProhibitedWordDialogForPost() {
  return (
    <ProhibitedWordDialog
      title={REFUSED_POST}
      description={
        '운영진이 설정한 금칙어 및 스팸 키워드로 인해 해당 게시글은 등록이 불가능합니다.\n게시글 수정 부탁드립니다.'
      }
    />
  );
}

export function ProhibitedWordDialogForReply() {
  return (
    <ProhibitedWordDialog
      title={REFUSED_REPLY}
      description="운영진이 설정한 금칙어 및 스팸 키워드로 인해 해당 댓글은 등록이 불가능합니다."
    />
  );
}
