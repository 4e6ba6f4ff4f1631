import { getLocales } from 'expo-localization';

/** Language and region that come first on the device, as codes. */
export function getDeviceLocale(): { language: string | null; region: string | null } {
  const [first] = getLocales();
  // Older Androids give some codes in a form of long ago, such as "in" for Indonesian, but not in the tag.
  return { language: first?.languageTag.split('-')[0] ?? null, region: first?.regionCode ?? null };
}
