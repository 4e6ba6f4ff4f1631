export { PreviewItemSettingsRoute as default } from '@/soldiers/records/preview-items/settings/preview-item-settings-screen';
