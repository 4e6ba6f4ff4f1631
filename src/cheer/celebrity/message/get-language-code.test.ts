/*
 * Checks one sample for each of several languages, the same Chinese sentence in both scripts, and
 * that symbols alone or an empty text give no language.
 */
import { getLanguageCode } from './get-language-code';

test.each([
  ['ko', '오늘도 건강하게 지내세요, 항상 응원합니다'],
  ['en', 'You have always been our shining star. We will wait for you'],
  ['ja', '今日もお疲れ様です。いつも応援しています。'],
  ['zh-CN', '我们永远爱你，等你回来！请注意身体。'],
  ['zh-TW', '我們永遠愛你，等你回來！請注意身體。'],
  ['ar', 'نحن نحبك وننتظر عودتك بفارغ الصبر'],
  ['ms', 'Kami sentiasa menyokong awak dan menunggu awak pulang. Jaga kesihatan awak ketika berkhidmat.'],
  ['th', 'พวกเรารักคุณและจะรอคุณกลับมาเสมอ'],
  [undefined, '♥♥♥ !!! ♥♥♥ !!! ♥♥♥'],
  [undefined, ''],
])('%s: %s', (language, text) => expect(getLanguageCode(text)).toBe(language));
