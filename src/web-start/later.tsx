import type { ComponentType } from 'react';

import { laterParts } from './later-parts';

/**
 * Draws a part of a first screen that isn't seen at once: in a browser its code comes after the start, and a
 * placeholder may keep its room until then.
 */
export const later = <Props extends object>(
  pick: (parts: typeof laterParts) => () => ComponentType<Props>,
  _Placeholder?: ComponentType<Props>,
): ComponentType<Props> =>
  function Later(props) {
    const Part = pick(laterParts)();
    return <Part {...props} />;
  };
