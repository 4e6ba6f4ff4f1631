/*
 * Builds the community's starting data: posts, replies, notices and notifications written by the
 * given people. Small helpers inside seedCommunity fill three shared arrays, which are returned at
 * the end together with empty tables for likes, views, settings and reports. Ages are given in
 * minutes before now, so the data moves with the clock. Ids are mostly fixed by hand, because
 * later entries refer to earlier ones by number, and each person named must be known to people.
 */
import type { People } from '../accounts/people';
import { koreaDay, now } from '../clock';

import { categories, findCategory } from './boards';
import { notifyOfReply } from './notifications';
import type { CommunityData, NoticeFields, NotificationRecord, PostRecord, ReplyRecord } from './records';
import { boardTexts, diary, packingReplies, type SeedText } from './texts';

const MINUTE = 60_000;

/**
 * Takes a larger number for an older item, and reads the clock at each call.
 */
const minutesAgo = (minutes: number) => new Date(now().getTime() - minutes * MINUTE).toISOString();

/** Posts come quickly one after the other at first, and lie days apart further down. */
const ageOf = (place: number) => 25 + 9 * place * place;

export function seedCommunity(people: People): CommunityData {
  const posts: PostRecord[] = [];
  const replies: ReplyRecord[] = [];
  const notifications: NotificationRecord[] = [];

  function post(
    id: number,
    by: string,
    categoryId: number,
    age: number,
    title: string,
    contents: string,
    fields: Partial<PostRecord> = {},
  ): PostRecord {
    // The given fields are spread last and replace the defaults, so a call names only what is
    // unusual about its post, such as a deleted status or a like count.
    const added: PostRecord = {
      id,
      writerId: people.get(by).id,
      status: 'ACTIVE',
      categoryId,
      title,
      contents,
      images: [],
      tagIds: [],
      createdAt: minutesAgo(age),
      likeCount: 0,
      viewCount: 0,
      showComment: true,
      notice: null,
      ...fields,
    };
    posts.push(added);
    return added;
  }

  function reply(
    id: number,
    postId: number,
    by: string,
    age: number,
    contents: string,
    fields: Partial<ReplyRecord> = {},
  ): ReplyRecord {
    // As with posts, the given fields win over the defaults; parentReplyId passed this way makes
    // the reply an answer to another one.
    const added: ReplyRecord = {
      id,
      postId,
      parentReplyId: null,
      writerId: people.get(by).id,
      status: 'ACTIVE',
      contents,
      createdAt: minutesAgo(age),
      likeCount: 0,
      ...fields,
    };
    replies.push(added);
    return added;
  }

  /** A post with its replies, of which their readers are told. */
  function publish(id: number, categoryId: number, age: number, text: SeedText): void {
    const { by, title, contents, image, likes = 0, replies: answers = [] } = text;
    // Looks through the category's own tags, since tag ids differ between categories. Where none
    // has this name the result is undefined and the post goes without tags; otherwise only posts
    // with an even id get it.
    const everyday = findCategory(categoryId)
      .tagGroups.flatMap(({ subTags }) => subTags)
      .find(({ name }) => name === '일상');
    // The counts are worked out from the id instead of at random, so each seeding gives the same
    // ones. Post 1001 without likes has 12 + 0 + (37037 % 90 = 47) = 59 views.
    const published = post(id, by, categoryId, age, title, contents, {
      images: image ? [{ picture: image[0], caption: image[1] }] : [],
      tagIds: everyday && id % 2 === 0 ? [everyday.id] : [],
      likeCount: likes,
      viewCount: 12 + likes * 7 + ((id * 37) % 90),
    });
    answers.forEach(([name, answer], index) => {
      // Spreads the answers evenly between the post and now. With two answers to a post 300
      // minutes old, the shares are 1/3 and 2/3, which puts them 200 and 100 minutes ago: in
      // order, and none older than the post.
      const share = (index + 1) / (answers.length + 1);
      // Post 1001 gets replies 10010, 10011 and so on. There is room for ten answers; an eleventh
      // would take the first id of the next post.
      const added = reply(id * 10 + index, id, name, Math.round(age * (1 - share)), answer, {
        likeCount: (id + index) % 4,
      });
      // Needs the reply to be in the list already, as it is for createReply. The empty blocks mean
      // that no seeded reader has blocked anybody, and the null says that the reply answers the
      // post itself.
      notifyOfReply({ blocks: [], notifications, replies }, added, published, null);
    });
  }

  // Adds the same notification for each name, for kinds that don't come from publishing a reply.
  function notify(
    names: string[],
    type: NotificationRecord['type'],
    age: number,
    title: string,
    contents: string,
    postId: number | null = null,
    replyId: number | null = null,
  ): void {
    for (const name of names) {
      // Continues from the rows that notifyOfReply has added to the same array. The id stays
      // unique only while no earlier row has one above the list's length.
      const id = notifications.length + 1;
      const userId = people.get(name).id;
      notifications.push({
        id,
        userId,
        type,
        title,
        contents,
        createdAt: minutesAgo(age),
        postId,
        replyId,
        quotedReplyId: null,
      });
    }
  }

  // A post by the account 'notices' with its age in days: 30 becomes 43,200 minutes. The notice
  // fields are merged with their own defaults, so a call gives only those that differ. Views lie
  // between 400 and 1099; notice 601 gets 400 + (31853 % 700 = 353) = 753.
  const notice = (
    id: number,
    categoryId: number,
    daysAgo: number,
    title: string,
    contents: string,
    fields: Partial<NoticeFields> = {},
  ) =>
    post(id, 'notices', categoryId, daysAgo * 24 * 60, title, contents, {
      viewCount: 400 + ((id * 53) % 700),
      notice: {
        badgeType: null,
        pinType: null,
        thumbnail: null,
        eventStartDate: null,
        eventEndDate: null,
        ...fields,
      },
    });

  // The soldiers' board
  post(501, 'boots', 11, ageOf(0), '첫 휴가 계획', '강릉 바다 https://example.org 보러 갑니다', {
    images: [{ picture: 'seaside.png', caption: '바다 사진' }],
    tagIds: [1102, 1111],
  });
  post(
    502,
    'shady',
    11,
    ageOf(1),
    '중고 군화 팝니다',
    '한 번도 안 신었습니다. 왜 밑창이 닳았는지는 묻지 말아 주세요. 선입금 부탁드립니다.',
    { likeCount: 3 },
  );
  post(
    503,
    'bluesky',
    11,
    ageOf(2),
    '훈련소 준비물 정리',
    '다녀온 사람이 솔직하게 적습니다.\n\n꼭: 신분증, 나라사랑카드, 여벌 안경, 선크림, 반창고, 무릎 보호대, 편지지\n있으면 좋은 것: 립밤, 수첩, 가족사진\n필요 없는 것: 걱정\n\n빠진 게 있으면 댓글로 알려 주세요!',
    { likeCount: 1234, viewCount: 15678 },
  );
  // With showComment off, createReply refuses any reply to this post.
  post(
    504,
    'bluesky',
    11,
    ageOf(3),
    '댓글 없는 글',
    '오늘은 조용히 일기만 쓰고 갑니다. 다들 좋은 꿈 꾸세요.',
    { showComment: false },
  );
  post(
    505,
    'gone',
    11,
    ageOf(4),
    '떠나며 남기는 글',
    '드디어 전역합니다. 여기서 웃은 날이 많았습니다. 남은 분들 모두 건강하세요!',
  );
  post(
    506,
    'nameless',
    11,
    ageOf(5),
    '이름 없는 글',
    '닉네임을 못 정해서 그냥 씁니다. 추천받은 것 중에는 "전역언제와"가 제일 마음에 드네요.',
  );
  post(510, 'bluesky', 11, ageOf(6), '지워진 글', '괜히 썼다 싶어서 지웁니다.', {
    status: 'DELETED_BY_USER',
  });
  // The ages go on from post 510, which took place 6: the first entry is post 1001 at place 7, or
  // 25 + 9 * 49 = 466 minutes old. Every fourth goes into category 12. An entry that names its own
  // writer keeps it, as the spread comes after 'bluesky'.
  diary.forEach((text, index) => {
    const number = index + 1;
    publish(1000 + number, number % 4 === 0 ? 12 : 11, ageOf(6 + number), { by: 'bluesky', ...text });
  });

  // Their longest thread
  reply(701, 503, 'bluesky', 60, '첫 댓글');
  const questions = [
    '현금은 얼마나 들고 가셨어요?',
    '로션은 큰 거 가져가도 되나요?',
    '속옷은 몇 벌이 적당할까요?',
    '답변 감사합니다. 가방이 벌써 꽉 찼어요.',
    '동기들한테도 알려 줬습니다!',
  ];
  // The ages fall from 20 to 16 minutes, so the questions stand in the order written here. Five
  // answers are more than the three that a reply previews, which leaves some to be fetched with
  // getReReplyList.
  questions.forEach((text, index) =>
    reply(711 + index, 503, 'boots', 20 - index, text, { parentReplyId: 701 }),
  );
  // A deleted reply that still has an answer, 721, below it; 703 is deleted with none, and 705 was
  // deleted by an admin and has one.
  reply(702, 503, 'shady', 59, '지워진 댓글', { status: 'DELETED_BY_USER' });
  reply(721, 503, 'bluesky', 58, '앗, 좋은 질문이었는데 지우셨네요.', { parentReplyId: 702 });
  reply(703, 503, 'nameless', 57, '지워진 댓글', { status: 'DELETED_BY_USER' });
  reply(704, 503, 'shady', 56, '준비물 풀세트 싸게 팝니다. 쪽지 주세요.');
  reply(705, 503, 'shady', 55, '관리자가 지운 댓글', { status: 'DELETED_BY_ADMIN' });
  reply(731, 503, 'bluesky', 54, '여기서 홍보는 하지 말아 주세요.', { parentReplyId: 705 });
  // Called through reply and not publish, so these lead to no notifications. They run from 50
  // minutes ago towards now, one minute apart.
  packingReplies.forEach((text, index) => reply(761 + index, 503, 'nameless', 50 - index, text));
  // An active reply to the deleted post 510, the case that getMyReplyList keeps in its list.
  reply(740, 510, 'boots', 10, '저도 그래요');

  // The lounge and the other boards
  post(
    801,
    'spring',
    21,
    ageOf(0),
    '라운지 인사',
    '안녕하세요! 남자친구를 기다리는 봄날곰신입니다. 잘 부탁드려요.',
  );
  post(
    802,
    'boots',
    21,
    ageOf(1),
    '라운지 첫 글',
    '여기는 누구나 볼 수 있는 곳이라고 해서 한번 들러 봤습니다. 반갑습니다!',
  );
  reply(750, 802, 'spring', 5, '반가워요');
  post(
    901,
    'spring',
    31,
    ageOf(0),
    '오늘의 일상',
    '편지 쓰고, 산책하고, 통화 기다리기. 오늘도 하루가 지났어요.',
  );
  // Raised before each use, so the first post is 2001, and it keeps counting across all boards to
  // keep the ids apart.
  let lastId = 2000;
  for (const [categoryId, texts] of boardTexts) {
    // The last digit of the category shifts each board's times a little. In category 21 the first
    // post has place 6 and is 349 minutes old, and the second has place 10 and is 925 minutes old.
    texts.forEach((text, index) =>
      publish(++lastId, categoryId, ageOf(5 + index * 4 + (categoryId % 10)), text),
    );
  }

  // Older than everything else: posts to search for, and a reply with pages of answers
  const oldest = ageOf(90);
  // The base age is 25 + 9 * 8100 = 72,925 minutes, a little over fifty days. All six posts hold
  // the word 휴가, but 3003 has it in its contents alone, 3004 is deleted, and 3006 stands in
  // category 21.
  post(3001, 'corporal', 11, oldest, '첫 휴가 일정 추천 받아요', '4박 5일이면 어디가 좋을까요?');
  post(3002, 'sergeant', 14, oldest + 60, '휴가 복귀 전날 꿀팁', '짐부터 싸 두세요.');
  post(3003, 'corporal', 14, oldest + 120, '면회 준비물 정리', '휴가 대신 면회라면 참고하세요.');
  post(3004, 'sergeant', 11, oldest + 180, '휴가 미뤄진 사람', '저만 미뤄졌나요?', {
    status: 'DELETED_BY_USER',
  });
  post(3005, 'noisy', 11, oldest + 240, '휴가 자랑', '저 내일 나갑니다! 다들 부러워하세요!');
  post(3006, 'neighbour', 21, oldest, '라운지 휴가 이야기', '동네 동생이 휴가를 나와서 밥 한 끼 샀습니다.');

  // Each answer lowers the age before using it, so the first is a minute younger than post 3001
  // and every call is a minute later than the one before. The order of these calls is therefore
  // the order of the thread.
  let age = oldest;
  const answer = (id: number, by: string, contents: string, fields?: Partial<ReplyRecord>) =>
    reply(id, 3001, by, --age, contents, fields);
  answer(3101, 'sergeant', '부산 추천합니다!');
  answer(3102, 'private', '저도 궁금해요');
  answer(3103, 'former', '제주도도 좋아요');
  answer(3104, 'corporal', '지워진 댓글', { status: 'DELETED_BY_USER' });
  answer(3105, 'noisy', '차단된 댓글');
  // Ids 3111 to 3155, all below reply 3101. The padded numbers make it plain from the text which
  // answers a page holds.
  for (let number = 1; number <= 45; number += 1) {
    answer(3110 + number, 'sergeant', `추천 ${String(number).padStart(2, '0')}`, { parentReplyId: 3101 });
  }
  answer(3161, 'private', '항공권은요?', { parentReplyId: 3103 });
  answer(3162, 'sergeant', '미리 사세요', { parentReplyId: 3103 });
  // Makes the count and the list differ: reply 3103 has two active answers, so reReplyCount tells
  // 2, while getReReplyList returns three rows.
  answer(3163, 'corporal', '지워진 답글', { status: 'DELETED_BY_USER', parentReplyId: 3103 });
  answer(3164, 'sergeant', '지우셨네요.', { parentReplyId: 3104 });

  // Notices
  notice(
    601,
    13,
    30,
    '커뮤니티 이용 안내',
    '서로를 존중하는 말로 이야기해 주세요. 부대 위치나 훈련 일정처럼 보안에 걸리는 내용은 올리면 안 됩니다. 불편한 글은 신고해 주시면 빠르게 살펴보겠습니다.',
    { pinType: 'LINE' },
  );
  notice(
    602,
    13,
    20,
    '봄맞이 이벤트',
    '봄을 느낀 순간을 사진으로 나눠 주세요. 다섯 분께 작은 선물을 보내 드립니다.',
    {
      badgeType: 'EVENT',
      pinType: 'FULL',
      thumbnail: 'spring.png',
      eventEndDate: '2026-03-30T15:00:00.000Z',
    },
  );
  // One copy for each notice category, with ids from 620 upwards in the order of the categories;
  // ids above 620 must stay free for them.
  categories
    .filter(({ isNotice }) => isNotice)
    .forEach(({ id }, index) =>
      notice(
        620 + index,
        id,
        12,
        '사진이 더 선명해졌어요',
        '이제 게시글에 사진을 다섯 장까지 올릴 수 있고, 사진마다 설명을 붙일 수 있어요.',
        { badgeType: 'INFO', thumbnail: 'seaside.png' },
      ),
    );
  notice(
    612,
    13,
    45,
    '새벽 점검 안내',
    '새벽 두 시부터 네 시까지 잠시 쉬어 갑니다. 불침번 서시는 분들께 미리 죄송합니다.',
  );
  notice(
    603,
    21,
    25,
    '라운지는 모두의 공간이에요',
    '병사, 곰신, 가족, 친구가 함께 봅니다. 처음 온 분에게 먼저 인사해 주세요.',
    { pinType: 'LINE' },
  );
  // The event begins on the day the notice was posted, four days ago, and both dates move with the
  // clock.
  notice(
    604,
    21,
    4,
    '우리 부대 밥상 자랑 대회',
    '가장 맛있었던 한 끼를 이야기해 주세요. 좋아요를 가장 많이 받은 취사병께 간식 상자를 보내 드립니다.',
    {
      badgeType: 'EVENT',
      pinType: 'FULL',
      thumbnail: 'lunch.png',
      eventStartDate: koreaDay({ days: -4 }),
      eventEndDate: koreaDay({ days: 24 }),
    },
  );
  notice(605, 31, 15, '기다리는 마음을 나눠요', '개인정보와 부대 이름은 가려서 올려 주세요.', {
    pinType: 'LINE',
  });
  notice(
    606,
    41,
    15,
    '수료식과 면회 정보, 함께 모아요',
    '다녀온 분들의 한 줄이 처음 가는 가족에게 큰 힘이 됩니다.',
    {
      badgeType: 'INFO',
      pinType: 'LINE',
    },
  );
  notice(607, 51, 15, '직업군인 게시판 이용 안내', '업무와 관련된 자료는 올릴 수 없습니다.', {
    pinType: 'LINE',
  });

  // One of each kind, between replies of one reader
  const greeted = (age: number) =>
    notify(['boots'], 'POST_TO_REPLY', age, '라운지 첫 글', '반가워요', 802, 750);
  // As old as reply 750, the one it tells of.
  greeted(5);
  notify(['boots'], 'POST_TO_REREPLY', 60, '훈련소 준비물 정리', '저도 궁금했어요!', 503, 701);
  notify(['boots'], 'REPLY_TO_REREPLY', 120, '훈련소 준비물 정리', '로션은 작은 거면 충분해요.', 503, 701);
  notify(['boots'], 'REREPLY_TO_REREPLY', 180, '훈련소 준비물 정리', '속옷은 세 벌 챙겼습니다.', 503, 701);
  notify(['boots'], 'SUSPENSION', 300, '하루 동안 활동이 멈췄어요', '같은 글을 여러 번 올리셨어요.');
  notify(['boots'], 'DELETE_POST', 400, '지워진 글', '이용 안내에 맞지 않아 삭제했어요.', 510);
  notify(['boots'], 'DELETE_REPLY', 500, '훈련소 준비물 정리', '이용 안내에 맞지 않아 삭제했어요.', 503);
  notify(['boots'], 'AD', 600, '휴가 전에 보는 혜택 모음', '기차표부터 국밥까지 한 번에 모았어요.');
  notify(['boots'], 'HOT', 700, '지금 뜨는 글', '훈련소 준비물 정리', 503);
  notify(['boots'], 'NOTICE', 800, '봄맞이 이벤트', '봄을 느낀 순간을 나눠 주세요.', 602);
  notify(['boots'], 'OTHER', 900, '오늘도 수고했어요', '내일은 하루 더 가까워져요.');
  // Twenty more, an hour apart, from 1000 to 2140 minutes ago, all about the same reply.
  for (let index = 0; index < 20; index += 1) greeted(1000 + index * 60);

  // Everybody whom the sign-in offers finds something.
  const everybody = 'soldier partner family fan noncom officer other suspended banned apple'.split(' ');
  // Four days in minutes, which matches the age of notice 604.
  notify(
    everybody,
    'NOTICE',
    4 * 24 * 60,
    '우리 부대 밥상 자랑 대회',
    '가장 맛있었던 한 끼를 이야기해 주세요.',
    604,
  );
  notify(
    everybody,
    'OTHER',
    30 * 24 * 60,
    '커뮤니티에 오신 걸 환영해요',
    '같은 시간을 걷는 사람들이 여기 있어요.',
  );
  notify(
    ['suspended'],
    'SUSPENSION',
    300,
    '커뮤니티 활동이 멈췄어요',
    '욕설이나 비하가 담긴 글을 올리셨어요.',
  );
  notify(['banned'], 'SUSPENSION', 300, '커뮤니티 활동이 멈췄어요', '같은 글을 여러 번 올리셨어요.');

  // The place in the list sets the age, not the id: 101 is the newest at 25 minutes, and 102,
  // listed last, is the oldest of its board at 349.
  const homeBoards: [categoryId: number, ids: number[]][] = [
    [11, [101, 103, 104, 105, 106, 107, 102]],
    [21, [201, 202, 203, 204, 205, 206]],
    [31, [211, 212, 213]],
    [41, [221, 222, 223]],
    [51, [231, 232, 233]],
  ];
  // Posts that aren't listed here get undefined, for which post falls back to no extra fields.
  const counts: Record<number, Partial<PostRecord>> = { 101: { viewCount: 1234 }, 103: { likeCount: 5 } };
  for (const [categoryId, ids] of homeBoards) {
    ids.forEach((id, index) => {
      const by = id === 102 ? 'homenoise' : 'homewriter';
      post(id, by, categoryId, ageOf(index), `글 ${id}`, `내용 ${id}`, counts[id]);
    });
  }
  for (const id of [1011, 1012, 1013]) reply(id, 101, 'homewriter', 5, `댓글 ${id}`);

  // The like tables start empty although many posts have a likeCount, so isLike is false for
  // everybody at first, and a first like takes post 502 from 3 to 4.
  return {
    posts,
    apartUserIds: [...'home1 home2 home3 home4 home5 home7 home8 homewriter homenoise'.split(' ')].map(
      (name) => people.get(name).id,
    ),
    pickedPostIds: [101, 102, 103, 201, 202, 203],
    postLikes: [],
    postViews: [],
    replies,
    replyLikes: [],
    notifications,
    pushSettings: [],
    reports: [],
  };
}
