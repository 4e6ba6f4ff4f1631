/** @jest-environment node */
import { graphql } from '../../src/frame/data/graphql';
import type { Input } from '../input';
import { startTestBackEnd } from '../testing';

jest.setTimeout(60_000);

const { ask, control, signIn } = startTestBackEnd();
// A moved clock would otherwise carry over into the tests that follow.
afterEach(() => control('clock', { now: null }));

const RANKING = graphql(`
  query Ranking($data: CelebrityListInput!) {
    getCelebrityRankingList(data: $data) {
      celebrity {
        id
        dailyCheerMessageCount
      }
      dailyRank
      totalRank
    }
  }
`);
const MESSAGES = graphql(`
  query Messages($data: CheerMessageListInput!) {
    cheerMessageList(data: $data) {
      id
      title
      createdAt
      user {
        userName
      }
    }
  }
`);
const MUST_WAIT = graphql(`
  query MustWait($id: Int!) {
    checkCheerMessageWritten(celebrityId: $id)
  }
`);
const WRITE = graphql(`
  mutation Write($data: CreateCheerMessageInput!) {
    createCheerMessage(data: $data) {
      id
      title
      celebrity {
        dailyCheerMessageCount
        totalCheerMessageCount
      }
    }
  }
`);
const FAVORITES = graphql(`
  query Favorites {
    favoriteCelebrityList(sortOptions: { order: asc }) {
      id
      favoriteInfo {
        order
      }
    }
  }
`);

const signInAs = async (name: string) => (await signIn(name)).accessToken;

describe('celebrities', () => {
  // The default limit takes in all 48 celebrities at once. A refused query yields an empty list,
  // which the expectations then report.
  async function ranking(token: string, input: Partial<Input<'CelebrityListInput'>> = {}) {
    const data = { sortingType: 'TOTALRANK' as const, limit: 100, offset: 0, ...input };
    return (await ask(RANKING, token, { data })).data?.getCelebrityRankingList ?? [];
  }

  test('stand by their messages of the day or of all time, in a category or among all', async () => {
    const token = await signInAs('fan');
    const all = await ranking(token);
    expect(all.slice(0, 5).map(({ celebrity, totalRank }) => [celebrity.id, totalRank])).toEqual([
      [1, 1],
      [2, 2],
      [3, 3],
      [4, 4],
      [5, 5],
    ]);
    // Without a single message there is neither rank, and the zero count sorts this one to the
    // end.
    expect(all.at(-1)).toMatchObject({ celebrity: { id: 6 }, totalRank: null, dailyRank: null });
    const daily = await ranking(token, { sortingType: 'DAILYRANK', limit: 4 });
    expect(daily.map(({ celebrity, dailyRank }) => [celebrity.id, dailyRank])).toEqual([
      [2, 1],
      [1, 2],
      [4, 3],
      [3, 4],
    ]);
    expect(await ranking(token, { celebrityCategoryId: 1 })).toHaveLength(20);
    // Places are counted anew within the category, so the first actor has rank 1 whatever the
    // place among all. The last has never been cheered.
    const actors = await ranking(token, { celebrityCategoryId: 2 });
    expect(actors.map(({ totalRank }) => totalRank)).toEqual([1, 2, null]);
    // The day ends in Korea.
    await control('clock', { now: new Date(Date.now() + 24 * 3_600_000).toISOString() });
    // Signs in afresh because an access token lasts an hour and the clock has moved by a day.
    const later = await ranking(await signInAs('fan'), { sortingType: 'DAILYRANK', limit: 1 });
    // On the new day the daily counts are all 0, so the total decides who comes first, and that is
    // 1.
    expect(later[0]?.celebrity).toEqual({ id: 1, dailyCheerMessageCount: 0 });
  });

  test.each([
    ['', 48],
    ['새벽', 2],
    ['HAN BYEOL', 1],
    ['도담', 1],
    ['없는 사람', 0],
  ])('a search for "%s" finds %d, with the ranks that they have among all', async (searchKeyword, count) => {
    const found = await ranking(await signInAs('fan'), { searchKeyword });
    expect(found).toHaveLength(count);
    if (searchKeyword === '도담') expect(found[0]?.totalRank).toBe(2);
  });

  test('seven can be favourites, in an order that the user chooses', async () => {
    const token = await signInAs('stars');
    const add = (id: number) =>
      ask(`mutation { createCelebrityFavorite(celebrityId: ${id}) { favoriteInfo { order } } }`, token);
    const ids = async () =>
      (await ask(FAVORITES, token)).data?.favoriteCelebrityList.map(({ id, favoriteInfo }) => [
        id,
        favoriteInfo.order,
      ]);
    // The account already has 1, 2 and 4, so the four new ones fill the seven places. Adding 1
    // again is no error and leaves it where it was, even with a full list. They go in one at a
    // time, as the order of adding is the order of the list.
    for (const id of [3, 5, 6, 11, 1]) expect((await add(id)).code).toBeUndefined();
    expect((await add(12)).code).toBe('CELEBRITY_FAVORITE_LIMIT_EXCEEDED_ERROR');
    await ask('mutation { updateCelebrityFavorite(data: { celebrityId: 4, order: 1 }) { id } }', token);
    // 12 was refused above and is no favourite, yet asking to remove it is accepted and it comes
    // back with the others.
    const { data } = await ask(
      'mutation { deleteCelebrityFavoriteList(ids: [3, 5, 6, 12]) { id favoriteInfo { isFavorite } } }',
      token,
    );
    expect(data).toEqual({
      deleteCelebrityFavoriteList: [3, 5, 6, 12].map((id) => ({ id, favoriteInfo: { isFavorite: false } })),
    });
    // With 3, 5 and 6 gone the places close up: 4 was moved to the front, 1 and 2 were there from
    // the beginning, and 11 is the only addition left.
    expect(await ids()).toEqual([
      [4, 1],
      [1, 2],
      [2, 3],
      [11, 4],
    ]);
  });
});

