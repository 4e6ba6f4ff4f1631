import type english from './en.json';

/** Read the same in every language, so that no table holds them. */
type Untranslated = '남은 복무일 중 일과일 비율' | '무기한' | '오늘' | '블랙' | '팬' | 'ROTC';

/**
 * A text of the code that the tables translate. It is its own key in them.
 *
 * The compiler can't follow the messages of form checks: write them with `satisfies KoreanText`. What is known only
 * at run time, such as they and the server's words, is looked up with itself as the default: `t(text, text)`.
 */
export type KoreanText = keyof typeof english | Untranslated;

export type Translate = (text: KoreanText) => string;

declare module 'i18next' {
  interface CustomTypeOptions {
    defaultNS: 'translations';
    keySeparator: false;
    nsSeparator: false;
    resources: { translations: Record<KoreanText, string> };
  }
}
