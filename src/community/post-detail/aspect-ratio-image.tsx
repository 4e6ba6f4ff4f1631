import { useState } from 'react';

import { FadeInImage } from '@/design/fade-in-image';

interface AspectRatioImageProps {
  uri: string;
  /** Width by height. Without it the picture's own, once it has come. */
  aspectRatio?: number;
}

/** A whole picture, as wide as its place. */
export function AspectRatioImage({ uri, aspectRatio }: AspectRatioImageProps) {
  const [ownRatio, setOwnRatio] = useState(1);
  return (
    <FadeInImage
      source={uri}
      contentFit="contain"
      onLoad={({ source: { width, height } }) => {
        if (width > 0 && height > 0) setOwnRatio(width / height);
      }}
      style={{ width: '100%', aspectRatio: aspectRatio ?? ownRatio }}
    />
  );
}
