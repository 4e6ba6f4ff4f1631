/*
 * Lets a day be picked in a month calendar inside a dialog and marks a run of days that starts at
 * the picked one. The choice is held within the dialog; the caller hears of it through onConfirm
 * when the confirm button is pressed, and a cancel just closes. For each day of the calendar the
 * picker works out whether it is the start, the end or the inside of the run, and the day's
 * component turns these flags into a circle or a band.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { cn } from '@/design/cn';
import { Dialog, DialogBody, DialogContent, DialogFooter } from '@/design/dialog';
import { Text } from '@/design/text/text';
import { useWindowSize } from '@/design/window-size';
import { useToday } from '@/frame/clock/use-today';
import { dayTextStateVariants, getDayTextVariantsProps } from '@/leave/calendar/day-text-state';
import { formatDayWithWeekday } from '@/leave/calendar/day-texts';
import {
  type CalendarDate,
  type CalendarDayState,
  MonthCalendarList,
} from '@/leave/calendar/month-calendar-list';
import { DatePickerCalendarTheme, DefaultCalendarListProps } from '@/leave/calendar/themes';
import { plusDays } from '@/service-calendar/day-keys';

interface DateDialogProps {
  open: boolean;
  onOpenChange: (open: boolean) => void;
  /** The day that the form holds. */
  value: string | null;
  /** How many days are marked from the picked one on. */
  days?: number;
  /** The fill behind the first and the last day. */
  circleClassName?: string;
  /** Whether a second press on the picked day takes it away. */
  isClearable?: boolean;
  /**
   * Gets null only where isClearable is set and the picked day was taken away.
   */
  onConfirm: (day: string | null) => void;
}

/** Picks a day in a month calendar. */
export function DateDialog({ open, onOpenChange, ...props }: DateDialogProps) {
  return (
    <Dialog open={open} onOpenChange={onOpenChange}>
      <DialogContent aria-label="날짜 선택">
        <DatePicker onClose={() => onOpenChange(false)} {...props} />
      </DialogContent>
    </Dialog>
  );
}

interface DatePickerProps extends Omit<DateDialogProps, 'open' | 'onOpenChange'> {
  onClose: () => void;
}

/** Is made anew for each opening, so an abandoned choice is forgotten. */
function DatePicker({
  value,
  days = 1,
  circleClassName = 'bg-[#FFF5C2]',
  isClearable = false,
  onConfirm,
  onClose,
}: DatePickerProps) {
  const today = useToday();
  // Starts from the form's day and then goes its own way: a new value while the dialog is open
  // doesn't change it.
  const [picked, setPicked] = useState(value);
  // The last marked day, counting the picked one: 2025-03-10 with 3 days ends on 2025-03-12. With
  // 1 day the end is the picked day itself. Stays null while nothing is picked.
  const end = picked && plusDays(picked, days - 1);

  // Pressing the picked day again gives null if it may be cleared; otherwise it stays picked.
  const pick = (day: string) => setPicked(isClearable && day === picked ? null : day);
  // The caller is first asked to close the dialog and then gets the day.
  const confirm = () => {
    onClose();
    onConfirm(picked);
  };
  // The days are compared as strings, which works because "yyyy-MM-dd" sorts in the order of time.
  // The calendar opens on the form's day, or on today without one, and doesn't follow the pick.
  // The confirm button is disabled while the pick equals the form's day, as there would be nothing
  // to change.
  return (
    <>
      <DialogBody>
        <MonthCalendarList
          {...DefaultCalendarListProps}
          theme={DatePickerCalendarTheme}
          width={useWindowSize().width - 32}
          initialDay={value ?? today}
          renderDay={(date, state) => (
            <DialogCalendarDay
              date={date}
              state={state}
              isStart={date.dateString === picked}
              isEnd={date.dateString === end}
              isBetween={!!picked && !!end && picked < date.dateString && date.dateString < end}
              circleClassName={circleClassName}
              onPress={pick}
            />
          )}
        />
      </DialogBody>
      <DialogFooter orientation="horizontal">
        <SolidButton size="xl" variant="tertiary" className="flex-1" onPress={onClose}>
          <SolidButtonText>취소</SolidButtonText>
        </SolidButton>
        <SolidButton size="xl" className="flex-1" isDisabled={picked === value} onPress={confirm}>
          <SolidButtonText>확인</SolidButtonText>
        </SolidButton>
      </DialogFooter>
    </>
  );
}

interface DialogCalendarDayProps {
  date: CalendarDate;
  state: CalendarDayState;
  isStart: boolean;
  isEnd: boolean;
  /**
   * Leaves out both ends, so a run of one or two days has no day in between.
   */
  isBetween: boolean;
  circleClassName: string;
  onPress: (day: string) => void;
}

function DialogCalendarDay({
  date: { dateString, day },
  state,
  isStart,
  isEnd,
  isBetween,
  circleClassName,
  onPress,
}: DialogCalendarDayProps) {
  // Days of neighbouring months can't be pressed, but they are still marked when the run reaches
  // them, since the flags depend on the date alone.
  const isDisabled = state === 'disabled';
  const isSelected = isStart || isEnd || isBetween;
  // For a run from the 10th to the 12th, the 10th gets a band over its right half, the 11th a full
  // one and the 12th one over its left half. A run of one day is start and end at once, so it has
  // only the circle. The bands come before the circle in order to lie behind it. The 42 high
  // circle is centred in 52, which leaves 5 above it, the same as the band's top.
  return (
    <Pressable
      role="button"
      aria-label={formatDayWithWeekday(dateString)}
      aria-pressed={isSelected}
      disabled={isDisabled}
      className="h-[52px] items-center justify-center"
      onPress={() => onPress(dateString)}
    >
      {isSelected && isStart !== isEnd && <Band className={isStart ? 'left-[49%]' : 'right-[49%]'} />}
      {isBetween && <Band />}
      <View
        className={cn(
          'size-[42px] items-center justify-center rounded-full',
          (isStart || isEnd) && circleClassName,
        )}
      >
        <Text
          className={cn(
            'text-center text-title3',
            // Today looks like any other day.
            dayTextStateVariants[getDayTextVariantsProps(dateString, isDisabled ? state : undefined)],
          )}
        >
          {day}
        </Text>
      </View>
    </Pressable>
  );
}

/** Joins the days of a trip. */
const Band = ({ className }: { className?: string }) => (
  <View
    className={cn(
      'absolute left-0 right-0 top-[5px] h-[42px] bg-semantic-accent-highlight-subtle',
      className,
    )}
  />
);
