import { useTranslation } from 'react-i18next';

export function useLanguage() {
  const { i18n } = useTranslation();
  return {
    activeLanguage: i18n.language,
    changeLanguage: (code: string) => i18n.changeLanguage(code),
  };
}
