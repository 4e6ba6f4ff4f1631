/*
 * Shows a date as a form row that opens a date picker when pressed. The row keeps only the
 * picker's visibility; the date belongs to the caller, who gets the confirmed one back. Cancelling
 * just closes the picker.
 */
import { useState } from 'react';

import { DateTimePickerModal } from '@/design/date/date-time-picker-modal';
import { ListRightChevronIcon, ListRightText } from '@/design/list/list';
import type { TextProps } from '@/design/text/text';
import { formatyyyyMMddWithDash } from '@/service-calendar/dates';

import { FormListItem } from './form-list-item';

interface DateListItemProps {
  title: string;
  date: Date;
  onPickerConfirm: (date: Date) => void;
  /** How the date is written, where it differs. */
  dateText?: TextProps;
}

export function DateListItem({ title, date, onPickerConfirm, dateText }: DateListItemProps) {
  const [isPickerVisible, setIsPickerVisible] = useState(false);

  const confirm = (picked: Date) => {
    setIsPickerVisible(false);
    // With its time of day kept, the same day picked again is no change.
    const day = new Date(date);
    // A date of 14 March 00:00 with 2 April 18:30 picked becomes 2 April 00:00. All three parts
    // are set in one call, as setting them singly could overflow: 31 January moved to February
    // first would land in March.
    day.setFullYear(picked.getFullYear(), picked.getMonth(), picked.getDate());
    onPickerConfirm(day);
  };

  return (
    <>
      <FormListItem title={title} onPress={() => setIsPickerVisible(true)}>
        <ListRightText className="text-body2 text-semantic-text-neutral" {...dateText}>
          {formatyyyyMMddWithDash(date)}
        </ListRightText>
        <ListRightChevronIcon />
      </FormListItem>
      <DateTimePickerModal
        isVisible={isPickerVisible}
        mode="date"
        date={date}
        onConfirm={confirm}
        onCancel={() => setIsPickerVisible(false)}
      />
    </>
  );
}
