/*
 * Splits a conscript's payments at the present moment and derives the figures of the pay card from
 * the two parts. Payments dated up to now are the received ones, and the salary of each rank is
 * looked up separately from the same rates.
 */
import { ClsCode } from '@/service-calendar/codes';
import { getDDay } from '@/service-calendar/dates';
import type { GeneralSoldier } from '@/service-calendar/general-soldier';
import { getPayments, getSalaryForRank, type PayRate } from '@/service-calendar/pay';

export interface SalaryFigures {
  /** Days; 0 when no pay lies ahead. */
  nextSalaryDay: number;
  /**
   * The latest payment alone; 0 before the first one or when its amount is missing.
   */
  receivedSalary: number;
  totalReceivedSalary: number;
  /**
   * A null salary is shown as a dash, while 0 is shown as an amount.
   */
  ranks: { cls: ClsCode; salary: number | null; isCurrent: boolean }[];
}

const RANKS = [ClsCode.이병, ClsCode.일병, ClsCode.상병, ClsCode.병장] as const;

/** Holds the place while the pay table is on its way. */
export const NO_SALARY: SalaryFigures = {
  nextSalaryDay: 0,
  receivedSalary: 0,
  totalReceivedSalary: 0,
  ranks: RANKS.map((cls) => ({ cls, salary: 0, isCurrent: false })),
};

/** What a conscript has been paid and what comes next. */
export function getSalaryFigures(soldier: GeneralSoldier, rates: readonly PayRate[]): SalaryFigures {
  const now = soldier.now();
  const payments = getPayments(soldier, rates);
  const received = payments.filter(({ date }) => date <= now);
  // The number received is also the index of the next payment, which holds only while getPayments
  // returns them by ascending date. After 14 payments this is payments[14]; past the last one it
  // is undefined.
  const next = payments[received.length];
  const current = soldier.getClsCode();
  return {
    nextSalaryDay: next ? getDDay({ targetDate: next.date, currentDate: now }) : 0,
    receivedSalary: received.at(-1)?.amount ?? 0,
    totalReceivedSalary: received.reduce((sum, { amount }) => sum + (amount ?? 0), 0),
    ranks: RANKS.map((cls) => ({
      cls,
      salary: getSalaryForRank(soldier, rates, cls),
      isCurrent: cls === current,
    })),
  };
}
