/*
 * Draws the placeholder, or nothing, until the rest of the code is there, then the picked part.
 */
import { useRest } from './fetch-rest';
import type * as phone from './later';

export const later: typeof phone.later = (pick, Placeholder) =>
  function Later(props) {
    const { rest } = useRest();
    if (!rest) return Placeholder ? <Placeholder {...props} /> : null;
    const Part = pick(rest.laterParts)();
    return <Part {...props} />;
  };
