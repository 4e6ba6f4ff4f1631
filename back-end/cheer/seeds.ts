import type { People } from '../accounts/people';
import { koreaDay, koreaMidnight, now } from '../clock';

import type { CelebrityRecord, CheerData, CheerMessageRecord } from './records';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const SINGER = 1;
const ACTOR = 2;
/** Not offered as a category: who is in it stands among all celebrities only. */
const YOUTUBER = 4;

const PICTURES = 12;

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** A birthday so many days from today. */
function birthdayIn(days: number): string {
  const inKorea = new Date(Date.parse(koreaDay({ days })) + 9 * HOUR).toISOString();
  return koreaMidnight(`1996${inKorea.slice(4, 10)}`);
}

function celebrity(
  id: number,
  names: [name: string, englishName: string, groupName: string | null],
  categoryId: number,
  service: [soldierType: string | null, start: number | null, end: number],
  counts: [total: number, daily?: number],
  fields: Partial<CelebrityRecord> = {},
): CelebrityRecord {
  const [name, englishName, groupName] = names;
  const [soldierType, start, end] = service;
  return {
    id,
    categoryId,
    name,
    englishName,
    groupName,
    picture: `celebrities/star-${twoDigits((id % PICTURES) + 1)}.svg`,
    birthDate: birthdayIn(30),
    soldierType,
    startDate: start === null ? null : koreaDay({ days: start }),
    endDate: koreaDay({ days: end }),
    totalCount: counts[0],
    dailyCount: counts[1] ?? 0,
    countedDay: koreaDay(),
    ...fields,
  };
}

const seedCelebrities = (): CelebrityRecord[] => [
  celebrity(1, ['한별찬', 'Han Byeolchan', '새벽하늘'], SINGER, ['Army', -420, 121], [1234, 12]),
  celebrity(2, ['도담', 'Dodam', '새벽하늘'], SINGER, ['Navy', -200, 400], [900, 15], {
    birthDate: birthdayIn(0),
  }),
  celebrity(3, ['윤슬결', 'Yoon Seulgyeol', null], ACTOR, ['AirForce', -640, 0], [500]),
  celebrity(4, ['해온', 'Haeon', '푸른파도'], SINGER, ['Marine', 5, 550], [300, 3]),
  celebrity(5, ['미르온', 'Miron', '푸른파도'], ACTOR, ['ShortSergeant', -100, 900], [200]),
  celebrity(6, ['누리솔', 'Nurisol', null], ACTOR, [null, null, 300], [0]),
  ...Array.from({ length: 17 }, (_, index) => {
    const number = twoDigits(index + 1);
    return celebrity(
      index + 11,
      [`샛별${number}`, `Saetbyeol ${number}`, '샛별단'],
      SINGER,
      ['Army', -100, 301 + index],
      [99 - index],
    );
  }),
  ...Array.from({ length: 25 }, (_, index) => {
    const number = twoDigits(index + 1);
    return celebrity(
      index + 101,
      [`셀럽${number}`, `Celeb${number}`, index % 2 === 0 ? '그룹A' : '그룹B'],
      YOUTUBER,
      ['Army', -30, 519],
      [25 - index],
      { birthDate: birthdayIn(40), ...SPECIAL[index]?.() },
    );
  }),
];

const SPECIAL: Record<number, () => Partial<CelebrityRecord>> = {
  1: () => ({ startDate: koreaMidnight('2026-03-15'), endDate: koreaMidnight('2027-09-14') }),
  2: () => ({ soldierType: null }),
  3: () => ({ birthDate: birthdayIn(0) }),
};

function seedFans(people: People): void {
  people.add('stars', 4, [], { userName: '별지기', nickname: '별지기' });
  people.add('stars-suspended', 4, [], {
    userName: '정지팬',
    nickname: '정지팬',
    suspensionEndDate: '2999-12-31T00:00:00.000Z',
    adminSuspensionLog: { reasonType: 'PROFANITY' },
  });
  people.add(
    'mother',
    3,
    Array.from({ length: 12 }, (_, index) => ({
      name: `아들${twoDigits(index + 1)}`,
      startDate: koreaDay({ months: -1 - index }),
      endDate: koreaDay({ months: 17 - index, days: -1 }),
    })),
    { nickname: '엄마' },
  );
  people.add('cheerking', 4, [], { userName: '응원왕', nickname: '응원왕' });
  people.add('starlight', 4, [], { userName: 'StarLight', nickname: 'StarLight', communityGroupId: 6 });
  people.add('noisyfan', 4, [], { userName: '소란이', nickname: '소란이' });
  for (let number = 3; number <= 22; number += 1) {
    const name = `팬${twoDigits(number)}`;
    people.add(`fan${twoDigits(number)}`, 4, [], { userName: name, nickname: name });
  }
}

