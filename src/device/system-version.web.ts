/**
 * Gives the browser's whole user agent string where the phone gives a version.
 */
export const SYSTEM_VERSION = navigator.userAgent;
