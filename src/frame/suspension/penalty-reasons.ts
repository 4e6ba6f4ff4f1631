import type { KoreanText } from '@/translations/korean-text';

/** Why an administrator suspends an account, as the back-end names it and as people read it. */
export const penaltyReasonTypeDescriptionMap: Record<string, KoreanText> = {
  MIL_SECRET: '군사 기밀 유출 및 군대 규정 위반',
  PRIVACY: '개인정보 침해',
  ILLEGAL: '불법 활동',
  BAD_NAME: '부적절한 닉네임',
  MONEY_TRADE: '금전 거래 게시글 및 댓글',
  PROMO: '홍보성 게시글 및 댓글',
  PROFANITY: '욕설 및 비속어 사용',
  EXPLICIT: '음란물 및 불건전한 내용',
  DRUGS: '불법 약물 관련 후기 및 정보공유',
  SPAM: '도배하는 행위',
  ABUSE: '커뮤니티 시스템 악용',
  POLITICS: '정치 이슈 작성 관련',
  SELF_HARM: '자살 및 자해 관련 정보',
  SPAM_WORD: '스팸 단어',
  DISRUPT: '커뮤니티 질서에 위협이 되는 행위',
  OTHER: '기타',
};
