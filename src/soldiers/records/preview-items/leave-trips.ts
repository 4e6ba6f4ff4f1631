/*
 * Reads the user's trips in two ways: how many days remain until the next trip of a kind, and
 * which days trips take off work. The functions for the next trip come from one factory,
 * `nextTripDay`, and differ only in the test on the types of leave that a trip draws on. Both ways
 * skip deleted trips and count in Korean days.
 */
import { graphql } from '@/frame/data/graphql';
import { VacationType } from '@/service-calendar/leave';
import { addDays, startOfDay, TIMEZONE_KOREA, wholeDaysBetween } from '@/service-calendar/zone';

const leaveTripFragment = graphql(`
  fragment LeaveTripFragment on UserSchedule @_unmask {
    id
    startDate
    isDeleted
    userVacationUsages {
      id
      userVacation {
        id
        type
      }
    }
  }
`);

export const getNextVacationDayFragment = graphql(
  `
    fragment GetNextVacationDayFragment on UserSchedule @_unmask {
      id
      ...LeaveTripFragment
    }
  `,
  [leaveTripFragment],
);

export const getNextPassDayFragment = graphql(
  `
    fragment GetNextPassDayFragment on UserSchedule @_unmask {
      id
      ...LeaveTripFragment
    }
  `,
  [leaveTripFragment],
);

export const getNextOutingDayFragment = graphql(
  `
    fragment GetNextOutingDayFragment on UserSchedule @_unmask {
      id
      ...LeaveTripFragment
    }
  `,
  [leaveTripFragment],
);

export const getVacationScheduleDatesWithoutOutingFragment = graphql(
  `
    fragment GetVacationScheduleDatesWithoutOutingFragment on UserSchedule @_unmask {
      id
      endDate
      ...LeaveTripFragment
    }
  `,
  [leaveTripFragment],
);

interface LeaveTrip {
  startDate: string;
  isDeleted: boolean;
  userVacationUsages: readonly { userVacation: { type: string } | null }[];
}

export type LeaveTripWithEnd = LeaveTrip & { endDate: string | null };

/**
 * A usage whose leave is missing gives undefined, which matches neither a pass nor an outing.
 */
const typesOf = ({ userVacationUsages }: LeaveTrip) =>
  userVacationUsages.map(({ userVacation }) => userVacation?.type);

/**
 * `every` also holds for an empty list, so a trip that draws on no leave is of this kind whatever
 * the type. A trip that mixes a pass with annual leave is not a pass.
 */
const drawsOnlyOn = (type: VacationType) => (trip: LeaveTrip) => typesOf(trip).every((each) => each === type);

interface NextTripOptions {
  vacationScheduleData: readonly LeaveTrip[];
  nowDate: Date;
}

/** Days until the first trip of a kind that is still to begin; 0 when there is none. */
const nextTripDay =
  (isOfKind: (trip: LeaveTrip) => boolean) =>
  ({ vacationScheduleData, nowDate }: NextTripOptions): number => {
    // Whether a trip is still to begin is judged by the exact moment, but the distance by whole
    // days. A trip that began at midnight today is therefore no longer ahead.
    const now = nowDate.getTime();
    const starts = vacationScheduleData
      .filter((trip) => !trip.isDeleted && isOfKind(trip))
      .map(({ startDate }) => Date.parse(startDate))
      .filter((start) => start > now);
    // Must come before the minimum, since `Math.min` of nothing is Infinity.
    if (starts.length === 0) return 0;
    // Takes the smallest start because no order of the trips is assumed. At 15:00 on 10 March a
    // trip on 13 March is 3 days away.
    return wholeDaysBetween(startOfDay(now, TIMEZONE_KOREA), Math.min(...starts), TIMEZONE_KOREA);
  };

export const getNextPassDay = nextTripDay(drawsOnlyOn(VacationType.PASS));
export const getNextOutingDay = nextTripDay(drawsOnlyOn(VacationType.OUTING));
/**
 * Defined by what it is not, so new types of leave and usages without their leave count as
 * vacation. One pass or outing among the types is enough to rule the trip out.
 */
export const getNextVacationDay = nextTripDay((trip) =>
  typesOf(trip).every((type) => type !== VacationType.PASS && type !== VacationType.OUTING),
);

/** The days, as their first moments in Korea, that trips take off work. One that two trips share stands there twice. */
export function getVacationScheduleDatesWithoutOuting({
  vacationScheduleData,
}: {
  vacationScheduleData: readonly LeaveTripWithEnd[];
}): Date[] {
  // A single outing among the types keeps the whole trip out, whatever else it draws on. A trip
  // without an end takes just the day on which it starts.
  return vacationScheduleData
    .filter((trip) => !trip.isDeleted && !typesOf(trip).includes(VacationType.OUTING))
    .flatMap(({ startDate, endDate }) => getDaysBetween(new Date(startDate), new Date(endDate ?? startDate)));
}

/** Every day in Korea from one date to another, both included. */
export function getDaysBetween(startDate: Date, endDate: Date): Date[] {
  const days: Date[] = [];
  const end = endDate.getTime();
  // The start is taken back to its midnight, so a start at noon still includes that day. The list
  // is empty when the end lies before that midnight.
  for (
    let day = startOfDay(startDate.getTime(), TIMEZONE_KOREA);
    day <= end;
    day = addDays(day, 1, TIMEZONE_KOREA)
  ) {
    days.push(new Date(day));
  }
  return days;
}
