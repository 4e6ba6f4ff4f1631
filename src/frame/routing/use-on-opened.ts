import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { watchArrival } from '@/device/screen-arrival';

/** Runs once, when the screen has come to rest in its place: a sheet or a keyboard would disturb its way there. */
export function useOnOpened(action: () => void) {
  const navigation = useNavigation<Parameters<typeof watchArrival>[0]>();
  const run = useEffectEvent(action);
  useEffect(() => {
    const stop = watchArrival(navigation, () => {
      stop();
      run();
    });
    return stop;
  }, [navigation]);
}
