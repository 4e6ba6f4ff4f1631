/** The terms of use and the privacy policy, in Korean and for everybody else. */
export const TERMS_URL = {
  ko: process.env.EXPO_PUBLIC_TERMS_URL ?? 'https://www.bramvelt.example/terms',
  en: process.env.EXPO_PUBLIC_TERMS_EN_URL ?? 'https://www.bramvelt.example/en/terms',
};
export const PRIVACY_URL = {
  ko: process.env.EXPO_PUBLIC_PRIVACY_URL ?? 'https://www.bramvelt.example/privacy',
  en: process.env.EXPO_PUBLIC_PRIVACY_EN_URL ?? 'https://www.bramvelt.example/en/privacy',
};
