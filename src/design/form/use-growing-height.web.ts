import { useEffect, useState } from 'react';

import { contentHeightOf, useContentHeight } from './use-content-height.web';
import type * as phone from './use-growing-height';

export const useGrowingHeight: typeof phone.useGrowingHeight = (input, text) => {
  const [height, setHeight] = useState<number>();
  useContentHeight(input, text, setHeight);

  // The same text breaks otherwise in another width, and once its letters have come.
  useEffect(() => {
    const measure = () => {
      if (input.current) setHeight(contentHeightOf(input.current as unknown as HTMLTextAreaElement));
    };
    window.addEventListener('resize', measure);
    document.fonts.addEventListener('loadingdone', measure);
    return () => {
      window.removeEventListener('resize', measure);
      document.fonts.removeEventListener('loadingdone', measure);
    };
  }, [input]);
  return height;
};
