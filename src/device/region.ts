import { getDeviceLocale } from './locale';

/** By the region of the device's first language, as it was at start. */
export const isInKorea = getDeviceLocale().region === 'KR';
