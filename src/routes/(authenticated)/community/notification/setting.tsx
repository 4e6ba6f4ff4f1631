export { NotificationSettingScreen as default } from '@/community/notifications/notification-setting-screen';
