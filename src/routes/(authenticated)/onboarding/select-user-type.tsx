export { SelectUserTypeScreen as default } from '@/frame/user-type/select-user-type-screen';
