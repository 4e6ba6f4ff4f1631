/** @jest-environment node */
import { graphql } from '../../src/frame/data/graphql';
import type { Input } from '../input';
import { startTestBackEnd } from '../testing';

jest.setTimeout(60_000);

const { ask, control, send, signIn } = startTestBackEnd();
afterEach(() => control('clock', { now: null }));

const CATEGORIES = graphql(`
  query Categories($isPublic: Boolean!) {
    getMainCategoryList(isPublic: $isPublic) {
      subCategories {
        id
        isNotice
      }
    }
  }
`);
const LIST = graphql(`
  query List($data: GetPostListInput!) {
    getPostList(data: $data) {
      postList {
        id
        status
        writer {
          id
          isBlocked
        }
      }
      pageInfo {
        endCursor
        hasNextPage
      }
    }
  }
`);
const SEARCH = graphql(`
  query Search($data: SearchPostListInput!) {
    searchPostList(data: $data) {
      postList {
        id
      }
    }
  }
`);
const ABOVE = graphql(`
  query Above($group: Int) {
    line: getPinnedNoticePostList(pinType: LINE, communityGroupId: $group) {
      id
      badgeType
    }
    full: getPinnedNoticePostList(pinType: FULL, communityGroupId: $group) {
      id
      badgeType
      eventEndDate
      thumbnailImageUrl
    }
    getHotPostList(data: { isPublic: false, limit: 2 }) {
      id
    }
  }
`);
const POST = graphql(`
  query Post($id: Int!) {
    getPost(postId: $id) {
      id
      status
      title
      viewCount
      replyCount
      likeCount
      isLike
      communityGroup {
        id
      }
      category {
        id
      }
      subTags {
        id
      }
      images {
        url
        caption
      }
    }
  }
`);
const CREATE = graphql(`
  mutation Create($data: CreatePostInput!) {
    createPost(data: $data) {
      id
      title
      communityGroup {
        id
      }
      subTags {
        id
      }
      images {
        url
        caption
      }
    }
  }
`);
const UPDATE = graphql(`
  mutation Update($data: UpdatePostInput!) {
    updatePost(data: $data) {
      title
    }
  }
`);
const DELETE = graphql(`
  mutation Delete($id: Int!) {
    deletePost(data: { postId: $id }) {
      status
    }
  }
`);
const LIKE = graphql(`
  mutation Like($id: Int!) {
    likePost(postId: $id) {
      isLike
      likeCount
    }
  }
`);
const DISLIKE = graphql(`
  mutation Dislike($id: Int!) {
    dislikePost(postId: $id) {
      isLike
      likeCount
    }
  }
`);
const REPLIES = graphql(`
  query Replies($data: GetReplyListInput!) {
    getReplyList(data: $data) {
      reply {
        id
        status
        reReplyCount
        reReplies {
          id
        }
      }
      pageInfo {
        endCursor
        hasNextPage
      }
    }
  }
`);
const THREAD = graphql(`
  query Thread($data: GetReplyInput!) {
    getReReplyList(data: $data) {
      reReplies {
        id
      }
      pageInfo {
        endCursor
        hasNextPage
      }
    }
  }
`);
const ANSWER = graphql(`
  mutation Answer($data: CreateReplyInput!) {
    createReply(data: $data) {
      id
      contents
      parentReplyId
    }
  }
`);
const CHANGE_REPLY = graphql(`
  mutation ChangeReply($id: Int!, $contents: String!) {
    updateReply(data: { replyId: $id, contents: $contents }) {
      contents
    }
  }
`);
const DELETE_REPLY = graphql(`
  mutation DeleteReply($id: Int!) {
    deleteReply(data: { replyId: $id }) {
      status
    }
  }
`);
const MINE = graphql(`
  query Mine {
    getMyPostList(data: { limit: 20 }) {
      postList {
        id
      }
    }
    getMyReplyList(data: { limit: 20 }) {
      myReply {
        id
        post {
          status
        }
      }
    }
  }
`);
const NEWS = graphql(`
  query News($data: GetNotificationListInput!) {
    getNotificationList(data: $data) {
      notificationList {
        id
        type
        title
        contents
        post {
          id
        }
        reply {
          id
        }
      }
      pageInfo {
        endCursor
        hasNextPage
      }
    }
  }
`);
const BLOCK = graphql(`
  mutation Block($id: Int!) {
    blockUser(blockedUserId: $id) {
      id
    }
  }
`);
const REPORT = graphql(`
  mutation Report($data: ReportInput!) {
    createReport(data: $data) {
      id
    }
  }
`);

