import { useNavigation } from 'expo-router';
import { usePreventRemove } from 'expo-router/react-navigation';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { holdPage } from '@/device/page';
import { useBrowserBack } from '@/device/use-browser-back';

import { goBack } from './go-back';

type Held = Parameters<Parameters<typeof usePreventRemove>[1]>[0]['data']['action'];

/** Holds back every way out of this screen while it has something to lose, for the screen to ask first. */
export function useLeaveGuard(hasChanges: boolean) {
  const navigation = useNavigation();
  const [held, setHeld] = useState<Held>();

  usePreventRemove(hasChanges, ({ data }) => {
    Keyboard.dismiss();
    setHeld(data.action);
  });
  // Held back later, the browser would already stand at the address before.
  useBrowserBack(goBack);
  useEffect(() => (hasChanges ? holdPage() : undefined), [hasChanges]);

  return {
    isAsking: held !== undefined,
    stay: () => setHeld(undefined),
    leave: () => {
      setHeld(undefined);
      if (held) navigation.dispatch(held);
    },
  };
}
