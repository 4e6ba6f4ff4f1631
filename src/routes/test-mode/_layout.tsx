export { TestModeLayout as default } from '@/frame/settings/test-mode-layout';
