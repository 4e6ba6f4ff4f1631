import { Alert } from '@/device/alert';

import { codeOf, graphQLErrorsOf } from '../data/error-codes';

import { useAuthTokenStore } from './auth-token-store';
import { logout } from './logout';

const SESSION_OVER = ['REFRESH_TOKEN_EXPIRED_ERROR', 'USER_NOT_FOUND_ERROR'];

/** Those of a failure's errors that say that the session is over for good. */
export const sessionOverErrors = (failure: unknown) =>
  graphQLErrorsOf(failure).filter((error) => SESSION_OVER.includes(codeOf(error) ?? ''));

let isTold = false;

/** Several requests may learn it; it is told once, and no more while or after the user signs out. */
export function showSessionExpiredAlert() {
  if (isTold || !useAuthTokenStore.getState().refreshToken) return;
  isTold = true;
  const signOut = () =>
    logout()
      .catch(() => undefined)
      .finally(() => {
        isTold = false;
      });
  Alert.alert('Session is expired. Please sign-in again.', undefined, [{ onPress: () => void signOut() }]);
}
