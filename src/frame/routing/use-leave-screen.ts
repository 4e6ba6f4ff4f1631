import { useNavigation } from 'expo-router';

import { goBack } from './go-back';

/** Goes back from this screen, and from no other: answers whether it was still the one shown. */
export function useLeaveScreen() {
  const navigation = useNavigation();
  return () => {
    if (!navigation.isFocused()) return false;
    goBack();
    return true;
  };
}
