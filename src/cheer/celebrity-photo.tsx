import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';

import { PartyHat } from '@/design/art/party';
import { LinearGradient } from '@/design/linear-gradient';
import { RoundPhoto } from '@/design/round-photo';

export const birthdayColors = ['#EB5175', '#FFBABA', '#57E1FF'] as const;

const RING_WIDTH = 3;

interface CelebrityPhotoProps {
  source: string;
  /** The circle's width, ring included. */
  size: number;
  /** From the ring's top to its foot. Without them there is no ring. */
  ringColors?: ComponentProps<typeof LinearGradient>['colors'] | undefined;
  /** The party hat's size and its place, from the circle's corner. */
  hat?: { width: number; height: number; left: number; top: number } | undefined;
}

/** A round photo that may stand in a coloured ring, under a party hat. */
export function CelebrityPhoto({ source, size, ringColors, hat }: CelebrityPhotoProps) {
  // Rows are used again for other celebrities.
  const [loadedSource, setLoadedSource] = useState<string>();
  if (!ringColors) return <RoundPhoto source={source} size={size} />;
  // An empty ring would show before the photo does.
  const opacity = loadedSource === source ? 1 : 0;
  return (
    <View className="items-center justify-center" style={{ width: size, height: size }}>
      <LinearGradient
        colors={ringColors}
        style={{ position: 'absolute', width: size, height: size, borderRadius: size / 2, opacity }}
      />
      <RoundPhoto source={source} size={size - 2 * RING_WIDTH} onLoad={() => setLoadedSource(source)} />
      {hat && (
        <PartyHat style={{ position: 'absolute', ...hat, opacity, transform: [{ rotate: '-45deg' }] }} />
      )}
    </View>
  );
}
