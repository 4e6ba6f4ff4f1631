import { openLink } from '@/device/open-link';

const IOS = process.env.EXPO_PUBLIC_APP_STORE_URL ?? 'https://apps.apple.com/app/id0000000000';
const ANDROID =
  process.env.EXPO_PUBLIC_PLAY_STORE_URL ?? 'https://play.google.com/store/apps/details?id=com.bramvelt.app';

export const STORE_URL = {
  IOS,
  IOS_REVIEW: `${IOS}?action=write-review`,
  ANDROID,
  ANDROID_REVIEW: ANDROID,
};

export const openAppStorePage = () => void openLink(STORE_URL.ANDROID).catch(() => undefined);
