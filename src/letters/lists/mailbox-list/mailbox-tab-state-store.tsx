import { createProvidedStore } from '@/frame/storage/provided';

const ROUTES = [
  { key: 'received', title: '받은 편지함' },
  { key: 'sent', title: '보낸 편지함' },
  { key: 'conversation', title: '주고받은 편지함' },
] as const;

export type MailboxTabRoute = (typeof ROUTES)[number];

interface MailboxTabStateStore {
  index: number;
  routes: readonly MailboxTabRoute[];
  actions: { setIndex: (index: number) => void };
}

const store = createProvidedStore<MailboxTabStateStore>(
  'Missing MailboxTabStateStoreProvider',
  () => (set) => ({
    index: 0,
    routes: ROUTES,
    actions: { setIndex: (index) => set({ index }) },
  }),
);

export const MailboxTabStateStoreProvider = store.Provider;
export const useIndex = () => store.useSelect((state) => state.index);
export const useRoutes = () => store.useSelect((state) => state.routes);
export const useMailboxTabStateActions = () => store.useSelect((state) => state.actions);
