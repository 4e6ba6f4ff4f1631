/*
 * Lays a dimmed picture with a title and a text over the screen, and hands any touch to the
 * caller. It remembers nothing itself: whether it is shown at all, and that it has been seen, is
 * up to whoever renders it.
 */
import { useIsFocused } from 'expo-router';
import type { ComponentType } from 'react';
import { Modal, Pressable, View } from 'react-native';

import type { PictureProps } from '@/design/art/picture';
import { Text } from '@/design/text/text';
import { goBack } from '@/frame/routing/go-back';

interface OnboardingModalProps {
  picture: ComponentType<PictureProps>;
  title: string;
  text: string;
  /**
   * The only way on from here; it has to make the caller stop rendering this, else the picture
   * stays.
   */
  onPress: () => void;
}

/** Shows once, over everything, how a screen is used. A touch anywhere goes on. */
export function OnboardingModal({ picture: CoachPicture, title, text, onPress }: OnboardingModalProps) {
  // A Modal lies above the whole app, so it would cover the next screen too if it stayed visible
  // while this one is out of focus.
  const isFocused = useIsFocused();
  return (
    <Modal
      aria-label={title}
      visible={isFocused}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      // Leaving the screen isn't having seen the picture.
      onRequestClose={goBack}
    >
      <Pressable
        role="button"
        onPress={onPress}
        className="flex-1 items-center justify-center gap-8 bg-semantic-background-dimmer px-4"
      >
        <View className="w-full max-w-md shrink" style={{ aspectRatio: 1 }}>
          <CoachPicture width="100%" height="100%" />
        </View>
        <View className="items-center gap-2">
          <Text className="text-center font-bold text-title1 text-semantic-static-white">{title}</Text>
          <Text className="text-center text-body1 text-semantic-static-white">{text}</Text>
        </View>
        <Text className="text-label1 text-semantic-text-assistive">화면을 누르면 시작해요</Text>
      </Pressable>
    </Modal>
  );
}
