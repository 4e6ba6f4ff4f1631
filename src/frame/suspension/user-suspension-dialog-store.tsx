import type { PropsWithChildren } from 'react';

import { createProvidedStore } from '../storage/provided';

import { useCheckIfUserSuspended } from './use-check-if-user-suspended';
import { useHasSeenUserSuspensionDialog } from './user-suspension-store';

interface UserSuspensionDialogStore {
  isUserSuspensionDialogOpen: boolean;
  actions: { setIsUserSuspensionDialogOpen: (value: boolean) => void };
}

const { Provider, useSelect } = createProvidedStore<UserSuspensionDialogStore, { isOpen: boolean }>(
  'Missing UserSuspensionDialogStoreProvider',
  ({ isOpen }) =>
    (set) => ({
      isUserSuspensionDialogOpen: isOpen,
      actions: { setIsUserSuspensionDialogOpen: (value) => set({ isUserSuspensionDialogOpen: value }) },
    }),
);

/** Opens the notice of a suspension with its screen, unless the user has confirmed it in this run of the app. */
export function UserSuspensionDialogStoreProvider({ children }: PropsWithChildren) {
  const isSuspended = useCheckIfUserSuspended();
  const hasSeen = useHasSeenUserSuspensionDialog();
  return <Provider isOpen={isSuspended && !hasSeen}>{children}</Provider>;
}

export const useIsUserSuspensionDialogOpen = () => useSelect((state) => state.isUserSuspensionDialogOpen);
export const useUserSuspensionDialogActions = () => useSelect((state) => state.actions);
