import { useState } from 'react';

import { useContentHeight } from './use-content-height';
import type * as phone from './use-growing-height';

export const useGrowingHeight: typeof phone.useGrowingHeight = (input, text) => {
  const [height, setHeight] = useState<number>();
  useContentHeight(input, text, setHeight);
  return height;
};
