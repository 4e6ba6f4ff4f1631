import { type ComponentType, useEffect, useState } from 'react';
// eslint-disable-next-line import/no-unresolved -- metro.config.js writes it
import files from 'route-files';

import { NotThereYet } from '@/frame/errors/not-there-yet';

import { Piece } from './piece';

const firstScreens = new Piece(() => import('./first-screens'));
const otherScreens = new Piece(() => import('./other-screens'));

/** Long enough for the first screen to get its data before. */
const START_MS = 2000;

/** Fetches what a start doesn't need, so that the app goes on without a network. */
function fetchTheRest() {
  for (const fetch of [() => otherScreens.fetch(), () => import('react-native-view-shot')]) {
    // Whoever needs it asks again.
    fetch().catch(() => undefined);
  }
}

/** The screen of a route file, once its piece is there. */
const find = (file: string) =>
  [firstScreens, otherScreens]
    .find(({ content }) => content?.screens.keys().includes(file))
    ?.content?.screens<{ default: ComponentType }>(file).default;

/** Stands for the screen of a route file until its piece has come. */
const screenOf = (file: string) =>
  function Screen() {
    const [, setIsThere] = useState(false);
    const [hasFailed, setHasFailed] = useState(false);
    const Found = find(file);

    useEffect(() => {
      if (Found || hasFailed) return;
      firstScreens
        .need()
        .then(() => (find(file) ? undefined : otherScreens.need()))
        .then(
          () => setIsThere(true),
          () => setHasFailed(true),
        );
    }, [Found, hasFailed]);

    if (Found) return <Found />;
    return <NotThereYet isLoading={!hasFailed} onRetry={async () => setHasFailed(false)} />;
  };

const layouts = require.context('../routes', true, /_layout\.tsx$/);

/**
 * The route files as the router reads them. All layouts are there at the start, since it asks for their settings
 * at once; of the screens only the addresses are.
 */
export const routeFiles = Object.assign(
  (file: string): unknown => (file.endsWith('_layout.tsx') ? layouts(file) : { default: screenOf(file) }),
  {
    keys: () => files,
    resolve: (file: string) => file,
    id: 'route-files',
  },
);

firstScreens.fetch().catch(() => undefined);
addEventListener('load', () => setTimeout(fetchTheRest, START_MS));
