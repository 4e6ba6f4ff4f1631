export { LicenseScreen as default } from '@/settings/licenses/license-screen';
