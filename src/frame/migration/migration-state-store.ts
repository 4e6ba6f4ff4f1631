import AsyncStorage from '@react-native-async-storage/async-storage';

import { create } from '../storage/create';

import { V3_MIGRATE_KEYS } from './former-keys';

interface MigrationStateStore {
  /** Whether records of the previous generation of the app wait to be uploaded. */
  shouldMigrate: boolean;
  actions: { setShouldMigrate: (shouldMigrate: boolean) => void };
}

export const useMigrationStateStore = create<MigrationStateStore>()((set) => ({
  shouldMigrate: false,
  actions: { setShouldMigrate: (shouldMigrate) => set({ shouldMigrate }) },
}));

export const useShouldMigrate = () => useMigrationStateStore((state) => state.shouldMigrate);
export const useMigrationStateActions = () => useMigrationStateStore((state) => state.actions);

/** Resolves once nothing waits to be uploaded. */
export const whenMigrated = () =>
  new Promise<void>((resolve) => {
    if (!useMigrationStateStore.getState().shouldMigrate) return resolve();
    const stop = useMigrationStateStore.subscribe(({ shouldMigrate }) => {
      if (shouldMigrate) return;
      stop();
      resolve();
    });
  });

/** Looks on the device for records of the previous generation of the app. */
export async function checkShouldMigrate() {
  const keys = await AsyncStorage.getAllKeys();
  const { setShouldMigrate } = useMigrationStateStore.getState().actions;
  setShouldMigrate(keys.some((key) => V3_MIGRATE_KEYS.includes(key)));
}
