import { router, useNavigation } from 'expo-router';

/** Goes back from this screen, and from no other: answers whether it was still the one shown. */
export function useLeaveScreen() {
  const navigation = useNavigation();
  return () => {
    if (!navigation.isFocused()) return false;
    // A link may have opened it with nothing below.
    if (router.canGoBack()) router.back();
    else router.replace('/');
    return true;
  };
}
