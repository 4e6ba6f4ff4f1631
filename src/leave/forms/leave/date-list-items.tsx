/*
 * Two rows of the leave form that each show a date and open a dialog to change it. The date lives
 * in the form, while each row keeps just whether its dialog is open.
 */
import { useState } from 'react';

import { DateDialog } from '../date-dialog';
import { PickerListItem } from '../picker-list-item';

import { useVacationForm, useVacationFormValue } from './vacation-form';

/**
 * A leave needs a received date, so a null from the dialog is ignored and the former day stays.
 */
export function ReceivedDateListItem() {
  const { setValue } = useVacationForm();
  const receivedDate = useVacationFormValue('receivedDate');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PickerListItem title="받은 날" value={receivedDate} onPress={() => setIsOpen(true)} />
      <DateDialog
        open={isOpen}
        onOpenChange={setIsOpen}
        value={receivedDate}
        onConfirm={(day) => day !== null && setValue('receivedDate', day)}
      />
    </>
  );
}

/**
 * Null is a real choice here: clearing the date stores null, which the row shows as '무기한'.
 */
export function ExpiryDateListItem() {
  const { setValue } = useVacationForm();
  const expiryDate = useVacationFormValue('expiryDate');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PickerListItem title="만료일" value={expiryDate ?? '무기한'} onPress={() => setIsOpen(true)} />
      <DateDialog
        open={isOpen}
        onOpenChange={setIsOpen}
        value={expiryDate}
        isClearable
        onConfirm={(day) => setValue('expiryDate', day)}
      />
    </>
  );
}
