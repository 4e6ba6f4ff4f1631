/*
 * Holds the photo frames, who has bought them, and the GraphQL fields that show them. Seeding
 * yields one free frame that belongs to the given user. The resolvers only read the store, and
 * picture addresses are put together on request from the stored file name.
 */
import type { UserRecord } from './accounts/records';
import type { Context } from './context';

/** A picture frame for profile photos. */
export interface ProfileProductRecord {
  id: number;
  name: string;
  enName: string;
  price: number;
  status: string | null;
  isExpired: boolean;
  picture: string;
}

export interface ThemeData {
  profileProducts: ProfileProductRecord[];
  profilePurchases: { userId: number; profileProductId: number }[];
}

export function seedThemes(fan: UserRecord): ThemeData {
  return {
    profileProducts: [
      {
        id: 1,
        name: '행운의 네잎클로버',
        enName: 'Lucky clover',
        price: 0,
        status: 'NEW',
        isExpired: false,
        picture: 'frame-clover.svg',
      },
    ],
    profilePurchases: [{ userId: fan.id, profileProductId: 1 }],
  };
}

export const themes = {
  SoldierV2: {
    // A soldier keeps only the frame's id. No frame and an unknown id both give null.
    profileProduct: (
      { profileProductId }: { profileProductId: number | null },
      _: unknown,
      { store }: Context,
    ) => store.data.profileProducts.find(({ id }) => id === profileProductId) ?? null,
  },

  ProfileProduct: {
    imageUrl: pictureAddress,
    defaultImageUrl: pictureAddress,
    emptyImageUrl: pictureAddress,
    sampleImageUrls: (...args: Parameters<typeof pictureAddress>) => [pictureAddress(...args)],
    // Without a session the user id is undefined and matches no purchase, so the answer is false.
    isPurchased: (product: ProfileProductRecord, _: unknown, { store, session }: Context) =>
      store.data.profilePurchases.some(
        ({ userId, profileProductId }) => userId === session?.userId && profileProductId === product.id,
      ),
  },
};

/**
 * A function declaration, so the object above can use it before this line.
 */
function pictureAddress({ picture }: ProfileProductRecord, _: unknown, { publicUrl }: Context): string {
  return `${publicUrl}/pictures/${picture}`;
}
