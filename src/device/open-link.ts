import { Linking } from 'react-native';

/** Opens a link as the system does; the app's own come back to the router. */
export const openLink = (url: string): Promise<unknown> => Linking.openURL(url);
