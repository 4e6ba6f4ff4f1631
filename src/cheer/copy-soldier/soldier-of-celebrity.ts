/*
 * Turns a celebrity's public profile into the data for a new soldier record. The service dates are
 * first brought to Korean calendar days; a temporary soldier instance built from them then yields
 * the promotion dates that are stored along with the rest. Nothing is saved here.
 */
import { Language } from '@/frame/languages/languages';
import { isGeneralSoldierType, SoldierKind } from '@/service-calendar/codes';
import { dayInKorea, toStoredDate } from '@/service-calendar/day-keys';
import { createSoldierInstance } from '@/service-calendar/stored-soldier';
import type { GeneralSoldier } from '@/service-calendar/general-soldier';
import { ThemeId } from '@/frame/soldier-record/theme-id';

export interface CopiedCelebrity {
  name: string;
  englishName: string;
  profileImageUrl: string;
  soldierType: string | null;
  startDate: string | null;
  endDate: string | null;
}

/** The soldier to create from a celebrity, or nothing for one who isn't known to serve as a conscript. */
export function soldierOfCelebrity(celebrity: CopiedCelebrity, language: string) {
  const { soldierType } = celebrity;
  // Also narrows the types: below this line both dates are present and soldierType is a general
  // one, which the cast to GeneralSoldier relies on.
  if (!celebrity.startDate || !celebrity.endDate || !isGeneralSoldierType(soldierType)) return undefined;

  // These dates belong to Korea's calendar: the device's may show another day.
  const startDate = toStoredDate(dayInKorea(celebrity.startDate));
  const endDate = toStoredDate(dayInKorea(celebrity.endDate));
  // Built only to calculate with. The promotion dates go in as null, since a celebrity brings
  // none, and are read back from getClsPromotionDates.
  const service = createSoldierInstance({
    startDate,
    endDate,
    soldierType,
    customedCls: null,
    clsPromotionDates0: null,
    clsPromotionDates1: null,
    clsPromotionDates2: null,
  }) as GeneralSoldier;
  const { promotionDate0, promotionDate1, promotionDate2 } = service.getClsPromotionDates();

  // Any language but Korean gets the English name, so a Thai reader sees that one too.
  return {
    name: language === Language.KO ? celebrity.name : celebrity.englishName,
    themeId: ThemeId.Main,
    startDate,
    endDate,
    soldierKind: SoldierKind.GeneralSoldier,
    soldierType,
    profileImageUrl: celebrity.profileImageUrl,
    isCongratsNotificationOn: false,
    clsPromotionDates0: promotionDate0.toISOString(),
    clsPromotionDates1: promotionDate1.toISOString(),
    clsPromotionDates2: promotionDate2.toISOString(),
  };
}
