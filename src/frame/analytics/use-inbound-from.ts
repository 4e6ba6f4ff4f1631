import { useNavigation } from 'expo-router';
import { useState } from 'react';

/** The name of the route from which the user came to this screen; it holds for the whole visit. */
export function useInboundFrom(): string | null | undefined {
  const navigation = useNavigation();
  const [name] = useState(() => {
    const routes = navigation.getState()?.routes;
    return routes ? routes.at(-2)?.name : null;
  });
  return name;
}