const ids = (rows: ({ id: number } | null)[] | null | undefined) => rows?.map((row) => row?.id);

async function enter(name: string) {
  const { accessToken, user } = await signIn(name);
  return { token: accessToken, userId: user.id };
}

const draft: Input<'CreatePostInput'> = {
  categoryId: 11,
  title: ' 새 글 ',
  contents: '내용 ',
  tagIds: [1103, 1101],
  images: [],
};

describe('boards', () => {
  it('gives a board in pages that neither repeat nor skip a post when a new one comes', async () => {
    const { token } = await enter('boots');
    const page = async (cursor: string | null, limit = 20) => {
      const answer = await ask(LIST, token, { data: { isPublic: false, categoryId: null, limit, cursor } });
      return answer.data?.getPostList;
    };
    const first = await page(null);
    expect(ids(first?.postList)?.slice(0, 7)).toEqual([501, 502, 503, 504, 505, 506, 1001]);
    await ask(CREATE, token, { data: draft });
    const second = await page(first?.pageInfo.endCursor ?? null, 10);
    const third = await page(second?.pageInfo.endCursor ?? null, 20);
    expect(third?.pageInfo.hasNextPage).toBe(false);
    const all = [first, second, third].flatMap((answer) => ids(answer?.postList));
    expect([all.length, new Set(all).size]).toEqual([50, 50]);
  });

  it('shows each group its own board, and everybody the lounge', async () => {
    const { token } = await enter('rubber');
    const board = async (isPublic: boolean) => {
      const { data } = await ask(LIST, token, { data: { isPublic, limit: 1 } });
      return ids(data?.getPostList.postList);
    };
    expect([await board(false), await board(true)]).toEqual([[901], [801]]);
    const { data } = await ask(CATEGORIES, token, { isPublic: false });
    expect(ids(data?.getMainCategoryList[0]?.subCategories)).toEqual([31, 32, 33, 34]);
  });

  it('keeps pinned notices above the lists, and the most liked posts first', async () => {
    const { token } = await enter('boots');
    const { data } = await ask(ABOVE, token, { group: 1 });
    expect(data).toMatchObject({
      line: [{ id: 601, badgeType: null }],
      full: [{ id: 602, badgeType: 'EVENT', eventEndDate: '2026-03-30T15:00:00.000Z' }],
      getHotPostList: [{ id: 503 }, { id: 502 }],
    });
    expect((await ask(ABOVE, token, { group: null })).data?.line).toEqual([]);
  });

  it('has every picture that its posts show', async () => {
    const { token } = await enter('boots');
    const query = `query($isPublic: Boolean!) {
      getPostList(data: { isPublic: $isPublic, limit: 100 }) { postList { images { url } } }
      getPinnedNoticePostList(pinType: FULL, communityGroupId: 1) { thumbnailImageUrl }
      lounge: getPinnedNoticePostList(pinType: FULL, communityGroupId: 0) { thumbnailImageUrl }
    }`;
    const answers = [
      await ask(query, token, { isPublic: true }),
      await ask(query, token, { isPublic: false }),
    ];
    const pictures = new Set(JSON.stringify(answers).match(/\/images\/[^"]+/g));
    expect(pictures.size).toBe(5);
    for (const path of pictures) expect([path, (await send('GET', path)).status]).toEqual([path, 200]);
  });

  it('finds words in titles alone, or in contents too, and takes them as they are', async () => {
    const { token } = await enter('boots');
    const search = async (title: string, contents: string | null) => {
      const { data } = await ask(SEARCH, token, { data: { isPublic: false, title, contents, limit: 20 } });
      return ids(data?.searchPostList?.postList);
    };
    expect(await search('EXAMPLE.org', 'EXAMPLE.org')).toEqual([501]);
    expect(await search('강릉', null)).toEqual([]);
    expect(await search('휴가 계획', null)).toEqual([501]);
    expect(await search('.*', '.*')).toEqual([]);
  });

  it('keeps the posts of a blocked writer in the lists, marked', async () => {
    const { token } = await enter('boots');
    const data = { isPublic: false, limit: 5 };
    const writer = async () => (await ask(LIST, token, { data })).data?.getPostList.postList[1]?.writer;
    const shady = await writer();
    await ask(BLOCK, token, { id: shady?.id ?? 0 });
    await ask(BLOCK, token, { id: shady?.id ?? 0 });
    expect(await writer()).toEqual({ id: shady?.id, isBlocked: true });
    expect((await ask(BLOCK, token, { id: -1 })).code).toBe('NOT_FOUND_ERROR');
  });
});

describe('posts', () => {
  it('counts a reader once, and a like once', async () => {
    const { token } = await enter('boots');
    const views = async () => (await ask(POST, token, { id: 503 })).data?.getPost?.viewCount;
    expect([await views(), await views()]).toEqual([15679, 15679]);
    await ask(LIKE, token, { id: 503 });
    expect((await ask(LIKE, token, { id: 503 })).data?.likePost).toEqual({ isLike: true, likeCount: 1235 });
    await ask(DISLIKE, token, { id: 503 });
    const back = { isLike: false, likeCount: 1234 };
    expect((await ask(DISLIKE, token, { id: 503 })).data?.dislikePost).toEqual(back);
    expect((await ask(POST, token, { id: 99 })).data).toEqual({ getPost: null });
  });

  it('keeps a post as it was written, and lets only its writer change it', async () => {
    const { token } = await enter('boots');
    const sea = (await ask(POST, token, { id: 501 })).data?.getPost?.images[0];
    const images = [{ url: sea?.url ?? '', caption: '' }, sea ?? {}];
    const created = (await ask(CREATE, token, { data: { ...draft, images } })).data?.createPost;
    expect(created).toMatchObject({
      title: '새 글',
      communityGroup: { id: 1 },
      subTags: [{ id: 1103 }, { id: 1101 }],
      images,
    });

    const change = { ...draft, postId: created?.id ?? 0, categoryId: 12, tagIds: [], images: [] };
    const other = await enter('keywords');
    expect((await ask(UPDATE, other.token, { data: change })).code).toBe('NOT_FOUND_ERROR');
    expect((await ask(UPDATE, token, { data: { ...change, categoryId: 21 } })).code).toBe(
      'INVALID_INPUT_ERROR',
    );
    await ask(UPDATE, token, { data: change });
    expect((await ask(POST, token, { id: change.postId })).data?.getPost).toMatchObject({
      category: { id: 12 },
      images: [],
    });

    expect((await ask(DELETE, other.token, { id: change.postId })).code).toBe('NOT_FOUND_ERROR');
    for (let time = 0; time < 2; time += 1) {
      const { data } = await ask(DELETE, token, { id: change.postId });
      expect(data?.deletePost.status).toBe('DELETED_BY_USER');
    }
    expect(ids((await ask(MINE, token)).data?.getMyPostList?.postList)).toEqual([501, 802]);
  });

  it.each<[string, Partial<Input<'CreatePostInput'>>]>([
    ['a blank title', { title: ' ' }],
    ['blank contents', { contents: '\n' }],
    ['a notice category', { categoryId: 13, tagIds: [] }],
    ['the board of others', { categoryId: 31, tagIds: [] }],
    ['a tag of another category', { tagIds: [1201] }],
    ['an image from elsewhere', { images: [{ url: 'https://example.org/a.png' }] }],
  ])('refuses %s', async (_, fields) => {
    const { token } = await enter('boots');
    expect((await ask(CREATE, token, { data: { ...draft, ...fields } })).code).toBe('INVALID_INPUT_ERROR');
  });

  it('names the prohibited words, and stops whoever is suspended', async () => {
    const { token } = await enter('boots');
    const data = { ...draft, title: '대리입대', contents: '불법도박 불법도박' };
    const body = JSON.stringify({
      query: 'mutation($data: CreatePostInput!) { createPost(data: $data) { id } }',
      variables: { data },
    });
    const reply = await send('POST', '/graphql', body, {
      'content-type': 'application/json',
      authorization: `Bearer ${token}`,
    });
    const { errors } = JSON.parse(reply.body.toString()) as { errors: { extensions: object }[] };
    expect(errors[0]?.extensions).toEqual({
      code: 'PROHIBITED_WORD_DETECTED_ERROR',
      data: ['불법도박', '대리입대'],
    });

    const resting = await enter('resting');
    expect((await ask(CREATE, resting.token, { data: draft })).code).toBe('SUSPENDED_USER_ACTIVITY_ERROR');
    await control('clock', { now: new Date(Date.now() + 11 * 24 * 3_600_000).toISOString() });
    const later = await enter('resting');
    expect((await ask(CREATE, later.token, { data: draft })).code).toBeUndefined();
  });
});

describe('replies', () => {
  it('come oldest first, deleted ones too, each with its first three answers', async () => {
    const { token } = await enter('boots');
    const { data } = await ask(REPLIES, token, { data: { postId: 503, limit: 20 } });
    const list = data?.getReplyList.reply ?? [];
    expect(list.slice(0, 5)).toMatchObject([
      { id: 701, reReplyCount: 5, reReplies: [{ id: 711 }, { id: 712 }, { id: 713 }] },
      { id: 702, status: 'DELETED_BY_USER', reReplyCount: 1 },
      { id: 703, status: 'DELETED_BY_USER', reReplyCount: 0 },
      { id: 704, status: 'ACTIVE' },
      { id: 705, status: 'DELETED_BY_ADMIN', reReplyCount: 1 },
    ]);
    const cursor = data?.getReplyList.pageInfo.endCursor;
    const rest = (await ask(REPLIES, token, { data: { postId: 503, limit: 20, cursor } })).data?.getReplyList;
    expect([rest?.reply.length, rest?.pageInfo.hasNextPage]).toEqual([5, false]);

    const thread = async (after: string | null) =>
      (await ask(THREAD, token, { data: { replyId: 701, limit: 4, cursor: after } })).data?.getReReplyList;
    const first = await thread(null);
    expect([ids(first?.reReplies), first?.pageInfo.hasNextPage]).toEqual([[711, 712, 713, 714], true]);
    expect(ids((await thread(first?.pageInfo.endCursor ?? null))?.reReplies)).toEqual([715]);
  });

  it('count in the post while they are there', async () => {
    const { token } = await enter('boots');
    const count = async () => (await ask(POST, token, { id: 503 })).data?.getPost?.replyCount;
    expect(await count()).toBe(29);
    expect((await ask(POST, token, { id: 3001 })).data?.getPost?.replyCount).toBe(52);
    const data = { postId: 503, parentReplyId: 701, content: ' 고마워요 ' };
    const added = (await ask(ANSWER, token, { data })).data?.createReply;
    expect(added).toMatchObject({ contents: '고마워요', parentReplyId: 701 });
    expect(await count()).toBe(30);
    const id = added?.id ?? 0;
    const changed = await ask(CHANGE_REPLY, token, { id, contents: '정말 고마워요' });
    expect(changed.data?.updateReply.contents).toBe('정말 고마워요');
    const other = await enter('keywords');
    expect((await ask(DELETE_REPLY, other.token, { id })).code).toBe('NOT_FOUND_ERROR');
    await ask(DELETE_REPLY, token, { id });
    expect(await count()).toBe(29);
    expect((await ask(CHANGE_REPLY, token, { id, contents: '다시' })).code).toBe('NOT_FOUND_ERROR');
  });

  it.each([
    ['a blank text', { postId: 501, content: ' ' }, 'INVALID_INPUT_ERROR'],
    ['a prohibited word', { postId: 501, content: '불법도박' }, 'PROHIBITED_WORD_DETECTED_ERROR'],
    ['a post without comments', { postId: 504, content: '네' }, 'INVALID_INPUT_ERROR'],
    ['the board of others', { postId: 901, content: '네' }, 'INVALID_INPUT_ERROR'],
    ['a deleted post', { postId: 510, content: '네' }, 'NOT_FOUND_ERROR'],
    ['a deleted reply', { postId: 503, parentReplyId: 702, content: '네' }, 'NOT_FOUND_ERROR'],
    ['an answer to an answer', { postId: 503, parentReplyId: 711, content: '네' }, 'NOT_FOUND_ERROR'],
    ['a reply to another post', { postId: 501, parentReplyId: 701, content: '네' }, 'NOT_FOUND_ERROR'],
  ])('are refused for %s', async (_, data, code) => {
    const { token } = await enter('boots');
    expect((await ask(ANSWER, token, { data })).code).toBe(code);
  });

  it('stay in the list of one’s own when their post is deleted', async () => {
    const { token } = await enter('boots');
    const mine = (await ask(MINE, token)).data?.getMyReplyList?.myReply;
    expect(mine?.[0]?.post.status).toBe('DELETED_BY_USER');
    expect(ids(mine)?.slice(1)).toEqual([715, 714, 713, 712, 711]);
  });
});

describe('notifications', () => {
  const latest = async (token: string) => {
    const { data } = await ask(NEWS, token, { data: { limit: 1 } });
    return data?.getNotificationList?.notificationList[0];
  };

  it('page on with another limit', async () => {
    const { token } = await enter('boots');
    const page = async (limit: number, cursor: string | null) =>
      (await ask(NEWS, token, { data: { limit, cursor } })).data?.getNotificationList;
    const first = await page(20, null);
    const second = await page(10, first?.pageInfo.endCursor ?? null);
    const third = await page(10, second?.pageInfo.endCursor ?? null);
    const all = [first, second, third].flatMap((answer) => ids(answer?.notificationList));
    expect([new Set(all).size, third?.pageInfo.hasNextPage]).toEqual([31, false]);
  });

  it('reach everybody in a thread but the writer and who has blocked them, until the reply is deleted', async () => {
    const [boots, writer, silent] = [await enter('boots'), await enter('bluesky'), await enter('keywords')];
    await ask(ANSWER, silent.token, { data: { postId: 503, parentReplyId: 701, content: '저도요' } });
    expect(await latest(boots.token)).toMatchObject({ type: 'REREPLY_TO_REREPLY', contents: '저도요' });
    // The writer of the post has also written the reply that was answered.
    expect(await latest(writer.token)).toMatchObject({
      type: 'REPLY_TO_REREPLY',
      post: { id: 503 },
      reply: { id: 701 },
    });

    await ask(BLOCK, boots.token, { id: silent.userId });
    await ask(ANSWER, silent.token, { data: { postId: 501, content: '안 보일 말' } });
    expect((await latest(boots.token))?.contents).toBe('저도요');
    await ask(ANSWER, writer.token, { data: { postId: 501, content: '보일 말' } });
    expect(await latest(boots.token)).toMatchObject({ type: 'POST_TO_REPLY', contents: '보일 말' });
    expect((await latest(writer.token))?.contents).toBe('저도요');

    const { data } = await ask(MINE, writer.token);
    const replyId = data?.getMyReplyList?.myReply[0]?.id;
    await ask(`mutation { deleteReply(data: { replyId: ${replyId} }) { id } }`, writer.token);
    expect((await latest(boots.token))?.contents).toBe('저도요');
  });

  it('no longer name a post that its writer has deleted', async () => {
    const [boots, writer] = [await enter('boots'), await enter('bluesky')];
    await ask(DELETE, writer.token, { id: 503 });
    const { data } = await ask(NEWS, boots.token, { data: { limit: 100 } });
    const news = data?.getNotificationList?.notificationList.filter(({ post }) => post?.id === 503);
    expect(news?.map(({ type }) => type)).toContain('HOT');
    expect(JSON.stringify(news)).not.toContain('훈련소 준비물 정리');
  });

  it('are set switch by switch, for each user', async () => {
    const { token } = await enter('boots');
    const set = (field: string) =>
      ask(`mutation { updatePushNotificationSetting(data: { ${field}: false }) { hot } }`, token);
    await set('hot');
    await set('replyOnPost');
    const read = '{ getPushNotificationSetting { hot replyOnPost reReplyOnReply } }';
    const settings = (hot: boolean, replyOnPost: boolean) => ({
      getPushNotificationSetting: { hot, replyOnPost, reReplyOnReply: true },
    });
    expect((await ask(read, token)).data).toEqual(settings(false, false));
    expect((await ask(read, (await enter('rubber')).token)).data).toEqual(settings(true, true));
  });
});

it('takes reports about one thing, with a reason of the list or in one’s own words', async () => {
  const { token } = await enter('boots');
  const report = async (data: Input<'ReportInput'>) => (await ask(REPORT, token, { data })).code;
  expect(await report({ reasonId: 1, postId: 502 })).toBeUndefined();
  expect(await report({ reasonId: -1, replyId: 704, comments: '광고예요' })).toBeUndefined();
  expect(await report({ reasonId: 1, postId: 502, replyId: 704 })).toBe('INVALID_INPUT_ERROR');
  expect(await report({ reasonId: 9, postId: 502 })).toBe('NOT_FOUND_ERROR');
});

it('has posts, replies and news for everybody whom the sign-in offers', async () => {
  const empty: string[] = [];
  for (const name of 'soldier partner family fan noncom officer other suspended banned'.split(' ')) {
    const { token } = await enter(name);
    const { data } = await ask(MINE, token);
    const lists = [
      data?.getMyPostList?.postList,
      data?.getMyReplyList?.myReply,
      (await ask(LIST, token, { data: { isPublic: false, limit: 1 } })).data?.getPostList.postList,
      (await ask(NEWS, token, { data: { limit: 1 } })).data?.getNotificationList?.notificationList,
    ];
    if (lists.some((list) => !list?.length)) empty.push(name);
  }
  expect(empty).toEqual([]);
});
