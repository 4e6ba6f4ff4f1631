/*
 * Shows the soldier's photo in the form and lets it be chosen, replaced or removed. The form's
 * `profileImage` is the one state that all parts share: the upload writes its progress there, the
 * picture draws it, and the row decides from it what a press does. Null means the default
 * portrait.
 */
import { useApolloClient } from '@apollo/client/react';
import CloseIcon from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { ProfileBear } from '@/design/art/bear';
import { FadeInImage } from '@/design/fade-in-image';
import { Icon } from '@/design/icon';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { Spinner } from '@/design/spinner';
import { pickSquarePhoto } from '@/device/photo-picker';
import { uploadImage } from '@/frame/upload/upload-image';

import { ChangeProfileImageBottomSheet } from './change-profile-image-bottom-sheet';
import { FormListItem } from './form-list-item';
import { type SoldierFormValues, useSoldierForm, useSoldierFormValue } from './soldier-form';
import { WriteIcon } from './write-icon';

export function ProfileImageListItem() {
  const { t } = useTranslation();
  const sheetRef = useBottomSheetRef();
  const { setValue } = useSoldierForm();
  const uploadProfileImage = useUploadProfileImage();
  const profileImage = useSoldierFormValue('profileImage');

  const press = () => {
    // A second upload begun now could finish before the first, and the older photo would then
    // overwrite the newer.
    if (profileImage?.status === 'UPLOADING') return;
    // A photo that is there, even one whose upload failed, can be replaced or removed, so the
    // sheet asks which. Without one there is nothing to remove, and the album opens directly.
    if (profileImage) sheetRef.current?.present();
    else void uploadProfileImage();
  };

  return (
    <>
      <FormListItem title={t('프로필 사진')} onPress={press}>
        <ProfileImage />
      </FormListItem>
      <ChangeProfileImageBottomSheet
        ref={sheetRef}
        onSelectFromAlbumButtonClick={() => void uploadProfileImage()}
        onResetToDefaultImageButtonClick={() => {
          // Marked dirty because the form would otherwise not count this as a change by the user.
          setValue('profileImage', null, { shouldDirty: true });
          sheetRef.current?.dismiss();
        }}
      />
    </>
  );
}

/** Uploads a photo as soon as it is chosen, so that saving needn't wait for it. */
function useUploadProfileImage() {
  const client = useApolloClient();
  const { setValue } = useSoldierForm();
  const setProfileImage = (value: SoldierFormValues['profileImage']) =>
    setValue('profileImage', value, { shouldDirty: true });

  return async () => {
    const uri = await pickSquarePhoto();
    // Nothing was picked, so the form keeps the photo it had.
    if (!uri) return;
    // The picture on the device is shown at once, though it has no uploaded address yet.
    setProfileImage({ uri, uploadedUrl: null, status: 'UPLOADING' });
    try {
      // The address is awaited before the value is set, so a failed upload goes straight to the
      // catch and never counts as a success.
      setProfileImage({ uri, uploadedUrl: await uploadImage(client, uri), status: 'SUCCESS' });
    } catch {
      // Keeping `uri` leaves the failed photo visible under its cross, while the null address
      // tells saving that there is nothing to send.
      setProfileImage({ uri, uploadedUrl: null, status: 'ERROR' });
    }
  };
}

/**
 * The spinner and the cross lie over the picture, inside the round clipping; the pencil stands
 * outside it, as it would otherwise be cut off at the edge.
 */
function ProfileImage() {
  const { t } = useTranslation();
  const profileImage = useSoldierFormValue('profileImage');
  return (
    <View>
      <View className="size-8 overflow-hidden rounded-full">
        {profileImage ? (
          <FadeInImage source={profileImage.uri} style={{ width: 32, height: 32 }} />
        ) : (
          <ProfileBear size={32} />
        )}
        {profileImage?.status === 'UPLOADING' && (
          <View className="absolute inset-0 items-center justify-center bg-[rgba(0,0,0,0.65)]">
            <Spinner
              className="scale-75 text-semantic-static-white"
              aria-label={t('이미지를 올리고 있어요.')}
            />
          </View>
        )}
        {profileImage?.status === 'ERROR' && (
          <View
            role="img"
            aria-label={t('업로드에 실패한 사진을 다시 올려주세요.')}
            className="absolute inset-0 items-center justify-center rounded-full border-[1.5px] border-semantic-fill-danger-strong bg-[rgba(0,0,0,0.65)]"
          >
            <Icon as={CloseIcon} className="size-5 text-semantic-text-danger-strong" />
          </View>
        )}
      </View>
      <WriteIcon className="absolute -bottom-1 -right-1" />
    </View>
  );
}