describe('cheer messages', () => {
  // The date lies far in the past to show that the server sets the time itself, and the empty
  // title has to come back as null.
  const message = (celebrityId: number) => ({
    data: { celebrityId, title: '', content: '응원해요', date: '2000-01-01T00:00:00.000Z' },
  });

  test('one an hour counts for the celebrity and the fan, by the clock of the server', async () => {
    const token = await signInAs('stars');
    const mustWait = async (id: number) =>
      (await ask(MUST_WAIT, token, { id })).data?.checkCheerMessageWritten;
    expect(await mustWait(1)).toBe(false);
    const { data } = await ask(WRITE, token, message(1));
    expect(data?.createCheerMessage).toMatchObject({
      title: null,
      celebrity: { dailyCheerMessageCount: 13, totalCheerMessageCount: 1235 },
    });
    // The wait holds for each celebrity separately: having written to 1 doesn't keep the fan from
    // writing to 2.
    expect([await mustWait(1), await mustWait(2)]).toEqual([true, false]);
    expect((await ask(WRITE, token, message(1))).code).toBe('CHEER_MESSAGE_TIME_LIMIT_ERROR');
    const fans = await ask(
      'query { fanRankList(data: { celebrityId: 1, limit: 2, offset: 0 }) { rank userName cheerMessageCount } }',
      token,
    );
    expect(fans.data).toEqual({
      fanRankList: [
        { rank: 1, userName: '응원왕', cheerMessageCount: 294 },
        { rank: 2, userName: '별지기', cheerMessageCount: 121 },
      ],
    });
    const list = await ask(MESSAGES, token, { data: { celebrityId: 1, limit: 20, offset: 0 } });
    const [newest] = list.data?.cheerMessageList ?? [];
    expect(newest?.id).toBe(data?.createCheerMessage.id);
    // The creation time is Korean wall-clock time marked as if it were UTC, so a message written
    // now seems to lie nine hours ahead.
    const hoursAhead = (Date.parse(newest?.createdAt ?? '') - Date.now()) / 3_600_000;
    // One decimal allows a difference of less than 0.05 hours, or three minutes, for the time that
    // the test has taken.
    expect(hoursAhead).toBeCloseTo(9, 1);
    expect((await ask(WRITE, await signInAs('stars-suspended'), message(1))).code).toBe(
      'SUSPENDED_USER_ACTIVITY_ERROR',
    );
  });

  test('are liked once by each, and translated on request', async () => {
    const token = await signInAs('fan');
    const like = (field: string) =>
      ask(`mutation { ${field}(data: { cheerMessageId: 1 }) { isLiked likeCount } }`, token);
    await like('likeCheerMessage');
    // The second like is accepted without adding to the count, so it stays at 1.
    expect((await like('likeCheerMessage')).data).toEqual({
      likeCheerMessage: { isLiked: true, likeCount: 1 },
    });
    expect((await like('dislikeCheerMessage')).data).toEqual({
      dislikeCheerMessage: { isLiked: false, likeCount: 0 },
    });
    const translated = await ask(
      'mutation { translateCheerMessage(data: { cheerMessageId: 4, language: "en" }) { title content } }',
      token,
    );
    expect(translated.data).toEqual({ translateCheerMessage: { title: 'null', content: '[en] 소란 하나' } });
  });
});

