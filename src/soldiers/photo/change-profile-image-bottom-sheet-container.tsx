/*
 * Joins the photo sheet to the upload actions for the soldier whose portrait was selected. Picking
 * from the album starts at once, whereas going back to the default image asks first. Without a
 * selected soldier, both end in an error dialog.
 */
import { useTranslation } from 'react-i18next';

import type { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { Alert } from '@/device/alert';
import { ChangeProfileImageBottomSheet } from '@/soldiers/records/form/change-profile-image-bottom-sheet';

import { useProfileImageUploadActionContext } from './profile-image-upload-action-context';
import { useSelectedProfileImageSoldierId } from './selected-profile-image-store';

/** The sheet that changes the photo tapped last. */
export function ChangeProfileImageBottomSheetContainer({
  ref,
}: {
  ref: ReturnType<typeof useBottomSheetRef>;
}) {
  const { t } = useTranslation();
  const soldierId = useSelectedProfileImageSoldierId();
  const { uploadProfileImage, resetProfileImage } = useProfileImageUploadActionContext();

  const showError = () => AlertDialog.error({ title: t('문제가 발생했습니다. 나중에 다시 시도해 주세요.') });

  const selectFromAlbum = () => {
    if (soldierId === null) return showError();
    // Not awaited, as the action shows its own progress and reports its own failures.
    void uploadProfileImage(soldierId);
  };

  const resetToDefaultImage = () => {
    if (soldierId === null) return showError();
    // Runs when the user confirms, for the soldier selected when the question was asked. The sheet
    // closes without waiting for the save.
    const reset = () => {
      void resetProfileImage(soldierId);
      ref.current?.dismiss();
    };
    Alert.alert(t('알림'), t('기본 이미지로 변경하시겠습니까?'), [
      { text: t('취소'), style: 'cancel' },
      { text: t('변경'), onPress: reset },
    ]);
  };

  return (
    <ChangeProfileImageBottomSheet
      ref={ref}
      onSelectFromAlbumButtonClick={selectFromAlbum}
      onResetToDefaultImageButtonClick={resetToDefaultImage}
    />
  );
}
