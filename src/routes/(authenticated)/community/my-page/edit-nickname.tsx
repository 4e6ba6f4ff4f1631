export { EditNicknameScreen as default } from '@/community/my-page/edit-nickname-screen';
