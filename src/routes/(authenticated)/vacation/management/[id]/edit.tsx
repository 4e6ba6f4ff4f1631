export { EditVacationScreen as default } from '@/leave/forms/leave/edit-vacation-screen';
