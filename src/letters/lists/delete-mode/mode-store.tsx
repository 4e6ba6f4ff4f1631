import { createProvidedStore } from '@/frame/storage/provided';

interface ModeStore {
  mode: 'default' | 'delete';
  actions: { setMode: (mode: ModeStore['mode']) => void };
}

const store = createProvidedStore<ModeStore>('Missing ModeStoreProvider', () => (set) => ({
  mode: 'default',
  actions: { setMode: (mode) => set({ mode }) },
}));

/** Whether a tap on a row of this screen opens it or selects it for deletion. */
export const ModeStoreProvider = store.Provider;
export const useMode = () => store.useSelect((state) => state.mode);
export const useModeActions = () => store.useSelect((state) => state.actions);
