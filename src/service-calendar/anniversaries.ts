export const AnniversaryType = {
  입대일: '입대일',
  전역일: '전역일',
  월급날: '월급날',
  일병_진급일: '일병_진급일',
  상병_진급일: '상병_진급일',
  병장_진급일: '병장_진급일',
} as const;
export type AnniversaryType = keyof typeof AnniversaryType;

export const AnniversaryTypes: AnniversaryType[] = Object.values(AnniversaryType);

export const AnniversaryTypeEmojiMap: Record<AnniversaryType, string> = {
  입대일: '🪖',
  전역일: '🎉',
  월급날: '💰',
  일병_진급일: '🎉',
  상병_진급일: '🎉',
  병장_진급일: '🎉',
};

export const AnniversaryTypeLabelMap: Record<AnniversaryType, string> = {
  입대일: '🪖 입대',
  전역일: '🎉 전역',
  월급날: '💰 월급날',
  일병_진급일: '🎉 일병 진급',
  상병_진급일: '🎉 상병 진급',
  병장_진급일: '🎉 병장 진급',
};

/** Days left on which the app congratulates. */
export const CongratsDDay = {
  D7: 7,
  D10: 10,
  D20: 20,
  D30: 30,
  D40: 40,
  D50: 50,
  D100: 100,
  D200: 200,
  D300: 300,
  D400: 400,
  D500: 500,
} as const;
export type CongratsDDay = (typeof CongratsDDay)[keyof typeof CongratsDDay];

/** The D-N marks: the first one still ahead is the one that counts. */
export const D_N_DAY_LIST = [499, 399, 299, 199, 99, 9] as const;
