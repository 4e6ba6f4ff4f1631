import type { ComponentType } from 'react';
// eslint-disable-next-line import/no-unresolved -- metro.config.js writes it
import files from 'route-files';

import { NotThereYet } from '@/frame/errors/not-there-yet';

import { useRest } from './fetch-rest';

/** What every start loads: the layouts, whose settings the router reads at once, and the first screens. */
const first = require.context(
  '../routes',
  true,
  /_layout\.tsx$|^\.\/(\(unauthenticated\)\/(login|onboarding)\/|\(authenticated\)\/\(tabs\)\/index).*\.tsx$/,
);
const firstFiles = first.keys();

const laterScreens = new Map<string, ComponentType>();

/** The same for the same file: React would begin a screen anew whose component is another one. */
function screenOf(file: string) {
  const known = laterScreens.get(file);
  if (known) return known;
  function Screen() {
    const { rest, hasFailed, retry } = useRest();
    if (!rest) return <NotThereYet isLoading={!hasFailed} onRetry={retry} />;
    const { default: Found } = rest.screens<{ default: ComponentType }>(file);
    return <Found />;
  }
  laterScreens.set(file, Screen);
  return Screen;
}

/** The route files as the router reads them. Of most screens only the address is there from the start. */
export const routeFiles = Object.assign(
  (file: string): unknown => (firstFiles.includes(file) ? first(file) : { default: screenOf(file) }),
  { keys: () => files, resolve: (file: string) => file, id: 'route-files' },
);