export function seedCheer(people: People): CheerData {
  seedFans(people);
  const cheerMessages: CheerMessageRecord[] = [];

  function write(
    by: string | null,
    celebrityId: number,
    age: number,
    content: string,
    fields: Partial<CheerMessageRecord> = {},
  ) {
    cheerMessages.push({
      id: cheerMessages.length + 1,
      // A writer whose record is lost.
      userId: by === null ? 999_999 : people.get(by).id,
      celebrityId,
      requestId: null,
      status: 'ACTIVE',
      title: null,
      content,
      createdAt: new Date(now().getTime() - age).toISOString(),
      likeCount: 0,
      ...fields,
    });
  }

  write(
    'starlight',
    1,
    5 * MINUTE,
    'You have always been our shining star. We will wait for you until the day you come back, so please stay healthy and warm this winter.',
  );
  write('cheerking', 1, HOUR, LONG_MESSAGE, { title: '오늘도 화이팅', likeCount: 1234 });
  write('stars', 1, 2 * HOUR, '제 글은 저만 보여요. 그래도 응원합니다!', { status: 'BLIND_TEMPORARY' });
  write('noisyfan', 1, 3 * HOUR, '소란 하나');
  write('cheerking', 1, 4 * HOUR, '운영자가 지운 응원이에요.', { status: 'DELETED_BY_ADMIN' });
  write('noisyfan', 1, 5 * HOUR, '소란 둘');
  write(null, 1, 6 * HOUR, '이름 없이 응원합니다');
  write('cheerking', 1, 7 * HOUR, '가려진 응원이에요.', { status: 'BLIND_PERMANENT' });
  write('noisyfan', 1, 8 * HOUR, '소란 셋');
  for (let number = 1; number <= 16; number += 1) {
    write('cheerking', 1, number * DAY, `응원 기록 ${twoDigits(number)} 건강하게 지내세요.`);
  }
  write('stars', 2, DAY, '생일 축하해요! 바다에서 맞는 생일도 따뜻하길 바라요.', { title: '생일 축하해요' });
  write('home4', 102, 10 * MINUTE, '훈련 잘 마치고 건강하게 돌아오세요. 기다릴게요!');
  write('fan', 101, 2 * DAY, '첫 휴가 때 들려줄 노래를 벌써 기다리고 있어요.', {
    title: '노래 기다려요',
    likeCount: 3,
  });
  write('partner', 101, 3 * DAY, '우리 곰신들도 응원하고 있어요. 밥 잘 챙겨 드세요!', { likeCount: 1 });

  return {
    celebrities: seedCelebrities(),
    cheerMessages,
    cheerMessageLikes: [],
    fans: [
      { name: 'cheerking', count: 294 },
      { name: 'stars', count: 120 },
      ...Array.from({ length: 20 }, (_, index) => ({
        name: `fan${twoDigits(index + 3)}`,
        count: 60 - 2 * index,
      })),
    ]
      .map(({ name, count }) => ({ celebrityId: 1, userId: people.get(name).id, count }))
      .concat(
        { celebrityId: 2, userId: people.get('stars').id, count: 1 },
        { celebrityId: 102, userId: people.get('home4').id, count: 1 },
        { celebrityId: 101, userId: people.get('fan').id, count: 1 },
        { celebrityId: 101, userId: people.get('partner').id, count: 1 },
      ),
    favorites: [
      { name: 'stars', ids: [1, 2, 4] },
      { name: 'home4', ids: [101, 102] },
      { name: 'fan', ids: [1, 3] },
      { name: 'partner', ids: [2] },
    ].flatMap(({ name, ids }) => ids.map((celebrityId) => ({ userId: people.get(name).id, celebrityId }))),
    celebrityRequests: [],
  };
}

const LONG_MESSAGE = `별찬 님, 오늘 하루도 정말 고생 많으셨어요.
아침저녁으로 바람이 차니 옷 꼭 따뜻하게 입으세요.
지난 앨범을 다시 듣는데 첫 곡부터 눈물이 났어요.
저는 요즘 새벽하늘 노래로 아침을 시작한답니다.
무사히 돌아오는 날까지 이 자리에서 기다릴게요.
우리 모두 늘 응원하고 있어요!`;
