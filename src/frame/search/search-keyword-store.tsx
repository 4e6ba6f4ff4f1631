import { createProvidedStore } from '../storage/provided';

interface SearchKeywordStore {
  /** The last one submitted, not what is being typed. */
  searchKeyword: string;
  actions: { setSearchKeyword: (searchKeyword: string) => void };
}

const { Provider, useSelect } = createProvidedStore<SearchKeywordStore>(
  'Missing SearchKeywordStoreProvider',
  () => (set) => ({
    searchKeyword: '',
    actions: { setSearchKeyword: (searchKeyword) => set({ searchKeyword }) },
  }),
);

/** What one search screen looks for. */
export const SearchKeywordStoreProvider = Provider;
export const useSearchKeyword = () => useSelect((state) => state.searchKeyword);
export const useSearchKeywordActions = () => useSelect((state) => state.actions);
