import { createProvidedStore } from '@/frame/storage/provided';

interface CopiedCelebrityStore {
  ids: ReadonlySet<number>;
  addId: (id: number) => void;
}

/** Whom the open sheet has copied. */
export const copiedCelebrities = createProvidedStore<CopiedCelebrityStore>(
  'Missing CopiedCelebrityStoreProvider',
  () => (set) => ({
    ids: new Set(),
    addId: (id) => set(({ ids }) => ({ ids: new Set([...ids, id]) })),
  }),
);
