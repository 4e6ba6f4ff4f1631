/*
 * Turns a checked form into the input for the back-end. Days on the device become midnights in
 * Korea first, and the same instants are then both judged by the service calendar and sent. Fields
 * that belong to another kind go out as null, so what was stored for them doesn't survive a change
 * of kind.
 */
import type { graphql } from '@/frame/data/graphql';
import { SoldierKind } from '@/service-calendar/codes';
import { createSoldier } from '@/service-calendar/create-soldier';
import { getKoreaMidnight } from '@/service-calendar/dates';
import { TIMEZONE_KOREA } from '@/service-calendar/zone';

import type { SoldierFormResult } from './soldier-form-schema';

type UpdateInput = ReturnType<typeof graphql.scalar<'UpdateSoldierV2Input'>>;
/** Each field, even those that may be left out: an edit clears what it doesn't name. */
type SoldierInput = Required<Omit<UpdateInput, 'soldierId' | 'profileImageUrl'>>;

/** What the back-end takes of a checked form, the photo aside. Fails for dates that contradict each other. */
export function toSoldierInput(values: SoldierFormResult): SoldierInput {
  // The day as the device shows it is kept and its time dropped: 15 March at 13:45 becomes
  // 2025-03-14T15:00Z.
  const startDate = getKoreaMidnight(values.startDate);
  const endDate = getKoreaMidnight(values.endDate);
  const options = { startDate, customedEndDate: endDate, timezone: TIMEZONE_KOREA };
  const common = {
    name: values.name,
    themeId: values.themeId,
    startDate: startDate.toISOString(),
    endDate: endDate.toISOString(),
    soldierKind: values.soldierKind,
    soldierType: values.soldierType,
    isCongratsNotificationOn: values.isCongratsNotificationOn,
  };

  // The service calendar itself judges the dates.
  if (values.soldierKind === SoldierKind.GeneralSoldier) {
    const promotionDate0 = getKoreaMidnight(values.clsPromotionDates.promotionDate0);
    const promotionDate1 = getKoreaMidnight(values.clsPromotionDates.promotionDate1);
    const promotionDate2 = getKoreaMidnight(values.clsPromotionDates.promotionDate2);
    const customedClsPromotionDates = { promotionDate0, promotionDate1, promotionDate2 };
    // The soldier itself isn't used: the call is there to throw when the dates contradict each
    // other, so it must come before the return. Promotions on the same day pass.
    createSoldier(values.soldierType, { ...options, customedClsPromotionDates });
    return {
      ...common,
      customedCls: null,
      clsPromotionDates0: promotionDate0.toISOString(),
      clsPromotionDates1: promotionDate1.toISOString(),
      clsPromotionDates2: promotionDate2.toISOString(),
    };
  }
  // The rank goes into the check as well, and here too only a failure matters.
  createSoldier(values.soldierType, { ...options, customedCls: values.class });
  return {
    ...common,
    customedCls: values.class,
    clsPromotionDates0: null,
    clsPromotionDates1: null,
    clsPromotionDates2: null,
  };
}
