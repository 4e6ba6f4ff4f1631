export { TestPageListScreen as default } from '@/benefits/content-viewer/test-pages/test-page-list-screen';
