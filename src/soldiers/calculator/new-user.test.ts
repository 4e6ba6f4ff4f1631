import { maskFragments } from '@/frame/data/graphql';

import { getIsNewUser, getIsNewUserFragment } from './new-user';

// The date alone means midnight where the phone is, to which nine hours are added.
const cutoff = new Date(2025, 6, 1, 9).getTime();

test.each([
  ['at the cut-off', '2025-07-01', cutoff, true],
  ['just before it', '2025-07-01', cutoff - 1, false],
  ['without a cut-off', null, cutoff, false],
  ['with an empty one', '', cutoff, false],
  ['with one that is no date', 'soon', cutoff, false],
])('an account made %s', (_, remoteConfig, createdAt, isNew) => {
  const user = { id: 1, createdAt: new Date(createdAt).toISOString() };
  expect(getIsNewUser(maskFragments([getIsNewUserFragment], { remoteConfig, user }))).toBe(isNew);
});
