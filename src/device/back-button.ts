import { BackHandler, ToastAndroid } from 'react-native';

/** Calls back at every press of the back button, which does nothing else then; answers the function that ends it. */
export function watchBackButton(listener: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return true;
  });
  return () => subscription.remove();
}

export const leaveApp = () => BackHandler.exitApp();

export const showSystemToast = (text: string) => ToastAndroid.show(text, ToastAndroid.SHORT);
