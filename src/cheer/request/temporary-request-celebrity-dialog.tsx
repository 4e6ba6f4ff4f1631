import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ConfirmDialog } from '@/design/confirm-dialog';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { useBottomOffsetWithNavigationBar } from '@/design/toast/alert-dialog-and-toast';
import { useHasHydrated } from '@/frame/storage/persisted';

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
      onAction={() => {
        if (draft) form.reset(draft);
        AlertDialog.success({ title: t('임시 저장한 정보를 성공적으로 불러왔어요.') });
        setIsOpen(false);
      }}
    />
  );
}

/** Tells whoever leaves the screen that something unfinished waits there. */
export function useNotifyOnExitWithTemporaryRequestCelebrity() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const bottomOffset = useBottomOffsetWithNavigationBar();
  const notify = useEffectEvent(() => {
    if (!temporaryRequestCelebrityStore.getState().temporaryRequestCelebrity) return;
    AlertDialog.success({ title: t('셀럽 등록 정보가 임시저장됐어요.'), bottomOffset });
  });
  useEffect(() => navigation.addListener('beforeRemove', () => notify()), [navigation]);
}
