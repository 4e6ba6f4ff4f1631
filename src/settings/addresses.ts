/**
 * Addresses that the settings open; `??` falls back only when a variable is unset.
 */
export const NOTICE_URL = process.env.EXPO_PUBLIC_NOTICE_URL ?? 'https://www.bramvelt.example/notice';
export const PATCH_NOTES_URL =
  process.env.EXPO_PUBLIC_PATCH_NOTES_URL ?? 'https://www.bramvelt.example/patch-notes';
export const SUPPORT_MAIL = process.env.EXPO_PUBLIC_SUPPORT_MAIL ?? 'help@bramvelt.example';
