export { SoldierEditScreen as default } from '@/soldiers/records/edit/soldier-edit-screen';
