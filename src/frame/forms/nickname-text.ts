import { z } from 'zod';

import type { KoreanText } from '@/translations/korean-text';

export const MAX_NICKNAME_LENGTH = 16;

export const UNUSABLE_NICKNAME = '사용 불가능한 닉네임이에요.' satisfies KoreanText;

/** The rule for every name that a person chooses to be seen by. The inputs limit its length. */
export const nicknameText = z
  .string()
  .trim()
  .min(1, '닉네임 입력은 필수입니다.' satisfies KoreanText)
  .regex(/^[A-Za-z0-9ㄱ-ㅎㅏ-ㅣ가-힣]*$/, '영어, 한글, 숫자만 입력 가능합니다.' satisfies KoreanText);
