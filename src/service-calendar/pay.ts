import { payDayAfter } from './career-soldier';
import { ClsCode } from './codes';
import type { GeneralSoldier } from './general-soldier';
import { addMonths, TIMEZONE_KOREA } from './zone';

/** A row of the pay table: what a rank earns in a month from a date on, until a newer row. */
export interface PayRate {
  cls: number;
  amount: number;
  startDate: string;
}

interface Payment {
  date: Date;
  cls: ClsCode;
  /** Null for a time before the pay table begins. */
  amount: number | null;
}

function amountAt(rates: readonly PayRate[], cls: ClsCode, date: Date): number | null {
  const begun = rates
    .filter((rate) => rate.cls === cls && new Date(rate.startDate) <= date)
    .sort((a, b) => Date.parse(a.startDate) - Date.parse(b.startDate));
  return begun.at(-1)?.amount ?? null;
}

/** Every pay of a conscript's service, oldest first. Each is a whole month's, also the first and the last. */
export function getPayments(soldier: GeneralSoldier, rates: readonly PayRate[]): Payment[] {
  const ranks = soldier.getPromotionSchedule();
  const end = soldier.endDate().getTime();
  const payments: Payment[] = [];
  for (
    let day = payDayAfter(soldier.startDate().getTime(), TIMEZONE_KOREA);
    day < end;
    day = addMonths(day, 1, TIMEZONE_KOREA)
  ) {
    const date = new Date(day);
    const cls = ranks.findLast((rank) => rank.date <= date)?.code ?? ClsCode.이병;
    payments.push({ date, cls, amount: amountAt(rates, cls, date) });
  }
  return payments;
}

/** The monthly pay of a rank: what it brought last, or for one that is still to be paid, what is due from its first day. */
export function getSalaryForRank(
  soldier: GeneralSoldier,
  rates: readonly PayRate[],
  cls: ClsCode.이병 | ClsCode.일병 | ClsCode.상병 | ClsCode.병장,
): number | null {
  const now = soldier.now();
  const paid = getPayments(soldier, rates).findLast((payment) => payment.cls === cls && payment.date <= now);
  if (paid) return paid.amount;
  const { promotionDate0, promotionDate1, promotionDate2 } = soldier.getClsPromotionDates();
  const firstDay = [soldier.startDate(), promotionDate0, promotionDate1, promotionDate2][cls] as Date;
  return amountAt(rates, cls, firstDay);
}
