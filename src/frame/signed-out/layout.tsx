import { useApolloClient } from '@apollo/client/react';
import { Stack } from 'expo-router';
import { useEffect } from 'react';
import { View } from 'react-native';

import { hideSplashScreen } from '@/device/splash-screen';

import { useNewCalculatorStore } from '../ads/calculator-choice';
import { persistor } from '../data/cache';

/** The signed-out area: entering it leaves nothing of a former session behind. */
export function SignedOutLayout() {
  const client = useApolloClient();
  useEffect(() => {
    void client.clearStore().finally(persistor.purge);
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
