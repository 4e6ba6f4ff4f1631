/*
 * Checks which dashboard cards each user type sees, and that a remote flag hides two of them. The
 * hook is asked for every slot in SLOTS, and the names of the shown ones are compared.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';

import { createTestClient } from '@/frame/testing/draw';
import { testUser } from '@/frame/testing/test-user';

import { SLOTS, useIsSlotShown } from './slots';

/**
 * Order matters in these lists: the result keeps the order of SLOTS, and toEqual compares it too.
 */
const EVERYBODY = ['BANNER_AD', 'SOLDIER', 'VACATION', 'FOOD'];
const FROM_COMMUNITY = ['COMMUNITY', 'CPA_BANNER_AD', 'MAILBOX'];

async function shownTo(userType: number | null, hideFlag: string | null = null) {
  const { client } = createTestClient({ user: testUser(userType), remoteConfig: hideFlag });
  // Calling a hook in a loop works here because SLOTS has the same length and order at each
  // render.
  const { result } = renderHook(() => SLOTS.map((slot) => ({ slot, isShown: useIsSlotShown(slot) })), {
    wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
  });
  // Lets the mocked answers arrive before the result is read.
  await act(async () => undefined);
  return result.current.filter(({ isShown }) => isShown).map(({ slot }) => slot);
}

// A user without a type sees the same cards as types 1 and 7.
test.each([
  [1, [...EVERYBODY, ...FROM_COMMUNITY, 'DELIVERY', 'BENEFIT', 'OPINION']],
  [7, [...EVERYBODY, ...FROM_COMMUNITY, 'DELIVERY', 'BENEFIT', 'OPINION']],
  [4, [...EVERYBODY, 'CHEER', 'OPINION']],
  [5, [...EVERYBODY, ...FROM_COMMUNITY, 'BENEFIT', 'OPINION']],
  [6, [...EVERYBODY, ...FROM_COMMUNITY, 'BENEFIT', 'OPINION']],
  [null, [...EVERYBODY, ...FROM_COMMUNITY, 'DELIVERY', 'BENEFIT', 'OPINION']],
])('type %s sees the cards of its own', async (userType, slots) => {
  expect(await shownTo(userType)).toEqual(slots);
});

test('leave and meals can be switched off from afar, by the one word "true"', async () => {
  // Compared with the type 4 row above, VACATION and FOOD are gone and the rest stays.
  expect(await shownTo(4, 'true')).toEqual(['BANNER_AD', 'SOLDIER', 'CHEER', 'OPINION']);
  expect(await shownTo(4, 'yes')).toContain('VACATION');
});
