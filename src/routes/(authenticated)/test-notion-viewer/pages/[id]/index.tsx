export { TestPageScreen as default } from '@/benefits/content-viewer/test-pages/test-page-screen';
