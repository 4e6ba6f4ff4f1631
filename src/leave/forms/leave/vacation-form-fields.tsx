/*
 * Lays out the fields that creating and editing a leave have in common. Each row reads and writes
 * the surrounding form through context, so these fields must be rendered inside one of the form
 * providers. The stored leave is passed in just for the note on used days and doesn't fill the
 * fields.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { HelpMessage } from '@/design/form/form';
import { List, ListBody, ListDivider, ListTitle } from '@/design/list/list';
import type { ResultOf } from '@/frame/data/graphql';
import type { usedHistoryFragment } from '@/leave/records/leave-fragments';
import { plusMonths } from '@/service-calendar/day-keys';

import { DayStepper } from '../day-stepper';
import { NameField } from '../name-field';

import { ExpiryDateListItem, ReceivedDateListItem } from './date-list-items';
import { TypeListItem } from './type-list-item';
import { useVacationForm, useVacationFormValue } from './vacation-form';

/**
 * Limits the stepper, not the schema. A stored total of 60 would still be shown: plus would be
 * disabled and minus would go to 59.
 */
const MAX_DAYS = 50;

interface VacationFormFieldsProps {
  /** The leave as stored, when it is being changed. */
  data?: ResultOf<typeof usedHistoryFragment>;
}

export function VacationFormFields({ data }: VacationFormFieldsProps) {
  return (
    <>
      <NameField />
      <TypeListItem />
      <AmountListItem />
      {data && <UsedHistory data={data} />}
      <ReceivedDateListItem />
      <ExpiryDateListItem />
      <ExpiryDateAssistButtonsListItem />
    </>
  );
}

function AmountListItem() {
  const { setValue } = useVacationForm();
  return (
    <List>
      <ListBody>
        <ListTitle>휴가 일수</ListTitle>
      </ListBody>
      <DayStepper
        label="휴가 일수"
        days={useVacationFormValue('totalAmount')}
        min={1}
        max={MAX_DAYS}
        onChange={(totalAmount) => setValue('totalAmount', totalAmount)}
      />
      <ListDivider />
    </List>
  );
}

/**
 * Counts from the stored leave, so the note doesn't move with the stepper: a total of 5 with 3
 * remaining reads as 2 of 5 used. A leave without used days gets no note.
 */
function UsedHistory({ data: { totalAmount, amount } }: { data: ResultOf<typeof usedHistoryFragment> }) {
  const usedDays = totalAmount - amount;
  if (usedDays === 0) return null;
  return (
    <HelpMessage variant="success" className="mx-4 mb-2">
      {`휴가 ${totalAmount}일 중 ${usedDays}일을 사용하셨습니다.`}
    </HelpMessage>
  );
}

/**
 * Shortcuts for the expiry date, which write to the same form field as the dialog.
 */
function ExpiryDateAssistButtonsListItem() {
  const { getValues, setValue } = useVacationForm();
  const postpone = (months: number) => {
    // Read at the moment of the press, so repeated presses add up and the buttons needn't watch
    // the form.
    const { expiryDate, receivedDate } = getValues();
    // Without an expiry date the months count from the received date. From null, +1 and then +6
    // end seven months after the day the leave was received.
    setValue('expiryDate', plusMonths(expiryDate ?? receivedDate, months));
  };
  return (
    <View className="mt-3 flex-row justify-end gap-2 px-4">
      <AssistButton variant="tertiary" onPress={() => setValue('expiryDate', null)}>
        초기화
      </AssistButton>
      <AssistButton onPress={() => postpone(1)}>+1개월</AssistButton>
      <AssistButton onPress={() => postpone(6)}>+6개월</AssistButton>
    </View>
  );
}

interface AssistButtonProps {
  variant?: 'secondary' | 'tertiary';
  onPress: () => void;
  children: ReactNode;
}

function AssistButton({ variant = 'secondary', onPress, children }: AssistButtonProps) {
  return (
    <SolidButton size="sm" variant={variant} hitSlop={{ top: 8, bottom: 8 }} onPress={onPress}>
      <SolidButtonText>{children}</SolidButtonText>
    </SolidButton>
  );
}
