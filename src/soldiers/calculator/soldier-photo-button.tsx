import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { Image } from '@/design/image';
import { askForPhotoAccess } from '@/device/photo-picker';

import { useProfileImageUploadActionContext } from './photo-change/profile-image-upload-action-context';
import { getProfileThemeSize } from './photo-change/profile-sizes';
import { useSelectedProfileImageActions } from './photo-change/selected-profile-image-store';
import { ChangeableSoldierPhoto, SoldierPhoto } from './photo-change/soldier-photo';
import { useSoldierBottomSheetRefsContext } from './soldier-bottom-sheet-refs';

interface SoldierPhotoButtonProps {
  soldierId: number;
  profileImageUrl: string | null;
  size: number;
}

/** A tap changes the photo in place. */
export function SoldierPhotoButton({ soldierId, profileImageUrl, size }: SoldierPhotoButtonProps) {
  const { t } = useTranslation();
  const { setSoldierId } = useSelectedProfileImageActions();
  const { uploadProfileImage } = useProfileImageUploadActionContext();
  const { changeProfileImageBottomSheetRef } = useSoldierBottomSheetRefsContext();

  function change() {
    setSoldierId(soldierId);
    if (profileImageUrl === null) void uploadProfileImage(soldierId);
    else changeProfileImageBottomSheetRef.current?.present();
  }

  return (
    <Pressable
      role="button"
      aria-label={t('프로필 사진 변경')}
      className="active:opacity-65"
      onPress={change}
    >
      <ChangeableSoldierPhoto soldierId={soldierId} profileImageUrl={profileImageUrl} size={size} />
    </Pressable>
  );
}

interface FanSoldierPhotoButtonProps extends SoldierPhotoButtonProps {
  /** The picture frame that the soldier wears. */
  frameUrl: string | null | undefined;
}

/** Fans see the frame around the photo; a tap opens the editor that holds both. */
export function FanSoldierPhotoButton({
  soldierId,
  profileImageUrl,
  size,
  frameUrl,
}: FanSoldierPhotoButtonProps) {
  const { t } = useTranslation();
  const router = useRouter();
  const frameSize = getProfileThemeSize({ imageSize: size });
  const frameInset = (size - frameSize) / 2;

  async function edit() {
    await askForPhotoAccess();
    router.push({ pathname: '/soldiers/[id]/profile-edit', params: { id: soldierId } });
  }

  return (
    <Pressable
      role="link"
      aria-label={t('프로필 사진 변경')}
      className="active:opacity-65"
      onPress={() => void edit()}
    >
      <SoldierPhoto soldierId={soldierId} profileImageUrl={profileImageUrl} size={size} />
      {!!frameUrl && (
        <View className="pointer-events-none absolute" style={{ left: frameInset, top: frameInset }}>
          <Image source={frameUrl} style={{ width: frameSize, height: frameSize }} />
        </View>
      )}
    </Pressable>
  );
}
