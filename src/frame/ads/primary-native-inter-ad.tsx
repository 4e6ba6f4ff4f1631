/*
 * Draws a native ad from its content, with a row for closing beneath it. The picture, headline,
 * text and button are plain views that fade in one after the other, and the network's own view
 * lies over them to receive the taps. The ad comes in as a prop, but the store prepares its
 * successor: unmounting resets the unit, which destroys the ad just shown and loads another.
 */
import CloseIcon from 'lucide-react-native/icons/x';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Easing, Keyframe } from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { Image } from '@/design/image';
import { type PrimaryNativeAd, PrimaryNativeAdView } from '@/device/primary-ads';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { TextButton, TextButtonIcon, TextButtonText } from '@/design/button/text-button';
import { Text } from '@/design/text/text';

import { usePrimaryNativeAdActions } from './primary-native-ad-store';

interface EntranceProps {
  delay: number;
  /**
   * Distance in layout units from which the children move up while they fade in; 0 leaves them in
   * place.
   */
  rise?: number;
  children: ReactNode;
}

/**
 * Fades its children in over 300 ms, starting `delay` ms after they mount. In the ad the picture
 * starts at 500 and the button at 1000, so the last part has fully appeared after 1300 ms.
 */
function Entrance({ delay, rise = 0, children }: EntranceProps) {
  const keyframe = new Keyframe({
    from: { opacity: 0, transform: [{ translateY: rise }] },
    to: { opacity: 1, transform: [{ translateY: 0 }], easing: Easing.inOut(Easing.quad) },
  });
  return <Animated.View entering={keyframe.duration(300).delay(delay)}>{children}</Animated.View>;
}

interface PrimaryNativeInterAdProps {
  unitId: string;
  nativeAd: PrimaryNativeAd | undefined;
  onClose: () => void;
  /**
   * When false, nothing in this component calls `onClose`.
   */
  showCloseButton?: boolean;
}

/** A prepared ad over the whole screen. When it goes away, the next one is prepared. */
export function PrimaryNativeInterAd({
  unitId,
  nativeAd,
  onClose,
  showCloseButton = true,
}: PrimaryNativeInterAdProps) {
  const { resetAndLoadPrimaryNativeAd } = usePrimaryNativeAdActions();
  // Only the cleanup does any work. It runs on unmount, and also with the former id when `unitId`
  // changes, so the ad that was on display is the one replaced.
  useEffect(() => () => resetAndLoadPrimaryNativeAd(unitId), [unitId, resetAndLoadPrimaryNativeAd]);

  // The closing row is a sibling of the ad's area, not part of it, because the network's view
  // fills that whole area and would otherwise cover the button. The row also keeps its height when
  // the button is hidden, and it is there when the ad has no content, which leaves the upper part
  // blank.
  return (
    <View className="flex-1 bg-semantic-background-normal">
      <View className="flex-1">{nativeAd?.content && <NativeAdContent nativeAd={nativeAd} />}</View>
      <View className="h-14 items-center justify-center">
        {showCloseButton && (
          <Entrance delay={0}>
            <TextButton variant="tertiary" hitSlop={16} onPress={onClose}>
              <TextButtonIcon as={CloseIcon} />
              <TextButtonText>닫기</TextButtonText>
            </TextButton>
          </Entrance>
        )}
      </View>
    </View>
  );
}

/**
 * The button has no handler of its own, since the network's view above it takes the taps. The
 * caller has already checked the content; the check is repeated here so that the type is narrowed
 * before the fields are read.
 */
function NativeAdContent({ nativeAd }: { nativeAd: PrimaryNativeAd }) {
  if (!nativeAd.content) return null;
  const { asset, headline, body, extra } = nativeAd.content;
  return (
    <>
      <View className="flex-1 items-center justify-center gap-4">
        <Entrance delay={500} rise={10}>
          <Image source={asset} style={{ width: 300, height: 300, borderRadius: 16 }} />
        </Entrance>
        <Entrance delay={800} rise={10}>
          <Text className="max-w-[300px] text-center font-bold text-title1">{headline}</Text>
        </Entrance>
        <Entrance delay={900} rise={10}>
          <Text numberOfLines={2} className="max-w-[300px] text-center text-body1">
            {body}
          </Text>
        </Entrance>
        <Entrance delay={1000}>
          <SolidButton
            size="lg"
            style={extra.button_color ? { backgroundColor: extra.button_color } : undefined}
          >
            <SolidButtonText>{extra.button_label ?? '더 알아보기'}</SolidButtonText>
          </SolidButton>
        </Entrance>
      </View>
      {/* The network counts and follows taps only inside its own view, so that lies over everything. */}
      <PrimaryNativeAdView nativeAd={nativeAd} style={StyleSheet.absoluteFill}>
        <Text className="opacity-0" style={StyleSheet.absoluteFill} aria-hidden>
          {headline}
        </Text>
      </PrimaryNativeAdView>
    </>
  );
}
