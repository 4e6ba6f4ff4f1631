import { useEffect } from 'react';

import { watchForeground } from '@/device/foreground';

import { useAuthTokenStore } from './auth-token-store';
import { sessionOverErrors, showSessionExpiredAlert } from './session-expired';
import { validateAuthTokens } from './validate-auth-tokens';

async function validate() {
  try {
    useAuthTokenStore.getState().actions.initializeSession(await validateAuthTokens());
  } catch (failure) {
    sessionOverErrors(failure).forEach(showSessionExpiredAlert);
  }
}

/** Renews the session at every return to the foreground. */
export function useValidateTokenOnForeground() {
  useEffect(() => watchForeground({ onReturn: () => void validate() }), []);
}
