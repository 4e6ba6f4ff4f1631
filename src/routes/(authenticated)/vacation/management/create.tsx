export { CreateVacationScreen as default } from '@/leave/forms/leave/create-vacation-screen';
