import { Linking } from 'react-native';

import { type Mail, mailAddress } from './mail-address';

/** Opens a new mail. Answers whether the device has an app for it. */
export const openMail = (mail: Mail): Promise<boolean> =>
  Linking.openURL(mailAddress(mail)).then(
    () => true,
    () => false,
  );
