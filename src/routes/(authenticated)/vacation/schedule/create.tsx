export { CreateVacationScheduleScreen as default } from '@/leave/forms/trip/create-vacation-schedule-screen';
