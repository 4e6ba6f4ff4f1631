export { FindMenuScreen as default } from '@/meals/finder/find-menu-screen';
