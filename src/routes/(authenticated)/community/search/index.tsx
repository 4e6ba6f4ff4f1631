export { SearchScreen as default } from '@/community/search/search-screen';
