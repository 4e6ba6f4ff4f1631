import { isDev } from '../env';

/** Whether an address from the back-end or from a content page may be opened or fetched. */
export const isTrustedAddress = (address: string) =>
  /^https:\/\//i.test(address) || (isDev && /^http:\/\//i.test(address));
