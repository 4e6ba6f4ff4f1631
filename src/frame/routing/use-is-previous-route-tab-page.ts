import { useNavigation } from 'expo-router';

/** Whether this screen lies directly on the tabs. */
export function useIsPreviousRouteTabPage() {
  const state = useNavigation().getState();
  return state?.routes[state.index - 1]?.name === '(tabs)';
}
