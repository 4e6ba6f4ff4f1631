import { router, useNavigation } from 'expo-router';

/** Closes this screen and all others above the tabs, if it is still the one shown. */
export function useReturnToTabs() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) router.dismissAll();
  };
}
