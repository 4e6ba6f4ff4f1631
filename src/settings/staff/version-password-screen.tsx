import { useRef } from 'react';
import { type TextInput as PlatformTextInput, View } from 'react-native';

import { TextInput } from '@/design/form/text-field';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useOnOpened } from '@/frame/routing/use-on-opened';
import { useCurrentUser } from '@/frame/session/current-user';
import { useSettingsActions } from '@/frame/settings/settings-store';

import { createCompanyEmailCheck } from './company-email';

// A build without them has no test mode.
const STAFF_CODE = process.env.EXPO_PUBLIC_STAFF_CODE;
const isCompanyEmail = createCompanyEmailCheck(process.env.EXPO_PUBLIC_STAFF_DOMAINS);

/** The hidden switch of the test mode: the right digit, typed by somebody of the company. */
export function VersionPasswordScreen() {
  const email = useCurrentUser()?.email ?? '';
  const { toggleTestMode } = useSettingsActions();
  const leaveScreen = useLeaveScreen();
  const input = useRef<PlatformTextInput>(null);
  useOnOpened(() => input.current?.focus());

  const check = (text: string) => {
    if (!STAFF_CODE || text !== STAFF_CODE || !isCompanyEmail(email)) return;
    // While the page closes, the field still takes digits.
    if (leaveScreen()) toggleTestMode();
  };
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <View className="p-4">
        <TextInput ref={input} keyboardType="number-pad" onChange={check} />
      </View>
    </SafeAreaViewFixed>
  );
}
