import { randomBytes } from 'node:crypto';

import { newUser, setUserType } from './accounts';
import { koreaDay, now } from './clock';
import { firstPreviewKeys } from './soldiers';
import type { Data, SoldierRecord, UserRecord, UserSoldierRecord } from './store';

const ALWAYS = '9999-12-31T23:59:59.999Z';
const FOR_GOOD = '2999-12-31T00:00:00.000Z';

type SeedSoldier = Pick<SoldierRecord, 'name' | 'startDate' | 'endDate'> &
  Partial<SoldierRecord> &
  Partial<Pick<UserSoldierRecord, 'order'>>;

/** Fresh data, its dates counted from today in Korea. */
export function seedData(): Data {
  return {
    tokenSecret: randomBytes(32).toString('base64url'),
    remoteConfig: [],
    uploads: [],
    sessions: [],
    blocks: [],
    ...seedPeople(),
    profileProducts: [
      {
        id: 1,
        name: '행운의 네잎클로버',
        enName: 'Lucky clover',
        price: 0,
        status: 'NEW',
        isExpired: false,
        picture: 'frame-clover.svg',
      },
    ],
    ...seedLeave(),
    ...seedBenefits(),
  };
}

function seedPeople(): Pick<Data, 'users' | 'soldiers' | 'userSoldiers' | 'profilePurchases'> {
  const users: UserRecord[] = [];
  const soldiers: SoldierRecord[] = [];
  const userSoldiers: UserSoldierRecord[] = [];

  function addUser(
    name: string,
    userType: number,
    userSoldierSeeds: SeedSoldier[] = [],
    fields: Partial<UserRecord> = {},
  ): UserRecord {
    const user = newUser(users.length + 1, `${name}@example.com`, 'GOOGLE');
    Object.assign(setUserType(user, userType), { createdAt: koreaDay({ days: -400 }), ...fields });
    users.push(user);
    userSoldierSeeds.forEach(({ order, ...seed }, index) => {
      const soldier = {
        id: soldiers.length + 1,
        soldierKind: 'GeneralSoldier',
        soldierType: 'Army',
        clsPromotionDates0: null,
        clsPromotionDates1: null,
        clsPromotionDates2: null,
        customedCls: null,
        themeId: 'MAIN',
        profileImageUrl: null,
        profileProductId: null,
        isDeleted: false,
        ...seed,
      };
      soldiers.push(soldier);
      userSoldiers.push({
        id: 0,
        userId: user.id,
        soldierId: soldier.id,
        order: order === undefined ? index : order,
        hidePercentage: false,
        isCongratsNotificationOn: true,
        previewPropertyTypes: firstPreviewKeys(soldier.soldierKind),
      });
      user.representativeSoldierId ??= soldier.id;
    });
    return user;
  }

  addUser(
    'soldier',
    1,
    [
      { name: '김민준', startDate: koreaDay({ months: -10 }), endDate: koreaDay({ months: 8, days: -1 }) },
      {
        name: '박준호',
        soldierKind: 'Noncom',
        soldierType: 'ShortSergeant',
        customedCls: 11,
        themeId: 'AIRFORCE_BLUE',
        startDate: koreaDay({ months: -26 }),
        endDate: koreaDay({ months: 22, days: -1 }),
      },
      {
        name: '이도윤',
        soldierType: 'Marine',
        themeId: 'MARINE_RED',
        startDate: koreaDay({ months: -18, days: 1 }),
        endDate: koreaDay(),
      },
      {
        name: '최서준',
        soldierType: 'AirForce',
        themeId: 'NAVY_BLUE',
        startDate: koreaDay({ days: 20 }),
        endDate: koreaDay({ months: 21, days: 19 }),
      },
      {
        name: '정하준',
        isDeleted: true,
        startDate: koreaDay({ months: -3 }),
        endDate: koreaDay({ months: 15, days: -1 }),
      },
      {
        name: '강지호',
        soldierType: 'Navy',
        order: null,
        startDate: koreaDay({ months: -5 }),
        endDate: koreaDay({ months: 15, days: -1 }),
      },
      {
        name: '조은우',
        themeId: 'SUNSET',
        startDate: koreaDay({ months: -14 }),
        endDate: koreaDay({ months: 4, days: -1 }),
      },
    ],
    { nickname: '연병장달리기' },
  );
  addUser(
    'partner',
    2,
    [
      {
        name: '윤시우',
        themeId: 'PASTEL_PINK',
        startDate: koreaDay({ months: -18, days: 31 }),
        endDate: koreaDay({ days: 30 }),
      },
    ],
    { nickname: '꽃신예약', userName: '꽃신' },
  );
  const themes = ['MAIN', 'BLACK', 'NAVY_BLUE', 'GREEN', 'GOLD', 'MINT_CHOCO', 'VIOLET', 'PURPLE'];
  const names = '가온 나래 다솔 라온 마루 바름 사랑 아람 자람 차오름 타래 하늘'.split(' ');
  addUser(
    'family',
    3,
    names.map((name, index) => ({
      name,
      themeId: themes[index % themes.length],
      startDate: koreaDay({ months: -1 - index, days: -index }),
      endDate: koreaDay({ months: 17 - index, days: -1 - index }),
    })),
    { nickname: '든든한엄마' },
  );
  const fan = addUser(
    'fan',
    4,
    [
      {
        name: '한별',
        themeId: 'VIOLET',
        profileProductId: 1,
        startDate: koreaDay({ months: -7 }),
        endDate: koreaDay({ months: 11, days: -1 }),
      },
    ],
    { userName: '별지기' },
  );
  addUser('noncom', 5, [
    {
      name: '서지훈',
      soldierKind: 'Noncom',
      soldierType: 'SpecialForces',
      customedCls: 10,
      themeId: 'BLACK',
      startDate: koreaDay({ months: -20 }),
      endDate: koreaDay({ months: 28, days: -1 }),
    },
  ]);
  addUser('officer', 6, [
    {
      name: '임태윤',
      soldierKind: 'Officer',
      soldierType: 'ROTC',
      customedCls: 21,
      themeId: 'GREEN',
      startDate: koreaDay({ months: -13 }),
      endDate: koreaDay({ months: 15, days: -1 }),
    },
  ]);
  addUser('other', 7);
  addUser(
    'suspended',
    1,
    [{ name: '오지안', startDate: koreaDay({ months: -4 }), endDate: koreaDay({ months: 14, days: -1 }) }],
    {
      nickname: '잠시멈춤',
      suspensionEndDate: '2030-12-30T15:00:00.000Z',
      adminSuspensionLog: { reasonType: 'PROFANITY' },
    },
  );
  addUser('banned', 2, [], {
    nickname: '영구정지',
    suspensionEndDate: FOR_GOOD,
    adminSuspensionLog: { reasonType: 'SPAM' },
  });
  addUser('apple', 2, [], { authProvider: 'APPLE' });

  // Crosswise, so that a link's id taken for its soldier's shows at once.
  for (const link of userSoldiers) link.id = (link.soldierId % soldiers.length) + 1;

  return { users, soldiers, userSoldiers, profilePurchases: [{ userId: fan.id, profileProductId: 1 }] };
}

/** Leave of the first user, a soldier: one trip behind, two ahead. */
function seedLeave(): Pick<Data, 'userVacations' | 'userSchedules' | 'userVacationUsages'> {
  const common = { userId: 1, isDeleted: false };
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

function seedBenefits(): Pick<Data, 'benefits' | 'benefitCategories'> {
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
