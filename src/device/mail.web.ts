import type * as phone from './mail';
import { mailAddress } from './mail-address';

export const openMail: typeof phone.openMail = async (mail) => {
  // In this tab: another one would stay behind, empty. No page learns whether there is a mail program.
  window.open(mailAddress(mail), '_self');
  return true;
};
