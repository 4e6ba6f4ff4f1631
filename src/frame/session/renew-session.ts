import { useAuthTokenStore } from './auth-token-store';
import { sessionOverErrors, showSessionExpiredAlert } from './session-expired';
import { validateAuthTokens } from './validate-auth-tokens';

/** Renews the running session and tells whether that went well. One that is over for good says so in an alert. */
export async function renewSession() {
  try {
    const pair = await validateAuthTokens();
    return useAuthTokenStore.getState().actions.initializeSession(pair).isSuccess;
  } catch (failure) {
    sessionOverErrors(failure).forEach(showSessionExpiredAlert);
    return false;
  }
}
