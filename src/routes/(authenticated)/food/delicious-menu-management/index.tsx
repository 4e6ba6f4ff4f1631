export { DeliciousMenuManagementScreen as default } from '@/meals/keywords/delicious-menu-management-screen';
