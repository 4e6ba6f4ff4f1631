/** @jest-environment node */
import { graphql } from '../../src/frame/data/graphql';
import { startTestBackEnd } from '../testing';

jest.setTimeout(60_000);

const { ask, signIn } = startTestBackEnd();

const MIGRATE = graphql(`
  mutation Migrate($data: MigrateInput!) {
    migrate(data: $data) {
      id
      name
      customedCls
      profileImageUrl
      userSoldier {
        order
        isCongratsNotificationOn
      }
    }
  }
`);
const READ = graphql(`
  query Read {
    user {
      representativeSoldier {
        name
      }
    }
    getSoldierList {
      id
    }
    getUserAllergyList {
      code
    }
    getUserDeliciousMenuKeywordList {
      keyword
    }
    getUserVacationList {
      name
      totalAmount
      amount
    }
    getUserScheduleList {
      name
      endDate
      userVacationUsages {
        amount
        userVacation {
          name
        }
      }
    }
  }
`);

/**
 * Midnight in Korea, nine hours ahead of UTC: the day that begins here is 10 January 2024.
 */
const day = '2024-01-09T15:00:00.000Z';
/**
 * `fields` is spread last, so a test can replace a default such as `soldierType` as well as add
 * `customedCls`.
 */
const soldier = (name: string, fields: object = {}) => ({
  name,
  themeId: 'MAIN',
  startDate: day,
  // Before the start: the app of that time did not mind.
  endDate: '2020-01-09T15:00:00.000Z',
  soldierKind: 'GeneralSoldier',
  soldierType: 'Army',
  isCongratsNotificationOn: false,
  ...fields,
});
/**
 * The amount left is sent as -3 but expected to be worked out anew: 'b' has no usage and comes
 * back with its whole 2.
 */
const granted = { type: 'ANNUAL_LEAVE' as const, receivedDate: day, totalAmount: 2, amount: -3 };
/**
 * Some entries must not arrive as they are: the code 99, the repeated code and keyword, the blank
 * keyword, a second usage of 'a' within one schedule, and a usage of 'gone', which is not among
 * the vacations sent.
 */
const input = {
  soldiers: Array.from({ length: 14 }, (_, index) => soldier(`병사${index}`, { customedCls: 10.4 })),
  allergyCodes: ['05', '99', '05', '18'],
  deliciousMenuKeywords: ['김치', '김치', ' '],
  vacations: [
    { ...granted, vid: 'a', name: '연가' },
    { ...granted, vid: 'b', name: '포상' },
  ],
  vacationSchedules: ['첫 여행', '같은 날 여행'].map((name) => ({
    vsid: name,
    name,
    startDate: day,
    endDate: '2024-01-19T15:00:00.000Z',
    vacationUsages: [
      { vid: 'a', amount: 2.5 },
      { vid: 'a', amount: 9 },
      { vid: 'gone', amount: 1 },
    ],
  })),
};

test('everything from the former app arrives, past the limits for new records', async () => {
  const { accessToken } = await signIn('newcomer');
  const { data } = await ask(MIGRATE, accessToken, { data: input });
  expect(data?.migrate.map(({ name }) => name)).toEqual(input.soldiers.map(({ name }) => name));
  // The last of the 14: its order is its index in the upload, and 10.4 has become 10.
  expect(data?.migrate[13]).toMatchObject({
    customedCls: 10,
    profileImageUrl: null,
    userSoldier: { order: 13, isCongratsNotificationOn: false },
  });
  // Of three usages sent one is left: 2.5 becomes 3, while the 9 for the same vacation and the 1
  // for 'gone' are dropped. Two such trips take 6 from a total of 2, hence the -4 below.
  const trip = {
    endDate: '2024-01-19T15:00:00.000Z',
    userVacationUsages: [{ amount: 3, userVacation: { name: '연가' } }],
  };
  const kept = (await ask(READ, accessToken)).data;
  expect(kept).toMatchObject({
    user: { representativeSoldier: { name: '병사0' } },
    getUserAllergyList: [{ code: '05' }, { code: '18' }],
    getUserDeliciousMenuKeywordList: [{ keyword: '김치' }],
    getUserVacationList: [
      { name: '연가', totalAmount: 2, amount: -4 },
      { name: '포상', totalAmount: 2, amount: 2 },
    ],
    getUserScheduleList: [
      { name: '첫 여행', ...trip },
      { name: '같은 날 여행', ...trip },
    ],
  });
});

test('the same records sent again by the same user are not doubled', async () => {
  const { accessToken } = await signIn('newcomer');
  const created = (await ask(MIGRATE, accessToken, { data: input })).data;
  const kept = (await ask(READ, accessToken)).data;
  // The same user and the same text lead `migrate` to its earlier record, so it answers the
  // soldiers it made then and imports nothing.
  expect((await ask(MIGRATE, accessToken, { data: input })).data).toEqual(created);
  expect((await ask(READ, accessToken)).data).toEqual(kept);

  // An earlier upload counts only for the user who sent it, so the same text from somebody else
  // adds 14 soldiers.
  const other = await signIn('private');
  const before = (await ask(READ, other.accessToken)).data?.getSoldierList.length ?? 0;
  await ask(MIGRATE, other.accessToken, { data: input });
  expect((await ask(READ, other.accessToken)).data?.getSoldierList).toHaveLength(before + 14);
});

test('numbers beyond all bounds leave the lists readable', async () => {
  const { accessToken } = await signIn('newcomer');
  // GraphQL's Int has 32 bits and fails on a larger number when answering, so amounts must be held
  // within that range. What is left would be 2,147,483,647 + 2,147,483,648 and stops at the upper
  // bound too.
  const absurd = 9_999_999_999;
  const [trip] = input.vacationSchedules;
  await ask(MIGRATE, accessToken, {
    data: {
      ...input,
      soldiers: [soldier('민준', { customedCls: absurd })],
      vacations: [{ ...granted, vid: 'a', name: '연가', totalAmount: absurd }],
      vacationSchedules: [{ ...trip!, vacationUsages: [{ vid: 'a', amount: -absurd }] }],
    },
  });
  expect((await ask(READ, accessToken)).data).toMatchObject({
    getUserVacationList: [{ totalAmount: 2_147_483_647, amount: 2_147_483_647 }],
    getUserScheduleList: [{ userVacationUsages: [{ amount: -2_147_483_648 }] }],
  });
});

test('all is taken over or nothing', async () => {
  const { accessToken } = await signIn('newcomer');
  const before = (await ask(READ, accessToken)).data;
  // A bad soldier behind a good one, 101 soldiers where 100 are allowed, and 50 keywords that are
  // few enough by count but come to about 2,450,000 characters against a limit of 2,000,000.
  const refused = [
    { soldiers: [soldier('민준'), soldier('서연', { soldierType: 'SpaceForce' })] },
    { soldiers: Array.from({ length: 101 }, () => soldier('민준')) },
    { deliciousMenuKeywords: Array.from({ length: 50 }, (_, index) => 'a'.repeat(49_000) + index) },
  ];
  for (const part of refused) {
    const { code } = await ask(MIGRATE, accessToken, { data: { ...input, ...part } });
    expect(code).toBe('INVALID_INPUT_ERROR');
  }
  expect((await ask(READ, accessToken)).data).toEqual(before);
  expect((await ask(MIGRATE, '', { data: input })).code).toBe('NOT_AUTHENTICATED_ERROR');
});
