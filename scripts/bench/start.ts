/*
 * Measures starts with a kept sign-in: with no kept soldiers, with 2,000, and with 2,000 while
 * offline. The middle case serves twice, as our figure against the empty start and as the
 * reference for the offline one.
 */
import type { Row } from '../bench';

import { builds } from './support/builds';
import { openInTurn } from './support/open';
import { signedIn } from './support/signed-in';

/** Starts of somebody who is signed in, until the tabs can be pressed. */
export async function rows(): Promise<Row[]> {
  const { ours } = await builds();
  const tabs = { build: ours.web, ready: '[role=tab]' };
  const [few = NaN, many = NaN, offline = NaN] = (
    await openInTurn([
      { ...tabs, prepare: signedIn(0) },
      { ...tabs, prepare: signedIn(2000) },
      { ...tabs, prepare: signedIn(2000), isOffline: true },
    ])
  ).map(({ time }) => time);
  return [
    { name: 'Start on 2,000 kept objects, against none', ours: many, reference: few, unit: 'ms' },
    { name: 'Start offline, against online', ours: offline, reference: many, unit: 'ms' },
  ];
}
