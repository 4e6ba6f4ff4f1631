export { SoldierListScreen as default } from '@/soldiers/list/soldier-list-screen';
