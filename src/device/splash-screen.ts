import * as SplashScreen from 'expo-splash-screen';

/** Keeps the splash up until the first screen has laid itself out. */
export function holdSplashScreen() {
  SplashScreen.preventAutoHideAsync().catch(() => undefined);
  SplashScreen.setOptions({ fade: true, duration: 1000 });
}

export const hideSplashScreen = () => SplashScreen.hide();
