export { NotificationScreen as default } from '@/community/notifications/notification-screen';
