import { Redirect, Stack, usePathname } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';

import { hideSplashScreen } from '@/device/splash-screen';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Spinner } from '@/design/spinner';

import { PrimaryNativeAdStoreProvider } from '../ads/primary-native-ad-store';
import { NotThereYet } from '../errors/not-there-yet';
import { useShouldMigrate } from '../migration/migration-state-store';
import { useIsSignedIn } from '../session/auth-token-store';
import { useCurrentUserRequest } from '../session/current-user';
import { HasVisitedStoreProvider } from '../user-type/has-visited-store';

import { useSessionTasks } from './use-session-tasks';

/** Admits only a complete session. */
export function SignedInLayout() {
  if (!useIsSignedIn()) return <Redirect href="/(unauthenticated)/onboarding" />;
  return (
    <View className="flex-1 bg-semantic-background-normal" onLayout={hideSplashScreen}>
      <UserTypeGuard />
    </View>
  );
}

/** Sends to the choice of user type only whose loaded record holds none: it must not be made twice. */
function UserTypeGuard() {
  const { user, isUnderWay, refetch } = useCurrentUserRequest();
  // A record that is lost for a moment must not take the screens away, and with them the way back.
  const [lastUserType, setLastUserType] = useState(user?.userType);
  const userType = user ? user.userType : lastUserType;
  if (userType !== lastUserType) setLastUserType(userType);
  const isChoosing = usePathname() === '/onboarding/select-user-type';

  if (userType === undefined) {
    return <NotThereYet isLoading={isUnderWay} onRetry={refetch} />;
  }
  if (userType === null && !isChoosing) {
    return <Redirect href="/(authenticated)/onboarding/select-user-type" />;
  }
  return (
    <HasVisitedStoreProvider>
      <PrimaryNativeAdStoreProvider>
        <SignedInMain isNew={userType === null} />
      </PrimaryNativeAdStoreProvider>
    </HasVisitedStoreProvider>
  );
}

function SignedInMain({ isNew }: { isNew: boolean }) {
  useSessionTasks();
  // A new user's upload runs behind the choice of user type: a stack that is taken away there doesn't come back.
  const [hasStack] = useState(isNew);
  const isMigrating = useShouldMigrate();
  if (isMigrating && !hasStack) {
    return (
      <SafeAreaViewFixed className="items-center justify-center">
        <Spinner />
      </SafeAreaViewFixed>
    );
  }
  return (
    <Stack
      screenOptions={{
        headerShown: false,
        animation: 'ios_from_right',
        animationDuration: 350,
        fullScreenGestureEnabled: true,
      }}
    >
      {/* The first one is where the stack starts when no address says otherwise. */}
      <Stack.Screen name="(tabs)" />
      <Stack.Screen
        name="community/posts/create"
        options={{ animation: 'slide_from_bottom', gestureEnabled: false }}
      />
      <Stack.Screen name="community/posts/[id]/edit" options={{ gestureEnabled: false }} />
      <Stack.Screen name="settings/version-password" options={{ presentation: 'modal' }} />
      <Stack.Screen name="delivery/index" options={{ fullScreenGestureEnabled: false }} />
      <Stack.Screen name="(letter)" options={{ gestureEnabled: false }} />
      <Stack.Screen
        name="soldiers/[id]/congrats"
        options={{ animation: 'slide_from_bottom', gestureEnabled: false }}
      />
    </Stack>
  );
}
