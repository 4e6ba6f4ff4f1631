import { useTranslation } from 'react-i18next';

import { loadTable } from '@/translations/load-table';

let lastWanted: string | undefined;

export function useLanguage() {
  const { i18n } = useTranslation();
  return {
    activeLanguage: i18n.language,
    async changeLanguage(code: string) {
      lastWanted = code;
      const table = await loadTable(code);
      i18n.addResourceBundle(code, 'translations', table);
      // Another one may have been chosen meanwhile.
      if (lastWanted === code) await i18n.changeLanguage(code);
    },
  };
}
