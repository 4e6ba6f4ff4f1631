export { StarCandyScreen as default } from '@/themes/store/star-candy-screen';
