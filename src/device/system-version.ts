import { Platform } from 'react-native';

/** The operating system's version: on Android the number of its API. */
export const SYSTEM_VERSION = String(Platform.Version);
