export { LanguageMain as default } from '@/frame/languages/language-main';
