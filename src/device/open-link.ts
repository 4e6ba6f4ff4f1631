import { Linking } from 'react-native';

/** Opens a link as the system does; the app's own come back to the router. */
export const openLink = (url: string): Promise<unknown> => Linking.openURL(url);

/** Opens the system's own settings of this app. */
export const openAppSettings = (): Promise<unknown> => Linking.openSettings();
