export { MyAccountScreen as default } from '@/settings/account/my-account-screen';
