/*
 * Draws a benefit's logo as a small button with a close button above it. The container reads the
 * fragment and hands plain values to the parts, which know nothing of the data. What a press or a
 * close leads to is left to the callbacks.
 */
import XIcon from 'lucide-react-native/icons/x';
import { Pressable, View, type ViewProps } from 'react-native';
import { FadeIn } from 'react-native-reanimated';

import { Animated } from '@/design/animated';
import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import { Image } from '@/design/image';
import { SlopPressable } from '@/design/slop-pressable';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';

const stickerAdFragment = graphql(`
  fragment StickerAdFragment on BenefitV2 {
    id
    logoImageUrl
    border
  }
`);

interface ContainerProps {
  data: FragmentOf<typeof stickerAdFragment>;
  onPress: () => void;
  /**
   * Without it the close button is still drawn, but has no handler.
   */
  onClose?: () => void;
}

function Container({ data, onPress, onClose }: ContainerProps) {
  // The server may answer null for `border`. It is turned into false here, since the default in
  // `Root` only stands in for undefined.
  const { logoImageUrl, border } = readFragment(stickerAdFragment, data);
  return (
    <Shell>
      <CloseButton onPress={onClose} />
      <Root imageUrl={logoImageUrl} showBorder={border ?? false} onPress={onPress} />
    </Shell>
  );
}

/** What lies beside the button and under it can still be pressed. */
function Shell(props: ViewProps) {
  return <View pointerEvents="box-none" className="items-end gap-2" {...props} />;
}

/**
 * At four points a unit the circle is 20 wide, and 8 more on each side make 36 to touch. That slop
 * just fills the gap down to the logo.
 */
function CloseButton({ onPress }: { onPress?: (() => void) | undefined }) {
  return (
    <SlopPressable
      role="button"
      aria-label="광고 닫기"
      hitSlop={8}
      onPress={onPress}
      className="size-5 items-center justify-center rounded-full bg-semantic-background-alternative"
    >
      <Icon as={XIcon} size={12} strokeWidth={3} className="size-3 text-semantic-icon-neutral" />
    </SlopPressable>
  );
}

interface RootProps {
  imageUrl: string;
  showBorder?: boolean;
  onPress: () => void;
}

/**
 * The fade belongs to mounting. When only `imageUrl` changes, the view stays and the change is
 * left to the image's own transition.
 */
function Root({ imageUrl, showBorder = false, onPress }: RootProps) {
  return (
    <Animated.View entering={FadeIn}>
      <Pressable
        role="button"
        aria-label="추천 혜택 보기"
        onPress={onPress}
        className={cn(
          'size-[60px] overflow-hidden rounded-[10px]',
          showBorder && 'border border-semantic-line-normal',
        )}
      >
        <Image source={imageUrl} transition={300} className="size-full" />
      </Pressable>
    </Animated.View>
  );
}

/** A benefit's logo that floats over a screen and can be closed. */
export const StickerAd = { Container, Shell, CloseButton, Root, fragment: stickerAdFragment };
