/*
 * Derives a conscript's rank, pay step and progress from the dates of service. The promotion
 * dates, computed or customed, become a list of ranks, and that list is split by month into a list
 * of pay steps. Nearly all getters then only look up the step before or after the present in one
 * of these lists. Both are built on first use and kept. The classes at the end merely name a type,
 * which selects the row of months in the two tables.
 */
import { z } from 'zod';

import { ClsCode, GeneralSoldierType, isGeneralSoldierType, SoldierKind } from './codes';
import { percentBetween, Soldier, soldierOptionsSchema } from './soldier';
import { addMonths, dayOfMonth, startOfDay, wholeDaysBetween, withDayOfMonth } from './zone';

export const TotalServiceMonthMap: Record<GeneralSoldierType, number> = {
  Army: 18,
  Marine: 18,
  DutyPolice: 18,
  Katusa: 18,
  SpecialWarrior: 18,
  Navy: 20,
  MarinePolice: 20,
  DutyFire: 20,
  AirForce: 21,
  SocialWorker: 21,
  IndustrialFunctionAgent1: 23,
  IndustrialFunctionAgent2: 34,
  ProfessionalResearchAgent: 36,
};

/**
 * Each row adds up to one month more than the service, since 18 months that begin in the middle of
 * a month touch 19 calendar months: 3 + 6 + 6 + 4.
 */
type MonthsPerRank = readonly [number, number, number, number];

/** Months in each rank. The last three types stay 이병 throughout: their first promotion falls after the end. */
export const ClsMonthArrayMap: Record<GeneralSoldierType, MonthsPerRank> = {
  Army: [3, 6, 6, 4],
  Marine: [3, 6, 6, 4],
  DutyPolice: [3, 6, 6, 4],
  Katusa: [3, 6, 6, 4],
  SpecialWarrior: [3, 6, 6, 4],
  Navy: [3, 6, 6, 6],
  MarinePolice: [3, 6, 6, 6],
  DutyFire: [3, 6, 6, 6],
  AirForce: [3, 6, 6, 7],
  SocialWorker: [3, 6, 6, 7],
  IndustrialFunctionAgent1: [24, 0, 0, 0],
  IndustrialFunctionAgent2: [35, 0, 0, 0],
  ProfessionalResearchAgent: [37, 0, 0, 0],
};

/**
 * Equal dates pass, which leaves out the rank between them. The issue is reported at the later of
 * the two dates. Building the rank list relies on this order.
 */
const clsPromotionDatesSchema = z
  .object({ promotionDate0: z.date(), promotionDate1: z.date(), promotionDate2: z.date() })
  .superRefine(({ promotionDate0, promotionDate1, promotionDate2 }, context) => {
    const message = 'CUSTOMED_CLS_PROMOTION_DATES_ERROR';
    if (promotionDate1 < promotionDate0)
      context.addIssue({ code: 'custom', path: ['promotionDate1'], message });
    if (promotionDate2 < promotionDate1)
      context.addIssue({ code: 'custom', path: ['promotionDate2'], message });
  });
export type ClsPromotionDates = z.infer<typeof clsPromotionDatesSchema>;

const generalSoldierOptionsSchema = soldierOptionsSchema.extend({
  customedClsPromotionDates: clsPromotionDatesSchema.optional(),
});
export type GeneralSoldierOptions = z.infer<typeof generalSoldierOptionsSchema>;

/** A rank code and the pay step (호봉) inside that rank; no pay step for a civilian. */
export type Cls = { code: ClsCode; salary: number | null };

type RankStep = { time: number; code: ClsCode };
type PayStep = { time: number; cls: Cls };

const CIVILIAN: Cls = { code: ClsCode.민간인, salary: null };

/**
 * Strictly later here, but "at or before" in `lastUntil`: at the very moment of a promotion the
 * new rank is the current one, and the next is the one after it. Both need steps in ascending
 * time.
 */
const firstAfter = <T extends { time: number }>(steps: T[], now: number) =>
  steps.find(({ time }) => time > now);
const lastUntil = <T extends { time: number }>(steps: T[], now: number) =>
  steps.findLast(({ time }) => time <= now);

/** A conscript: promoted and paid by the calendar, so that rank and pay step always follow from the dates. */
export class GeneralSoldier extends Soldier {
  override readonly soldierKind = SoldierKind.GeneralSoldier;
  /** Day of the month of computed promotions and of every later pay step. */
  readonly promotionDay = 1;
  /**
   * Neither list is rebuilt, so the options and dates behind them must not change after the first
   * use. Getters hand out copies of the steps for the same reason.
   */
  private rankSteps?: RankStep[];
  private paySteps?: PayStep[];

