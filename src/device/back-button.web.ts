import type * as phone from './back-button';

// The browser's own back button belongs to the router.

export const watchBackButton: typeof phone.watchBackButton = () => () => undefined;

export const leaveApp: typeof phone.leaveApp = () => undefined;

export const showSystemToast: typeof phone.showSystemToast = () => undefined;
