import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import type * as phone from './use-screen-opened';

/** Screens don't slide in a browser, and their stack tells of no end. */
export const useScreenOpened: typeof phone.useScreenOpened = (action) => {
  const navigation = useNavigation();
  const onOpened = useEffectEvent(action);
  useEffect(() => {
    if (navigation.isFocused()) {
      onOpened();
      return;
    }
    const stop = navigation.addListener('focus', () => {
      stop();
      onOpened();
    });
    return stop;
  }, [navigation]);
};
