/*
 * Offers two ways to change a soldier's photo by tapping it. One button works in place: it notes
 * the soldier in a store, then uploads at once or presents a sheet. The other leads to the editor
 * screen and draws the soldier's frame over the photo.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { Image } from '@/design/image';
import type { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { askForPhotoAccess } from '@/device/photo-picker';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

import { useProfileImageUploadActionContext } from './photo-change/profile-image-upload-action-context';
import { getProfileThemeSize } from './photo-change/profile-sizes';
import { useSelectedProfileImageActions } from './photo-change/selected-profile-image-store';
import { ChangeableSoldierPhoto, SoldierPhoto } from './photo-change/soldier-photo';

/**
 * A profileImageUrl of null means that the soldier has no photo yet.
 */
interface SoldierPhotoButtonProps {
  soldierId: number;
  profileImageUrl: string | null;
  size: number;
}

interface ChangingPhotoButtonProps extends SoldierPhotoButtonProps {
  /** The sheet that asks what to do with a photo that is there already. */
  sheetRef: ReturnType<typeof useBottomSheetRef>;
}

/** A tap changes the photo in place. */
export function SoldierPhotoButton({ soldierId, profileImageUrl, size, sheetRef }: ChangingPhotoButtonProps) {
  const { t } = useTranslation();
  const { setSoldierId } = useSelectedProfileImageActions();
  const { uploadProfileImage } = useProfileImageUploadActionContext();

  function change() {
    // Done before either way is taken: present() carries no id, so the store has to name the
    // soldier by the time the sheet is up.
    setSoldierId(soldierId);
    // With no photo there is nothing to ask about, so the upload starts without the sheet.
    if (profileImageUrl === null) void uploadProfileImage(soldierId);
    else sheetRef.current?.present();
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
  const openScreen = useOpenScreen();
  const frameSize = getProfileThemeSize({ imageSize: size });
  // Centres the frame on the photo. For a frame larger than the photo the inset is negative: a
  // size of 100 and a frame of 120 give -10, so the frame juts out by 10 on each side.
  const frameInset = (size - frameSize) / 2;

  async function edit() {
    // Whatever the answer, the editor opens once the question is settled; the result isn't looked
    // at.
    await askForPhotoAccess();
    openScreen({ pathname: '/soldiers/[id]/profile-edit', params: { id: soldierId } });
  }

  // The frame comes after the photo and so lies on top of it. It lets touches through, which
  // leaves the tap to the button. Without a frameUrl only the photo is drawn.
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
