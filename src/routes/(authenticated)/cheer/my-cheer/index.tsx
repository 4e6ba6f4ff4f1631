export { MyCheerScreen as default } from '@/cheer/my-cheer/my-cheer-screen';
