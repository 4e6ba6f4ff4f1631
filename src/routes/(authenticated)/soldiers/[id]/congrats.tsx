export { CongratsScreen as default } from '@/soldiers/calculator/congrats/congrats-screen';
