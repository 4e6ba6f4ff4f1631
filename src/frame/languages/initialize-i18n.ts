import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';

import { whenHydrated } from '../storage/persisted';

import { changeLanguage } from './change-language';
import { Language } from './languages';
import { loadTable } from './load-table';
import { useSelectedLanguageStore } from './selected-language-store';

/** Sets the translations up in the language that was chosen last. */
export async function initializeI18n() {
  await whenHydrated(useSelectedLanguageStore);
  const { selectedLanguage } = useSelectedLanguageStore.getState();
  const i18n = createInstance();
  await i18n.use(initReactI18next).init({
    // A text without a translation shows as its key, which is the Korean text.
    resources: { [selectedLanguage]: { translations: await loadTable(selectedLanguage) } },
    lng: selectedLanguage,
    fallbackLng: Language.KO,
    ns: ['translations'],
    defaultNS: 'translations',
    // The keys are sentences: their dots and colons mean nothing.
    keySeparator: false,
    nsSeparator: false,
    returnEmptyString: true,
    interpolation: { escapeValue: false },
    debug: false,
  });
  // Another tab of the browser may choose too.
  useSelectedLanguageStore.subscribe(({ selectedLanguage: code }) => {
    if (code !== i18n.language) void changeLanguage(i18n, code);
  });
}
