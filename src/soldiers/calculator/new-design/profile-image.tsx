/*
 * Shows a soldier's photo as a button, in one version for fans and one for everybody else.
 * ProfileImage unmasks the outer fragment and passes the result on, and the chosen component then
 * reads its own nested fragment. Only the fan version asks for a profile product, whose image
 * serves as the photo's frame.
 */
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useCurrentUser } from '@/frame/session/current-user';
import { UserType } from '@/frame/user-type/user-type';

import { useSoldierBottomSheetRefsContext } from '../soldier-bottom-sheet-refs';
import { FanSoldierPhotoButton, SoldierPhotoButton } from '../soldier-photo-button';

import { getProfileImageSize } from './profile-image-size';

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
  // Without a current user the comparison is false, so the non-fan version is shown.
  const isFan = useCurrentUser()?.userType === UserType.팬;
  return isFan ? <ProfileImageForFan data={soldier} /> : <ProfileImageForNonFan data={soldier} />;
}

function ProfileImageForFan({ data }: { data: FragmentOf<typeof profileImageForFanFragment> }) {
  const { id, profileImageUrl, profileProduct } = readFragment(profileImageForFanFragment, data);
  // Undefined when the soldier has no profile product, in which case there is no frame to draw.
  const frameUrl = profileProduct?.imageUrl;
  return (
    <FanSoldierPhotoButton
      soldierId={id}
      profileImageUrl={profileImageUrl}
      frameUrl={frameUrl}
      size={getProfileImageSize({ isProfileProduct: !!frameUrl })}
    />
  );
}

/**
 * Unlike the fan button, this one gets the ref of the sheet for changing the photo, so it must be
 * rendered where the bottom sheet refs are provided.
 */
function ProfileImageForNonFan({ data }: { data: FragmentOf<typeof profileImageForNonFanFragment> }) {
  const { id, profileImageUrl } = readFragment(profileImageForNonFanFragment, data);
  const { changeProfileImageBottomSheetRef } = useSoldierBottomSheetRefsContext();
  return (
    <SoldierPhotoButton
      soldierId={id}
      profileImageUrl={profileImageUrl}
      size={getProfileImageSize({ isProfileProduct: false })}
      sheetRef={changeProfileImageBottomSheetRef}
    />
  );
}
