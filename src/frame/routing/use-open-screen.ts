import { type Href, router, useNavigation } from 'expo-router';

/** Opens another screen from this one while it is the one shown: a second quick press would open it twice. */
export function useOpenScreen() {
  const navigation = useNavigation();
  return (href: Href, options?: Parameters<typeof router.push>[1]) => {
    if (navigation.isFocused()) router.push(href, options);
  };
}
