export { VersionPasswordScreen as default } from '@/settings/staff/version-password-screen';
