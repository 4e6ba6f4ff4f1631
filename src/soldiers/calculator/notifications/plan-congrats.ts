/*
 * Turns the service dates of soldiers into the list of notifications that are still to come.
 * planCongrats sends each soldier through schedulesOf, which gathers promotions, the end of
 * service, the countdown and the percentages, and then filters, sorts and cuts the joint list.
 * Nothing here touches the phone: scheduleCongrats passes the result on.
 */
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { CongratsDDay } from '@/service-calendar/anniversaries';
import { addDays, TIMEZONE_KOREA } from '@/service-calendar/zone';

import { remainingDayTexts } from '../congrats/remaining-day-texts';

export const scheduleCongratsFragment = graphql(`
  fragment ScheduleCongratsFragment on SoldierV2 {
    id
    name
    startDate
    endDate
    clsPromotionDates0
    clsPromotionDates1
    clsPromotionDates2
    userSoldier {
      id
      isCongratsNotificationOn
    }
  }
`);

export type ScheduledCongratsSoldier = FragmentOf<typeof scheduleCongratsFragment>;

export interface CongratsSchedule {
  trigger: Date;
  title: string;
  body: string;
  /**
   * The rank, 전역, D- with the days, or the percentage; it travels in the notification's data.
   */
  type: string;
  soldierId: number;
}

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** 18:00 in Korea. */
const EVENING_IN_UTC = 9 * HOUR;
/** Some phones keep no more of them. */
const LIMIT = 64;
/**
 * 100 is absent because the end date has its own entry in schedulesOf.
 */
const PERCENTAGES = [10, 20, 30, 40, 50, 60, 70, 80, 90];

/** For every tenth of the service, the first evening on which it is served. */
export function getPercentageCongratsSchedules({
  startDate,
  endDate,
  soldierId,
}: {
  startDate: string;
  endDate: string;
  soldierId: number;
}): CongratsSchedule[] {
  const start = Date.parse(startDate);
  const length = Date.parse(endDate) - start;
  return PERCENTAGES.map((percentage) => {
    const servedAt = start + (length * percentage) / 100;
    // Rounding up has to happen on a grid of evenings, so the offset comes off before it and goes
    // back on after. With 547 days of service, 10% falls 54.7 days after a start at midnight UTC:
    // 54.7 - 0.375 = 54.325, rounded up to 55, plus 0.375 gives 09:00 UTC on day 55.
    const evening = Math.ceil((servedAt - EVENING_IN_UTC) / DAY) * DAY + EVENING_IN_UTC;
    return {
      trigger: new Date(evening),
      title: `군생활 ${percentage}% 했어요!😀`,
      body: '내 군생활 게이지를 확인해보세요',
      type: `${percentage}%`,
      soldierId,
    };
  });
}

function schedulesOf(data: ScheduledCongratsSoldier): CongratsSchedule[] {
  const soldier = readFragment(scheduleCongratsFragment, data);
  // A soldier without userSoldier counts as switched off.
  if (!soldier.userSoldier?.isCongratsNotificationOn) return [];
  const { id: soldierId, name, startDate, endDate } = soldier;
  const at = (time: number, type: string, title: string, body: string) => ({
    trigger: new Date(time),
    title,
    body,
    type,
    soldierId,
  });

  const promotions = [
    { rank: '일병', date: soldier.clsPromotionDates0 },
    { rank: '상병', date: soldier.clsPromotionDates1 },
    { rank: '병장', date: soldier.clsPromotionDates2 },
  ].flatMap(({ rank, date }) =>
    date === null ? [] : [at(Date.parse(date) + 18 * HOUR, rank, '축하해요🎉', `${rank}으로 진급했어요!`)],
  );
  // Promotions need no end date, while everything below is measured from it.
  if (endDate === null) return promotions;

  const end = Date.parse(endDate);
  const texts = remainingDayTexts(name);
  return [
    at(end + 9 * HOUR, '전역', '전역을 축하해요👏', `${name}님의 앞날을 브람벨트가 응원할게요!`),
    ...promotions,
    ...Object.values(CongratsDDay).map((days) =>
      at(
        addDays(end, -days, TIMEZONE_KOREA) + 18 * HOUR,
        `D-${days}`,
        `전역까지 ${days}일 남았어요!🎉`,
        texts.get(days)?.notification ?? texts.get(days)?.screen ?? '',
      ),
    ),
    ...getPercentageCongratsSchedules({ startDate, endDate, soldierId }),
  ];
}

/** The next notifications about the soldiers' service, earliest first. */
export function planCongrats(soldiers: readonly ScheduledCongratsSoldier[], now: Date) {
  // The cut comes last, so that past entries take no places and the nearest ones of all soldiers
  // together survive it.
  return soldiers
    .flatMap(schedulesOf)
    .filter(({ trigger }) => trigger > now)
    .sort((one, other) => one.trigger.getTime() - other.trigger.getTime())
    .slice(0, LIMIT);
}
