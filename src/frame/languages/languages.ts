/** The interface languages in the order of the list. */
export const Language = {
  KO: 'ko',
  EN: 'en',
  TH: 'th',
  JA: 'ja',
  TL: 'tl',
  ID: 'id',
  MS: 'ms',
  ES: 'es',
  AR: 'ar',
  ZHTW: 'zh-TW',
  ZHCN: 'zh-CN',
  RU: 'ru',
  VI: 'vi',
  FR: 'fr',
  IT: 'it',
  PTBR: 'pt-BR',
  TR: 'tr',
} as const;

export type Language = (typeof Language)[keyof typeof Language];

export const languages: readonly Language[] = Object.values(Language);

const names: Record<Language, string> = {
  ko: '한글',
  en: 'English',
  th: 'ไทย',
  ja: '日本',
  tl: 'Filipino',
  id: 'bahasa Indonesia',
  ms: 'Malay',
  es: 'Español',
  ar: 'العربية',
  'zh-TW': '繁體中文',
  'zh-CN': '简体中文',
  ru: 'Русский',
  vi: 'Tiếng Việt',
  fr: 'Français',
  it: 'Italiano',
  'pt-BR': 'Português do Brasil',
  tr: 'Türkçe',
};

export const getLanguageName = (code: string) => (names as Record<string, string>)[code] ?? names.ko;
