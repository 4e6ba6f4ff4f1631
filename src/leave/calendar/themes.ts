/** Two years of months before and after the month on which a calendar opens. */
export const DefaultCalendarListProps = { pastScrollRange: 24, futureScrollRange: 24 };

/** Classes of a month calendar's parts. The lines lie over their rows and take no height. */
export interface CalendarTheme {
  header: string;
  weekdays: string;
  /** The lines above or below a row. */
  line: string;
}

export const VacationHomeCalendarTheme: CalendarTheme = {
  header: 'h-12 px-4',
  weekdays: 'h-[34px]',
  line: 'top-0',
};

export const DatePickerCalendarTheme: CalendarTheme = {
  header: 'h-12 px-2',
  weekdays: 'h-[34px] border-t border-semantic-line-normal',
  line: 'bottom-0',
};
