import { Stack } from 'expo-router';

// It creates the user's mailbox, and a screen that a link opens leads back to it.
export const unstable_settings = { initialRouteName: 'mailbox/index' };

export default function Layout() {
  return (
    <Stack
      screenOptions={{
        headerShown: false,
        animation: 'ios_from_right',
        animationDuration: 350,
        fullScreenGestureEnabled: true,
      }}
    >
      <Stack.Screen name="mailbox/index" />
      <Stack.Screen name="[secureId]/create" options={{ gestureEnabled: false }} />
    </Stack>
  );
}
