import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AdsConsent } from 'react-native-google-mobile-ads';

/** Whether ads may be requested by what is known already. */
export const hasAdConsent = async () => (await AdsConsent.getConsentInfo()).canRequestAds;

/** Brings the consent up to date, with a form where one is required; answers whether ads may be requested. */
export const askForAdConsent = async () => (await AdsConsent.gatherConsent()).canRequestAds;

export const doesGdprApply = () => AdsConsent.getGdprApplies();

/** One character for each purpose, "1" where the user agreed. */
export const getPurposeConsents = () => AdsConsent.getPurposeConsents();

export const requestTrackingPermission = () => requestTrackingPermissionsAsync();
