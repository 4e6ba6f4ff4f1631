/** A picture frame for profile photos. Its pictures are drawn by its id. */
export interface ProfileProductRecord {
  id: number;
  name: string;
  enName: string;
  /** In star candy. */
  price: number;
  status: string;
  isExpired: boolean;
  stock: number;
  sampleCount: number;
  promotionId: number | null;
}

export interface ThemeData {
  profileProducts: ProfileProductRecord[];
  profilePurchases: { userId: number; profileProductId: number }[];
  /** Who isn't listed has none. */
  starCandies: { userId: number; amount: number }[];
}
