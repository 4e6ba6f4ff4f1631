import { checkExpired, VacationType } from '@/service-calendar/leave';

interface Usages {
  userVacationUsages: readonly { amount: number }[];
}

interface Leave extends Usages {
  type: string;
  expiryDate: string | null;
  totalAmount: number;
  isDeleted?: boolean;
}

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Passes and outings are granted like leave, but don't count as such. */
export const isCountedType = (type: string | undefined) =>
  type !== VacationType.PASS && type !== VacationType.OUTING;

export const getUsedDays = ({ userVacationUsages }: Usages) =>
  sum(userVacationUsages.map(({ amount }) => amount));

const getRestDays = (leaves: readonly Leave[], now: Date, isOfType: (type: string) => boolean) =>
  sum(
    leaves
      .filter(
        ({ isDeleted, type, expiryDate }) => !isDeleted && isOfType(type) && !checkExpired(expiryDate, now),
      )
      .map((leave) => leave.totalAmount - getUsedDays(leave)),
  );

/** Days of leave that can still be drawn. */
export const getRestVacationDays = (leaves: readonly Leave[], now: Date) =>
  getRestDays(leaves, now, isCountedType);

/** Days of passes that can still be drawn. */
export const getRestPassDays = (leaves: readonly Leave[], now: Date) =>
  getRestDays(leaves, now, (type) => type === VacationType.PASS);

/** Days of leave in the whole service. What was left of an expired leave is lost. */
export const getTotalVacationDays = (leaves: readonly Leave[], now: Date) =>
  sum(
    leaves
      .filter(({ isDeleted, type }) => !isDeleted && isCountedType(type))
      .map((leave) => (checkExpired(leave.expiryDate, now) ? getUsedDays(leave) : leave.totalAmount)),
  );
