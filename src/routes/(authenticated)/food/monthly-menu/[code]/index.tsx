export { MonthlyMenuScreen as default } from '@/meals/month/monthly-menu-screen';
