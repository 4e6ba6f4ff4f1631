import type { KoreanText } from '@/translations/korean-text';

/** What an account is to military service. The number is what the back-end keeps. */
export enum UserType {
  병사 = 1,
  곰신,
  가족,
  팬,
  부사관,
  장교,
  기타,
}

export const USER_TYPES = [1, 2, 3, 4, 5, 6, 7] as const satisfies readonly UserType[];

export const isUserType = (value: unknown): value is UserType => USER_TYPES.some((type) => type === value);

export const UserTypeLabelMap: Record<UserType, KoreanText> = {
  [UserType.병사]: '병사',
  [UserType.곰신]: '곰신',
  [UserType.가족]: '가족',
  [UserType.팬]: '팬',
  [UserType.부사관]: '부사관',
  [UserType.장교]: '장교',
  [UserType.기타]: '지인',
};
