import { createProvidedStore } from '@/frame/storage/provided';

import type { SearchType } from './search-type';

interface SearchTypeTabStore {
  isScrolled: Readonly<Record<SearchType, boolean>>;
  actions: { setIsScrolled: (changes: Partial<SearchTypeTabStore['isScrolled']>) => void };
}

const { Provider, useSelect } = createProvidedStore<SearchTypeTabStore>(
  'Missing SearchTypeTabStoreProvider',
  () => (set) => ({
    isScrolled: { all: false, title: false },
    actions: {
      setIsScrolled: (changes) => set(({ isScrolled }) => ({ isScrolled: { ...isScrolled, ...changes } })),
    },
  }),
);

/** Which of a board's two lists of results have left their top. */
export const SearchTypeTabStoreProvider = Provider;
export const useIsScrolled = (searchType: SearchType) => useSelect((state) => state.isScrolled[searchType]);
export const useSearchTypeTabActions = () => useSelect((state) => state.actions);
