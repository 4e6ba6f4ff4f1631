import { View } from 'react-native';

import { ProfileBear } from '@/design/art/bear';
import { FadeInImage } from '@/design/fade-in-image';
import { Spinner } from '@/design/spinner';
import { useTemporaryProfileImage } from '@/soldiers/records/temporary-profile-image';

import { DEFAULT_PROFILE_IMAGE, useSelectedProfileImageTempUri } from './selected-profile-image-store';

interface SoldierPhotoProps {
  soldierId: number;
  profileImageUrl: string | null;
  size: number;
}

/** The soldier's round photo, or the portrait that stands in for it. */
export function SoldierPhoto({ soldierId, profileImageUrl, size }: SoldierPhotoProps) {
  const temporaryProfileImage = useTemporaryProfileImage().get(String(soldierId));
  return <RoundPhoto source={temporaryProfileImage ?? profileImageUrl} size={size} />;
}

/** The same on a screen that can change photos: it shows the new one while that is on its way. */
export function ChangeableSoldierPhoto({ soldierId, profileImageUrl, size }: SoldierPhotoProps) {
  const tempUri = useSelectedProfileImageTempUri(soldierId);
  if (tempUri === null) {
    return <SoldierPhoto soldierId={soldierId} profileImageUrl={profileImageUrl} size={size} />;
  }
  return (
    <View>
      <RoundPhoto source={tempUri} size={size} />
      <View className="absolute inset-0 items-center justify-center rounded-full bg-[rgba(0,0,0,0.65)]">
        <Spinner className="text-semantic-static-white" />
      </View>
    </View>
  );
}

function RoundPhoto({ source, size }: { source: string | null; size: number }) {
  return (
    <View style={{ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }}>
      {source === null || source === DEFAULT_PROFILE_IMAGE ? (
        <ProfileBear size={size} />
      ) : (
        // Another photo fades in anew.
        <FadeInImage key={source} source={source} style={{ width: size, height: size }} />
      )}
    </View>
  );
}
