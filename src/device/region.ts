import { getLocales } from 'expo-localization';

/** The region of the device's first language, as it was at start. */
export const regionCode = getLocales()[0]?.regionCode ?? null;
export const isInKorea = regionCode === 'KR';
