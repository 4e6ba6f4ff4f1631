import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ConfirmDialog } from '@/design/confirm-dialog';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useBottomOffsetWithNavigationBar } from '@/design/toast/alert-dialog-and-toast';
import { useOnExit } from '@/frame/routing/use-on-exit';
import { useHasHydrated } from '@/frame/storage/persisted';
import { isPictureThere } from '@/frame/upload/upload-image';

import { useRequestCelebrityForm } from './request-celebrity-form';
import {
  temporaryRequestCelebrityStore,
  useTemporaryRequestCelebrity,
  useTemporaryRequestCelebrityActions,
} from './temporary-request-celebrity';

/** Offers what was left unfinished the last time. */
export function TemporaryRequestCelebrityDialog() {
  return useHasHydrated(temporaryRequestCelebrityStore) && <RestoreOffer />;
}

function RestoreOffer() {
  const { t } = useTranslation();
  const draft = useTemporaryRequestCelebrity();
  const { reset: discard } = useTemporaryRequestCelebrityActions();
  const form = useRequestCelebrityForm();
  // What is written later in this visit is not offered.
  const [isOpen, setIsOpen] = useState(draft !== null);

  const goOn = async () => {
    setIsOpen(false);
    if (!draft) return;
    const { profileImage: photo, ...rest } = draft;
    // A photo that is gone has to be chosen anew: the request would fail each time.
    const hasPhoto = photo !== undefined && (await isPictureThere(photo));
    form.reset({ ...rest, profileImage: hasPhoto ? photo : undefined });
    AlertDialog.success({ title: t('임시 저장한 정보를 성공적으로 불러왔어요.') });
  };
  return (
    <ConfirmDialog
      open={isOpen}
      onOpenChange={setIsOpen}
      title={t('임시 저장한 정보가 있어요')}
      body={t('이어서 쓸까요?')}
      cancel={t('새로 쓰기')}
      cancelVariant="outline"
      onCancel={discard}
      action={t('이어서 쓰기')}
      onAction={() => void goOn()}
    />
  );
}

/** Tells whoever leaves the screen that something unfinished waits there. */
export function useNotifyOnExitWithTemporaryRequestCelebrity() {
  const { t } = useTranslation();
  const bottomOffset = useBottomOffsetWithNavigationBar();
  useOnExit(() => {
    if (!temporaryRequestCelebrityStore.getState().temporaryRequestCelebrity) return;
    AlertDialog.success({ title: t('셀럽 등록 정보가 임시저장됐어요.'), bottomOffset });
  });
}
