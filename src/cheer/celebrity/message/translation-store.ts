/*
 * Keeps the translation state of one message: whether a request runs, whether the translation
 * shows, and its text. Text and flag are separate, so going back to the original keeps the text
 * for the next switch.
 */
import { createProvidedStore } from '@/frame/storage/provided';

interface Translation {
  title: string | null;
  content: string;
}

interface TranslationStore {
  isTranslating: boolean;
  /** Whether the translation shows, not the message's own text. */
  isTranslated: boolean;
  /**
   * Null until the first translation arrives. The setter takes no null, so it can't be emptied
   * again.
   */
  translatedData: Translation | null;
  actions: {
    setIsTranslating: (value: boolean) => void;
    setIsTranslated: (value: boolean) => void;
    setTranslatedData: (value: Translation) => void;
  };
}

const { Provider, useSelect, useStoreApi } = createProvidedStore<TranslationStore>(
  'Missing TranslationStoreProvider',
  () => (set) => ({
    isTranslating: false,
    isTranslated: false,
    translatedData: null,
    actions: {
      setIsTranslating: (isTranslating) => set({ isTranslating }),
      setIsTranslated: (isTranslated) => set({ isTranslated }),
      setTranslatedData: (translatedData) => set({ translatedData }),
    },
  }),
);

/** Each message in a list has one of its own. */
export const TranslationStoreProvider = Provider;
/**
 * For event handlers, which need the values at the moment of a press and not those of the last
 * render.
 */
export const useTranslationStoreApi = useStoreApi;
export const useIsTranslating = () => useSelect((state) => state.isTranslating);
export const useIsTranslated = () => useSelect((state) => state.isTranslated);
export const useTranslatedData = () => useSelect((state) => state.translatedData);
