/*
 * Holds the tests of the whole service calendar as one function, which small test files call once
 * per device zone, each in an environment set to that zone. Inputs are written as times in Korea
 * and answers are read back as days in Korea, so the same expectations must hold on each device.
 * The zone arithmetic is compared with date-fns first, since the service dates, ranks, pay days
 * and holidays tested after it build on it. Most cases fix the present through the options; those
 * about a running clock use Jest's fake timers and restore the real ones at their end.
 */
import { tz } from '@date-fns/tz';
import * as dateFns from 'date-fns';
import { ZodError } from 'zod';

import { Noncom, ROTC, ShortSergeant } from '../career-soldier';
import { ClsCode, GeneralSoldierType, NoncomType, OfficerType } from '../codes';
import { createSoldier } from '../create-soldier';
import { dateStringSchema, formatyyyyMMddWithDash, getDDay, getKoreaMidnight } from '../dates';
import { Army, GeneralSoldier, IndustrialFunctionAgent1 } from '../general-soldier';
import { checkHoliday, KOREAN_HOLIDAY_LIST } from '../holidays';
import { checkExpired } from '../leave';
import {
  generalSoldierTypeOptions,
  getClsIcon,
  getClsImage,
  getClsLabel,
  getClsSalaryLabel,
  getNextClsLabel,
  getNextSalaryLabel,
  getSalaryLabel,
} from '../vocabulary';
import * as zones from '../zone';

/** "2024-03-15" or "2024-03-15 10:00" on the clock in Korea. */
const korea = (text: string) => new Date(`${text.slice(0, 10)}T${text.slice(11) || '00:00'}+09:00`);
/**
 * Shifts the instant by nine hours and reads it as UTC: 2024-03-14T15:00Z becomes "2024-03-15".
 * Anything that is not exactly midnight in Korea comes back as the full text, so a date that is
 * off by an hour or a millisecond fails the comparison instead of being rounded to its day.
 */
const koreaDay = (date: Date) => {
  const text = new Date(date.getTime() + 9 * 3_600_000).toISOString();
  return text.endsWith('T00:00:00.000Z') ? text.slice(0, 10) : text;
};
const at = (now: string, startDate = '2024-03-15') => ({
  startDate: korea(startDate),
  now: korea(now),
  timezone: zones.TIMEZONE_KOREA,
});
/**
 * Leaves out `now`, so an instance built from these options reads the clock, unlike one built with
 * `at`.
 */
const from = (startDate: string) => ({ startDate: korea(startDate), timezone: zones.TIMEZONE_KOREA });
const promotions = (dates: string) => {
  const [promotionDate0, promotionDate1, promotionDate2] = dates.split(' ').map(korea) as [Date, Date, Date];
  return { promotionDate0, promotionDate1, promotionDate2 };
};
/**
 * Puts a schedule on one line, such as "0:2024-03-15 1:2024-06-01", so that a missing, extra or
 * misplaced rank shows in a single comparison.
 */
const schedule = (soldier: GeneralSoldier) =>
  soldier
    .getPromotionSchedule()
    .map(({ code, date }) => `${code}:${koreaDay(date)}`)
    .join(' ');

