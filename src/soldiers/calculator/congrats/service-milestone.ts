/*
 * Picks at most one thing to congratulate a soldier on for the current day, and returns undefined
 * when there is none. Each check returns as soon as it matches, so moving one changes which
 * message wins on a day with two. Days are compared as formatted Korean dates, never as instants.
 */
import type { CareerSoldier } from '@/service-calendar/career-soldier';
import { ClsCode } from '@/service-calendar/codes';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { formatDay, TIMEZONE_KOREA } from '@/service-calendar/zone';

import { remainingDayTexts } from './remaining-day-texts';

export interface ServiceMilestone {
  title: string;
  description: string;
  label: string;
  category: 'discharge' | 'promotion' | 'remaining';
}

const koreaDay = (date: Date) => formatDay(date.getTime(), TIMEZONE_KOREA);
const GREETED_RANKS = [ClsCode.일병, ClsCode.상병, ClsCode.병장];

/** What there is to celebrate about the soldier today in Korea: discharge first, then a promotion, then days left. */
export function getServiceMilestoneMessage(
  soldier: GeneralSoldier | CareerSoldier,
  name: string,
): ServiceMilestone | undefined {
  const now = new Date();
  const today = koreaDay(now);
  const endDate = soldier.endDate();
  // With an end of 3 September 2026 00:00 in Korea, 23:59 that evening still matches, while the
  // next midnight falls on another day.
  if (now >= endDate && koreaDay(endDate) === today) {
    return {
      title: '전역을 축하해요👏',
      description: `${name}님의 앞날을 브람벨트가 응원할게요!`,
      label: '전역',
      category: 'discharge',
    };
  }

  const promotion =
    soldier instanceof GeneralSoldier
      ? soldier
          .getPromotionSchedule()
          .find(({ code, date }) => GREETED_RANKS.includes(code) && koreaDay(date) === today)
      : undefined;
  if (promotion) {
    // Indexing ClsCode by the code gives the rank's name, such as 상병, for both title and label.
    const rank = ClsCode[promotion.code];
    return {
      title: `축하해요🎉\n${rank}으로 진급했어요!`,
      description: '',
      label: rank,
      category: 'promotion',
    };
  }

  const daysLeft = soldier.remainingServiceDay();
  // A count without an entry in the map gives undefined, which the && below passes on as no
  // message.
  const texts = remainingDayTexts(name).get(daysLeft);
  return (
    texts && {
      title: `전역까지\n${daysLeft}일 남았어요!`,
      description: texts.screen,
      label: `D-${daysLeft}`,
      category: 'remaining',
    }
  );
}
