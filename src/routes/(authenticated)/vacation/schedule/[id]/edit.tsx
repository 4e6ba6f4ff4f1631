export { EditVacationScheduleScreen as default } from '@/leave/forms/trip/edit-vacation-schedule-screen';
