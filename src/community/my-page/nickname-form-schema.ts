import { z } from 'zod';

/** Whoever took one of these would pass for the staff, or for nobody. */
const RESERVED = ['운영자', '탈퇴한유저', '익명의유저'];

export const UNUSABLE_NICKNAME = '사용 불가능한 닉네임이에요.';

export const nicknameFormSchema = z.object({
  nickname: z
    .string()
    .trim()
    .min(1, '닉네임 입력은 필수입니다.')
    .regex(/^[A-Za-z0-9ㄱ-ㅎㅏ-ㅣ가-힣]*$/, '영어, 한글, 숫자만 입력 가능합니다.')
    .refine((nickname) => !RESERVED.some((name) => nickname.includes(name)), UNUSABLE_NICKNAME),
});
