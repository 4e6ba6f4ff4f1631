import { persist } from 'zustand/middleware';

import { ASYNC_STORAGE_KEYS } from '@/frame/storage/async-storage-keys';
import { create } from '@/frame/storage/create';
import { deviceStorageWithMap } from '@/frame/storage/persisted';

import type { EditModeFormValues } from './letter';

/** Letters that were kept before anybody was noted with them lack the writer. */
type KeptLetter = EditModeFormValues & { userId?: string | null };
type KeptLetters = ReadonlyMap<string, KeptLetter>;

interface TemporaryLetterStore {
  /**
   * Unfinished letters, by the public address of the mailbox that they are for. Where somebody else's lies there, the
   * user's id follows the address.
   */
  temporaryLetter: KeptLetters;
  actions: {
    update: (secureId: string, userId: string | null, values: EditModeFormValues) => void;
    reset: (secureId: string, userId: string | null) => void;
  };
}

/** Where the user's letter to a mailbox lies, or would lie. One without a writer is everybody's. */
function placeOf(letters: KeptLetters, secureId: string, userId: string | null) {
  const ownPlace = `${secureId}/${userId}`;
  if (letters.has(ownPlace)) return ownPlace;
  const writer = letters.get(secureId)?.userId ?? userId;
  return writer === userId ? secureId : ownPlace;
}

export const useTemporaryLetterStore = create<TemporaryLetterStore>()(
  persist(
    (set) => ({
      temporaryLetter: new Map(),
      actions: {
        update: (secureId, userId, values) =>
          set(({ temporaryLetter }) => ({
            temporaryLetter: new Map(temporaryLetter).set(placeOf(temporaryLetter, secureId, userId), {
              ...values,
              userId,
            }),
          })),
        reset: (secureId, userId) =>
          set(({ temporaryLetter }) => {
            const rest = new Map(temporaryLetter);
            rest.delete(placeOf(temporaryLetter, secureId, userId));
            return { temporaryLetter: rest };
          }),
      },
    }),
    {
      name: ASYNC_STORAGE_KEYS.letter.temporaryLetter,
      storage: deviceStorageWithMap('temporaryLetter'),
      partialize: ({ temporaryLetter }) => ({ temporaryLetter }),
    },
  ),
);

/** The letter that the user has begun to a mailbox. */
export function findTemporaryLetter(secureId: string, userId: string | null): EditModeFormValues | undefined {
  const { temporaryLetter } = useTemporaryLetterStore.getState();
  const kept = temporaryLetter.get(placeOf(temporaryLetter, secureId, userId));
  if (!kept) return undefined;
  const { userId: _, ...values } = kept;
  return values;
}
