import Constants from 'expo-constants';
import { registerRootComponent } from 'expo';

// Either root is loaded only when it is the one shown.
/* eslint-disable @typescript-eslint/no-require-imports */
if (Constants.expoConfig?.extra?.['componentCatalogueEnabled'] === 'true') {
  registerRootComponent(
    (require('./design/catalogue/catalogue') as typeof import('./design/catalogue/catalogue')).Catalogue,
  );
} else {
  require('expo-router/entry');
}
