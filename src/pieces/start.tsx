import { registerRootComponent } from 'expo';
import { ExpoRoot } from 'expo-router';
import Head from 'expo-router/head';

import { routeFiles } from './route-files';

// What `expo-router/entry` does, with the screens in pieces.
registerRootComponent(() => (
  <Head.Provider>
    <ExpoRoot context={routeFiles} />
  </Head.Provider>
));
