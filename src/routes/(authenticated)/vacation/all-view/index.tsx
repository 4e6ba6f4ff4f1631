export { VacationAllView as default } from '@/leave/overview/all-view-screen';
