/*
 * Translates the signed-in user and his soldier into the flat, textual properties of the analytics
 * service. Every call sends the full set, with null for whatever is unknown, so that values of an
 * earlier user or soldier don't linger. Nobody waits for the service, and its rejections are
 * dropped.
 */
import { analytics } from '@/device/analytics';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { createSoldierInstance, type StoredSoldier } from '@/service-calendar/stored-soldier';
import { ClsCodeLabelMap, SoldierKindLabelMap, SoldierTypeLabelMap } from '@/service-calendar/vocabulary';

import { isUserType, UserTypeLabelMap } from '../user-type/user-type';

interface UserProperties {
  userType: number | null | undefined;
  communityGroupName: string | null | undefined;
  signupDate: string | null | undefined;
  soldierData: StoredSoldier | null | undefined;
  calculatorType: string | null;
}

/**
 * Handles a rejected call by doing nothing; without it the promise, which nobody awaits, would end
 * as an unhandled rejection.
 */
const ignore = () => undefined;
const millisecondsOf = (date: Date) => String(date.getTime());

/**
 * Names each soldier property with null, to overwrite what was sent before. Its keys also type the
 * result of `soldierPropertiesOf`, so the compiler rejects a property that is left out there.
 */
const NO_SOLDIER = {
  soldier_start_date: null,
  soldier_end_date: null,
  soldier_type: null,
  soldier_kind: null,
  soldier_cls: null,
  soldier_cls_hobong: null,
  soldier_status: null,
};

/**
 * The start counts as the first moment of service and the end as the first moment after it: with
 * `now` equal to `start` the status is '복무중', with `now` equal to `end` it is '전역후'.
 */
function soldierPropertiesOf(data: StoredSoldier): Record<keyof typeof NO_SOLDIER, string | null> {
  const soldier = createSoldierInstance(data);
  const [start, end, now] = [soldier.startDate(), soldier.endDate(), soldier.now()];
  // This number goes out as `soldier_cls_hobong`. Soldiers of other classes than `GeneralSoldier`
  // get null.
  const salary = soldier instanceof GeneralSoldier ? soldier.getCls().salary : null;
  return {
    soldier_start_date: millisecondsOf(start),
    soldier_end_date: millisecondsOf(end),
    soldier_type: soldier.soldierType ? SoldierTypeLabelMap[soldier.soldierType] : null,
    soldier_kind: soldier.soldierKind ? SoldierKindLabelMap[soldier.soldierKind] : null,
    soldier_cls: ClsCodeLabelMap[soldier.getClsCode()],
    soldier_cls_hobong: salary === null ? null : String(salary),
    soldier_status: now < start ? '입대전' : now < end ? '복무중' : '전역후',
  };
}

/**
 * A missing id clears the one set before, while 0 is a real id and is sent as '0'.
 */
export function setFirebaseUserId(id: number | string | null | undefined) {
  analytics.setUserId(id == null ? null : String(id)).catch(ignore);
}

/** Tells the analytics service who uses the app; null takes everything back. */
export function setFirebaseUserProperties(user: UserProperties | null) {
  // For null every field is undefined here, and each one becomes null below.
  const { userType, communityGroupName, signupDate, soldierData, calculatorType } = user ?? {};
  analytics
    .setUserProperties({
      user_type: isUserType(userType) ? UserTypeLabelMap[userType] : null,
      community_group: communityGroupName ?? null,
      signup_date: signupDate ? millisecondsOf(new Date(signupDate)) : null,
      calculator_type: calculatorType ?? null,
      ...(soldierData ? soldierPropertiesOf(soldierData) : NO_SOLDIER),
    })
    .catch(ignore);
}
