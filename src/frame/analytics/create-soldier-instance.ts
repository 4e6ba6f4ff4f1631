/*
 * Turns the strings of a stored soldier into a calendar object, trying the user's own dates first
 * and the start date alone if the calendar throws. The soldier's type decides which of the other
 * stored values are used. An error in the second attempt goes on to the caller.
 */
import { isGeneralSoldierType, isNoncomType, isOfficerType } from '@/service-calendar/codes';
import { createSoldier } from '@/service-calendar/create-soldier';
import { Army } from '@/service-calendar/general-soldier';
import { TIMEZONE_KOREA } from '@/service-calendar/zone';

export interface StoredSoldier {
  startDate: string;
  endDate: string | null;
  soldierType: string | null;
  customedCls: number | null;
  clsPromotionDates0: string | null;
  clsPromotionDates1: string | null;
  clsPromotionDates2: string | null;
}

/** The service calendar of a stored soldier. Dates of the user's own that make no sense are left out. */
export function createSoldierInstance(soldier: StoredSoldier) {
  const { soldierType } = soldier;
  const required = { startDate: new Date(soldier.startDate), timezone: TIMEZONE_KOREA };
  const withEndDate = {
    ...required,
    customedEndDate: soldier.endDate === null ? undefined : new Date(soldier.endDate),
  };

  if (isGeneralSoldierType(soldierType)) {
    try {
      // The calendar takes the three promotion dates together, so the gaps are filled with those
      // computed for the same start and end. If just the first is stored, it is used with the
      // computed second and third.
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
      // One senseless date drops the end and all the promotion dates, since the error doesn't tell
      // here which of them caused it.
      return createSoldier(soldierType, required);
    }
  }

  // Any type that is neither noncommissioned nor officer, null included, counts as `Army` here.
  // The chosen rank isn't a date, so it is kept in both attempts.
  const create = (dates: typeof required) =>
    isNoncomType(soldierType) || isOfficerType(soldierType)
      ? createSoldier(soldierType, { ...dates, customedCls: soldier.customedCls ?? undefined })
      : new Army(dates);
  try {
    return create(withEndDate);
  } catch {
    return create(required);
  }
}
