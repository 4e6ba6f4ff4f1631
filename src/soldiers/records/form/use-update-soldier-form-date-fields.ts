/*
 * Applies a change of type or enlistment day to the soldier form and replaces the dates that
 * depend on them. The returned function warns about adjusted dates, merges the change over the
 * current values, and resets the form with what `createSoldier` works out. The warning has to come
 * before the reset, because a reset turns the new dates into the defaults and so clears the dirty
 * flags that the warning reads.
 */
import { useTranslation } from 'react-i18next';

import { AlertDialog } from '@/design/toast/alert-dialog';
import {
  isGeneralSoldierType,
  isNoncomType,
  isOfficerType,
  SoldierKind,
  type SoldierType,
} from '@/service-calendar/codes';
import { createSoldier } from '@/service-calendar/create-soldier';
import { TIMEZONE_LOCAL } from '@/service-calendar/zone';

import { useSoldierForm } from './soldier-form';

const TYPE_CHECKS = {
  [SoldierKind.GeneralSoldier]: isGeneralSoldierType,
  [SoldierKind.Noncom]: isNoncomType,
  [SoldierKind.Officer]: isOfficerType,
};

/** Sets the type or the enlistment day and works out the dates that follow from them. */
export function useUpdateSoldierFormDateFields() {
  const { t } = useTranslation();
  const { getValues, getFieldState, reset } = useSoldierForm();

  const warnOfLostDates = () => {
    const isEndDateAdjusted = getFieldState('endDate').isDirty;
    const arePromotionsAdjusted = getFieldState('clsPromotionDates').isDirty;
    if (isEndDateAdjusted && arePromotionsAdjusted) {
      AlertDialog.warning({ title: t('조정된 진급일과 전역일이 초기화됩니다.') });
    } else if (isEndDateAdjusted) {
      AlertDialog.warning({ title: t('조정된 전역일이 초기화됩니다.') });
    } else if (arePromotionsAdjusted) {
      AlertDialog.warning({ title: t('조정된 진급일이 초기화됩니다.') });
    }
  };

  return (change: { soldierType?: SoldierType; startDate?: Date }) => {
    warnOfLostDates();
    const values = { ...getValues(), ...change };
    const { soldierKind, soldierType, startDate } = values;
    // Stops when the type does not belong to the kind held in the form; the change itself is then
    // not written either.
    if (!TYPE_CHECKS[soldierKind](soldierType)) return;

    const options = { startDate, timezone: TIMEZONE_LOCAL };
    // Through a reset the dates become the form's own, which a person may adjust anew.
    if (isGeneralSoldierType(soldierType)) {
      const soldier = createSoldier(soldierType, options);
      reset({
        ...values,
        endDate: soldier.endDate(),
        clsPromotionDates: soldier.getOriginalClsPromotionDates(),
      });
    } else {
      reset({ ...values, endDate: createSoldier(soldierType, options).endDate() });
    }
  };
}
