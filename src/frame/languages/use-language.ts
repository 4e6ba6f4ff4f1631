import { useTranslation } from 'react-i18next';

import { changeLanguage } from './change-language';

export function useLanguage() {
  const { i18n } = useTranslation();
  return {
    activeLanguage: i18n.language,
    changeLanguage: (code: string) => changeLanguage(i18n, code),
  };
}
