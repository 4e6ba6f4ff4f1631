import { z } from 'zod';

import { nicknameText, UNUSABLE_NICKNAME } from '@/frame/forms/nickname-text';

/** Whoever took one of these would pass for the staff, or for nobody. */
const RESERVED = ['운영자', '탈퇴한유저', '익명의유저'];

export const nicknameFormSchema = z.object({
  nickname: nicknameText.refine(
    (nickname) => !RESERVED.some((name) => nickname.includes(name)),
    UNUSABLE_NICKNAME,
  ),
});
