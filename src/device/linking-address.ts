import { clearInitialURL, useLinkingURL } from 'expo-linking';

/** The address that opened the app, or the latest that reached it since. */
export const useLinkingAddress = useLinkingURL;

/** From now on there is none, until another comes. */
export const forgetLinkingAddress = clearInitialURL;
