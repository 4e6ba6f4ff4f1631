import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

/** Runs once, when the screen has come to rest in its place: a sheet or a keyboard would disturb its way there. */
export function useOnOpened(action: () => void) {
  const navigation = useNavigation();
  const run = useEffectEvent(action);
  useEffect(() => {
    const stop = (
      navigation as { addListener: (type: 'transitionEnd', listener: () => void) => () => void }
    ).addListener('transitionEnd', () => {
      stop();
      run();
    });
    return stop;
  }, [navigation]);
}
