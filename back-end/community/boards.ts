export const LOUNGE = 0;

interface Tag {
  id: number;
  name: string;
}

export interface Category {
  id: number;
  name: string;
  isNotice: boolean;
  groupId: number;
  tagGroups: { id: number; name: string; subTags: Tag[] }[];
}

/** Tags are written as a text for each of their groups, with spaces between. */
function category(groupId: number, id: number, name: string, tags: Record<string, string> = {}): Category {
  let lastTagId = id * 100;
  return {
    id,
    name,
    isNotice: false,
    groupId,
    tagGroups: Object.entries(tags).map(([group, names], index) => ({
      id: id * 10 + index + 1,
      name: group,
      subTags: (names === '' ? [] : names.split(' ')).map((tag) => ({ id: ++lastTagId, name: tag })),
    })),
  };
}

const notices = (groupId: number, id: number, name = '공지') => ({
  ...category(groupId, id, name),
  isNotice: true,
});

/** In display order. */
export const categories: Category[] = [
  category(LOUNGE, 21, '수다', { 이야기: '일상 유머 먹거리 취미', 마음: '응원 자랑 위로' }),
  category(LOUNGE, 22, '정보', { 주제: '면회 휴가 택배 혜택', 지역: '강원 경기 충청 전라 경상 제주' }),
  notices(LOUNGE, 23),

  category(1, 11, '자유', {
    이야기: '일상 여행 먹거리 유머 근무 전역',
    계급: '이병 일병 상병 병장',
    주제: '휴가 훈련 생활관 운동 자격증 독서 연애 진로',
    '준비 중': '',
  }),
  category(1, 12, '질문', { 주제: '훈련소 휴가 월급 보직 자격증', 급해요: '오늘안에 답변환영' }),
  notices(1, 13, '공지사항'),
  category(1, 14, '꿀팁', { 주제: '휴가 면회 월급 PX' }),
  category(1, 15, '고민', { 원해요: '공감 조언' }),

  category(2, 31, '일상', { 이야기: '면회 편지 기념일 선물', 마음: '보고싶어요 자랑 응원' }),
  category(2, 32, '고민', { 주제: '연락 다툼 기다림 진로', 원해요: '공감 조언' }),
  category(2, 33, '자유'),
  notices(2, 34),

  category(3, 41, '일상', { 이야기: '면회 편지 휴가 먹거리', 마음: '걱정 자랑 응원' }),
  category(3, 42, '질문', { 주제: '훈련소 택배 면회 건강', 시기: '입대전 복무중 전역후' }),
  category(3, 43, '자유'),
  category(3, 44, '고민'),
  notices(3, 45),

  category(4, 51, '자유', { 이야기: '일상 가족 이사 운동', 계급: '부사관 장교' }),
  category(4, 52, '질문', { 주제: '진급 급여 관사 교육', 급해요: '오늘안에 답변환영' }),
  category(4, 53, '고민'),
  notices(4, 54),

  category(5, 61, '응원', { 이야기: '소식 추억 편지', 마음: '보고싶어요 자랑' }),
  category(5, 62, '자유'),
  category(5, 63, '고민'),
  notices(5, 64),

  category(6, 71, 'Cheering', { Topic: 'News Memories Letters', Mood: 'Proud Waiting' }),
  category(6, 72, 'Free talk'),
  category(6, 73, 'Worries'),
  notices(6, 74, 'Notices'),

  category(7, 81, '이야기', { 이야기: '일상 면회 편지', 마음: '응원 걱정' }),
  category(7, 82, '자유'),
  category(7, 83, '고민'),
  notices(7, 84),
];

const tags = categories.flatMap(({ tagGroups }) => tagGroups.flatMap(({ subTags }) => subTags));

export function findCategory(id: number): Category {
  const found = categories.find((other) => other.id === id);
  if (!found) throw new Error(`There is no category ${id}.`);
  return found;
}

export const findTags = (ids: number[]) => ids.map((id) => tags.find((tag) => tag.id === id));
