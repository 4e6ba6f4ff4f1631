export { SoldierCreateScreen as default } from '@/soldiers/records/create/soldier-create-screen';
