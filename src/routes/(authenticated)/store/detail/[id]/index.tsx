export { StoreDetailScreen as default } from '@/themes/detail/store-detail-screen';
