import type { NativeStackNavigationProp } from 'expo-router';

type Navigation = NativeStackNavigationProp<Record<string, object | undefined>>;

/** Calls back whenever a screen has slid into view; answers the function that ends it. */
export const watchArrival = (navigation: Navigation, listener: () => void) =>
  navigation.addListener('transitionEnd', ({ data }) => {
    if (!data.closing) listener();
  });
