export { StoreScreen as default } from '@/themes/store/store-screen';
