/*
 * Draws a soldier's photo and decides what a tap does by the type of the current user. Fans see
 * the photo with its frame and go on to an editor screen. Everyone else changes it in place: with
 * no photo yet the picker opens at once, otherwise a sheet asks first. The in-place way relies on
 * the providers of the upload actions and of the selected image.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { Image } from '@/design/image';
import type { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { askForPhotoAccess } from '@/device/photo-picker';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { useCurrentUser } from '@/frame/session/current-user';
import { UserType } from '@/frame/user-type/user-type';
import { useProfileImageUploadActionContext } from '@/soldiers/photo/profile-image-upload-action-context';
import { getProfileThemeSize } from '@/soldiers/photo/profile-sizes';
import { useSelectedProfileImageActions } from '@/soldiers/photo/selected-profile-image-store';
import { ChangeableSoldierPhoto, SoldierPhoto } from '@/soldiers/photo/soldier-photo';

const profileImageForFanFragment = graphql(`
  fragment ProfileImageForFanFragment on SoldierV2 {
    id
    profileImageUrl
    profileProduct {
      id
      imageUrl
    }
  }
`);

const profileImageForNonFanFragment = graphql(`
  fragment ProfileImageForNonFanFragment on SoldierV2 {
    id
    profileImageUrl
  }
`);

/**
 * Spreads both variants because the user's type is known only when drawing; each component then
 * reads just its own fragment.
 */
export const profileImageFragment = graphql(
  `
    fragment ProfileImageFragment on SoldierV2 {
      id
      ...ProfileImageForFanFragment
      ...ProfileImageForNonFanFragment
    }
  `,
  [profileImageForFanFragment, profileImageForNonFanFragment],
);

interface ProfileImageProps {
  data: FragmentOf<typeof profileImageFragment>;
  /** The photo's side, which may leave room for a frame. */
  getSize: (photo: { isProfileProduct: boolean }) => number;
  /** The sheet that asks what to do with a photo that is there already. */
  sheetRef: ReturnType<typeof useBottomSheetRef>;
}

/** A soldier's photo. A tap changes it. */
export function ProfileImage({ data, getSize, sheetRef }: ProfileImageProps) {
  const soldier = readFragment(profileImageFragment, data);
  // Without a current user this is false, and the non-fan variant is drawn.
  const isFan = useCurrentUser()?.userType === UserType.팬;
  // Non-fans see no frame, so their size is asked for without one even when the soldier has a
  // product.
  return isFan ? (
    <ProfileImageForFan data={soldier} getSize={getSize} />
  ) : (
    <ProfileImageForNonFan data={soldier} size={getSize({ isProfileProduct: false })} sheetRef={sheetRef} />
  );
}

interface ProfileImageForFanProps extends Pick<ProfileImageProps, 'getSize'> {
  data: FragmentOf<typeof profileImageForFanFragment>;
}

/** Fans see the store's frame around the photo; a tap opens the editor that holds both. */
function ProfileImageForFan({ data, getSize }: ProfileImageForFanProps) {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  const { id, profileImageUrl, profileProduct } = readFragment(profileImageForFanFragment, data);
  const frameUrl = profileProduct?.imageUrl;
  // The size depends on the frame, which only the fan's fragment knows; that is why getSize is
  // handed down here instead of a finished number.
  const size = getSize({ isProfileProduct: !!frameUrl });
  const frameSize = getProfileThemeSize({ imageSize: size });
  // Centres the frame on the photo. A frame larger than the photo gives a negative inset: 100 and
  // 120 would make -10, so it sticks out by 10 on each side.
  const frameInset = (size - frameSize) / 2;

  async function edit() {
    // The editor opens only after the question has been dealt with, but the answer isn't looked at
    // here, so a refusal doesn't keep the user out.
    await askForPhotoAccess();
    openScreen({ pathname: '/soldiers/[id]/profile-edit', params: { id } });
  }

  // The frame lies over the photo and lets touches through, so a tap on it still reaches this
  // Pressable.
  return (
    <Pressable
      role="link"
      aria-label={t('프로필 사진 변경')}
      className="active:opacity-65"
      onPress={() => void edit()}
    >
      <SoldierPhoto soldierId={id} profileImageUrl={profileImageUrl} size={size} />
      {!!frameUrl && (
        <View className="pointer-events-none absolute" style={{ left: frameInset, top: frameInset }}>
          <Image source={frameUrl} style={{ width: frameSize, height: frameSize }} />
        </View>
      )}
    </Pressable>
  );
}

interface ProfileImageForNonFanProps extends Pick<ProfileImageProps, 'sheetRef'> {
  data: FragmentOf<typeof profileImageForNonFanFragment>;
  size: number;
}

function ProfileImageForNonFan({ data, size, sheetRef }: ProfileImageForNonFanProps) {
  const { t } = useTranslation();
  const { id, profileImageUrl } = readFragment(profileImageForNonFanFragment, data);
  const { setSoldierId } = useSelectedProfileImageActions();
  const { uploadProfileImage } = useProfileImageUploadActionContext();

  function change() {
    // Has to come before both ways below: present() hands the sheet no soldier, so the sheet can
    // learn only from the store whose photo was tapped.
    setSoldierId(id);
    // With no photo there is nothing to take away, so the sheet's question is left out.
    if (profileImageUrl === null) void uploadProfileImage(id);
    else sheetRef.current?.present();
  }

  return (
    <Pressable
      role="button"
      aria-label={t('프로필 사진 변경')}
      className="active:opacity-65"
      onPress={change}
    >
      <ChangeableSoldierPhoto soldierId={id} profileImageUrl={profileImageUrl} size={size} />
    </Pressable>
  );
}
