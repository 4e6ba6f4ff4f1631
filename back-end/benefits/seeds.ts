/*
 * Builds a set of sample benefits with their categories, and empty lists for reactions and counts.
 * A local helper fills in defaults, so each entry names only what sets it apart. Most dates are
 * reckoned from the current clock, which keeps ages and remaining days the same whenever the data
 * is made. The ids, ages and end dates are what the tests of the lists rely on.
 */
import { koreaDay, now } from '../clock';

import type { BenefitData, BenefitRecord } from './records';

/** The app compares this very text. */
const ALWAYS = '9999-12-31T23:59:59.999Z';
const DAY = 24 * 3_600_000;

const daysAgo = (days: number) => new Date(now().getTime() - days * DAY).toISOString();

/** The last moment of a day in Korea, counted from today. */
const endOf = (days: number) => new Date(Date.parse(koreaDay({ days: days + 1 })) - 1).toISOString();

/**
 * Position decides the id, so moving a name gives its logo to another benefit.
 */
const OTHER_LOGOS = 'book bread camera clover dumbbell film gift map music noodles scissors sneaker'.split(
  ' ',
);

export function seedBenefits(): BenefitData {
  const benefits: BenefitRecord[] = [];

  // The fields come last in the record and so override the defaults. The start follows the
  // creation unless they name another.
  function add(
    id: number,
    title: string,
    subtitle: string | null,
    logo: string,
    createdAt: string,
    fields: Partial<BenefitRecord>,
  ): void {
    benefits.push({
      id,
      title,
      subtitle,
      type: 'NORMAL',
      clickAction: 'DETAIL',
      categoryId: null,
      createdAt,
      startDate: createdAt,
      endDate: ALWAYS,
      isPublished: true,
      logo: `${logo}.png`,
      hasBorder: null,
      logoBackground: null,
      contentPictures: null,
      page: 'sample-2',
      precaution: null,
      ...fields,
    });
  }

  add(201, '국밥 20% 할인', '부대 앞 어디서나', 'soup', daysAgo(2), {
    type: 'PREMIUM',
    categoryId: 1,
    hasBorder: true,
    logoBackground: { picture: 'evening.png', opacity: 40 },
    contentPictures: ['header-soup.png'],
    page: 'sample',
    precaution: ['1인 1회만 사용할 수 있어요.'],
  });
  add(202, '기차표 10% 할인', '휴가 나올 때', 'train', daysAgo(30), {
    type: 'BASIC',
    categoryId: 2,
    endDate: endOf(3),
    contentPictures: [],
  });
  add(203, '영화 관람권', null, 'ticket', daysAgo(10), {
    clickAction: 'IN_APP_BROWSER',
    categoryId: 1,
    endDate: endOf(60),
  });
  add(204, '사진 인화 무료', '추억을 남겨요', 'photos', daysAgo(6), { page: null });
  add(205, '카페 아메리카노', '하루 한 잔', 'coffee', daysAgo(40), {
    type: 'PREMIUM',
    clickAction: 'IN_APP_BROWSER',
    categoryId: 1,
    endDate: endOf(29),
  });
  // Fixed dates keep this one ended: it closes with 30 April 2025 in Korea, nine hours ahead of
  // UTC. It is alone in category 3, which therefore has nothing running.
  add(206, '지난 봄 혜택', '끝났어요', 'spring', '2025-02-28T15:00:00.000Z', {
    categoryId: 3,
    startDate: '2025-03-31T15:00:00.000Z',
    endDate: '2025-04-30T14:59:59.999Z',
    page: 'sample',
  });
  // Its dates are running, so only the flag keeps it out of the lists for browsing.
  add(207, '미발행 혜택', '곧 공개', 'secret', daysAgo(0), {
    type: 'BASIC',
    categoryId: 2,
    isPublished: false,
    page: 'sample',
  });
  // One moment for all: of the same age, the order of their ids decides.
  const created = daysAgo(60);
  // The indexes 0 to 11 give the ids 211 to 222 and the numbers 01 to 12.
  OTHER_LOGOS.forEach((logo, index) => {
    const number = String(index + 1).padStart(2, '0');
    add(211 + index, `일반 혜택 ${number}`, '설명', logo, created, { categoryId: 2 });
  });

  return {
    benefitCategories: [
      { id: 1, name: '맛집' },
      { id: 2, name: '여행' },
      { id: 3, name: '지난 혜택' },
    ],
    benefits,
    benefitReactions: [],
    benefitStats: [],
  };
}
