import { createProvidedStore } from '@/frame/storage/provided';

interface CheerStore {
  /** Null when nothing is searched for. */
  searchKeyword: string | null;
  actions: { setSearchKeyword: (searchKeyword: string) => void; resetSearchKeyword: () => void };
}

const { Provider, useSelect } = createProvidedStore<CheerStore>(
  'Missing CheerStoreProvider',
  () => (set) => ({
    searchKeyword: null,
    actions: {
      setSearchKeyword: (searchKeyword) => set({ searchKeyword }),
      resetSearchKeyword: () => set({ searchKeyword: null }),
    },
  }),
);

/** What one category's page looks for. */
export const CheerStoreProvider = Provider;
export const useSearchKeyword = () => useSelect((state) => state.searchKeyword);
export const useSearchKeywordActions = () => useSelect((state) => state.actions);
