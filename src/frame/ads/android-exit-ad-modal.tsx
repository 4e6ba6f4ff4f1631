/*
 * Takes over the back button while the home screen has the focus. With a loaded ad, a press opens
 * a modal that counts down from 3, and only at 0 does it offer its close button and let another
 * back press leave the app. Without an ad, two presses in quick succession leave. `secondsLeft`
 * carries the whole course: null hides the modal, a positive number counts, 0 unlocks.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Modal, View } from 'react-native';

import { leaveApp, showSystemToast, watchBackButton } from '@/device/back-button';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Text } from '@/design/text/text';

import { later } from '../start/later';

import { useLoadNativeAd } from './primary-native-ad-store';
import { PrimaryUnitIds } from './unit-ids';

const SECOND_PRESS_LIMIT_MS = 2000;
const COUNTDOWN_SECONDS = 3;

const PrimaryNativeInterAd = later((parts) => parts.PrimaryNativeInterAd);

/** Decides what the back button does on the home screen: an ad with a countdown first, or a second press. */
export function AndroidExitAdModal() {
  const unitId = PrimaryUnitIds.native.androidBack;
  const { isAdLoaded, nativeAd } = useLoadNativeAd(unitId);
  const isFocused = useIsFocused();
  /** Null while the ad is not shown. */
  const [secondsLeft, setSecondsLeft] = useState<number | null>(null);
  // Minus infinity makes the very first press infinitely late, so it can't pass for a second one.
  const firstPressAt = useRef(-Infinity);

  const onBack = useEffectEvent(() => {
    if (isAdLoaded) return setSecondsLeft(COUNTDOWN_SECONDS);
    const now = Date.now();
    // A press after exactly 2000 ms still counts. A later one becomes the new first press.
    if (now - firstPressAt.current <= SECOND_PRESS_LIMIT_MS) return leaveApp();
    firstPressAt.current = now;
    showSystemToast('한번 더 누르시면 종료됩니다.');
  });

  // Listening anew at every change would put the home screen before a dialog that opened later.
  useEffect(() => (isFocused ? watchBackButton(() => onBack()) : undefined), [isFocused]);

  useEffect(() => {
    // Stops at null as well as at 0. Closing clears a timer that is still running, so it can't
    // reopen the modal.
    if (!secondsLeft) return;
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  const close = () => setSecondsLeft(null);
  const isOver = secondsLeft === 0;
  return (
    <Modal
      visible={isFocused && secondsLeft !== null}
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => {
        // While the modal is open, Android sends the back press here and not to `onBack`.
        if (!isOver) return;
        // Hides the modal before leaving, so it isn't still open should the app return with its
        // state kept.
        close();
        leaveApp();
      }}
    >
      <SafeAreaViewFixed>
        <PrimaryNativeInterAd unitId={unitId} nativeAd={nativeAd} onClose={close} showCloseButton={isOver} />
        <View className="items-center pb-4">
          <Text className="text-caption1">
            {isOver
              ? '뒤로가기를 한번 더 누르시면 앱이 종료됩니다'
              : `${secondsLeft}초 뒤 앱을 종료하실 수 있습니다`}
          </Text>
        </View>
      </SafeAreaViewFixed>
    </Modal>
  );
}
