import type * as phone from './locale';

/** By hand: the library also formats numbers and measures, which takes a slow phone 100 ms of its start. */
export const getDeviceLocale: typeof phone.getDeviceLocale = () => {
  const { language, region } = new Intl.Locale(navigator.language);
  return { language, region: region ?? null };
};
