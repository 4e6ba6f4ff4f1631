import NetInfo from '@react-native-community/netinfo';

/** Calls back with every answer about reachability (null: nobody knows yet), the present one first; answers the function that ends it. */
export const watchInternetReachability = (listener: (isReachable: boolean | null) => void) =>
  NetInfo.addEventListener((state) => listener(state.isInternetReachable));