  constructor(override readonly soldierOptions: GeneralSoldierOptions) {
    super(soldierOptions, generalSoldierOptionsSchema);
  }

  /**
   * The type is a field of the subclass and is set only after this constructor has run, so this
   * getter can't be used during construction.
   */
  get CLS_MONTH_ARRAY(): MonthsPerRank {
    return isGeneralSoldierType(this.soldierType) ? ClsMonthArrayMap[this.soldierType] : [0, 0, 0, 0];
  }

  override totalServiceMonth(): number {
    return isGeneralSoldierType(this.soldierType) ? TotalServiceMonthMap[this.soldierType] : 0;
  }

  getOriginalClsPromotionDates(): ClsPromotionDates {
    const [months0, months1, months2] = this.CLS_MONTH_ARRAY;
    const { startTime, zone } = this;
    // Whoever enlists on the 1st has served that month in full, and is promoted a month earlier.
    const firstMonths = dayOfMonth(startTime, zone) === 1 ? months0 - 1 : months0;
    // Army from 15 January 2024: 1 January plus 3 months is 1 April, then 1 October and 1 April
    // 2025. From 1 January it is 2 months, so 1 March, 1 September and 1 March. Moving to the 1st
    // before adding keeps a start on the 31st clear of shorter months.
    const time0 = addMonths(withDayOfMonth(startTime, this.promotionDay, zone), firstMonths, zone);
    const time1 = addMonths(time0, months1, zone);
    const time2 = addMonths(time1, months2, zone);
    return {
      promotionDate0: new Date(time0),
      promotionDate1: new Date(time1),
      promotionDate2: new Date(time2),
    };
  }

  /**
   * Customed dates replace all three or none. The copy is shallow: the `Date` objects are still
   * those of the options.
   */
  getClsPromotionDates(): ClsPromotionDates {
    const { customedClsPromotionDates: customed } = this.soldierOptions;
    return customed ? { ...customed } : this.getOriginalClsPromotionDates();
  }

  getSalaryPromotionDates(): { date: Date; cls: Cls }[] {
    return this.payTimeline().map(({ time, cls }) => ({ date: new Date(time), cls: { ...cls } }));
  }

  /**
   * Outside of service, before it as well as after it, the answer is a civilian without a pay
   * step.
   */
  getCls(): Cls {
    const now = this.nowTime;
    const step = this.isServingAt(now) ? lastUntil(this.payTimeline(), now) : undefined;
    return { ...(step?.cls ?? CIVILIAN) };
  }

  /**
   * Before service this is the start itself, as that is the first step; from the end on it stays
   * at the end.
   */
  getNextSalaryPromotionDate(): Date {
    return new Date(firstAfter(this.payTimeline(), this.nowTime)?.time ?? this.endTime);
  }

  getPrevSalaryPromotionDate(): Date {
    return new Date(lastUntil(this.payTimeline(), this.nowTime)?.time ?? this.startTime);
  }

  getNextClsPromotionDate(): Date {
    return new Date(firstAfter(this.rankTimeline(), this.nowTime)?.time ?? this.endTime);
  }

  getPrevClsPromotionDate(): Date {
    return new Date(lastUntil(this.rankTimeline(), this.nowTime)?.time ?? this.startTime);
  }

  getNextSalaryPercent(): number {
    return this.percentOfStep(this.payTimeline());
  }

  getNextClsPercent(): number {
    return this.percentOfStep(this.rankTimeline());
  }

  /**
   * In the last pay step the next is already the civilian, whose step closes the list.
   */
  getNextSalary(): Cls {
    return { ...(firstAfter(this.payTimeline(), this.nowTime)?.cls ?? CIVILIAN) };
  }

  getNextCls(): ClsCode {
    return firstAfter(this.rankTimeline(), this.nowTime)?.code ?? ClsCode.민간인;
  }

  /**
   * Counted from 00:00 today, so that the number holds all day: on 30 March, a promotion on 1
   * April is 2 days away at any hour.
   */
  remainingNextClsPromotionDay(): number {
    const now = this.nowTime;
    if (now > this.endTime) return 0;
    const next = firstAfter(this.rankTimeline(), now)?.time ?? this.endTime;
    return wholeDaysBetween(startOfDay(now, this.zone), next, this.zone);
  }

  getClsCode(): ClsCode {
    return this.getCls().code;
  }

  /**
   * Begins with the rank held at the start and closes with 민간인 at the end of service.
   */
  getPromotionSchedule(): { code: ClsCode; date: Date }[] {
    return this.rankTimeline().map(({ time, code }) => ({ code, date: new Date(time) }));
  }

