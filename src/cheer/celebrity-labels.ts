import { useThisHour } from '@/frame/clock/use-this-hour';
import { dayOnDevice, daysFrom } from '@/service-calendar/day-keys';

interface Service {
  startDateString: string | null | undefined;
  endDateString: string | null | undefined;
}

/** Days until the enlistment or, from then on, the discharge ("D-5"), and those since ("D+1"). */
export function getDDay({ startDateString, endDateString }: Service, now = Date.now()) {
  if (startDateString == null) return 'D-0';
  const today = dayOnDevice(now);
  if (now < Date.parse(startDateString)) return `D-${daysFrom(today, dayOnDevice(startDateString))}`;
  if (endDateString == null) return 'D-0';
  const left = daysFrom(today, dayOnDevice(endDateString));
  return left < 0 ? `D+${-left}` : `D-${left}`;
}

/** A birthday of 29 February is one in leap years only. */
export const getTodayBirthday = (birthDate: string, now = Date.now()) =>
  dayOnDevice(birthDate).slice(5) === dayOnDevice(now).slice(5);

/** The place to show: without messages there is none. */
export const getRank = ({
  cheerMessageCount,
  rank,
}: {
  cheerMessageCount: number | null | undefined;
  rank: number | null | undefined;
}) => (cheerMessageCount ? (rank ?? null) : null);

export const getCheerScore = (cheerMessageCount: number | null | undefined) => (cheerMessageCount ?? 0) * 10;

/** What a celebrity's row says about today. It draws anew when that changes. */
export function useCelebrityLabels({
  startDate,
  endDate,
  birthDate,
}: {
  startDate: string | null;
  endDate: string | null;
  birthDate: string;
}) {
  // Service dates are midnights in Korea: elsewhere they come in the middle of a day.
  const now = useThisHour();
  return {
    dDay: getDDay({ startDateString: startDate, endDateString: endDate }, now),
    isBirthday: getTodayBirthday(birthDate, now),
  };
}
