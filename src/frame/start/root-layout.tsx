import '@/design/tokens/interop';

import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { PortalHost } from '@rn-primitives/portal';
import { ThemeProvider } from 'expo-router/react-navigation';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';

import { SystemAlertHost } from '@/device/alert';
import { startCrashReports, withCrashReports } from '@/device/crash-reports';
import { setNotificationPresentation } from '@/device/notifications';
import { startPrimaryAds } from '@/device/primary-ads';
import { holdSplashScreen } from '@/device/splash-screen';
import { ModalBackground } from '@/design/modal/modal-scope';
import { SHEET_LAYER } from '@/design/sheet/sheet-layer';
import { AlertDialogAndToast } from '@/design/toast/alert-dialog-and-toast';

import { initializeAds } from '../ads/initialize-ads';
import { env, isDev, isProd } from '../env';
import { CheckShouldRequiredUpdateLayout } from '../gates/update-gates';

import { navigationTheme } from './navigation-theme';
import { started } from './started';
import { TouchScope } from './touch-scope';

startPrimaryAds(isProd, [], true);
startCrashReports({ dsn: env.SENTRY_DSN, environment: isDev ? 'development' : 'production' });
setNotificationPresentation();
holdSplashScreen();

// Begins now: the router takes a while until it draws the layout.
const start = started;

export const RootLayout = withCrashReports(RootLayoutWithoutClient);

function RootLayoutWithoutClient() {
  const [client, setClient] = useState<ApolloClient>();
  useEffect(() => {
    void start.then(setClient);
    void initializeAds();
  }, []);

  // Until then the splash screen stays.
  if (!client) return null;
  return (
    <>
      <StatusBar style="dark" />
      <TouchScope>
        <ThemeProvider value={navigationTheme}>
          <ApolloProvider client={client}>
            <ActionSheetProvider>
              <ModalBackground className="flex-1">
                <CheckShouldRequiredUpdateLayout />
              </ModalBackground>
            </ActionSheetProvider>
            <PortalHost name={SHEET_LAYER} />
            <AlertDialogAndToast />
            <PortalHost />
            <SystemAlertHost />
          </ApolloProvider>
        </ThemeProvider>
      </TouchScope>
    </>
  );
}
