/*
 * Shows a soldier's photo as a button, in one of two forms picked by the type of the current user.
 * Fans get the photo with the image of its profile product as a frame, and the others the plain
 * photo, whose button is handed the carousel's own sheet. ProfileImage only passes the masked
 * record on; each form reads the fragment that it declares and asks `getProfileSize` for its size.
 */
import { View } from 'react-native';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCurrentUser } from '@/frame/session/current-user';
import { UserType } from '@/frame/user-type/user-type';
import { getProfileSize } from '@/soldiers/calculator/photo-change/profile-sizes';
import { FanSoldierPhotoButton, SoldierPhotoButton } from '@/soldiers/calculator/soldier-photo-button';

import { useSoldierBottomSheetRefsContext } from './sheets/sheet-refs';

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
 * Asks for the fields of both forms, since the user's type is looked at only when the photo is
 * drawn. The product is therefore fetched for users who aren't fans too.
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

export function ProfileImage({ data }: { data: FragmentOf<typeof profileImageFragment> }) {
  const soldier = readFragment(profileImageFragment, data);
  // Without a user this is undefined and not equal to the fan type, so the plain form is the
  // fallback.
  const isFan = useCurrentUser()?.userType === UserType.팬;
  return (
    <View className="size-20 items-center justify-center">
      {isFan ? <ProfileImageForFan data={soldier} /> : <ProfileImageForNonFan data={soldier} />}
    </View>
  );
}

function ProfileImageForFan({ data }: { data: FragmentOf<typeof profileImageForFanFragment> }) {
  const { id, profileImageUrl, profileProduct } = readFragment(profileImageForFanFragment, data);
  // Undefined or null when there is no product, and `!!frameUrl` below then asks for the size of a
  // photo without a frame.
  const frameUrl = profileProduct?.imageUrl;
  return (
    <FanSoldierPhotoButton
      soldierId={id}
      profileImageUrl={profileImageUrl}
      frameUrl={frameUrl}
      size={getProfileSize({ isProfileProduct: !!frameUrl })}
    />
  );
}

function ProfileImageForNonFan({ data }: { data: FragmentOf<typeof profileImageForNonFanFragment> }) {
  const { id, profileImageUrl } = readFragment(profileImageForNonFanFragment, data);
  // One sheet serves all pages, so the button gets its ref from the context, and this form has to
  // be drawn below the context's provider.
  const { changeProfileImageBottomSheetRef } = useSoldierBottomSheetRefsContext();
  return (
    <SoldierPhotoButton
      soldierId={id}
      profileImageUrl={profileImageUrl}
      size={getProfileSize({ isProfileProduct: false })}
      sheetRef={changeProfileImageBottomSheetRef}
    />
  );
}
