import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { REPLY_LIMIT_MS } from '../data/links';
import { useCurrentUser } from '../session/current-user';
import { fetchLaterParts } from '../start/later';
import { waitAtMost } from '../wait-at-most';

import { useMigrationStateActions, useShouldMigrate } from './migration-state-store';

/** Holds for the whole app: a second upload, after signing out and in again, would double every record. */
let isUnderWay = false;

/** Home decides by what the cache holds: without the new soldiers it would open the form of a first one. */
const refreshShown = (client: ApolloClient) =>
  // One that fails must not keep the others from being waited for.
  waitAtMost(REPLY_LIMIT_MS, Promise.allSettled(client.refetchQueries({ include: 'active' }).results));

/** Uploads what the previous generation of the app left on the device, once. */
export function useMigrateToV4() {
  const shouldMigrate = useShouldMigrate();
  const { setShouldMigrate } = useMigrationStateActions();
  const client = useApolloClient();
  const { t, i18n } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { email, userType } = useCurrentUser() ?? {};
  // The back-end treats soldiers by what their user is. A record that is lost for a moment holds nothing up.
  const isReady = shouldMigrate && userType !== null;

  useEffect(() => {
    if (!isReady || isUnderWay) return;
    isUnderWay = true;
    fetchLaterParts()
      .then(({ uploadFormerRecords }) =>
        uploadFormerRecords()({ client, email, t, language: i18n.language, topInset: top }),
      )
      // After a failure too: perhaps only the answer was lost.
      .finally(() => refreshShown(client))
      .catch((failure: unknown) => console.error(failure))
      .finally(() => {
        setShouldMigrate(false);
        isUnderWay = false;
      });
  }, [isReady, setShouldMigrate, client, email, t, i18n, top]);
}
