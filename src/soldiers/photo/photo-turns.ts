import { REPLY_LIMIT_MS } from '@/frame/data/links';
import { waitAtMost } from '@/frame/wait-at-most';

interface Turns {
  /** The number of the photo chosen last. */
  chosen: number;
  /** The number of the newest photo that has begun to be saved. */
  saved: number;
  /** Resolves when that has ended. */
  isIdle: Promise<unknown>;
}

/** By soldier, for the whole app: a photo chosen on one screen may still be on its way when the next one opens. */
const turnsBySoldier = new Map<number, Turns>();

/** Notes that a photo has just been chosen. Uploads overtake each other, and so may the requests that save them. */
export function takeTurn(soldierId: number) {
  const turns = turnsBySoldier.get(soldierId) ?? { chosen: 0, saved: 0, isIdle: Promise.resolve() };
  turnsBySoldier.set(soldierId, turns);
  const turn = ++turns.chosen;
  return {
    isLast: () => turn === turns.chosen,
    /** Saves after what is being saved already, and not at all once a photo that was chosen later has been. */
    async save(request: () => Promise<unknown>) {
      if (turn < turns.saved) return;
      turns.saved = turn;
      const saving = waitAtMost(REPLY_LIMIT_MS, turns.isIdle).then(request);
      turns.isIdle = saving.catch(() => undefined);
      await saving;
    },
  };
}
