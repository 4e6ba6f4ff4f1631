export { ChooseMenuScreen as default } from '@/meals/choice/choose-menu-screen';
