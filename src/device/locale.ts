import { getLocales } from 'expo-localization';

/** Language and region that come first on the device, as codes. */
export function getDeviceLocale(): { language: string | null; region: string | null } {
  const [first] = getLocales();
  return { language: first?.languageCode ?? null, region: first?.regionCode ?? null };
}
