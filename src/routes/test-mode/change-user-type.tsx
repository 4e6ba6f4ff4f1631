export { ChangeUserTypeScreen as default } from '@/settings/staff/change-user-type-screen';
