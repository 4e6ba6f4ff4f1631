import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { fetchMigration } from '@/pieces/fetch-migration';

import { useCurrentUser } from '../session/current-user';

import { useMigrationStateActions, useShouldMigrate } from './migration-state-store';

/** Holds for the whole app: a second upload, after signing out and in again, would double every record. */
let isUnderWay = false;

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
    fetchMigration()
      .then(({ uploadFormerRecords }) =>
        uploadFormerRecords({ client, email, t, language: i18n.language, topInset: top }),
      )
      .catch((failure: unknown) => console.error(failure))
      .finally(() => {
        setShouldMigrate(false);
        isUnderWay = false;
      });
  }, [isReady, setShouldMigrate, client, email, t, i18n, top]);
}
