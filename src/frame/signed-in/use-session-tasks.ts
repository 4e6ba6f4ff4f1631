/*
 * Gathers the hooks that work alongside the signed-in screens into one call. They are called
 * without conditions, since React needs the same hooks in the same order at every render.
 */
import { useSetPrimaryAdUser } from '../ads/use-set-primary-ad-user';
import { useSetFirebaseUser, useSetSentryUser } from '../analytics/use-set-users';
import { useMigrateToV4 } from '../migration/use-migrate-to-v4';
import { useFcmTokenRefresh, useUpdateFcmToken } from '../push/fcm-token';
import { useForegroundFirebaseNotification } from '../push/use-foreground-firebase-notification';
import { useNotificationObserver } from '../push/use-notification-observer';
import {
  useUpdateStoreReviewFirstOpenedDate,
  useUpdateStoreReviewLastOpenedDates,
} from '../review/opened-dates';
import { useValidateTokenOnForeground } from '../session/use-validate-token-on-foreground';

/** What goes on in the background for as long as somebody is signed in. */
export function useSessionTasks() {
  useNotificationObserver();
  useForegroundFirebaseNotification();
  useFcmTokenRefresh();
  useValidateTokenOnForeground();
  useSetFirebaseUser();
  useSetSentryUser();
  useSetPrimaryAdUser();
  // SignedInMain may show a spinner instead of the stack while records wait for their upload, so
  // this has to be called before that choice.
  useMigrateToV4();
  useUpdateFcmToken();
  useUpdateStoreReviewFirstOpenedDate();
  useUpdateStoreReviewLastOpenedDates();
}
