import {
  askForAdConsent,
  doesGdprApply,
  getPurposeConsents,
  hasAdConsent,
  requestTrackingPermission,
} from '@/device/ad-consent';
import { startAdmob } from '@/device/admob';

/** Starts AdMob once, as soon as the consent held or the consent asked for allows ads. Never fails. */
export async function initializeAds() {
  let hasStarted = false;

  async function startIfAllowed(mayRequestAds: Promise<boolean>) {
    if (!(await mayRequestAds) || hasStarted) return;
    hasStarted = true;
    if (!(await doesGdprApply()) || (await getPurposeConsents()).startsWith('1')) {
      await requestTrackingPermission();
    }
    await startAdmob();
  }

  await Promise.allSettled([startIfAllowed(askForAdConsent()), startIfAllowed(hasAdConsent())]);
}
