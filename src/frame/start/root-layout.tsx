import '@/design/tokens/interop';

import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { PortalHost } from '@rn-primitives/portal';
import { ThemeProvider } from 'expo-router/react-navigation';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';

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
import { startUp } from './start-up';

startPrimaryAds(isProd, [], true);
startCrashReports({ dsn: env.SENTRY_DSN, environment: isDev ? 'development' : 'production' });
setNotificationPresentation();
holdSplashScreen();

export const RootLayout = withCrashReports(RootLayoutWithoutClient);

function RootLayoutWithoutClient() {
  const [client, setClient] = useState<ApolloClient>();
  useEffect(() => {
    void startUp().then(setClient);
    void initializeAds();
  }, []);

  // Until then the splash screen stays.
  if (!client) return null;
  return (
    <>
      <StatusBar style="dark" />
      <KeyboardProvider statusBarTranslucent>
        <ThemeProvider value={navigationTheme}>
          <ApolloProvider client={client}>
            <GestureHandlerRootView className="flex-1">
              <ActionSheetProvider>
                <ModalBackground>
                  <CheckShouldRequiredUpdateLayout />
                </ModalBackground>
              </ActionSheetProvider>
              <PortalHost name={SHEET_LAYER} />
            </GestureHandlerRootView>
            <ReducedMotionConfig mode={ReduceMotion.Never} />
            <AlertDialogAndToast />
            <PortalHost />
            <SystemAlertHost />
          </ApolloProvider>
        </ThemeProvider>
      </KeyboardProvider>
    </>
  );
}
