export { SearchMenuScreen as default } from '@/meals/search/search-menu-screen';
