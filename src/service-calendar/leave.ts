/*
 * Lists the kinds of leave with their Korean labels, ready for a picker, and tells whether a leave
 * has run out. One constant object gives both the type and the order of the options, and the label
 * map must name each kind or it does not compile.
 */
import { calendarDaysBetween, TIMEZONE_LOCAL } from './zone';

/** In the order of the picker. */
export const VacationType = {
  ANNUAL_LEAVE: 'ANNUAL_LEAVE',
  REWARD_LEAVE: 'REWARD_LEAVE',
  COMPENSATORY_LEAVE: 'COMPENSATORY_LEAVE',
  CONSOLATION_LEAVE: 'CONSOLATION_LEAVE',
  PETITION_LEAVE: 'PETITION_LEAVE',
  SICK_LEAVE: 'SICK_LEAVE',
  PASS: 'PASS',
  OUTING: 'OUTING',
  ETC: 'ETC',
} as const;
export type VacationType = keyof typeof VacationType;

export const VacationTypeLabelMap: Record<VacationType, string> = {
  ANNUAL_LEAVE: '연가',
  REWARD_LEAVE: '포상휴가',
  COMPENSATORY_LEAVE: '보상휴가',
  CONSOLATION_LEAVE: '위로휴가',
  PETITION_LEAVE: '청원휴가',
  SICK_LEAVE: '병가',
  PASS: '외박',
  OUTING: '외출',
  ETC: '기타',
};

export const VacationTypeValues: VacationType[] = Object.values(VacationType);
export const VacationTypeOptions = VacationTypeValues.map((value) => ({
  label: VacationTypeLabelMap[value],
  value,
}));

/** Whether a leave's last valid day has passed on the device's calendar. */
export function checkExpired(expiryDate?: Date | string | null, now = new Date()): boolean {
  if (!expiryDate) return false;
  // The last day itself counts as 0 and is still valid; an unreadable date gives no negative
  // count, so it never expires.
  return calendarDaysBetween(now.getTime(), new Date(expiryDate).getTime(), TIMEZONE_LOCAL) < 0;
}
