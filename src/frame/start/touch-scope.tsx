import type { ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';

/** What gestures, keyboard and animations of the phone need around all screens. */
export function TouchScope({ children }: { children: ReactNode }) {
  return (
    <KeyboardProvider statusBarTranslucent>
      <GestureHandlerRootView className="flex-1">{children}</GestureHandlerRootView>
      <ReducedMotionConfig mode={ReduceMotion.Never} />
    </KeyboardProvider>
  );
}
