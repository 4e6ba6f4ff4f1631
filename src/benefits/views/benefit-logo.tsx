/*
 * Frames a picture: overflow-hidden cuts it to the rounded corners, and the neutral background
 * shows until the image has faded in. The caller gives the size through className.
 */
import { View } from 'react-native';

import { cn } from '@/design/cn';
import { FadeInImage } from '@/design/fade-in-image';

interface BenefitLogoProps {
  url: string;
  className?: string;
}

/** The square picture of a benefit in its frame. */
export function BenefitLogo({ url, className }: BenefitLogoProps) {
  return (
    <View
      className={cn(
        'overflow-hidden rounded-[10px] border border-semantic-line-normal bg-semantic-background-neutral',
        className,
      )}
    >
      <FadeInImage source={url} duration={300} className="aspect-square w-full" />
    </View>
  );
}
