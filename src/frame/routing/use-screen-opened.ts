import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

/** Runs an action once, when the screen has slid in: a keyboard or a sheet that opens before would stutter. */
export function useScreenOpened(action: () => void) {
  const navigation = useNavigation();
  const onOpened = useEffectEvent(action);
  useEffect(() => {
    // The name of the event is known to stacks alone.
    const stop = navigation.addListener('transitionEnd' as 'focus', () => {
      stop();
      onOpened();
    });
    return stop;
  }, [navigation]);
}
