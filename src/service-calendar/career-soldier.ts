/*
 * Works out where a career soldier stands between two monthly pay days, and fixes the service
 * length and default rank of each type. `CareerSoldier` holds the calculation, `Noncom` and
 * `Officer` add a kind and a default rank, and the classes below them a type and its months. The
 * salary getters share one pay period, which is kept until the present leaves it.
 */
import { z } from 'zod';

import { ClsCode, NoncomType, OfficerType, SoldierKind } from './codes';
import { percentBetween, Soldier, soldierOptionsSchema } from './soldier';
import { addMonths, startOfDay, withDayOfMonth } from './zone';

/** Day of the month on which soldiers are paid. */
export const SALARY_DAY = 10;

const payDayInMonthOf = (time: number, zone: string) =>
  withDayOfMonth(startOfDay(time, zone), SALARY_DAY, zone);

/** The next pay day. On a pay day itself it is already the next month's. */
export function payDayAfter(time: number, zone: string): number {
  const payDay = payDayInMonthOf(time, zone);
  // On 9 March this is 10 March; from 00:00 on 10 March it is 10 April.
  return time >= payDay ? addMonths(payDay, 1, zone) : payDay;
}

const careerSoldierOptionsSchema = soldierOptionsSchema.extend({ customedCls: z.enum(ClsCode).optional() });
export type CareerSoldierOptions = z.infer<typeof careerSoldierOptionsSchema>;

/** A soldier who serves a fixed term at a stated rank and is paid once a month. */
export class CareerSoldier extends Soldier {
  readonly customedCls: ClsCode;
  private payPeriod?: { from: number; to: number };

  constructor(options: CareerSoldierOptions, defaultCls: ClsCode) {
    super(options, careerSoldierOptionsSchema);
    // `??` and not `||`, because the code of 이병 is 0.
    this.customedCls = options.customedCls ?? defaultCls;
  }

  /** Never after the end of service. */
  getNextSalaryDate(): Date {
    return new Date(this.payPeriodAt(this.nowTime).to);
  }

  /** Never before the start of service. */
  getPrevSalaryDate(): Date {
    return new Date(this.payPeriodAt(this.nowTime).from);
  }

  getNextSalaryPercent(): number {
    const now = this.nowTime;
    if (now < this.startTime) return 0;
    // Must come before the division: if service ends at 00:00 on the 10th, the period from then on
    // has no length.
    if (now >= this.endTime) return 100;
    const { from, to } = this.payPeriodAt(now);
    return percentBetween(from, to, now);
  }

  getClsCode(): ClsCode {
    return this.customedCls;
  }

  private payPeriodAt(now: number): { from: number; to: number } {
    const known = this.payPeriod;
    // The period holds its start but not its end, so at the pay day itself a new one is worked
    // out.
    if (known && known.from <= now && now < known.to) return known;

    const { startTime, endTime, zone } = this;
    const next = payDayAfter(Math.max(now, startTime), zone);

    // Both edges are held within service. With a start on 20 January, the first period runs from
    // 20 January to 10 February. After the end, the search for the pay day behind starts at the
    // end of service, not at the present.
    const latest = Math.min(now, endTime);
    const payDayBehind = payDayInMonthOf(latest, zone);
    const previous = latest < payDayBehind ? addMonths(payDayBehind, -1, zone) : payDayBehind;

    return (this.payPeriod = { from: Math.max(previous, startTime), to: Math.min(next, endTime) });
  }
}

export class Noncom extends CareerSoldier {
  override readonly soldierKind = SoldierKind.Noncom;
  constructor(options: CareerSoldierOptions) {
    super(options, ClsCode.하사);
  }
}
export class PaidVolunteer extends Noncom {
  override readonly soldierType = NoncomType.PaidVolunteer;
  override totalServiceMonth(): number {
    return 36;
  }
}
export class ShortSergeant extends Noncom {
  override readonly soldierType = NoncomType.ShortSergeant;
  override totalServiceMonth(): number {
    return 48;
  }
}
export class SpecialForces extends Noncom {
  override readonly soldierType = NoncomType.SpecialForces;
  override totalServiceMonth(): number {
    return 54;
  }
}

/**
 * Differs from `Noncom` only in its kind and in 소위 as default rank.
 */
export class Officer extends CareerSoldier {
  override readonly soldierKind = SoldierKind.Officer;
  constructor(options: CareerSoldierOptions) {
    super(options, ClsCode.소위);
  }
}
export class ROTC extends Officer {
  override readonly soldierType = OfficerType.ROTC;
  override totalServiceMonth(): number {
    return 28;
  }
}
export class MilitaryOfficer extends Officer {
  override readonly soldierType = OfficerType.MilitaryOfficer;
  override totalServiceMonth(): number {
    return 36;
  }
}
export class KAAY extends Officer {
  override readonly soldierType = OfficerType.KAAY;
  override totalServiceMonth(): number {
    return 72;
  }
}
export class MilitaryAcademy extends Officer {
  override readonly soldierType = OfficerType.MilitaryAcademy;
  override totalServiceMonth(): number {
    return 120;
  }
}
