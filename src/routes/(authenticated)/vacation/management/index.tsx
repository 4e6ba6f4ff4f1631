export { VacationManagementScreen as default } from '@/leave/management/vacation-management-screen';
