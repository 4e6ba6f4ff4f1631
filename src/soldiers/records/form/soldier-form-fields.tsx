/*
 * Lays out the rows of the soldier form and picks those that fit the chosen kind. The rows get no
 * values from here: each works on the form in context, so their order is only what people see.
 * Changing the start goes through the hook that recomputes the dates depending on it, while the
 * end and the notification switch set nothing but their own field.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Switch } from '@/design/switch';
import { SoldierKind } from '@/service-calendar/codes';

import { DateListItem } from './date-list-item';
import { NameListItem } from './name-list-item';
import { ProfileImageListItem } from './profile-image-list-item';
import { PromotionDatesListItem } from './promotion-dates-list-item';
import { FormListItem } from './form-list-item';
import { useSoldierForm, useSoldierFormValue } from './soldier-form';
import { ClassListItem, SoldierKindListItem } from './soldier-kind-list-item';
import { SoldierTypeListItem } from './soldier-type-list-item';
import { ThemeListItem } from './theme-list-item';
import { useUpdateSoldierFormDateFields } from './use-update-soldier-form-date-fields';

/** The rows of the soldier form. They need the form and a host for their sheets around them. */
export function SoldierFormFields() {
  const soldierKind = useSoldierFormValue('soldierKind');
  const isConscript = soldierKind === SoldierKind.GeneralSoldier;
  // A conscript has promotion dates and no rank to choose; for the other kinds it is the reverse.
  // The key makes a change from noncom to officer mount a fresh rank control, rather than give the
  // old one other labels.
  return (
    <View className="px-2">
      <NameListItem />
      <SoldierKindListItem />
      {!isConscript && <ClassListItem key={soldierKind} />}
      <SoldierTypeListItem />
      <StartDateListItem />
      {isConscript && <PromotionDatesListItem />}
      <EndDateListItem />
      <ThemeListItem />
      <ProfileImageListItem />
      <CongratsNotificationListItem />
    </View>
  );
}

function StartDateListItem() {
  const { t } = useTranslation();
  const updateDates = useUpdateSoldierFormDateFields();
  return (
    <DateListItem
      title={t('입대일')}
      date={useSoldierFormValue('startDate')}
      onPickerConfirm={(startDate) => updateDates({ startDate })}
    />
  );
}

/**
 * Setting the end as dirty marks it as adjusted when it differs from the form's default. The start
 * date's row passes no such flag, because it leaves the writing to updateDates.
 */
function EndDateListItem() {
  const { t } = useTranslation();
  const { setValue } = useSoldierForm();
  return (
    <DateListItem
      title={t('전역일')}
      date={useSoldierFormValue('endDate')}
      onPickerConfirm={(endDate) => setValue('endDate', endDate, { shouldDirty: true })}
    />
  );
}

function CongratsNotificationListItem() {
  const { t } = useTranslation();
  const { setValue } = useSoldierForm();
  return (
    <FormListItem title={t('축하 알림')}>
      <Switch
        aria-label={t('축하 알림')}
        value={useSoldierFormValue('isCongratsNotificationOn')}
        onToggle={(isOn) => setValue('isCongratsNotificationOn', isOn, { shouldDirty: true })}
      />
    </FormListItem>
  );
}
