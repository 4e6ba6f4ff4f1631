/*
 * Shows the browser's date field in a dialog and hands the chosen day to `onConfirm`, joined with
 * the time of day of the date it was given. Closing the dialog in another way ends in `onCancel`.
 * Neither handler hides it: that is up to the owner through `isVisible`.
 */
import { format, parse } from 'date-fns';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { OutlineButton, OutlineButtonText } from '../button/outline-button';
import { SolidButton, SolidButtonText } from '../button/solid-button';
import { Dialog, DialogBody, DialogContent, DialogFooter, DialogHeader, DialogHeaderText } from '../dialog';
import { type DateTimePickerModalProps, MAXIMUM_DATE, MINIMUM_DATE } from './bounds';

const FIELD_FORMAT = 'yyyy-MM-dd';

/**
 * `DialogContent` draws nothing while closed, so `DatePicker` is mounted anew at each opening and
 * its text starts from the current `date` again.
 */
export function DateTimePickerModal({ isVisible, ...props }: DateTimePickerModalProps) {
  return (
    <Dialog open={isVisible} onOpenChange={(isOpen) => !isOpen && props.onCancel()}>
      <DialogContent>
        <DatePicker {...props} />
      </DialogContent>
    </Dialog>
  );
}

/** The browser's own date field in a dialog, for browsers have no date picker that a page can open. */
function DatePicker({ date = new Date(), onConfirm, onCancel }: Omit<DateTimePickerModalProps, 'isVisible'>) {
  const { t } = useTranslation();
  // Kept as text, because the field may be empty, which no date could stand for.
  const [text, setText] = useState(() => format(date, FIELD_FORMAT));
  // The field knows days only: the time of day comes from the date that it opened on.
  const day = parse(text, FIELD_FORMAT, date);
  // A copy, because `setFullYear` changes the date in place and `date` belongs to the caller.
  const picked = new Date(date);
  // All three parts are set at once: one by one, the 31st could spill over into the next month on
  // the way. From 2025-03-07 13:30 and the text 2100-12-31 comes 2100-12-31 13:30.
  picked.setFullYear(day.getFullYear(), day.getMonth(), day.getDate());
  // Compares `day`, which is at midnight, and not `picked`, whose time of day would push the last
  // allowed day over the limit. An empty field parses to an invalid date, for which both
  // comparisons are false.
  const isAllowed = day >= MINIMUM_DATE && day <= MAXIMUM_DATE;
  return (
    <>
      <DialogHeader>
        <DialogHeaderText>{t('날짜 선택')}</DialogHeaderText>
      </DialogHeader>
      <DialogBody className="px-4 pb-2">
        <input
          type="date"
          lang="ko"
          aria-label={t('날짜')}
          className="h-12 w-full rounded-xl border border-semantic-line-strong px-3 font-regular text-body1"
          min={format(MINIMUM_DATE, FIELD_FORMAT)}
          max={format(MAXIMUM_DATE, FIELD_FORMAT)}
          value={text}
          onChange={(event) => setText(event.target.value)}
        />
      </DialogBody>
      <DialogFooter orientation="horizontal">
        <OutlineButton variant="tertiary" size="lg" className="flex-1" onPress={onCancel}>
          <OutlineButtonText>{t('취소')}</OutlineButtonText>
        </OutlineButton>
        <SolidButton size="lg" className="flex-1" isDisabled={!isAllowed} onPress={() => onConfirm(picked)}>
          <SolidButtonText>{t('확인')}</SolidButtonText>
        </SolidButton>
      </DialogFooter>
    </>
  );
}
