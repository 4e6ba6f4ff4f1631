import type { i18n } from 'i18next';

import { loadTable } from './load-table';

let lastWanted: string | undefined;

/** Shows the app in another language. */
export async function changeLanguage(translations: i18n, code: string) {
  lastWanted = code;
  const table = await loadTable(code);
  translations.addResourceBundle(code, 'translations', table);
  // Another one may have been chosen meanwhile.
  if (lastWanted === code) await translations.changeLanguage(code);
}
