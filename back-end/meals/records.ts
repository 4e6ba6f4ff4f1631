export interface MealData {
  /** In the order in which the user chose them. */
  userAllergies: { userId: number; allergyId: number }[];
  menuKeywords: MenuKeywordRecord[];
  lastKeywordId: number;
}

/** A word that marks favourite dishes. */
export interface MenuKeywordRecord {
  id: number;
  userId: number;
  keyword: string;
}
