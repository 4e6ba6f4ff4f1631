import { GoogleSignin } from '@react-native-google-signin/google-signin';

export type GoogleAnswer = { isCancelled: true } | { isCancelled: false; idToken: string | null };

GoogleSignin.configure({
  webClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? 'example.apps.googleusercontent.com',
  offlineAccess: true,
  forceCodeForRefreshToken: true,
});

/** Lets the person choose a Google account; answers its identity token. */
export async function signInWithGoogle(): Promise<GoogleAnswer> {
  const response = await GoogleSignin.signIn();
  if (response.type === 'cancelled') return { isCancelled: true };
  return { isCancelled: false, idToken: response.data.idToken };
}
