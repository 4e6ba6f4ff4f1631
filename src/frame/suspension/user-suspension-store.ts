import { create } from '../storage/create';

interface UserSuspensionStore {
  hasSeenUserSuspensionDialog: boolean;
  actions: { confirm: () => void };
}

/** Kept in memory only: the notice comes once in every run of the app. */
const useUserSuspensionStore = create<UserSuspensionStore>()((set) => ({
  hasSeenUserSuspensionDialog: false,
  actions: { confirm: () => set({ hasSeenUserSuspensionDialog: true }) },
}));

export const useHasSeenUserSuspensionDialog = () =>
  useUserSuspensionStore((state) => state.hasSeenUserSuspensionDialog);
export const useUserSuspensionActions = () => useUserSuspensionStore((state) => state.actions);
