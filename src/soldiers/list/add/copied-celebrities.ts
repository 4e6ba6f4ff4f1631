/*
 * Keeps the ids of copied celebrities for the rows under one provider.
 */
import { createProvidedStore } from '@/frame/storage/provided';

interface CopiedCelebrityStore {
  ids: ReadonlySet<number>;
  addId: (id: number) => void;
}

/** The celebrities copied since the sheet was opened. */
export const copiedCelebrities = createProvidedStore<CopiedCelebrityStore>(
  'Missing CopiedCelebrityStoreProvider',
  () => (set) => ({
    ids: new Set(),
    // A new set gives subscribers a changed reference; an id added twice is held once.
    addId: (id) => set(({ ids }) => ({ ids: new Set([...ids, id]) })),
  }),
);
