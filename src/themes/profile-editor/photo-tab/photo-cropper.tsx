/*
 * Shows a photo behind a fixed square and hands back the address of the cut picture. The photo is
 * measured first; until its size is known there is a spinner, and the zoom and select buttons are
 * disabled. Gestures and zoom buttons write to one shared value, which the animated style and the
 * final cut read, all by way of the functions in crop-area. The parent has to unmount the cropper
 * when a callback comes, and after that no late result is reported.
 */
import { Portal } from '@rn-primitives/portal';
import ZoomInIcon from 'lucide-react-native/icons/zoom-in';
import ZoomOutIcon from 'lucide-react-native/icons/zoom-out';
import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Animated } from '@/design/animated';
import { type Glyph, Icon } from '@/design/icon';
import { Image } from '@/design/image';
import { ModalScope } from '@/design/modal/modal-scope';
import { SlopPressable } from '@/design/slop-pressable';
import { Spinner } from '@/design/spinner';
import { Text } from '@/design/text/text';
import { useWindowSize } from '@/design/window-size';
import { cutSquare, measurePhoto } from '@/device/photo-editor';

import { clampView, cropArea, scaleOf, zoomTo } from './crop-area';

const OUTPUT_SIDE = 300;
/**
 * Zooming in multiplies by this and zooming out divides by it, with zoomTo keeping the result
 * between 1 and 4. From 1 the presses give 1.4, 1.96, 2.74, 3.84 and then 4, not 5.38.
 */
const ZOOM_STEP = 1.4;

/** The side of the square window over the photo. */
function useSide() {
  const { width, height } = useWindowSize();
  // A window of 390 by 844 gives 390, and the same one turned gives 234, which is 0.6 of its
  // height.
  return Math.min(width, height * 0.6);
}

interface PhotoCropperProps {
  uri: string;
  onCut: (uri: string) => void;
  onCancel: () => void;
  onFail: () => void;
}

/** Covers the screen with the photo, to be moved and enlarged under a square window. */
export function PhotoCropper({ uri, onCut, onCancel, onFail }: PhotoCropperProps) {
  const { t } = useTranslation();
  // Keeps the portal's name distinct from that of any other cropper.
  const name = useId();
  const insets = useSafeAreaInsets();
  const side = useSide();
  const [photo, setPhoto] = useState<{ width: number; height: number }>();
  const [isCutting, setIsCutting] = useState(false);
  // A shared value, so that moving the photo needs no new render. The offsets are in points at the
  // present zoom, so they must grow with it, as zoomTo sees to.
  const view = useSharedValue({ x: 0, y: 0, zoom: 1 });

  // In a window turned meanwhile the photo has another size: the same part of it stays chosen.
  const formerSide = useRef(side);
  useEffect(() => {
    const { x, y, zoom } = view.get();
    // Offsets in points grow with the side, while zoom is relative to the photo that just fills
    // the window. When the side goes from 300 to 450, an x of 40 becomes 60 and zoom stays. On the
    // first run growth is 1, so nothing moves.
    const growth = side / formerSide.current;
    formerSide.current = side;
    view.set({ x: x * growth, y: y * growth, zoom });
  }, [side, view]);

  // Whoever has cancelled wants neither the photo nor news of it.
  const isOpen = useRef(false);
  // EditBar passes a new onFail with each render. As a dependency of the effect below it would
  // have the photo measured again each time.
  const fail = useEffectEvent(onFail);
  useEffect(() => {
    isOpen.current = true;
    measurePhoto(uri).then(
      (size) => isOpen.current && setPhoto(size),
      () => isOpen.current && fail(),
    );
    return () => {
      isOpen.current = false;
    };
  }, [uri]);

  const cut = async () => {
    if (!photo || isCutting) return;
    // Isn't lowered afterwards, because EditBar unmounts the cropper after success and failure
    // alike. A parent that kept it mounted would be left with a disabled button.
    setIsCutting(true);
    // The area is in the photo's pixels, not in points. For a photo of 3000 by 2000, a side of 400
    // and a zoom of 2, a point covers 2.5 pixels, so an unmoved view gives x 1000, y 500 and size
    // 1000.
    await cutSquare(uri, cropArea(photo, side, view.get()), OUTPUT_SIDE).then(
      (cut) => isOpen.current && onCut(cut),
      () => isOpen.current && onFail(),
    );
  };

  return (
    <Portal name={name}>
      <ModalScope
        onClose={onCancel}
        className="absolute inset-0 bg-semantic-static-black"
        style={{ paddingTop: insets.top, paddingBottom: insets.bottom }}
      >
        <View className="h-12 flex-row items-center justify-between px-4">
          <BarButton text={t('취소')} onPress={onCancel} />
          <Text role="heading" className="font-semibold text-body1 text-semantic-text-inverse">
            {t('이미지 편집')}
          </Text>
          <BarButton text={t('선택')} isDisabled={!photo || isCutting} onPress={() => void cut()} />
        </View>
        <View className="flex-1 items-center justify-center overflow-hidden">
          {photo ? <Window uri={uri} photo={photo} view={view} /> : <Spinner />}
        </View>
        <View className="h-16 flex-row items-center justify-center gap-10">
          {(
            [
              [ZoomOutIcon, t('축소'), 1 / ZOOM_STEP],
              [ZoomInIcon, t('확대'), ZOOM_STEP],
            ] satisfies [Glyph, string, number][]
          ).map(([glyph, label, factor]) => (
            <SlopPressable
              key={label}
              role="button"
              aria-label={label}
              hitSlop={12}
              disabled={!photo}
              className="active:opacity-65"
              onPress={() => {
                if (!photo) return;
                view.set(zoomTo(photo, side, view.get(), view.get().zoom * factor));
              }}
            >
              <Icon as={glyph} className="text-semantic-icon-inverse" />
            </SlopPressable>
          ))}
        </View>
      </ModalScope>
    </Portal>
  );
}

