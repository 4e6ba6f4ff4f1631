import { Alert } from '@/device/alert';

import { codeOf, graphQLErrorsOf } from '../data/error-codes';

import { logout } from './logout';

const SESSION_OVER = ['REFRESH_TOKEN_EXPIRED_ERROR', 'USER_NOT_FOUND_ERROR'];

/** How many of a failure's errors say that the session is over for good. */
export const sessionOverErrors = (failure: unknown) =>
  graphQLErrorsOf(failure).filter((error) => SESSION_OVER.includes(codeOf(error) ?? ''));

export function showSessionExpiredAlert() {
  Alert.alert('Session is expired. Please sign-in again.', undefined, [
    { onPress: () => void logout().catch(() => undefined) },
  ]);
}
