export { ProfileEditScreen as default } from '@/themes/profile-editor/profile-edit-screen';
