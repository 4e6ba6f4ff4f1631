import { franc } from 'franc';

import { Language } from '@/frame/languages/languages';

/** The detector's names. It knows Arabic and Malay by their main variety, and only one Chinese. */
const detectorCodes: Record<Exclude<Language, 'zh-TW'>, string> = {
  ko: 'kor',
  en: 'eng',
  th: 'tha',
  ja: 'jpn',
  tl: 'tgl',
  id: 'ind',
  ms: 'zlm',
  es: 'spa',
  ar: 'arb',
  'zh-CN': 'cmn',
  ru: 'rus',
  vi: 'vie',
  fr: 'fra',
  it: 'ita',
  'pt-BR': 'por',
  tr: 'tur',
};
const languageOf = new Map(
  Object.entries(detectorCodes).map(([language, code]) => [code, language as Language]),
);

// Frequent characters that only one of the two Chinese scripts has.
const TRADITIONAL =
  /[們這個來時說國對會學後麼沒過還樣點經愛為與見長開關給讓請謝歡樂聽話語讀書寫進運動員隊軍難離遠邊總當應該實現發頭體鐘錢買賣東車門問間電視腦飛機風雲夢願堅強輕鬆節慶賀聖誕禮從將處無覺認識記憶週歲]/g;
const SIMPLIFIED =
  /[们这个来时说国对会学么没过还样点经爱为与见长开关给让请谢欢乐听话语读书写进运动员队军难离远边总当应该实现发头体钟钱买卖东车门问间电视脑飞机风云梦愿坚强轻松节庆贺圣诞礼从将处无觉认识记忆周岁气]/g;

/** The interface language in which a text is written, or nothing where that can't be told. */
export function getLanguageCode(text: string): Language | undefined {
  // Otherwise short texts would be refused.
  const code = franc(text, { only: [...languageOf.keys()], minLength: text.length });
  const language = languageOf.get(code);
  if (language !== Language.ZHCN) return language;
  const count = (characters: RegExp) => text.match(characters)?.length ?? 0;
  return count(TRADITIONAL) > count(SIMPLIFIED) ? Language.ZHTW : Language.ZHCN;
}
