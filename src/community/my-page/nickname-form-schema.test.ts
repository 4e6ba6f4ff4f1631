import { getErrorMessage } from '@/frame/errors/handlers';

import { nicknameFormSchema } from './nickname-form-schema';

const LETTERS = '영어, 한글, 숫자만 입력 가능합니다.';

test.each([
  ['  ', '닉네임 입력은 필수입니다.'],
  ['abc def', LETTERS],
  ['abc_1', LETTERS],
  ['abc!', LETTERS],
  ['탈퇴한 유저', LETTERS],
  ['나운영자야', '사용 불가능한 닉네임이에요.'],
])('"%s" is refused', (nickname, message) => {
  expect(getErrorMessage(nicknameFormSchema.safeParse({ nickname }).error)).toBe(message);
});

test.each([' abc ', 'ㄱㄴㄷ', 'ㅏㅏ', '한글123', 'Abc'])('"%s" is taken', (nickname) => {
  expect(nicknameFormSchema.parse({ nickname })).toEqual({ nickname: nickname.trim() });
});
