import type { CareerSoldier } from './career-soldier';
import { ClsCode, isGeneralSoldierType, isNoncomType, isOfficerType } from './codes';
import { createSoldier } from './create-soldier';
import { Army, type GeneralSoldier } from './general-soldier';
import { TIMEZONE_KOREA } from './zone';

/** What the back-end keeps of a term of service. Each date is the instant at which its day begins in Korea. */
export interface StoredSoldier {
  startDate: string;
  endDate: string | null;
  soldierType: string | null;
  customedCls: number | null;
  clsPromotionDates0: string | null;
  clsPromotionDates1: string | null;
  clsPromotionDates2: string | null;
}

/**
 * The service calendar of a stored soldier, running with the clock unless it gets a moment to stand at.
 * Where the stored end or promotions make no sense, all of them give way to the computed dates.
 */
export function createSoldierInstance(soldier: StoredSoldier, now?: Date): GeneralSoldier | CareerSoldier {
  const { soldierType } = soldier;
  const required = { startDate: new Date(soldier.startDate), timezone: TIMEZONE_KOREA, ...(now && { now }) };
  // A missing end is as bad as a wrong one: the calendar refuses both.
  const withEndDate = { ...required, customedEndDate: new Date(soldier.endDate ?? NaN) };

  if (isGeneralSoldierType(soldierType)) {
    try {
      const computed = createSoldier(soldierType, withEndDate).getOriginalClsPromotionDates();
      const dateOf = (stored: string | null, otherwise: Date) =>
        stored === null ? otherwise : new Date(stored);
      return createSoldier(soldierType, {
        ...withEndDate,
        customedClsPromotionDates: {
          promotionDate0: dateOf(soldier.clsPromotionDates0, computed.promotionDate0),
          promotionDate1: dateOf(soldier.clsPromotionDates1, computed.promotionDate1),
          promotionDate2: dateOf(soldier.clsPromotionDates2, computed.promotionDate2),
        },
      });
    } catch {
      return createSoldier(soldierType, required);
    }
  }

  // Older versions of the app let any number through.
  const customedCls = ClsCode[soldier.customedCls ?? NaN] === undefined ? undefined : soldier.customedCls;
  const create = (dates: typeof required) =>
    isNoncomType(soldierType) || isOfficerType(soldierType)
      ? createSoldier(soldierType, { ...dates, customedCls: customedCls ?? undefined })
      : new Army(dates);
  try {
    return create(withEndDate);
  } catch {
    return create(required);
  }
}
