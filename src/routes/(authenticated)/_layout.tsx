export { SignedInLayout as default } from '@/frame/signed-in/layout';

// A screen that a link opens lies above the tabs, so that going back leads to them.
export const unstable_settings = { initialRouteName: '(tabs)' };
