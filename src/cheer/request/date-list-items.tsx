/*
 * Three date rows of the request form share one row component, which shows the chosen day and
 * opens a picker when pressed. The form holds the dates; a row's own state is only whether its
 * picker is open. A confirmed date goes through changeField, so it marks the form as changed and
 * validates it. The start date also sets the end date, while the end date can be changed alone.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { DateTimePickerModal } from '@/design/date/date-time-picker-modal';
import { createSoldier } from '@/service-calendar/create-soldier';
import { formatyyyyMMddWithDash } from '@/service-calendar/dates';
import { TIMEZONE_LOCAL } from '@/service-calendar/zone';

import {
  CelebrityFormItem,
  CelebrityFormItemSelectButton,
  CelebrityFormItemSelectButtonText,
  CelebrityFormItemTitle,
} from './form-item';
import {
  useChangeField,
  useRequestCelebrityForm,
  useRequestCelebrityFormValue,
} from './request-celebrity-form';

interface DateListItemProps {
  title: string;
  isRequired?: boolean;
  placeholder?: string;
  date: Date | undefined;
  onConfirm: (date: Date) => void;
}

function DateListItem({ title, isRequired = false, placeholder, date, onConfirm }: DateListItemProps) {
  const [isPickerVisible, setIsPickerVisible] = useState(false);
  // Stays undefined without a date, which lets the button text fall back to the placeholder. The
  // label then ends in a space, hence its trim: '생일 ' is read as '생일'.
  const value = date && formatyyyyMMddWithDash(date);
  return (
    <CelebrityFormItem>
      <CelebrityFormItemTitle isRequired={isRequired}>{title}</CelebrityFormItemTitle>
      <CelebrityFormItemSelectButton
        aria-label={`${title} ${value ?? ''}`.trim()}
        onPress={() => setIsPickerVisible(true)}
      >
        <CelebrityFormItemSelectButtonText value={value} {...(placeholder && { placeholder })} />
      </CelebrityFormItemSelectButton>
      <DateTimePickerModal
        isVisible={isPickerVisible}
        mode="date"
        date={date}
        onConfirm={(picked) => {
          setIsPickerVisible(false);
          onConfirm(picked);
        }}
        onCancel={() => setIsPickerVisible(false)}
      />
    </CelebrityFormItem>
  );
}

export function BirthDateListItem() {
  const { t } = useTranslation();
  const changeField = useChangeField();
  return (
    <DateListItem
      title={t('생일')}
      isRequired
      placeholder={t('셀럽의 생일을 선택해 주세요.')}
      date={useRequestCelebrityFormValue('birthDate')}
      onConfirm={(date) => changeField('birthDate', date)}
    />
  );
}

export function StartDateListItem() {
  const { t } = useTranslation();
  // getValues reads the soldier type when a date is confirmed, without rendering this row again
  // for each change of type.
  const { getValues } = useRequestCelebrityForm();
  const changeField = useChangeField();
  return (
    <DateListItem
      title={t('입대일')}
      date={useRequestCelebrityFormValue('startDate')}
      onConfirm={(startDate) => {
        // The end is worked out before either field is set, so an error here leaves both dates as
        // they were. Setting it replaces an end date that was picked by hand earlier.
        const soldier = createSoldier(getValues('soldierType'), { startDate, timezone: TIMEZONE_LOCAL });
        changeField('startDate', startDate);
        changeField('endDate', soldier.endDate());
      }}
    />
  );
}

export function EndDateListItem() {
  const { t } = useTranslation();
  const changeField = useChangeField();
  // No order is enforced here: an end before the start is only caught when the request is sent, by
  // checkServiceDates in the header.
  return (
    <DateListItem
      title={t('전역일')}
      date={useRequestCelebrityFormValue('endDate')}
      onConfirm={(date) => changeField('endDate', date)}
    />
  );
}
