/*
 * Times the service calendar against the same figures worked out with date-fns alone. Both sides
 * answer for one fixed start and one fixed now in Seoul time, and rows compares their answers
 * before it measures anything. The order of the two lists of figures therefore has to match.
 */
import { tz } from '@date-fns/tz';
import { addMonths, differenceInDays, getDate, setDate, startOfDay, subDays } from 'date-fns';

import { Army } from '../../src/service-calendar/general-soldier';
import type { Row } from '../bench';

/**
 * Midnight of 15 March 2024 in Seoul, though still the 14th in UTC; now is 10:00 on 15 December
 * there.
 */
const start = new Date('2024-03-14T15:00:00Z');
const now = new Date('2024-12-15T01:00:00Z');
const context = { in: tz('Asia/Seoul') };

/** Median microseconds of one call. */
function measure(question: () => unknown): number {
  const calls = 2_000;
  const runs = Array.from({ length: 9 }, () => {
    const begun = performance.now();
    for (let call = 0; call < calls; call++) question();
    return ((performance.now() - begun) * 1000) / calls;
  });
  // Of nine sorted runs, index 4 is the middle one, so a single slow run doesn't move the result.
  return runs.sort((a, b) => a - b)[4] ?? NaN;
}

/** Everything that a screen shows of one soldier, from a new instance. */
function ourFigures() {
  const soldier = new Army({ startDate: start, now, timezone: 'Asia/Seoul' });
  return [
    soldier.endDate().getTime(),
    soldier.percent(),
    soldier.totalServiceDay(),
    soldier.currentServiceDay(),
    soldier.getNextClsPromotionDate().getTime(),
    soldier.getNextClsPercent(),
    soldier.remainingNextClsPromotionDay(),
    soldier.getNextSalaryPromotionDate().getTime(),
    soldier.getNextSalaryPercent(),
  ];
}

const libraryEnd = () => addMonths(subDays(start, 1, context), 18, context);
const share = (from: Date, to: Date) => ((+now - +from) / (+to - +from)) * 100;
const libraryPercent = () => share(start, libraryEnd());

/** The same for a soldier of whom it is known that no date was stated and that he is in service. */
function libraryFigures() {
  const end = libraryEnd();
  // The start falls on the 15th, so three months are added to 1 March, which gives 1 June 2024. A
  // start on the 1st would add two.
  const first = addMonths(setDate(start, 1, context), getDate(start, context) === 1 ? 2 : 3, context);
  const second = addMonths(first, 6, context);
  const ranks = [start, first, second, addMonths(second, 6, context), end];
  const paySteps = ranks.slice(0, -1).flatMap((rank, index) => {
    const steps: Date[] = [];
    // Steps run from the day of the rank to the first of each following month, and stop before the
    // next rank: 15 March, 1 April, 1 May, then 1 June opens the next rank.
    for (let step = rank; step < ranks[index + 1]!; step = addMonths(setDate(step, 1, context), 1, context)) {
      steps.push(step);
    }
    return steps;
  });
  const nextRank = ranks.find((date) => date > now)!;
  const nextPayStep = [...paySteps, end].find((date) => date > now)!;
  // Days of service count both ends, hence the + 1. Days left start from midnight: from 15
  // December to 1 June that is 168, where 10:00 would give 167.
  return [
    +end,
    share(start, end),
    differenceInDays(end, start, context) + 1,
    differenceInDays(now, start, context) + 1,
    +nextRank,
    share(
      ranks.findLast((date) => date <= now)!,
      nextRank,
    ),
    differenceInDays(nextRank, startOfDay(now, context), context),
    +nextPayStep,
    share(
      paySteps.findLast((date) => date <= now)!,
      nextPayStep,
    ),
  ];
}

/** The service calendar against the same questions asked of the date library directly. */
export async function rows(): Promise<Row[]> {
  if (String(ourFigures()) !== String(libraryFigures())) throw new Error('The two calendars disagree');
  // Made once outside the timed function, so that row leaves out the cost of construction.
  const soldier = new Army({ startDate: start, timezone: 'Asia/Seoul' });
  return [
    {
      name: 'all figures of one soldier',
      ours: measure(ourFigures),
      reference: measure(libraryFigures),
      unit: 'µs',
    },
    {
      name: 'one live percent',
      ours: measure(() => soldier.percent()),
      reference: measure(libraryPercent),
      unit: 'µs',
    },
  ];
}
