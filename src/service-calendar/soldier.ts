import { z } from 'zod';

import type { SoldierKind, SoldierType } from './codes';
import { addDays, addMonths, wholeDaysBetween } from './zone';

export const soldierOptionsSchema = z.object({
  startDate: z.date(),
  customedEndDate: z.date().optional(),
  now: z.date().optional(),
  timezone: z.string(),
});
export type SoldierOptions = z.infer<typeof soldierOptionsSchema>;

/** How far `now` is from one moment to the next, from 0 to 100. */
export const percentBetween = (from: number, to: number, now: number) => ((now - from) / (to - from)) * 100;

/**
 * The dates and figures of one term of service.
 *
 * What follows from the options alone is worked out once and kept; whatever depends on the present reads the clock
 * at each call. So screens may ask for a percentage in every frame, and an instance stays right over midnight.
 */
export class Soldier {
  readonly soldierKind?: SoldierKind;
  readonly soldierType?: SoldierType;
  private end?: number;
  private totalDays?: number;

  constructor(
    readonly soldierOptions: SoldierOptions,
    schema: z.ZodType = soldierOptionsSchema,
  ) {
    schema.parse(soldierOptions);
    const { startDate, customedEndDate } = soldierOptions;
    if (customedEndDate && customedEndDate <= startDate) throw new Error('CUSTOMED_END_DATE_ERROR');
  }

  protected get zone(): string {
    return this.soldierOptions.timezone;
  }

  protected get startTime(): number {
    return this.soldierOptions.startDate.getTime();
  }

  protected get endTime(): number {
    // The day goes first, then the months: a service begun on the 1st ends on the 28th to 30th.
    return (this.end ??=
      this.soldierOptions.customedEndDate?.getTime() ??
      addMonths(addDays(this.startTime, -1, this.zone), this.totalServiceMonth(), this.zone));
  }

  protected get nowTime(): number {
    return this.soldierOptions.now?.getTime() ?? Date.now();
  }

  totalServiceMonth(): number {
    return 0;
  }

  startDate(): Date {
    return this.soldierOptions.startDate;
  }

  /** The last day of service. From its first moment on the soldier is no longer in service. */
  endDate(): Date {
    return this.soldierOptions.customedEndDate ?? new Date(this.endTime);
  }

  percent(): number {
    const now = this.nowTime;
    if (now < this.startTime) return 0;
    if (now > this.endTime) return 100;
    return percentBetween(this.startTime, this.endTime, now);
  }

  now(): Date {
    return this.soldierOptions.now ?? new Date();
  }

  totalServiceDay(): number {
    return (this.totalDays ??= wholeDaysBetween(this.startTime, this.endTime, this.zone) + 1);
  }

  currentServiceDay(): number {
    return this.servedDays(this.nowTime);
  }

  remainingServiceDay(): number {
    return this.totalServiceDay() - this.currentServiceDay();
  }

  dday(): string {
    const now = this.nowTime;
    if (now < this.startTime) return `D-${wholeDaysBetween(now, this.startTime, this.zone) + 1}`;
    const daysPastEnd = now < this.endTime ? 0 : wholeDaysBetween(this.endTime, now, this.zone);
    return daysPastEnd === 0 ? `D-${this.totalServiceDay() - this.servedDays(now)}` : `D+${daysPastEnd}`;
  }

  isInMilitaryService(): boolean {
    return this.isServingAt(this.nowTime);
  }

  protected isServingAt(now: number): boolean {
    return this.startTime <= now && now < this.endTime;
  }

  private servedDays(now: number): number {
    if (now < this.startTime) return 0;
    if (now > this.endTime) return this.totalServiceDay();
    return wholeDaysBetween(this.startTime, now, this.zone) + 1;
  }
}
