export { MyPageScreen as default } from '@/community/my-page/my-page-screen';
