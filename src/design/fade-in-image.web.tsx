import { useState } from 'react';
import { View } from 'react-native';

import type * as phone from './fade-in-image';
import { Image } from './image';

/** The image library's own transition sometimes hides a picture again in a browser. */
export const FadeInImage: typeof phone.FadeInImage = ({ duration = 400, onLoadEnd, ...props }) => {
  const [hasLoaded, setHasLoaded] = useState(false);
  const fade = { transitionProperty: 'opacity', transitionDuration: `${duration}ms` };
  return (
    <View style={[{ opacity: hasLoaded ? 1 : 0 }, fade as object]}>
      <Image
        {...props}
        onLoadEnd={() => {
          setHasLoaded(true);
          onLoadEnd?.();
        }}
      />
    </View>
  );
};
