import { firstOfMonth, plusMonths } from '@/service-calendar/day-keys';

/** The first days of all months of a service, by calendar years. */
export function getMilitaryServiceYears(first: string, last: string): string[][] {
  const years: string[][] = [];
  const start = firstOfMonth(first);
  for (let month = start, count = 1; month <= last; month = plusMonths(start, count++)) {
    const year = years.at(-1);
    if (year?.[0]?.slice(0, 4) === month.slice(0, 4)) year.push(month);
    else years.push([month]);
  }
  return years;
}
