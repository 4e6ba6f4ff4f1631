/*
 * Compares how soon a first screen can be pressed, and how much code that takes, with a blank app.
 * builds makes the bundles, openInTurn opens them in turns and returns medians of time and code,
 * and codeSize measures whole build folders without opening anything.
 */
import type { Row } from '../bench';

import { builds, codeSize } from './support/builds';
import { openInTurn } from './support/open';
import { signedIn } from './support/signed-in';

/** Against an app with nothing in it, made with the same versions. */
export async function rows(): Promise<Row[]> {
  const { ours, blank } = await builds();
  const button = 'button, [role=button]';
  // Results come back in the order of the openings. Both of our cases are set against the single
  // blank one, which signs nobody in.
  const [first, returning, reference] = await openInTurn([
    { build: ours.web, ready: button },
    { build: ours.web, ready: '[role=tab]', prepare: signedIn(0) },
    { build: blank.web, ready: button },
  ]);
  if (!first || !returning || !reference) throw new Error('An opening has no result');
  return [
    {
      name: 'First usable screen, signed out',
      ours: first.time,
      reference: reference.time,
      unit: 'ms',
      limit: 5.5,
    },
    {
      name: 'First usable screen, signed in',
      ours: returning.time,
      reference: reference.time,
      unit: 'ms',
      limit: 6.5,
    },
    { name: 'Packed code before it, signed out', ours: first.code, reference: reference.code, unit: 'kB' },
    { name: 'Packed code before it, signed in', ours: returning.code, reference: reference.code, unit: 'kB' },
    { name: 'All web code, packed', ours: codeSize(ours.web), reference: codeSize(blank.web), unit: 'kB' },
    { name: 'Android code', ours: codeSize(ours.android), reference: codeSize(blank.android), unit: 'kB' },
  ];
}
