import Constants from 'expo-constants';
import { updateId } from 'expo-updates';

/** The version written in the app's configuration; empty when unknown. */
export const APP_VERSION = Constants.expoConfig?.version ?? '';

/** The version shown to people: with the running update, where there is one. */
export const VERSION = updateId ? `${APP_VERSION}-${updateId.slice(0, 8)}` : APP_VERSION;
