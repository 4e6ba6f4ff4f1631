import NetInfo, { useNetInfo } from '@react-native-community/netinfo';

/** True or false, or null while nobody knows yet. */
export const useIsInternetReachable = () => useNetInfo().isInternetReachable;

/** Calls back with every answer about reachability, the present one first; answers the function that ends it. */
export const watchInternetReachability = (listener: (isReachable: boolean | null) => void) =>
  NetInfo.addEventListener((state) => listener(state.isInternetReachable));
