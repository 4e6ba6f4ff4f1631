import { isDev } from '../env';

/** Whether an address leads to a web page. Other schemes start other apps or run scripts. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/** Whether an address from the back-end or from a content page may be opened or fetched. */
export const isTrustedAddress = (address: string) =>
  /^https:\/\//i.test(address) || (isDev && isWebAddress(address));
