/*
 * Brings the stored session up to date at the start. The order matters: the token store is read
 * from storage first, then a session under the former key replaces its pair, and only then is the
 * pair exchanged for a new one. A failure that ends the session for good leads to a logout.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { z } from 'zod';

import { V3_AUTH_KEY } from '../migration/former-keys';
import { whenHydrated } from '../storage/persisted';

import { useAuthTokenStore } from './auth-token-store';
import { logout } from './logout';
import { sessionOverErrors } from './session-expired';
import { validateAuthTokens } from './validate-auth-tokens';

export async function migrateAuthTokens() {
  const text = await AsyncStorage.getItem(V3_AUTH_KEY);
  if (text === null) return;
  let stored: unknown;
  try {
    stored = JSON.parse(text);
  } catch {
    return;
  }
  const v3Session = z.object({ id: z.number(), accessToken: z.string(), refreshToken: z.string() });
  const { data } = v3Session.safeParse(stored);
  // An entry that is no JSON or has another shape stays in storage, and the pair already in the
  // store is used.
  if (!data) return;
  useAuthTokenStore.getState().actions.updateAuthTokens(data);
  AsyncStorage.removeItem(V3_AUTH_KEY).catch(() => undefined);
}

/** Checks and renews the stored session. Without a network it stays as it was. */
export async function initializeAuth() {
  await whenHydrated(useAuthTokenStore);
  try {
    await migrateAuthTokens();
    const pair = await validateAuthTokens();
    return useAuthTokenStore.getState().actions.initializeSession(pair);
  } catch (failure) {
    if (sessionOverErrors(failure).length > 0) await logout();
    return { isSuccess: false };
  }
}
