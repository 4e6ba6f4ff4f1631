import type { ComponentType } from 'react';

/** What a start doesn't show. `src/web-start/later-parts.ts`, which knows the features, fills this in. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface LaterParts {}

interface Source {
  /** The parts, once they are there. */
  useParts: () => LaterParts | undefined;
  fetchParts: () => Promise<LaterParts>;
}

let source: Source;

export const provideLaterParts = (given: Source) => {
  source = given;
};

export const fetchLaterParts = () => source.fetchParts();

/**
 * Draws a part of a first screen that isn't seen at once: in a browser its code comes after the start, and a
 * placeholder may keep its room until then.
 */
export const later = <Props extends object>(
  pick: (parts: LaterParts) => () => ComponentType<Props>,
  Placeholder?: ComponentType<Props>,
): ComponentType<Props> =>
  function Later(props) {
    const parts = source.useParts();
    if (!parts) return Placeholder ? <Placeholder {...props} /> : null;
    const Part = pick(parts)();
    return <Part {...props} />;
  };
