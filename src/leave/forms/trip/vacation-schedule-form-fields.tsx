/*
 * Lays out the name, the days and the dates of a trip, for planning as well as for changing one.
 * The fields share their values through the form context, so they have to stand inside one of the
 * form providers. The days come before the date: the date dialog opens only when the total is
 * above 0, as the last day depends on it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { AlertDialog } from '@/design/toast/alert-dialog';
import { formatDayWithDots } from '@/leave/calendar/day-texts';
import { plusDays } from '@/service-calendar/day-keys';

import { DateDialog } from '../date-dialog';
import { useOffsetAboveSave } from '../form-body';
import { NameField } from '../name-field';
import { PickerListItem } from '../picker-list-item';

import { AmountFieldBottomSheet } from './amount-field-bottom-sheet';
import type { EditedTrip } from './offered-leaves';
import { getVacationDuration, useScheduleForm, useScheduleFormValue, useTotalDays } from './schedule-form';

/** `trip` is the one that is being changed. */
export function VacationScheduleFormFields({ trip }: { trip?: EditedTrip }) {
  return (
    <View className="gap-4">
      <NameField />
      <AmountListItem trip={trip} />
      <DateListItem />
    </View>
  );
}

function AmountListItem({ trip }: { trip: EditedTrip | undefined }) {
  const sheetRef = useBottomSheetRef();
  // useTotalDays is a hook even inside the JSX. It has to run on every render, so it can't move
  // behind a condition.
  return (
    <>
      <PickerListItem
        title="휴가 일수"
        value={getVacationDuration(useTotalDays()) ?? '선택'}
        onPress={() => sheetRef.current?.present()}
      />
      <AmountFieldBottomSheet ref={sheetRef} trip={trip} />
    </>
  );
}

function DateListItem() {
  const { setValue } = useScheduleForm();
  const startDate = useScheduleFormValue('startDate');
  const total = useTotalDays();
  const [isOpen, setIsOpen] = useState(false);
  const bottomOffset = useOffsetAboveSave();

  // At 0 days the row is dimmed but still takes the press, which then explains what has to be
  // chosen first.
  const press = () => {
    if (total > 0) setIsOpen(true);
    else AlertDialog.warning({ title: '휴가 일수를 먼저 선택해주세요.', bottomOffset });
  };
  // The first day counts as a day of the trip, hence total - 1: 3 days from 2024-03-30 end on
  // 2024-04-01. If the total falls back to 0, the placeholder returns but startDate stays in the
  // form, so the range reappears with the next day drawn.
  const range =
    total > 0 && startDate !== null
      ? `${formatDayWithDots(startDate)} ~ ${formatDayWithDots(plusDays(startDate, total - 1))}`
      : '선택';
  return (
    <>
      <PickerListItem title="날짜" value={range} isDimmed={total === 0} onPress={press} />
      <DateDialog
        open={isOpen}
        onOpenChange={setIsOpen}
        value={startDate}
        days={total}
        circleClassName="bg-semantic-accent-highlight-normal"
        onConfirm={(day) => setValue('startDate', day)}
      />
    </>
  );
}
