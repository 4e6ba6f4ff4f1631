import { registerRootComponent } from 'expo';
import { ExpoRoot } from 'expo-router';
import { useEffect } from 'react';

import { GENERIC_TEXT, OFFLINE_TEXT } from '@/frame/errors/failure-texts';
import { fetchTables } from '@/frame/languages/load-table';
import { isSignedIn } from '@/frame/session/auth-token-store';
import { clientMade } from '@/frame/start/started';

import { fetchRest, useFetchedRest } from './fetch-rest';
import { routeFiles } from './route-files';
import './load-code';

/** Long enough for the first screen to get its data before. */
const START_MS = 2000;

/** Fetches all other code, so that the app goes on without a network. */
function AfterStart() {
  const rest = useFetchedRest();
  useEffect(() => {
    const timer = setTimeout(() => {
      // A view that needs it asks again.
      fetchRest().catch(() => undefined);
      import('react-native-view-shot').catch(() => undefined);
      void fetchTables();
      // The pieces of the font that the messages need would be out of reach with the network.
      document.fonts.load('16px Pretendard-SemiBold', OFFLINE_TEXT + GENERIC_TEXT).catch(() => undefined);
    }, START_MS);
    return () => clearTimeout(timer);
  }, []);
  return rest && <rest.ReducedMotionConfig mode={rest.ReduceMotion.Never} />;
}

// What `expo-router/entry` does, with most screens fetched later.
const App = () => (
  <>
    <ExpoRoot context={routeFiles} />
    <AfterStart />
  </>
);

// The first questions travel while the router, which takes long, draws for the first time.
const draw = () =>
  setTimeout(() => {
    // Where the signed-in screens would send them, but without building those first.
    if (location.pathname === '/' && !isSignedIn()) history.replaceState(null, '', '/onboarding');
    registerRootComponent(App);
  });
clientMade.then(draw, draw);
