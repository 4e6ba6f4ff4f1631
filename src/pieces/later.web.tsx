/*
 * Draws nothing until `useRest` has the rest, then the part picked from it.
 */
import { useRest } from './fetch-rest';
import type * as phone from './later';

export const later: typeof phone.later = (pick) =>
  function Later(props) {
    const { rest } = useRest();
    if (!rest) return null;
    const Part = pick(rest.laterParts)();
    return <Part {...props} />;
  };