/** The rules of the service calendar, whose answers must not depend on the zone of the device. */
export function testServiceCalendar(deviceZone: string) {
  test('runs on a device of the zone', () => {
    expect(zones.TIMEZONE_LOCAL).toBe(deviceZone);
    // The constant alone could be right while Date still ran in another zone. The local
    // constructor shows that the environment really moved the clock of the device.
    expect(new Date(2024, 0, 1).getTime()).toBe(zones.readDay('2024-01-01', deviceZone));
  });

  describe('calendar arithmetic', () => {
    // The two moments of 3 November are both 01:30 in Los Angeles, before and after the clock goes
    // back, so code that keeps only the local time would mix them up. Those of 10 March lie a
    // minute before the skipped hour and right at its end.
    const moments = [
      '2024-02-29T00:00:00Z', // 29 February
      '2024-01-31T14:59:59.999Z', // a millisecond before midnight in Korea
      '2024-01-31T15:00:00Z',
      '2024-03-10T09:59:00Z', // around the clock changes in Los Angeles
      '2024-03-10T10:00:00Z',
      '2024-11-03T08:30:00Z',
      '2024-11-03T09:30:00Z',
      '2024-12-31T20:00:00Z',
      '1988-06-01T15:00:00Z', // summer time in Korea
    ].map((text) => new Date(text));
    // This is 02:30 in Los Angeles on 9 March. One day later that time does not exist, so adding a
    // day has to settle on a real instant.
    const dayBeforeSkippedTime = new Date('2024-03-09T10:30:00Z');

    test.each([zones.TIMEZONE_KOREA, zones.TIMEZONE_LOS_ANGELES, zones.TIMEZONE_BRISBANE, deviceZone])(
      'agrees with the date library in %s',
      (zone) => {
        const context = { in: tz(zone) };
        for (const date of [...moments, dayBeforeSkippedTime]) {
          const time = date.getTime();
          // Both sides go through a plain Date, so the texts are in UTC whatever kind of date the
          // library returns for a zone.
          const expectSame = (ours: number, theirs: Date) =>
            expect(new Date(ours).toISOString()).toBe(new Date(theirs.getTime()).toISOString());
          expectSame(zones.startOfDay(time, zone), dateFns.startOfDay(date, context));
          expectSame(zones.withDayOfMonth(time, 10, zone), dateFns.setDate(date, 10, context));
          // Stepping 13 months back always leaves the year. One month on from 31 January in Korea
          // has to stop at 29 February, the last day of the shorter month.
          for (const count of [-13, -1, 1, 2, 18]) {
            expectSame(zones.addDays(time, count, zone), dateFns.addDays(date, count, context));
            expectSame(zones.addMonths(time, count, zone), dateFns.addMonths(date, count, context));
          }
          // The library miscounts when it steps onto the skipped time itself.
          for (const other of date === dayBeforeSkippedTime ? [] : moments) {
            // The arguments run in opposite order: ours go from the earlier role to the later, the
            // library takes the later one first. Swapping one side would flip the sign.
            expect(zones.wholeDaysBetween(time, other.getTime(), zone)).toBe(
              dateFns.differenceInDays(other, date, context),
            );
            expect(zones.calendarDaysBetween(time, other.getTime(), zone)).toBe(
              dateFns.differenceInCalendarDays(other, date, context),
            );
          }
        }
      },
    );

    test('the calendar day of the device becomes a midnight in Korea', () => {
      // The first and the last millisecond of the local day must give the same day. In Los Angeles
      // the second is already 16 March in Korea, so what counts is the date the device shows, not
      // the date in Korea at that instant.
      for (const local of [new Date(2024, 2, 15), new Date(2024, 2, 15, 23, 59, 59, 999)]) {
        expect(getKoreaMidnight(local).toISOString()).toBe('2024-03-14T15:00:00.000Z');
        expect(formatyyyyMMddWithDash(local)).toBe('2024-03-15');
      }
      const koreaMorning = korea('2024-03-15 08:00');
      expect(formatyyyyMMddWithDash(koreaMorning, { timeZone: 'Asia/Seoul' })).toBe('2024-03-15');
      expect(formatyyyyMMddWithDash(koreaMorning, { timeZone: 'UTC' })).toBe('2024-03-14');
    });

    test('days to a date are counted on the calendar of Korea unless told otherwise', () => {
      // One minute before midnight in Korea, 16 March is a day away. In UTC it is 14:59 on the
      // 15th and the target is 15:00 on that same day, hence 0.
      const currentDate = korea('2024-03-15 23:59');
      expect(getDDay({ targetDate: korea('2024-03-15'), currentDate })).toBe(0);
      expect(getDDay({ targetDate: korea('2024-03-16'), currentDate })).toBe(1);
      expect(getDDay({ targetDate: korea('2024-03-16'), currentDate, timezone: 'UTC' })).toBe(0);
      expect(dateStringSchema.safeParse('2023-02-29').success).toBe(false);
    });
  });

  describe('service dates', () => {
    // Columns after the moment are percent, days served, days left, the D-day text and whether the
    // soldier serves. Both the first and the last day count, so 548 days from start to end make
    // 549. On the last day the percentage is 100 and nothing remains, yet the soldier has already
    // left service. Before the start a begun day counts whole: four and a half days ahead give
    // D-5.
    test.each([
      ['2024-03-10', 0, 0, 549, 'D-6', false],
      ['2024-03-10 12:00', 0, 0, 549, 'D-5', false],
      ['2024-03-14 23:59', 0, 0, 549, 'D-1', false],
      ['2024-03-15', 0, 1, 548, 'D-548', true],
      ['2024-12-15', 50.18248175182482, 276, 273, 'D-273', true],
      ['2024-12-15 10:00', 50.25851581508516, 276, 273, 'D-273', true],
      ['2025-09-13 10:00', 99.89355231143551, 548, 1, 'D-1', true],
      ['2025-09-13 23:59:59.999', 99.99999999788727, 548, 1, 'D-1', true],
      ['2025-09-14', 100, 549, 0, 'D-0', false],
      ['2025-09-14 10:00', 100, 549, 0, 'D-0', false],
      ['2025-09-15', 100, 549, 0, 'D+1', false],
      ['2025-10-01', 100, 549, 0, 'D+17', false],
    ])('figures at %s', (now, percent, current, remaining, dday, inService) => {
      const soldier = new Army(at(now));
      expect(soldier.percent()).toBeCloseTo(percent, 11);
      expect(soldier.currentServiceDay()).toBe(current);
      expect(soldier.remainingServiceDay()).toBe(remaining);
      expect(soldier.dday()).toBe(dday);
      expect(soldier.isInMilitaryService()).toBe(inService);
      expect(soldier.totalServiceDay()).toBe(549);
    });

    // The day is taken off before the months are added, and the order matters at the ends of
    // months. From 1 March 2024 the Army goes back to 29 February and on 18 months to 29 August
    // 2025; adding the months first would end on the 31st.
    test.each([
      ['Army', '2024-03-01', '2025-08-29'],
      ['Army', '2024-03-31', '2025-09-30'],
      ['Army', '2024-01-31', '2025-07-30'],
      ['Army', '2024-05-01', '2025-10-30'],
      ['Army', '2024-02-29', '2025-08-28'],
      ['MarinePolice', '2024-03-15', '2025-11-14'],
      ['AirForce', '2024-03-15', '2025-12-14'],
      ['IndustrialFunctionAgent1', '2024-03-15', '2026-02-14'],
      ['PaidVolunteer', '2024-03-01', '2027-02-28'],
      ['MilitaryOfficer', '2024-03-01', '2027-02-28'],
      ['ShortSergeant', '2024-03-01', '2028-02-29'],
      ['SpecialForces', '2024-03-01', '2028-08-29'],
      ['ROTC', '2024-03-01', '2026-06-29'],
      ['KAAY', '2024-03-01', '2030-02-28'],
      ['MilitaryAcademy', '2024-03-01', '2034-02-28'],
    ])('%s from %s ends on %s', (type, start, end) => {
      expect(koreaDay(createSoldier(type, from(start)).endDate())).toBe(end);
    });

    test('a stated end date is kept, and must follow the start', () => {
      const end = (customedEndDate: Date) => new Army({ ...from('2024-03-15'), customedEndDate });
      const justAfter = new Date(korea('2024-03-15').getTime() + 1);
      // The very Date object that was passed in must come back, not an equal copy.
      expect(end(justAfter).endDate()).toBe(justAfter);
      expect(() => end(korea('2024-03-15'))).toThrow('CUSTOMED_END_DATE_ERROR');
      // Comparing an invalid date with the start yields false, so the check on the order would let
      // it through. Only the schema stops it.
      expect(() => end(new Date(NaN))).toThrow(ZodError);
    });

    // The same two instances answer before and after the clock moves. A figure that depends on the
    // present but was kept from the first call would fail here, one millisecond later.
    test('an instance without a fixed present follows the clock', () => {
      jest.useFakeTimers({ now: korea('2025-09-13 23:59:59.999') });
      const soldier = new Army(from('2024-03-15'));
      const sergeant = new ShortSergeant(from('2024-03-15'));
      const answers = () => [soldier.dday(), soldier.getClsCode(), soldier.getNextClsPercent() === 100];
      expect(answers()).toEqual(['D-1', 3, false]);
      jest.advanceTimersByTime(1);
      expect(answers()).toEqual(['D-0', 100, true]);

      // The clock also jumps backwards, so no pay day may be remembered. On the pay day itself the
      // next one is already a month ahead; after the service the answer stays at its end, and
      // before it at the first pay day after the start.
      for (const [now, next] of [
        ['2025-10-09 23:59:59.999', '2025-10-10'],
        ['2025-10-10', '2025-11-10'],
        ['2025-09-30', '2025-10-10'],
        ['2030-01-01', '2028-03-14'],
        ['2024-01-01', '2024-04-10'],
      ] as const) {
        jest.setSystemTime(korea(now));
        expect(koreaDay(sergeant.getNextSalaryDate())).toBe(next);
      }
      jest.useRealTimers();
    });
  });

  describe('conscripts', () => {
    // An enlistment on the 1st is promoted two months later, on 1 May; one later in March waits
    // until 1 June. The following ranks come at six months each, and code 100 falls on the end
    // date.
    test.each([
      ['2024-03-15', '0:2024-03-15 1:2024-06-01 2:2024-12-01 3:2025-06-01 100:2025-09-14'],
      ['2024-03-01', '0:2024-03-01 1:2024-05-01 2:2024-11-01 3:2025-05-01 100:2025-08-29'],
      ['2024-03-31', '0:2024-03-31 1:2024-06-01 2:2024-12-01 3:2025-06-01 100:2025-09-30'],
    ])('ranks of an enlistment on %s', (start, expected) => {
      expect(schedule(new Army(from(start)))).toBe(expected);
    });

    // S stands for the start and E for the end. Promotions before the start leave only the highest
    // rank reached by then, one on the end date or later is dropped, and of several on one day
    // after the start only the highest remains.
    test.each([
      ['2024-03-01 2024-09-01 2025-03-01', '1:S 2:2024-09-01 3:2025-03-01 100:E'],
      ['2024-03-15 2024-09-01 2025-03-01', '1:S 2:2024-09-01 3:2025-03-01 100:E'],
      ['2024-06-01 2024-06-01 2025-03-01', '0:S 2:2024-06-01 3:2025-03-01 100:E'],
      ['2024-06-01 2024-06-01 2024-06-01', '0:S 3:2024-06-01 100:E'],
      ['2024-03-01 2024-03-15 2025-03-01', '1:S 2:S 3:2025-03-01 100:E'],
      ['2024-01-01 2024-02-01 2025-03-01', '2:S 3:2025-03-01 100:E'],
      ['2023-01-01 2023-06-01 2024-01-01', '3:S 100:E'],
      ['2024-06-01 2024-12-01 2025-09-14', '0:S 1:2024-06-01 2:2024-12-01 100:E'],
      ['2024-06-01 2025-10-01 2025-11-01', '0:S 1:2024-06-01 100:E'],
      ['2024-06-10 2024-12-20 2025-06-05', '0:S 1:2024-06-10 2:2024-12-20 3:2025-06-05 100:E'],
    ])('ranks with promotions on %s', (dates, expected) => {
      const soldier = new Army({ ...from('2024-03-15'), customedClsPromotionDates: promotions(dates) });
      expect(schedule(soldier)).toBe(expected.replaceAll('S', '2024-03-15').replace('E', '2025-09-14'));
      const [first] = soldier.getSalaryPromotionDates();
      // In the row with promotions on 1 and 15 March the schedule lists ranks 1 and 2 both on the
      // start date, but pay begins with rank 2. Elsewhere the first digit of the expected text is
      // the rank that pay begins with.
      expect(first?.cls.code).toBe(dates.startsWith('2024-03-01 2024-03-15') ? 2 : Number(expected[0]));
    });

    test('pay steps begin with the rank, then fall on the 1st', () => {
      const payDays = (soldier: GeneralSoldier) =>
        soldier
          .getSalaryPromotionDates()
          .map(({ date, cls }) => `${koreaDay(date)} ${cls.code}/${cls.salary}`);
      const customedClsPromotionDates = promotions('2024-06-10 2024-08-20 2025-08-15');
      // Enlisting on 31 March gives step 1 for a single day, as step 2 begins on 1 April. The
      // promotion on 10 June starts again at step 1, and the next 1st already brings step 2.
      expect(payDays(new Army({ ...from('2024-03-31'), customedClsPromotionDates })).slice(0, 9)).toEqual([
        '2024-03-31 0/1',
        '2024-04-01 0/2',
        '2024-05-01 0/3',
        '2024-06-01 0/4',
        '2024-06-10 1/1',
        '2024-07-01 1/2',
        '2024-08-01 1/3',
        '2024-08-20 2/1',
        '2024-09-01 2/2',
      ]);
      const agent = payDays(new IndustrialFunctionAgent1(from('2024-03-15')));
      // From March 2024 to February 2026 there are 24 steps, one for each calendar month, and the
      // entry for leaving the service makes 25.
      expect(agent).toHaveLength(25);
      expect(agent.slice(-2)).toEqual(['2026-02-01 0/24', '2026-02-14 100/null']);
    });

    // The expected values follow the order of `answers` below. Before the start the soldier still
    // counts as a civilian, 100/null, and all four dates are the start; from the end on they are
    // all the end. On 15 December at 10:00 there are 167 whole days to 1 June, and the begun one
    // makes 168.
    test.each([
      [
        '2024-03-10 12:00',
        '100/null',
        '0/1',
        0,
        '2024-03-15',
        '2024-03-15',
        '2024-03-15',
        '2024-03-15',
        0,
        0,
        5,
      ],
      [
        '2024-12-15 10:00',
        '2/1',
        '2/2',
        3,
        '2025-01-01',
        '2024-12-01',
        '2025-06-01',
        '2024-12-01',
        46.50537634408602,
        7.921245421245421,
        168,
      ],
      ['2025-09-14', '100/null', '100/null', 100, ...Array<string>(4).fill('2025-09-14'), 100, 100, 0],
      ['2025-09-14 10:00', '100/null', '100/null', 100, ...Array<string>(4).fill('2025-09-14'), 100, 100, 0],
    ])('steps at %s', (now, ...expected) => {
      const soldier = new Army(at(now));
      const text = ({ code, salary }: { code: ClsCode; salary: number | null }) => `${code}/${salary}`;
      const answers = [
        text(soldier.getCls()),
        text(soldier.getNextSalary()),
        soldier.getNextCls(),
        koreaDay(soldier.getNextSalaryPromotionDate()),
        koreaDay(soldier.getPrevSalaryPromotionDate()),
        koreaDay(soldier.getNextClsPromotionDate()),
        koreaDay(soldier.getPrevClsPromotionDate()),
        soldier.getNextSalaryPercent(),
        soldier.getNextClsPercent(),
        soldier.remainingNextClsPromotionDay(),
      ];
      expect(answers).toEqual(expected);
    });

    test('promotions out of order are refused, before a wrong end date is', () => {
      const build = () =>
        new Army({
          ...from('2024-03-15'),
          customedEndDate: korea('2024-01-01'),
          customedClsPromotionDates: promotions('2024-12-01 2024-06-01 2025-06-01'),
        });
      // The end date here lies before the start as well. Soldier parses its schema before it
      // compares the two dates, so the promotions are reported first.
      expect(build).toThrow(ZodError);
      expect(build).toThrow('CUSTOMED_CLS_PROMOTION_DATES_ERROR');
    });
  });

  describe('career soldiers', () => {
    // The percentage runs between the two dates of the row. The first stretch, from the start to
    // 10 April, has 26 days, so ten hours are 10 of 624, about 1.6; the last one, from 10 to 14
    // March 2028, has only four, so ten hours are about 10.4.
    test.each([
      ['2024-03-01 10:00', '2024-04-10', '2024-03-15', 0],
      ['2024-03-15', '2024-04-10', '2024-03-15', 0],
      ['2024-03-15 10:00', '2024-04-10', '2024-03-15', 1.6025641025641024],
      ['2024-04-09 23:00', '2024-04-10', '2024-03-15', 99.83974358974359],
      ['2024-04-10', '2024-05-10', '2024-04-10', 0],
      ['2024-04-10 10:00', '2024-05-10', '2024-04-10', 1.3888888888888888],
      ['2028-03-09 10:00', '2028-03-10', '2028-02-10', 97.98850574712644],
      ['2028-03-10 10:00', '2028-03-14', '2028-03-10', 10.416666666666668],
      ['2028-03-14', '2028-03-14', '2028-03-10', 100],
      ['2028-03-20', '2028-03-14', '2028-03-10', 100],
    ])('pay day at %s', (now, next, previous, percent) => {
      const soldier = new ShortSergeant(at(now));
      expect(koreaDay(soldier.getNextSalaryDate())).toBe(next);
      expect(koreaDay(soldier.getPrevSalaryDate())).toBe(previous);
      expect(soldier.getNextSalaryPercent()).toBeCloseTo(percent, 11);
    });

    test('before the start the first pay day follows it', () => {
      // A start on the 10th is not paid on that same day but a month later, while a start on the
      // 5th is paid five days on.
      expect(koreaDay(new ROTC(at('2024-01-01', '2024-03-10')).getNextSalaryDate())).toBe('2024-04-10');
      expect(koreaDay(new ROTC(at('2024-01-01', '2024-03-05')).getNextSalaryDate())).toBe('2024-03-10');
    });

    test('the rank is the stated one, or the lowest of the kind', () => {
      const options = at('2050-01-01');
      // The moment lies long after the service, and the rank still holds: a career soldier does
      // not turn into a civilian as a conscript does.
      expect(new ROTC(options).getClsCode()).toBe(20);
      // This rank has the code 0, so a test for truth instead of for undefined would wrongly
      // replace it with the lowest rank of the kind.
      expect(new ROTC({ ...options, customedCls: ClsCode.이병 }).getClsCode()).toBe(0);
      expect(new Noncom(options).getClsCode()).toBe(10);
      for (const customedCls of [4, null, '하사']) {
        expect(() => new ROTC({ ...options, customedCls: customedCls as ClsCode })).toThrow(ZodError);
      }
    });
  });

  describe('vocabulary', () => {
    // Wraps whatever passes through the translation, so "3<호봉>" shows that the word was translated
    // and the number was not.
    const t = (korean: string) => `<${korean}>`;

    test('every service type builds its own class; nothing else does', () => {
      const types = [GeneralSoldierType, NoncomType, OfficerType].flatMap((values) =>
        Object.values<string>(values),
      );
      expect(types).toHaveLength(20);
      for (const type of types) {
        const soldier = createSoldier(type, from('2024-03-15'));
        // Class names must equal the stored type strings, so renaming a class breaks this.
        expect([soldier.soldierType, soldier.constructor.name]).toEqual([type, type]);
        // The base class answers 0 months, so a class that forgets to override it is caught here.
        expect(soldier.totalServiceMonth()).toBeGreaterThan(0);
      }
      // The name "constructor" exists on every ordinary object through its prototype, so a
      // careless lookup by key would find something for it.
      for (const other of ['GeneralSoldier', '', '육군', 'constructor']) {
        expect(() => createSoldier(other, from('2024-03-15'))).toThrow(`Unknown soldier type: ${other}`);
      }
      expect(generalSoldierTypeOptions.slice(0, 4).map(({ label }) => label)).toEqual([
        '육군',
        '해군',
        '공군',
        '해병',
      ]);
    });

    test('ranks and pay steps have the names of their service', () => {
      // Without a service type the names of the Army serve. An unknown or absent rank reads as a
      // civilian, and career soldiers get no pay step.
      expect([
        getClsLabel(t, 2, 'Army'),
        getClsLabel(t, 2, 'MarinePolice'),
        getClsLabel(t, 2, 'DutyFire'),
        getClsLabel(t, 2),
        getClsLabel(t, 7),
        getClsLabel(t, null, 'Army'),
        getClsSalaryLabel(t, 1, 4, 'DutyPolice'),
        getClsSalaryLabel(t, 1, 3),
        getClsSalaryLabel(t, 10, 1, 'ShortSergeant'),
        getClsSalaryLabel(t, 100, null, 'Army'),
        getNextClsLabel({ t, clsCode: 3, soldierType: 'DutyPolice' }),
        getNextSalaryLabel({ t, clsCode: 1, salary: 2, soldierType: 'Army' }),
        getNextSalaryLabel({ t, clsCode: 100, salary: null, soldierType: 'Army' }),
        getSalaryLabel({ t, clsCode: 1, salary: 3, soldierType: 'Army' }),
        getSalaryLabel({ t, clsCode: 10, salary: 3, soldierType: 'ROTC' }),
        getSalaryLabel({ t, clsCode: 100, salary: null, soldierType: 'Army' }),
      ]).toEqual([
        '<상병>',
        '<상경>',
        '<상방>',
        '<상병>',
        '<민간인>',
        '<민간인>',
        '<일경> 4<호봉>',
        '<일병> 3<호봉>',
        '<하사>',
        '<민간인>',
        '<수경> <진급>',
        '2<호봉> <승급>',
        '<민간인> <승급>',
        '3<호봉>',
        undefined,
        undefined,
      ]);
      expect([getClsImage(0), getClsIcon(22), getClsImage(100), getClsIcon(7)]).toEqual([
        'class-0',
        'Class22Icon',
        undefined,
        undefined,
      ]);
    });
  });

  describe('holidays and expiry', () => {
    test.each([
      ['2025-10-06', true],
      ['2025-10-06 23:59:59.999', true],
      ['2025-01-27', true], // a temporary holiday
      ['2027-12-27', true], // a substitute holiday
      ['2025-12-24 23:59:59.999', false],
      ['2025-12-25', true],
      ['2090-01-01', false],
    ])('%s in Korea is a holiday: %s', (date, expected) => {
      expect(checkHoliday(korea(date))).toBe(expected);
    });

    test('an invalid date is no holiday', () => expect(checkHoliday(new Date(NaN))).toBe(false));

    test('major holidays go on after the fixed ones', () => {
      // From the package only days after the last fixed one, 2026-06-19, are added. The slice
      // keeps the test valid when a newer package knows more years.
      expect(KOREAN_HOLIDAY_LIST.slice(0, 9)).toEqual([
        '2025-10-06',
        '2025-12-22',
        '2026-02-17',
        '2026-03-03',
        '2026-04-06',
        '2026-06-19',
        '2026-09-25',
        '2027-02-07',
        '2027-09-15',
      ]);
    });

    test('a leave expires when its last day is over on the device', () => {
      // Midnight in Korea is still 5 October in Los Angeles, so there the leave ends with the 5th.
      // The next day is therefore built from the device's own date fields.
      const lastDay = korea('2025-10-06');
      jest.useFakeTimers();
      const expiredAt = (now: Date) => {
        jest.setSystemTime(now);
        return checkExpired(lastDay.toISOString());
      };
      const nextDay = new Date(lastDay.getFullYear(), lastDay.getMonth(), lastDay.getDate() + 1);
      expect(expiredAt(new Date(nextDay.getTime() - 1))).toBe(false);
      expect(expiredAt(nextDay)).toBe(true);
      // The arrow function passes the date alone; handing `checkExpired` to `map` directly would
      // make the index its `now`.
      expect([null, undefined, '', 'no date'].map((date) => checkExpired(date))).toEqual([
        false,
        false,
        false,
        false,
      ]);
      jest.useRealTimers();
    });
  });
}
