import { getLocales } from 'expo-localization';

/** By the region of the device's first language, as it was at start. */
export const isInKorea = getLocales()[0]?.regionCode === 'KR';
