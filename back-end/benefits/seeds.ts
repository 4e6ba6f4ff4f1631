import { koreaDay, now } from '../clock';

import type { BenefitData } from './records';

const ALWAYS = '9999-12-31T23:59:59.999Z';

export function seedBenefits(): BenefitData {
  const hoursAgo = (hours: number) => new Date(now().getTime() - hours * 3_600_000).toISOString();
  const common = { type: 'NORMAL', clickAction: 'IN_APP_BROWSER', endDate: ALWAYS } as const;
  return {
    benefitCategories: [
      { id: 1, name: '교통' },
      { id: 2, name: '문화' },
      { id: 3, name: '카페' },
    ],
    benefits: [
      {
        ...common,
        id: 1,
        title: '휴가 나올 때 기차표 할인',
        subtitle: '군 장병 누구나',
        url: 'https://example.com/benefits/train',
        createdAt: hoursAgo(24 * 40),
        startDate: koreaDay({ days: -40 }),
        picture: 'benefit-train.svg',
        categoryId: 1,
      },
      {
        ...common,
        id: 2,
        title: '영화 관람권 6,000원',
        subtitle: '동반 1인까지',
        url: 'https://example.com/benefits/film',
        createdAt: hoursAgo(24 * 12),
        startDate: koreaDay({ days: -12 }),
        endDate: koreaDay({ days: 45 }),
        picture: 'benefit-film.svg',
        categoryId: 2,
      },
      {
        ...common,
        id: 3,
        type: 'BASIC',
        title: '아메리카노 한 잔 더',
        subtitle: '전역 전까지 매달 한 번',
        url: 'https://example.com/benefits/coffee',
        createdAt: hoursAgo(3),
        startDate: koreaDay({ days: -1 }),
        endDate: koreaDay({ days: 20 }),
        picture: 'benefit-coffee.svg',
        categoryId: 3,
      },
      {
        ...common,
        id: 4,
        title: '병영 독서 이용권',
        subtitle: '곧 시작해요',
        url: 'https://example.com/benefits/book',
        createdAt: hoursAgo(1),
        startDate: koreaDay({ days: 7 }),
        picture: 'benefit-book.svg',
        categoryId: 2,
      },
    ],
  };
}
