import { View } from 'react-native';

import { ProfileBear } from './art/bear';
import { Image } from './image';

interface RoundPhotoProps {
  source: string | null | undefined;
  /** The circle's width. */
  size: number;
  onLoad?: () => void;
}

/** Somebody's photo, or the bear that stands in for a missing one. */
export function RoundPhoto({ source, size, onLoad }: RoundPhotoProps) {
  const square = { width: size, height: size };
  return (
    <View className="overflow-hidden rounded-full bg-theme-neutral-97" style={square}>
      {source ? (
        <Image source={source} recyclingKey={source} style={square} {...(onLoad && { onLoad })} />
      ) : (
        <ProfileBear size={size} />
      )}
    </View>
  );
}
