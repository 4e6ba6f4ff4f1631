import { reportMessage } from '@/device/crash-reports';

import type { Language } from './languages';

/** From each Korean text to the text of one language. */
export type Table = Readonly<Record<string, string>>;

type LoadTable = () => Promise<{ default: Table }>;

// Each is read only when it is wanted. Korean needs none: its texts are the keys.
const tables: Partial<Record<string, LoadTable>> = {
  en: () => import('@/translations/en.json'),
  th: () => import('@/translations/th.json'),
  ja: () => import('@/translations/ja.json'),
  tl: () => import('@/translations/tl.json'),
  id: () => import('@/translations/id.json'),
  ms: () => import('@/translations/ms.json'),
  es: () => import('@/translations/es.json'),
  ar: () => import('@/translations/ar.json'),
  'zh-TW': () => import('@/translations/zh-TW.json'),
  'zh-CN': () => import('@/translations/zh-CN.json'),
  ru: () => import('@/translations/ru.json'),
  vi: () => import('@/translations/vi.json'),
  fr: () => import('@/translations/fr.json'),
  it: () => import('@/translations/it.json'),
  'pt-BR': () => import('@/translations/pt-BR.json'),
  tr: () => import('@/translations/tr.json'),
} satisfies Record<Exclude<Language, 'ko'>, LoadTable>;

/** Texts of a language that can't be had are shown in Korean. */
export async function loadTable(code: string): Promise<Table> {
  try {
    return (await tables[code]?.())?.default ?? {};
  } catch (failure) {
    reportMessage('failed to load translations', { code, failure: String(failure) });
    return {};
  }
}

/** So that a browser can change the language without a network. */
export const fetchTables = () => Promise.allSettled(Object.values(tables).map((load) => load?.()));
