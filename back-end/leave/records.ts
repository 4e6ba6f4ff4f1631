import type { Input } from '../input';

/** A granted leave. */
export interface UserVacationRecord {
  id: number;
  userId: number;
  name: string;
  type: Input<'VacationType'>;
  totalAmount: number;
  receivedDate: string;
  expiryDate: string | null;
  isDeleted: boolean;
}

/** A leave trip. It lasts as long as the days that it draws, unless an earlier version of the app stated its end. */
export interface UserScheduleRecord {
  id: number;
  userId: number;
  name: string;
  startDate: string;
  endDate: string | null;
  isDeleted: boolean;
}

export interface UserVacationUsageRecord {
  id: number;
  userScheduleId: number;
  userVacationId: number;
  amount: number;
}

export interface LeaveData {
  userVacations: UserVacationRecord[];
  userSchedules: UserScheduleRecord[];
  userVacationUsages: UserVacationUsageRecord[];
  lastUsageId: number;
}
