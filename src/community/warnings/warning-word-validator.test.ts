/*
 * Checks which words are reported for a text and a group, and how the schema's message quotes
 * them. Order follows the word list, not the text, and repeated words are told once.
 */
import { warningWordValidator } from './warning-word-validator';

test.each([
  ['미성년자 안녕 고딩', 2, ['미성년자', '미성년', '고딩']],
  ['고딩, 미성년, 고딩', 2, ['미성년', '고딩']],
  ['미성 년', 2, null],
  ['', 2, null],
  ['고딩', 1, null],
  ['고딩', 0, null],
  ['고딩', null, null],
  ['고딩', 99, null],
])('"%s" in group %s', (text, communityGroupId, warningWords) => {
  expect(warningWordValidator.checkWarningWords({ text, communityGroupId })).toEqual(
    warningWords ? { isValid: false, warningWords } : { isValid: true },
  );
});

test('the schema names the words', () => {
  const { error } = warningWordValidator.validate('미성년자', 2);
  expect(error?.issues[0]?.message).toBe("경고어 '미성년자', '미성년'를 포함할 수 없습니다.");
});
