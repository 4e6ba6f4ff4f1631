/*
 * Holds the state of the two dialogs that can follow a sent request, one for success and one for a
 * celebrity that is already registered, together with the dialogs themselves. Whoever sends the
 * request opens one through the store's actions, and the dialog closes itself the same way. Both
 * have to be drawn inside `SubmitDialogsStoreProvider`.
 */
import { router, useNavigation } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { ConfirmDialog } from '@/design/confirm-dialog';
import { DialogBodyText } from '@/design/dialog';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { createProvidedStore } from '@/frame/storage/provided';

import { useTemporaryRequestCelebrityActions } from './temporary-request-celebrity';

/**
 * Flag and id are set in one step, so an open dialog has the id that its action needs; closed, it
 * holds null.
 */
interface SuccessDialog {
  isOpen: boolean;
  celebrityRegistrationRequestId: number | null;
}

interface SubmitDialogsStore {
  requestCelebritySuccessDialog: SuccessDialog;
  isDuplicateCelebrityDialogOpen: boolean;
  actions: {
    setRequestCelebritySuccessDialog: (value: SuccessDialog) => void;
    setIsDuplicateCelebrityDialogOpen: (isOpen: boolean) => void;
  };
}

/**
 * The state is made by a function for the provider, not shared through a module-wide object. The
 * text names what is absent when a hook is used outside it.
 */
const { Provider, useSelect } = createProvidedStore<SubmitDialogsStore>(
  'Missing SubmitDialogsStoreProvider',
  () => (set) => ({
    requestCelebritySuccessDialog: { isOpen: false, celebrityRegistrationRequestId: null },
    isDuplicateCelebrityDialogOpen: false,
    actions: {
      setRequestCelebritySuccessDialog: (requestCelebritySuccessDialog) =>
        set({ requestCelebritySuccessDialog }),
      setIsDuplicateCelebrityDialogOpen: (isDuplicateCelebrityDialogOpen) =>
        set({ isDuplicateCelebrityDialogOpen }),
    },
  }),
);

export const SubmitDialogsStoreProvider = Provider;
export const useRequestCelebritySuccessDialog = () =>
  useSelect((state) => state.requestCelebritySuccessDialog);
export const useIsDuplicateCelebrityDialogOpen = () =>
  useSelect((state) => state.isDuplicateCelebrityDialogOpen);
export const useSubmitDialogsActions = () => useSelect((state) => state.actions);

/** Ends only by one of its buttons, and both leave the screen. */
export function RequestCelebritySuccessDialog() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const leaveScreen = useLeaveScreen();
  const { isOpen, celebrityRegistrationRequestId } = useRequestCelebritySuccessDialog();
  const { setRequestCelebritySuccessDialog } = useSubmitDialogsActions();
  // Clears the id along with the flag, so nothing of this request is left for the next opening.
  const close = () =>
    setRequestCelebritySuccessDialog({ isOpen: false, celebrityRegistrationRequestId: null });

  return (
    <ConfirmDialog
      open={isOpen}
      title={t('성공적으로 셀럽을 등록 요청했어요')}
      body={
        <View className="gap-3">
          <DialogBodyText>
            {t('요청하신 신규 셀럽은 {{name}}가 확인 후 등록해 드려요.', { name: t('브람벨트') })}
          </DialogBodyText>
          <DialogBodyText className="font-semibold">
            {t('신규 셀럽 등록에 도움을 주신 팬분께는 가장 먼저 응원의 메시지를 남길 기회를 드려요.')}
          </DialogBodyText>
          <DialogBodyText className="text-label2 text-semantic-text-alternative">
            *{t('동일한 셀럽 등록 요청이 여러 개인 경우, 정확성과 선착순 기준으로 등록해요.')}
          </DialogBodyText>
        </View>
      }
      cancel={t('괜찮아요')}
      cancelVariant="outline"
      onCancel={() => {
        close();
        leaveScreen();
      }}
      action={t('첫 응원 남기기')}
      onAction={() => {
        // Closing sets the stored id to null, but the id used below is the one this drawing read:
        // 7 still becomes the parameter '7'.
        close();
        // If another screen is in front by now, replacing would swap that one out, so the dialog
        // merely closes.
        if (!navigation.isFocused()) return;
        const id = String(celebrityRegistrationRequestId);
        // Replaces the form, so that going back from the cheer does not return to a request
        // already sent.
        router.replace({ pathname: '/cheer/celebrity-request/create', params: { id } });
      }}
    />
  );
}

/**
 * Unlike the success dialog, this one may be closed without leaving, which keeps the form and the
 * draft for a correction.
 */
export function DuplicateCelebrityDialog() {
  const { t } = useTranslation();
  const leaveScreen = useLeaveScreen();
  const { setIsDuplicateCelebrityDialogOpen } = useSubmitDialogsActions();
  const { reset } = useTemporaryRequestCelebrityActions();
  return (
    <ConfirmDialog
      open={useIsDuplicateCelebrityDialogOpen()}
      onOpenChange={setIsDuplicateCelebrityDialogOpen}
      title={t('이미 등록된 셀럽이에요')}
      body={t(
        '이미 등록되어 있는 셀럽은 등록 요청을 할 수 없어요. 응원하기 상단의 검색창을 이용해 찾아주세요.',
      )}
      cancel={t('머무르기')}
      cancelVariant="outline"
      action={t('나가기')}
      onAction={() => {
        // The draft goes before the screen is left, because the notice shown on leaving depends on
        // whether the store holds one.
        reset();
        setIsDuplicateCelebrityDialogOpen(false);
        leaveScreen();
      }}
    />
  );
}
