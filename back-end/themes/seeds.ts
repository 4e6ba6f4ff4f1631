import type { People } from '../accounts/people';

import type { ProfileProductRecord, ThemeData } from './records';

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
  const fan = people.get('fan').id;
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
    profilePurchases: [{ userId: fan, profileProductId: 1 }],
    starCandies: [{ userId: fan, amount: 100 }],
  };
}
