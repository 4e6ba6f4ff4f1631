import { Stack } from 'expo-router';

// A screen that a link opens leads back to it.
export const unstable_settings = { initialRouteName: 'home/index' };

export default function Layout() {
  return (
    <Stack
      initialRouteName="home/index"
      screenOptions={{
        headerShown: false,
        animation: 'ios_from_right',
        animationDuration: 350,
        fullScreenGestureEnabled: true,
      }}
    />
  );
}
