import { useState } from 'react';

import { FadeInImage } from '@/design/fade-in-image';

interface AspectRatioImageProps {
  uri: string;
  /** Width by height. Without it the picture tells, once it is there. */
  aspectRatio?: number;
  label?: string | undefined;
}

/** A whole picture, as wide as its place. */
export function AspectRatioImage({ uri, aspectRatio, label }: AspectRatioImageProps) {
  const [ownRatio, setOwnRatio] = useState(1);
  return (
    <FadeInImage
      source={uri}
      contentFit="contain"
      accessibilityLabel={label}
      style={{ width: '100%', aspectRatio: aspectRatio ?? ownRatio }}
      onLoad={({ source: { width, height } }) => {
        if (width > 0 && height > 0) setOwnRatio(width / height);
      }}
    />
  );
}
