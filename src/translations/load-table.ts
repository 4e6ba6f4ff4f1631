import { reportMessage } from '@/device/crash-reports';
import type { Language } from '@/frame/languages/languages';

/** From each Korean text to the text of one language. */
export type Table = Readonly<Record<string, string>>;

type LoadTable = () => Promise<{ default: Table }>;

// Each is read only when it is wanted. Korean needs none: its texts are the keys.
const tables: Partial<Record<string, LoadTable>> = {
  en: () => import('./en.json'),
  th: () => import('./th.json'),
  ja: () => import('./ja.json'),
  tl: () => import('./tl.json'),
  id: () => import('./id.json'),
  ms: () => import('./ms.json'),
  es: () => import('./es.json'),
  ar: () => import('./ar.json'),
  'zh-TW': () => import('./zh-TW.json'),
  'zh-CN': () => import('./zh-CN.json'),
  ru: () => import('./ru.json'),
  vi: () => import('./vi.json'),
  fr: () => import('./fr.json'),
  it: () => import('./it.json'),
  'pt-BR': () => import('./pt-BR.json'),
  tr: () => import('./tr.json'),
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
