import { GoogleSignin } from '@react-native-google-signin/google-signin';

import { DEVELOPMENT_ACCOUNTS, developmentToken } from './development-accounts';

export type GoogleAnswer = { isCancelled: true } | { isCancelled: false; idToken: string | null };

GoogleSignin.configure({
  webClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? 'example.apps.googleusercontent.com',
  offlineAccess: true,
  forceCodeForRefreshToken: true,
});

/** Whoever tests the app without a Google client takes an account of the development back-end. No release does. */
const isDevelopmentSignIn = () =>
  __DEV__ &&
  process.env.EXPO_PUBLIC_DEV_SIGN_IN === 'true' &&
  process.env.EXPO_PUBLIC_APP_ENV === 'development';

/**
 * Lets the person choose a Google account; answers its identity token.
 * A development build asks with `choose`, which answers undefined when nobody was chosen.
 */
export async function signInWithGoogle(
  choose: (accounts: string[]) => Promise<string | undefined>,
): Promise<GoogleAnswer> {
  if (isDevelopmentSignIn()) {
    const newcomer = `new-${Date.now().toString(36)}@example.com`;
    const account = await choose([...DEVELOPMENT_ACCOUNTS, newcomer]);
    return account === undefined
      ? { isCancelled: true }
      : { isCancelled: false, idToken: developmentToken(account) };
  }
  const response = await GoogleSignin.signIn();
  if (response.type === 'cancelled') return { isCancelled: true };
  return { isCancelled: false, idToken: response.data.idToken };
}
