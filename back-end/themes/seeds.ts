/*
 * Builds the starting catalogue of 24 profile themes, the purchases of two people and 100 candies
 * for each of them; what sets single themes apart comes from a table laid over common defaults.
 */
import type { People } from '../accounts/people';

import type { ProfileProductRecord, ThemeData } from './records';

/**
 * Keyed by theme id, not by index. An entry replaces only the fields that it names: theme 2 costs
 * 0 instead of 20 and keeps its stock of 10.
 */
const exceptions: Record<number, Partial<ProfileProductRecord>> = {
  2: { price: 0 },
  3: { status: 'HOT' },
  5: { status: 'NEW' },
  7: { isExpired: true },
  8: { isExpired: true },
  9: { stock: 0 },
  10: { sampleCount: 3, promotionId: 1 },
  22: { status: 'HOT' },
  23: { status: 'NEW' },
};

export function seedThemes(people: People): ThemeData {
  const [fan, homeFan] = [people.get('fan').id, people.get('home4').id];
  return {
    profileProducts: Array.from({ length: 24 }, (_, index) => {
      const id = index + 1;
      return {
        id,
        name: `테마 ${id}`,
        enName: `Theme ${id}`,
        price: 10 * id,
        status: '',
        isExpired: false,
        stock: 10,
        sampleCount: 1,
        promotionId: null,
        ...exceptions[id],
      };
    }),
    profilePurchases: [
      { userId: fan, profileProductId: 1 },
      { userId: homeFan, profileProductId: 4 },
      { userId: homeFan, profileProductId: 8 },
    ],
    starCandies: [fan, homeFan].map((userId) => ({ userId, amount: 100 })),
  };
}
