/*
 * Fills a fresh store with accounts that show the app's different states, from an ordinary
 * conscript to a banned or deleted user. Each exported function adds one group through `People`,
 * which gives out ids in the order of the calls. Most dates count from today through `koreaDay`,
 * so a soldier is equally far into service whenever the data is made. Only a few are fixed. Names
 * and settings that an account doesn't mention stay null.
 */
import { koreaDay, koreaMidnight } from '../clock';

import type { People } from './people';

/**
 * So far ahead that a suspension until then doesn't end in practice.
 */
const FOR_GOOD = '2999-12-31T00:00:00.000Z';

/** The accounts that the sign-in offers. */
export function seedAccounts(people: People): void {
  // One account with soldiers in many states: serving, on the last day today, starting in 20 days,
  // deleted, and without a place in the order. An end date is the last day of service, hence the
  // `days: -1`: from 10 months ago to 8 months ahead less a day makes 18 months. Tests count on
  // this being account 1.
  people.add(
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
  // Both dates are moved by the same amount, so the term is still 18 months less a day, with 30
  // days left. The account has both names, which show in different places.
  people.add(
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
  // Fewer themes than names: with 8 for 12, the ninth soldier starts again at `MAIN`.
  const themes = ['MAIN', 'BLACK', 'NAVY_BLUE', 'GREEN', 'GOLD', 'MINT_CHOCO', 'VIOLET', 'PURPLE'];
  const names = '가온 나래 다솔 라온 마루 바름 사랑 아람 자람 차오름 타래 하늘'.split(' ');
  // Each soldier started a month and a day before the one above. The first is one month in, and
  // the twelfth began 12 months and 11 days ago.
  people.add(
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
  // Has a user name but no nickname, so others see no name for it on posts and replies.
  people.add(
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
    { userName: '한별바라기' },
  );
  // Without a `fields` argument both names stay null.
  people.add('noncom', 5, [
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
  people.add('officer', 6, [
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
  // Has no soldiers, so nothing represents the account either.
  people.add('other', 7);
  // 15:00 in UTC is midnight in Korea, so the suspension ends just as a day begins there. Unlike
  // the soldier's dates it doesn't move with today.
  people.add(
    'suspended',
    1,
    [{ name: '오지안', startDate: koreaDay({ months: -4 }), endDate: koreaDay({ months: 14, days: -1 }) }],
    {
      nickname: '잠시멈춤',
      suspensionEndDate: '2030-12-30T15:00:00.000Z',
      adminSuspensionLog: { reasonType: 'PROFANITY' },
    },
  );
  // Suspended without a real end, and without soldiers.
  people.add('banned', 2, [], {
    nickname: '영구정지',
    suspensionEndDate: FOR_GOOD,
    adminSuspensionLog: { reasonType: 'SPAM' },
  });
  // The one account here that signs in with APPLE. Tests use its address to see that GOOGLE is
  // refused for it.
  people.add('apple', 2, [], { authProvider: 'APPLE' });
}

/** Three people who write to each other, one of them with soldiers of fixed dates, and one without anything. */
export function seedFriends(people: People): void {
  // Kept in a variable because `seojun` shares one of these soldiers below. The first three have
  // fixed dates and promotions, while the last one moves with today.
  const minjun = people.add(
    'minjun',
    1,
    [
      conscript('민준', '2024-06-17', '2025-12-16', ['2024-09-01', '2025-03-01', '2025-09-01']),
      conscript('서준', '2024-06-17', '2025-12-16', ['2024-09-01', '2025-03-01', '2025-09-01']),
      conscript('태오', '2023-12-04', '2025-06-03', ['2024-03-01', '2024-09-01', '2025-03-01']),
      {
        name: '도윤',
        soldierKind: 'Officer',
        soldierType: 'ROTC',
        startDate: koreaMidnight('2024-03-01'),
        endDate: koreaMidnight('2025-12-30'),
      },
      { name: '지호', startDate: koreaDay({ months: -7 }), endDate: koreaDay({ months: 11, days: -1 }) },
    ],
    { nickname: '민준' },
  );
  people.add('jieun', 2, [], { nickname: '지은' });
  const seojun = people.add('seojun', 1, [], { nickname: '서준' });
  // Links the same record instead of adding another, so a change to the soldier shows for both
  // users. As his first soldier it also represents `seojun`. `minjun` has to be added before this.
  people.link(seojun, people.soldierOf(minjun, '서준'));
  people.add('haneul', 7, [], { nickname: '하늘' });
}

/** People of the community whose names and settings stay the same. */
export function seedMembers(people: People): void {
  // Gives a list with one soldier in the middle of an 18-month term. Each call makes a new object.
  const soldier = (name: string) => [
    { name, startDate: koreaDay({ months: -9 }), endDate: koreaDay({ months: 9, days: -1 }) },
  ];
  people.add('boots', 1, soldier('초록'), { nickname: '초록군화' });
  people.add('rubber', 2, [], { nickname: '노란고무신' });
  people.add('distant', 7, [], { nickname: '먼친척' });
  // The suspension always has ten days left when the data is made.
  people.add('resting', 1, soldier('쉼'), {
    nickname: '쉬는상병',
    suspensionEndDate: koreaDay({ days: 10 }),
    adminSuspensionLog: { reasonType: 'SPAM' },
  });
  // The nickname was changed three days ago, inside the 30-day wait, so another change is refused.
  people.add('keywords', 1, soldier('열쇠'), {
    nickname: '키워드부자',
    nicknameChangedAt: koreaDay({ days: -3 }),
  });
  people.add('bluesky', 1, [], { nickname: '푸른하늘' });
  // Has neither name, so whatever shows it must cope with null.
  people.add('nameless', 1);
  // Keeps its nickname and address, unlike an account that `deleteUser` has emptied. Signing in
  // with the address still makes a new account, because deleted ones are passed over.
  people.add('gone', 1, [], { nickname: '떠난사람', isDeleted: true });
  people.add('shady', 1, [], { nickname: '수상한사람' });
  people.add('spring', 2, [], { nickname: '봄날곰신' });
  people.add('sister', 3, [], { nickname: '막내누나' });
  people.add('quarters', 5, [], { nickname: '관사생활십년' });
  people.add('waiting', 2, [], { nickname: '기다림' });
  people.add('private', 1, [], { nickname: '김일병' });
  people.add('neighbour', 7, [], { nickname: '옆집형' });
  people.add('corporal', 1, [], { nickname: '박상병' });
  people.add('sergeant', 1, [], { nickname: '이병장' });
  people.add('noisy', 1, [], { nickname: '소란병' });
  people.add('former', 1, [], { nickname: '옛사람', isDeleted: true });
  // The null replaces the type only after the group was set, so this account has community group 1
  // without a user type.
  people.add('notices', 1, [], { nickname: '알림지기', userType: null });
}

/** People for whom the home screen and the soldier list look different, and stay the same from day to day. */
export function seedHomes(people: People): void {
  // Counts in days alone, because months differ in length and would shift the day counts from one
  // date to the next.
  const day = (days: number) => koreaDay({ days });
  // 107 days served and 123 to go, so 230 between the two dates and about 46.5 percent done.
  const term = { startDate: day(-107), endDate: day(123) };
  // Far from every milestone, whose congratulation would cover the home screen.
  const serving = {
    ...term,
    clsPromotionDates0: day(-47),
    clsPromotionDates1: day(17),
    clsPromotionDates2: day(77),
  };
  // The places differ from the order of the list: the second soldier comes first with 0, yet the
  // first still represents the account because it is linked first. The others are finished,
  // deleted and without a place.
  people.add('home1', 1, [
    { name: '김하늘', order: 1, ...serving },
    { name: '박바다', order: 0, startDate: day(10), endDate: day(560) },
    {
      name: '이노을',
      order: 2,
      startDate: day(-550),
      endDate: day(-5),
      clsPromotionDates0: day(-480),
      clsPromotionDates1: day(-300),
      clsPromotionDates2: day(-120),
    },
    { name: '지운이', order: 3, isDeleted: true, ...serving },
    {
      name: '최구름',
      order: null,
      startDate: day(-60),
      endDate: day(489),
      clsPromotionDates0: day(-10),
      clsPromotionDates1: day(170),
      clsPromotionDates2: day(350),
    },
  ]);
  // Two soldiers with equal dates, so only their names and places tell them apart.
  people.add('home2', 2, [
    { name: '남친', ...serving },
    { name: '동생', ...serving },
  ]);
  // Two digits, `01` to `12`, keep the names in the same order whether sorted as text or by
  // number.
  people.add(
    'home3',
    3,
    Array.from({ length: 12 }, (_, index) => ({
      name: `가족${String(index + 1).padStart(2, '0')}`,
      ...serving,
    })),
  );
  // One soldier has a profile product and the other a picture of its own.
  people.add(
    'home4',
    4,
    [
      { name: '한별', profileProductId: 4, ...serving },
      { name: '도윤', soldierType: 'AirForce', profileImageUrl: 'seaside.png', ...serving },
    ],
    { userName: '별팬' },
  );
  // Takes `term` and not `serving`, so no conscript's promotion dates are set for this sergeant.
  people.add('home5', 5, [
    { name: '정중사', soldierKind: 'Noncom', soldierType: 'PaidVolunteer', customedCls: 11, ...term },
  ]);
  // This account and the next have a type but no soldiers, which leaves them without a
  // representative.
  people.add('home7', 7);
  people.add('home8', 4);
  // The writers of their boards. home1 has blocked the second one.
  people.add('homewriter', 1, [], { nickname: '글쓴이' });
  people.add('homenoise', 1, [], { nickname: '시끄러운이' });
}

/** Somebody who works on the app, and somebody with its usual settings. */
export function seedStaff(people: People): void {
  // Both accounts use this object, but `add` copies a seed into a new record, so each gets a
  // soldier with its own id.
  const soldier = { name: '하루', startDate: koreaDay({ days: -107 }), endDate: koreaDay({ days: 440 }) };
  people.add('hana', 1, [soldier], { nickname: '하나' });
  // `email` replaces the address made from the name, so `get('staff')` would not find this
  // account.
  people.add('staff', 1, [soldier], { nickname: '브람벨트직원', email: 'staff@bramvelt.example' });
}

/**
 * Turns plain Korean days into stored times. The three promotions are given and not worked out,
 * and since a seed's own values win in `add`, they stay fixed.
 */
function conscript(name: string, start: string, end: string, promotions: [string, string, string]) {
  // `map` also passes the index, so a second parameter of `koreaMidnight` would receive 0, 1 and 2
  // here.
  const [clsPromotionDates0, clsPromotionDates1, clsPromotionDates2] = promotions.map(koreaMidnight);
  return {
    name,
    startDate: koreaMidnight(start),
    endDate: koreaMidnight(end),
    clsPromotionDates0,
    clsPromotionDates1,
    clsPromotionDates2,
  };
}
