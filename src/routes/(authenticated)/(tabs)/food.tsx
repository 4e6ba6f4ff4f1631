export { Food as default } from '@/meals/home/food-screen';
