import { createHash } from 'node:crypto';

import { accounts } from './accounts/resolvers';
import { now } from './clock';
import type { Operation } from './control';
import type { Store } from './store';

export interface Answer {
  status: number;
  text: string;
}

interface MadeRecord {
  userId: number;
  /** Of the key under which the app sends a change again whose answer got lost, and of the change itself. */
  hash: string;
  madeAt: string;
  answer: Answer;
}

export interface RepeatData {
  madeRecords: MadeRecord[];
}

/** What the app's changes answer is far shorter. */
const MAX_ANSWER = 100_000;
const KEPT_MS = 24 * 60 * 60 * 1000;

/** A query asks for what is true now, and changes of an account answer tokens: neither may be kept. */
export const isRepeatable = ({ isChange, fields: [field = ''] }: Operation) =>
  isChange && !(field in accounts.Mutation);

/** Answers a change that is sent again with what it made the first time, also while that is still under way. */
export function createRepeats(store: Store) {
  const underWay = new Map<string, Promise<Answer>>();
  const isFresh = ({ madeAt }: MadeRecord) => Date.parse(madeAt) > now().getTime() - KEPT_MS;

  function keep(userId: number, hash: string, answer: Answer) {
    // Whoever was refused has made nothing, and may try again.
    if (answer.status !== 200 || 'errors' in (JSON.parse(answer.text) as object)) return;
    if (answer.text.length > MAX_ANSWER) return;
    const { data } = store;
    data.madeRecords = data.madeRecords.filter(isFresh);
    data.madeRecords.push({ userId, hash, madeAt: now().toISOString(), answer });
  }

  return {
    /** `make` hands its answer over before it saves: the record and its key reach the disk together. */
    once(
      userId: number,
      key: string,
      request: string,
      make: (keep: (answer: Answer) => void) => Promise<Answer>,
    ): Promise<Answer> {
      // Another change under the same key is one of its own.
      const hash = createHash('sha256')
        .update(JSON.stringify([userId, key, request]))
        .digest('base64url');
      const earlier = underWay.get(hash);
      if (earlier) return earlier;
      const known = store.data.madeRecords.find((made) => made.hash === hash);
      if (known && isFresh(known)) return Promise.resolve(known.answer);
      const making = make((answer) => keep(userId, hash, answer)).finally(() => underWay.delete(hash));
      underWay.set(hash, making);
      return making;
    },
  };
}
