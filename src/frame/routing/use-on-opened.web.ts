import { useEffect, useEffectEvent } from 'react';

import type * as phone from './use-on-opened';

/** In a browser a screen stands in its place at once, and no end of a transition is reported. */
export const useOnOpened: typeof phone.useOnOpened = (action) => {
  const run = useEffectEvent(action);
  useEffect(() => run(), []);
};
