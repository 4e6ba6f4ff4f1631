import type { i18n } from 'i18next';

import { loadTable } from './load-table';

let underWay: { code: string; end: Promise<void> } | undefined;

/** Shows the app in another language. The row that was tapped and the stored choice may both ask for it. */
export function changeLanguage(translations: i18n, code: string) {
  if (underWay?.code === code) return underWay.end;
  const change = async () => {
    const table = await loadTable(code);
    translations.addResourceBundle(code, 'translations', table);
    // Another one may have been chosen meanwhile.
    if (underWay !== own) return;
    await translations.changeLanguage(code);
    underWay = undefined;
  };
  const own = { code, end: change() };
  underWay = own;
  return own.end;
}