  /**
   * The share of the current step that has passed. Before service it is 0 and from the end on 100,
   * so a step is only measured while one is running.
   */
  private percentOfStep(steps: { time: number }[]): number {
    const now = this.nowTime;
    if (now < this.startTime) return 0;
    if (now >= this.endTime) return 100;
    const from = lastUntil(steps, now)?.time ?? this.startTime;
    const to = firstAfter(steps, now)?.time ?? this.endTime;
    return percentBetween(from, to, now);
  }

  private rankTimeline(): RankStep[] {
    return (this.rankSteps ??= this.buildRankTimeline());
  }

  private payTimeline(): PayStep[] {
    return (this.paySteps ??= this.buildPayTimeline());
  }

  /**
   * Promotions before the start collapse into it. With a start on 10 May and promotions on 1
   * March, 1 April and 1 November, 이병 gives way to 일병 and that to 상병, both at 10 May; 병장 follows
   * on 1 November.
   */
  private buildRankTimeline(): RankStep[] {
    const { startTime, endTime } = this;
    const { promotionDate0, promotionDate1, promotionDate2 } = this.getClsPromotionDates();
    const promotions: RankStep[] = [
      { code: ClsCode.일병, time: promotionDate0.getTime() },
      { code: ClsCode.상병, time: promotionDate1.getTime() },
      { code: ClsCode.병장, time: promotionDate2.getTime() },
    ];
    const steps: RankStep[] = [{ code: ClsCode.이병, time: startTime }];
    let previous = startTime;
    for (const { code, time } of promotions) {
      // A promotion at the very end counts for nothing, and the later ones can't be earlier, so
      // the loop may stop.
      if (time >= endTime) break;
      // Compared with the promotion before it, not with the step in the list, which may have been moved to the start.
      if (time === previous || time < startTime) steps.pop();
      steps.push({ code, time: Math.max(time, startTime) });
      previous = time;
    }
    return [...steps, { code: ClsCode.민간인, time: endTime }];
  }

  /**
   * Pay steps start again at 1 with each rank. Army from 15 January: 이병 1 on 15 January, 2 on 1
   * February, 3 on 1 March, then 일병 1 on 1 April. The civilian entry is cut off first, but its
   * time still bounds the last rank.
   */
  private buildPayTimeline(): PayStep[] {
    const ranks = this.rankTimeline();
    const steps = ranks.slice(0, -1).flatMap(({ code, time }, index) => {
      const nextRank = ranks[index + 1]?.time ?? this.endTime;
      const ofRank: PayStep[] = [];
      for (let at = time, salary = 1; at < nextRank; salary++) {
        ofRank.push({ time: at, cls: { code, salary } });
        // Back to the 1st, then a month on: a rank that begins on 20 May gets its second step on 1
        // June, not on 20 June.
        at = addMonths(withDayOfMonth(at, this.promotionDay, this.zone), 1, this.zone);
      }
      return ofRank;
    });
    return [...steps, { time: this.endTime, cls: CIVILIAN }];
  }
}

export class Army extends GeneralSoldier {
  /**
   * Typed as any conscript type, not just 'Army', so that the subclasses may put their own in its
   * place.
   */
  override readonly soldierType: GeneralSoldierType = GeneralSoldierType.Army;
}
export class Marine extends Army {
  override readonly soldierType = GeneralSoldierType.Marine;
}
export class DutyPolice extends Army {
  override readonly soldierType = GeneralSoldierType.DutyPolice;
}
export class Katusa extends Army {
  override readonly soldierType = GeneralSoldierType.Katusa;
}
export class SpecialWarrior extends Army {
  override readonly soldierType = GeneralSoldierType.SpecialWarrior;
}
export class Navy extends GeneralSoldier {
  override readonly soldierType: GeneralSoldierType = GeneralSoldierType.Navy;
}
export class MarinePolice extends Navy {
  override readonly soldierType = GeneralSoldierType.MarinePolice;
}
export class DutyFire extends Navy {
  override readonly soldierType = GeneralSoldierType.DutyFire;
}
export class AirForce extends GeneralSoldier {
  override readonly soldierType = GeneralSoldierType.AirForce;
}
export class SocialWorker extends GeneralSoldier {
  override readonly soldierType = GeneralSoldierType.SocialWorker;
}
/**
 * Its 24 months as 이병 outlast the 23 of service: without customed dates the pay step keeps rising
 * in that one rank, and the next rank is 민간인.
 */
export class IndustrialFunctionAgent1 extends GeneralSoldier {
  override readonly soldierType = GeneralSoldierType.IndustrialFunctionAgent1;
}
export class IndustrialFunctionAgent2 extends GeneralSoldier {
  override readonly soldierType = GeneralSoldierType.IndustrialFunctionAgent2;
}
export class ProfessionalResearchAgent extends GeneralSoldier {
  override readonly soldierType = GeneralSoldierType.ProfessionalResearchAgent;
}
