import type { Row } from '../bench';

import { builds, codeSize } from './support/builds';
import { timeOpenings } from './support/open';

/** Against an app with nothing in it, made with the same versions. */
export async function rows(): Promise<Row[]> {
  const { ours, blank } = await builds();
  const [ourTime = NaN, blankTime = NaN] = await timeOpenings([
    { build: ours.web, ready: 'button, [role=button]' },
    { build: blank.web, ready: 'button, [role=button]' },
  ]);
  return [
    { name: 'First usable screen', ours: ourTime, reference: blankTime, unit: 'ms' },
    { name: 'Web code, packed', ours: codeSize(ours.web), reference: codeSize(blank.web), unit: 'kB' },
    { name: 'Android code', ours: codeSize(ours.android), reference: codeSize(blank.android), unit: 'kB' },
  ];
}
