import type * as phone from './ad-consent';

// The browser shows test ads only, which need nobody's consent.

export const hasAdConsent: typeof phone.hasAdConsent = async () => true;

export const askForAdConsent: typeof phone.askForAdConsent = async () => true;

export const doesGdprApply: typeof phone.doesGdprApply = async () => false;

export const getPurposeConsents: typeof phone.getPurposeConsents = async () => '';

export const requestTrackingPermission = async () => undefined;
