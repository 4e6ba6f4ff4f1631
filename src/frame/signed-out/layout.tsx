import { useApolloClient } from '@apollo/client/react';
import { Redirect, Stack } from 'expo-router';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { hideSplashScreen } from '@/device/splash-screen';

import { useNewCalculatorStore } from '../ads/calculator-choice';
import { persistor } from '../data/cache';
import { isSignedIn } from '../session/auth-token-store';
import { forgetUser } from '../session/forget-user';

/** A browser's history and addresses lead here during a session too. */
export function SignedOutLayout() {
  const [wasSignedIn] = useState(isSignedIn);
  return wasSignedIn ? <Redirect href="/(authenticated)/(tabs)" /> : <SignedOutStack />;
}

/** Entering the signed-out area leaves nothing of a former session behind. */
function SignedOutStack() {
  const client = useApolloClient();
  useEffect(() => {
    void client
      .clearStore()
      .finally(persistor.purge)
      .catch(() => undefined);
    // Signing out did so first, but answers may have come before the screens were gone.
    forgetUser();
    useNewCalculatorStore.getState().actions.reset();
  }, [client]);

  return (
    <View className="flex-1" onLayout={hideSplashScreen}>
      <Stack
        screenOptions={{ headerShown: false, animation: 'ios_from_right', fullScreenGestureEnabled: true }}
      />
    </View>
  );
}
