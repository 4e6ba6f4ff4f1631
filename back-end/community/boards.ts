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
      subTags: names.split(' ').map((tag) => ({ id: ++lastTagId, name: tag })),
    })),
  };
}

/** In display order. */
export const categories: Category[] = [
  category(LOUNGE, 21, '수다', { 이야기: '일상 유머 먹거리 취미', 마음: '응원 자랑 위로' }),
  category(LOUNGE, 22, '정보', { 주제: '면회 휴가 택배 혜택', 지역: '강원 경기 충청 전라 경상 제주' }),

  category(1, 11, '자유', { 이야기: '일상 휴가 여행 운동 먹거리 유머', 부대생활: '훈련 근무 생활관 전역' }),
  category(1, 12, '질문', { 주제: '훈련소 휴가 월급 보직 자격증', 급해요: '오늘안에 답변환영' }),
  { ...category(1, 13, '공지사항'), isNotice: true },

  category(2, 31, '일상', { 이야기: '면회 편지 기념일 선물', 마음: '보고싶어요 자랑 응원' }),
  category(2, 32, '고민', { 주제: '연락 다툼 기다림 진로', 원해요: '공감 조언' }),

  category(3, 41, '일상', { 이야기: '면회 편지 휴가 먹거리', 마음: '걱정 자랑 응원' }),
  category(3, 42, '질문', { 주제: '훈련소 택배 면회 건강', 시기: '입대전 복무중 전역후' }),

  category(4, 51, '자유', { 이야기: '일상 가족 이사 운동', 계급: '부사관 장교' }),
  category(4, 52, '질문', { 주제: '진급 급여 관사 교육', 급해요: '오늘안에 답변환영' }),

  category(5, 61, '응원', { 이야기: '소식 추억 편지', 마음: '보고싶어요 자랑' }),
  category(6, 71, 'Cheering', { Topic: 'News Memories Letters', Mood: 'Proud Waiting' }),
  category(7, 81, '이야기', { 이야기: '일상 면회 편지', 마음: '응원 걱정' }),
];

const tags = categories.flatMap(({ tagGroups }) => tagGroups.flatMap(({ subTags }) => subTags));

export function findCategory(id: number): Category {
  const found = categories.find((other) => other.id === id);
  if (!found) throw new Error(`There is no category ${id}.`);
  return found;
}

export const findTags = (ids: number[]) => ids.map((id) => tags.find((tag) => tag.id === id));
