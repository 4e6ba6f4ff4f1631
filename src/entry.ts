import { registerRootComponent } from 'expo';
import Constants from 'expo-constants';
import { lazy } from 'react';

import './web-start/provide-parts';

// Each root is loaded only when it is the one shown.
/* eslint-disable @typescript-eslint/no-require-imports */
if (process.env.EXPO_OS === 'web') require('./web-start/mouse-drag');
if (Constants.expoConfig?.extra?.['componentCatalogueEnabled'] === 'true') {
  registerRootComponent(
    lazy(async () => {
      const { Catalogue } = await import('./web-start/rest');
      return { default: Catalogue };
    }),
  );
} else if (process.env.EXPO_OS === 'web' && process.env.NODE_ENV === 'production') {
  // Brings what `import()` needs to fetch code, which the start does at once. An `import` of it would be dropped.
  require('expo');
  require('./web-start/start');
} else {
  require('expo-router/entry');
}
