import AsyncStorage from '@react-native-async-storage/async-storage';

import { resetAllStores } from './create';

/** Forgets what the device keeps, but not who is signed in, nor the copy of the back-end's data. */
export async function resetDeviceStorage() {
  await AsyncStorage.clear();
  resetAllStores();
}
