import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';

import { whenHydrated } from '../storage/persisted';

import { Language, languages } from './languages';
import { useSelectedLanguageStore } from './selected-language-store';

// A text without a translation shows as its key, which is the Korean text.
export const resources = Object.fromEntries(languages.map((code) => [code, { translations: {} }]));

/** Sets the translations up in the language that was chosen last. */
export async function initializeI18n() {
  await whenHydrated(useSelectedLanguageStore);
  await createInstance()
    .use(initReactI18next)
    .init({
      resources,
      lng: useSelectedLanguageStore.getState().selectedLanguage,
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
}
