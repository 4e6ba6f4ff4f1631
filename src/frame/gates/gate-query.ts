import { REPLY_LIMIT_MS } from '../data/links';

/** Always asks the back-end, and lets the app through when no answer comes. */
export const gateQueryOptions = {
  fetchPolicy: 'no-cache',
  context: { timeLimitMs: REPLY_LIMIT_MS },
} as const;
