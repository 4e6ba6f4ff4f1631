/*
 * Loads the list query and draws a waiting or retry view until there is data. From then on, nested
 * providers hold the mode, the rows, the marks and the chosen representative, and the header and
 * the list read from them. A back button handler sits among the providers, because it has to reset
 * three of them.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { SheetHost } from '@/design/sheet/sheet-host';
import { watchBackButton } from '@/device/back-button';
import { useCustomQuery } from '@/frame/data/use-custom-query';
import { NotThereYet } from '@/frame/errors/not-there-yet';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';

import { ToastCleanup } from './deletion';
import { HeaderContainer } from './header';
import { ListContainer } from './list';
import { getSoldierListPageQuery } from './rows';
import {
  DataProvider,
  DeletedSoldierStoreProvider,
  ModeStoreProvider,
  RepresentativeSoldierStoreProvider,
  SoldierListProvider,
  useDeletedSoldierStoreActions,
  useMode,
  useModeStoreActions,
  useRepresentativeSoldierStoreActions,
} from './stores';

export function SoldierListScreen() {
  const { t } = useTranslation();
  const { data, loading, refetch } = useCustomQuery(getSoldierListPageQuery);
  // Tests the data and not `loading`, so a list that is there stays on the screen while it is
  // fetched again.
  if (!data) {
    return (
      <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
        <PushedAppBar title={t('군인 목록')} />
        <View className="flex-1">
          <NotThereYet isLoading={loading} onRetry={refetch} />
        </View>
      </SafeAreaViewFixed>
    );
  }
  // The nesting order matters. The representative's provider reads the stored rows from
  // `DataProvider`, and `SoldierListProvider` joins those rows with the marks and the choice, so
  // it has to be inside all three.
  return (
    <>
      <ModeStoreProvider>
        <DataProvider rawData={data}>
          <DeletedSoldierStoreProvider>
            <RepresentativeSoldierStoreProvider>
              <AndroidBackButtonHandler />
              <SoldierListProvider>
                {/* The sheets are drawn in their host, where they need the list. */}
                <SheetHost>
                  <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
                    <HeaderContainer />
                    <ListContainer />
                  </SafeAreaViewFixed>
                </SheetHost>
              </SoldierListProvider>
            </RepresentativeSoldierStoreProvider>
          </DeletedSoldierStoreProvider>
        </DataProvider>
      </ModeStoreProvider>
      <ToastCleanup />
    </>
  );
}

/** The phone's back button leaves a mode before it leaves the screen. */
function AndroidBackButtonHandler() {
  const isEditing = useMode() !== 'default';
  const isFocused = useIsFocused();
  const { setMode } = useModeStoreActions();
  const { reset: resetDeleted } = useDeletedSoldierStoreActions();
  const { reset: resetRepresentative } = useRepresentativeSoldierStoreActions();
  // An effect event sees the actions of the latest render. The representative's actions are made
  // anew when their provider renders, so as dependencies they would make the effect subscribe
  // again and again.
  const cancel = useEffectEvent(() => {
    setMode('default');
    // Takes back just the marks; soldiers whose deletion is confirmed stay hidden.
    resetDeleted();
    resetRepresentative();
  });
  useEffect(() => {
    // In the default mode, or with another screen on top, the button is left to its usual
    // handling. The value returned below is React's cleanup, run when either condition changes or
    // the screen goes.
    if (!isEditing || !isFocused) return undefined;
    return watchBackButton(() => cancel());
  }, [isEditing, isFocused]);
  return null;
}
