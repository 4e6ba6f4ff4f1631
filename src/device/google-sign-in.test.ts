/*
 * Checks that a development account is offered only when the debug build, the setting and the
 * environment all agree; each later row changes one of the three and gets Google's token.
 */
import { signInWithGoogle } from './google-sign-in';

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: jest.fn(),
    signIn: jest.fn(async () => ({ type: 'success', data: { idToken: 'google' } })),
  },
}));

/**
 * Takes the first account offered, hence the soldier in the expected token.
 */
const choose = async ([first]: string[]) => first;

test.each([
  ['a development build that asks for them', true, 'true', 'development', 'dev:soldier@example.com'],
  ['any other development build', true, 'false', 'development', 'google'],
  ['a build for production', true, 'true', 'production', 'google'],
  ['a release', false, 'true', 'development', 'google'],
])('development accounts: %s', async (_, isDebugBuild, setting, appEnv, idToken) => {
  Object.assign(process.env, { EXPO_PUBLIC_APP_ENV: appEnv, EXPO_PUBLIC_DEV_SIGN_IN: setting });
  Object.assign(globalThis, { __DEV__: isDebugBuild });
  const answer = await signInWithGoogle(choose);
  // Put back before the check, so that a failed one doesn't leave false behind.
  Object.assign(globalThis, { __DEV__: true });
  expect(answer).toEqual({ isCancelled: false, idToken });
});
