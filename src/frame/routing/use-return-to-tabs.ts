import { type Href, router, useNavigation } from 'expo-router';

import { replaceStack } from './replace-stack';

/**
 * Closes this screen and all others above the tabs, if it is still the one shown. `tab` opens when an address led
 * here, so that no tab lies below.
 */
export function useReturnToTabs() {
  const navigation = useNavigation();
  return (tab: Href) => {
    if (!navigation.isFocused()) return;
    if (navigation.getState()?.routes[0]?.name === '(tabs)') router.dismissAll();
    else replaceStack(tab);
  };
}
