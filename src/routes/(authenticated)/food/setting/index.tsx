export { FoodSettingScreen as default } from '@/meals/settings/food-setting-screen';
