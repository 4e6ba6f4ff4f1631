import { createContext, type ReactNode, use, useState } from 'react';
import { createStore, useStore } from 'zustand';

import { useCheckIfUserSuspended } from './use-check-if-user-suspended';
import { useHasSeenUserSuspensionDialog } from './user-suspension-store';

interface UserSuspensionDialogStore {
  isUserSuspensionDialogOpen: boolean;
  actions: { setIsUserSuspensionDialogOpen: (value: boolean) => void };
}

const makeStore = (isOpen: boolean) =>
  createStore<UserSuspensionDialogStore>((set) => ({
    isUserSuspensionDialogOpen: isOpen,
    actions: { setIsUserSuspensionDialogOpen: (value) => set({ isUserSuspensionDialogOpen: value }) },
  }));

const UserSuspensionDialogStoreContext = createContext<ReturnType<typeof makeStore> | null>(null);

/** Opens the notice of a suspension with its screen, unless the user has confirmed it in this run of the app. */
export function UserSuspensionDialogStoreProvider({ children }: { children: ReactNode }) {
  const isSuspended = useCheckIfUserSuspended();
  const hasSeen = useHasSeenUserSuspensionDialog();
  const [store] = useState(() => makeStore(isSuspended && !hasSeen));
  return <UserSuspensionDialogStoreContext value={store}>{children}</UserSuspensionDialogStoreContext>;
}

function useUserSuspensionDialogStore<Value>(select: (state: UserSuspensionDialogStore) => Value) {
  const store = use(UserSuspensionDialogStoreContext);
  if (!store) throw new Error('Missing UserSuspensionDialogStoreProvider');
  return useStore(store, select);
}

export const useIsUserSuspensionDialogOpen = () =>
  useUserSuspensionDialogStore((state) => state.isUserSuspensionDialogOpen);
export const useUserSuspensionDialogActions = () => useUserSuspensionDialogStore((state) => state.actions);