function BarButton({
  text,
  isDisabled = false,
  onPress,
}: {
  text: string;
  isDisabled?: boolean;
  onPress: () => void;
}) {
  return (
    <Pressable
      role="button"
      disabled={isDisabled}
      hitSlop={12}
      onPress={onPress}
      className="active:opacity-65"
    >
      <Text className={isDisabled ? 'text-semantic-text-alternative' : 'text-semantic-text-inverse'}>
        {text}
      </Text>
    </Pressable>
  );
}

interface WindowProps {
  uri: string;
  photo: { width: number; height: number };
  /**
   * Belongs to PhotoCropper, which needs it for the zoom buttons and the cut.
   */
  view: ReturnType<typeof useSharedValue<{ x: number; y: number; zoom: number }>>;
}

function Window({ uri, photo, view }: WindowProps) {
  const side = useSide();
  // A pinch reports its scale relative to its own start, so the zoom of that moment is kept.
  // Starting at 2, a scale of 1.5 gives 3; multiplying the current zoom at each update would
  // compound it.
  const startZoom = useSharedValue(1);
  // The changes are steps since the last event, so they are added to the view as it is now, which
  // a simultaneous pinch may have altered.
  const pan = Gesture.Pan().onChange(({ changeX, changeY }) => {
    const { x, y, zoom } = view.get();
    view.set(clampView(photo, side, { x: x + changeX, y: y + changeY, zoom }));
  });
  const pinch = Gesture.Pinch()
    .onStart(() => startZoom.set(view.get().zoom))
    .onUpdate(({ scale }) => {
      view.set(zoomTo(photo, side, view.get(), startZoom.get() * scale));
    });

  const base = scaleOf(photo, side, 1);
  // Laid out as at zoom 1, since the transform adds the zoom. A photo of 3000 by 2000 under a side
  // of 400 becomes 600 by 400.
  const size = { width: photo.width * base, height: photo.height * base };
  const style = useAnimatedStyle(() => {
    // The app's window may have become smaller since the last move.
    const { x, y, zoom } = clampView(photo, side, view.get());
    // The order matters: with scale first, zoom would multiply the offsets too, and the photo
    // would run ahead of the finger.
    return { transform: [{ translateX: x }, { translateY: y }, { scale: zoom }] };
  });
  return (
    <GestureDetector gesture={Gesture.Simultaneous(pan, pinch)}>
      <View className="items-center justify-center" style={{ width: side, height: side }}>
        <Animated.View style={[size, style]}>
          <Image source={uri} style={size} />
        </Animated.View>
        <View className="pointer-events-none absolute inset-0 border-2 border-semantic-static-white" />
        {/* Darkens what will be cut away, on all sides. */}
        <View className="pointer-events-none absolute -inset-[1000px] border-[1000px] border-semantic-background-dimmer" />
      </View>
    </GestureDetector>
  );
}
