import { now } from './clock';
import type { Store } from './store';

interface Answer {
  status: number;
  text: string;
}

interface MadeRecord {
  userId: number;
  /** The app sends a change whose answer got lost again under the same key. */
  key: string;
  madeAt: string;
  answer: Answer;
}

export interface RepeatData {
  madeRecords: MadeRecord[];
}

/** What the app's changes answer is far shorter. */
const MAX_ANSWER = 100_000;
const KEPT_MS = 24 * 60 * 60 * 1000;

/** Answers a change whose key is known with what it made the first time, also while that is still under way. */
export function createRepeats(store: Store) {
  const underWay = new Map<string, Promise<Answer>>();
  const isFresh = ({ madeAt }: MadeRecord) => Date.parse(madeAt) > now().getTime() - KEPT_MS;

  async function makeAndKeep(userId: number, key: string, make: () => Promise<Answer>) {
    const answer = await make();
    // Whoever was refused has made nothing, and may try again.
    const isShort = answer.text.length <= MAX_ANSWER;
    if (isShort && answer.status === 200 && !('errors' in (JSON.parse(answer.text) as object))) {
      const { data } = store;
      data.madeRecords = data.madeRecords.filter(isFresh);
      data.madeRecords.push({ userId, key, madeAt: now().toISOString(), answer });
    }
    // Whoever waits for the same change must hear, too, if it can't be kept.
    await store.save();
    return answer;
  }

  return {
    once(userId: number, key: string, make: () => Promise<Answer>): Promise<Answer> {
      const name = `${userId} ${key}`;
      const earlier = underWay.get(name);
      if (earlier) return earlier;
      const known = store.data.madeRecords.find((made) => made.userId === userId && made.key === key);
      if (known && isFresh(known)) return Promise.resolve(known.answer);
      const making = makeAndKeep(userId, key, make).finally(() => underWay.delete(name));
      underWay.set(name, making);
      return making;
    },
  };
}
