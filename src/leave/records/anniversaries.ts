/*
 * Settles when a service ends, and gathers what falls on each of its days in a map by day key. The
 * order of writing matters: enlistment and discharge come first, promotions then replace what
 * stands on their day, and pay days are added last, beside whatever is there. The end of service
 * must be known before that, as it limits the pay days.
 */
import { AnniversaryType } from '@/service-calendar/anniversaries';
import { isGeneralSoldierType } from '@/service-calendar/codes';
import { dayOnDevice, firstOfMonth, plusDays, plusMonths } from '@/service-calendar/day-keys';
import { createSoldierInstance } from '@/service-calendar/stored-soldier';

interface Soldier {
  soldierType: string;
  startDate: string;
  endDate: string | null;
  clsPromotionDates0: string | null;
  clsPromotionDates1: string | null;
  clsPromotionDates2: string | null;
}

/** The last day of service: as stored, else the one by rule. */
export const getServiceEnd = (soldier: Soldier) =>
  soldier.endDate === null
    ? createSoldierInstance({ ...soldier, customedCls: null }).endDate()
    : new Date(soldier.endDate);

export type Anniversaries = ReadonlyMap<string, readonly AnniversaryType[]>;

/** What there is to celebrate on each day of a soldier's service. */
export function getAnniversaries({ data }: { data: Soldier }): Anniversaries {
  const first = dayOnDevice(data.startDate);
  const last = dayOnDevice(getServiceEnd(data));
  const anniversaries = new Map<string, AnniversaryType[]>([
    [first, [AnniversaryType.입대일]],
    [last, [AnniversaryType.전역일]],
  ]);

  if (isGeneralSoldierType(data.soldierType)) {
    const promotions = [
      [data.clsPromotionDates0, AnniversaryType.일병_진급일],
      [data.clsPromotionDates1, AnniversaryType.상병_진급일],
      [data.clsPromotionDates2, AnniversaryType.병장_진급일],
    ] as const;
    for (const [date, promotion] of promotions) {
      // Replaces whatever else falls on that day.
      if (date !== null) anniversaries.set(dayOnDevice(date), [promotion]);
    }
  }

  const tenth = plusDays(firstOfMonth(first), 9);
  for (let payDay = tenth, month = 1; payDay <= last; payDay = plusMonths(tenth, month++)) {
    // The count starts in the month of enlistment, whose tenth may have passed already. For a
    // start on 2024-05-13, 2024-05-10 is skipped and 2024-06-10 is the first pay day.
    if (payDay < first) continue;
    anniversaries.set(payDay, [...(anniversaries.get(payDay) ?? []), AnniversaryType.월급날]);
  }
  return anniversaries;
}