describe('requests', () => {
  const REQUEST = graphql(`
    mutation Request($data: CreateCelebrityRegistrationRequestInput!) {
      createCelebrityRegistrationRequest(data: $data) {
        id
      }
    }
  `);
  const FIRST = graphql(`
    mutation First($id: Int!) {
      createFirstCheerMessage(
        data: { celebrityRegistrationRequestId: $id, title: "", content: "기다릴게요" }
      ) {
        id
      }
    }
  `);

  test('take new celebrities only, with a first message from whoever asked', async () => {
    const token = await signInAs('stars');
    const settings = await ask<{ getPresignedUrl: { key: string; presignedUrl: string } }>(
      'query { getPresignedUrl { key presignedUrl } }',
      token,
    );
    const { key = '', presignedUrl = '' } = settings.data?.getPresignedUrl ?? {};
    // The picture's address is built from the host and key that the back end handed out. The test
    // uploads nothing, and the request is accepted all the same.
    const input = {
      profileImageUrl: `${new URL(presignedUrl).origin}/images/${key}`,
      celebrityCategoryId: 1,
      name: '새별',
      englishName: 'Saebyeol',
      birthName: '김새별',
      groupName: '솔로',
      birthDate: '1999-12-31T15:00:00.000Z',
      soldierType: 'Army',
      startDate: '2025-02-28T15:00:00.000Z',
      endDate: '2026-08-27T15:00:00.000Z',
    };
    // Changes one field of an otherwise valid request, so a refusal can be put down to that field.
    const request = async (changes: object) => ask(REQUEST, token, { data: { ...input, ...changes } });
    // A celebrity of this name exists already. The code's own name says nothing of that, but it is
    // the one given for a name that is taken.
    expect((await request({ name: '도담' })).code).toBe('USER_ALREADY_UNSUSPENDED_ERROR');
    expect((await request({ profileImageUrl: 'https://elsewhere.example/a.png' })).code).toBe(
      'INVALID_INPUT_ERROR',
    );
    const id = (await request({})).data?.createCelebrityRegistrationRequest.id ?? 0;
    // To a user who didn't make it, the request doesn't seem to exist: the answer is not found
    // rather than forbidden.
    expect((await ask(FIRST, await signInAs('fan'), { id })).code).toBe('NOT_FOUND_ERROR');
    const messageId = (await ask(FIRST, token, { id })).data?.createFirstCheerMessage.id;
    const like = `mutation { likeCheerMessage(data: { cheerMessageId: ${messageId} }) { content } }`;
    // The first message stays hidden from another user, while its author can already like it.
    expect((await ask(like, await signInAs('fan'))).code).toBe('NOT_FOUND_ERROR');
    expect((await ask(like, token)).data).toEqual({ likeCheerMessage: { content: '기다릴게요' } });
    // Comes last, because the steps before need an active account. The token from before is kept,
    // which shows that a suspension applies without a new sign-in.
    await control('user', { email: 'stars@example.com', suspensionEndDate: '2999-12-31T00:00:00.000Z' });
    expect((await ask(FIRST, token, { id })).code).toBe('SUSPENDED_USER_ACTIVITY_ERROR');
  });
});
