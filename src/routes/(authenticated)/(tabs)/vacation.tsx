export { Vacation as default } from '@/leave/home/vacation-screen';
