import { router, useNavigation } from 'expo-router';

/** Opens another screen from this one while it is the one shown: a second quick press would open it twice. */
export function useOpenScreen() {
  const navigation = useNavigation();
  return (...destination: Parameters<typeof router.push>) => {
    if (navigation.isFocused()) router.push(...destination);
  };
}
