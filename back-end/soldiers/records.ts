export interface SoldierRecord {
  id: number;
  name: string;
  soldierKind: string;
  soldierType: string;
  startDate: string;
  endDate: string | null;
  clsPromotionDates0: string | null;
  clsPromotionDates1: string | null;
  clsPromotionDates2: string | null;
  customedCls: number | null;
  themeId: string;
  /** An address, or the name of one of our own pictures. */
  profileImageUrl: string | null;
  profileProductId: number | null;
}

/** A user's link to a soldier. Its ids are a series of their own. */
export interface UserSoldierRecord {
  id: number;
  userId: number;
  soldierId: number;
  order: number | null;
  hidePercentage: boolean;
  isCongratsNotificationOn: boolean;
  previewPropertyTypes: string[];
  /** Here, since whoever shares the soldier keeps it. */
  isDeleted: boolean;
}

export interface SoldierData {
  soldiers: SoldierRecord[];
  userSoldiers: UserSoldierRecord[];
}
