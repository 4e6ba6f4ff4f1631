import type { UserRecord } from '../accounts/records';
import { koreaDay } from '../clock';

import type { LeaveData } from './records';

/** One trip behind, two ahead. */
export function seedLeave(soldier: UserRecord): LeaveData {
  const common = { userId: soldier.id, isDeleted: false };
  const granted = { ...common, receivedDate: koreaDay({ months: -6 }), expiryDate: null };
  return {
    userVacations: [
      { ...granted, id: 1, name: '1차 정기휴가', type: 'ANNUAL_LEAVE', totalAmount: 12 },
      { ...granted, id: 2, name: '분기 외박', type: 'PASS', totalAmount: 2 },
    ],
    userSchedules: [
      { ...common, id: 1, name: '첫 휴가', startDate: koreaDay({ days: -60 }) },
      { ...common, id: 2, name: '가족 여행', startDate: koreaDay({ days: 24 }) },
      { ...common, id: 3, name: '주말 외박', startDate: koreaDay({ days: 45 }) },
    ],
    userVacationUsages: [
      { id: 1, userScheduleId: 1, userVacationId: 1, amount: 4 },
      { id: 2, userScheduleId: 2, userVacationId: 1, amount: 5 },
      { id: 3, userScheduleId: 3, userVacationId: 2, amount: 2 },
    ],
  };
}
