/*
 * Shows a sheet in the browser with the bottom sheet library, behind the props and methods of the
 * native one. Detents come in as fractions of the height and go to the library as percentages; its
 * animation and change callbacks come back to set the height of the content and to report new
 * detents. Closing, whether asked for by the ref or by ClosingScope, goes through the library's
 * close, and onDidDismiss follows from its onClose.
 */
import BottomSheet, { type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import type { DetentChangeEvent, DidDismissEvent, TrueSheetMethods } from '@lodev09/react-native-true-sheet';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { ClosingScope, notAnElement, SheetBackdrop } from './sheet-scope';
import type { TrueBottomSheetProps } from './true-bottom-sheet';

/**
 * Stands outside the component so that its type stays the same; one made at each render would be
 * mounted anew each time.
 */
function Backdrop(props: BottomSheetBackdropProps) {
  return <SheetBackdrop {...props} appearsOnIndex={0} />;
}

/** Stands in for the system's sheet: its sizes, its methods and its reports. */
export function NativeSheet({
  ref,
  detents = [0.5, 1],
  initialDetentIndex = 0,
  cornerRadius = 16,
  onDetentChange,
  onDidDismiss,
  children,
}: TrueBottomSheetProps & { ref?: Ref<Pick<TrueSheetMethods, 'dismiss' | 'resize'>> }) {
  const sheet = useRef<BottomSheet>(null);
  // Holds the detent the caller already knows. It starts at the initial one, so the sheet's
  // opening is not reported as a change.
  const reportedIndex = useRef(initialDetentIndex);
  const window = useWindowDimensions();
  // The library lays the content out for the largest size, so that the end of a list would stay below the screen.
  const [visibleIndex, setVisibleIndex] = useState(initialDetentIndex);

  // The promises resolve without waiting for the animation to end.
  useImperativeHandle(ref, () => ({
    dismiss: async () => sheet.current?.close(),
    resize: async (index) => sheet.current?.snapToIndex(index),
  }));

  const change = (index: number, position: number) => {
    // A closed sheet has index -1, which no detent matches, so 0 is kept. In a window 800 high,
    // detents 0.5 and 1 give content of 400 and 800. onAnimate only ever raises the index, so
    // content grows before the sheet rises; it shrinks here, once the sheet has come to rest.
    setVisibleIndex(Math.max(index, 0));
    if (index < 0 || index === reportedIndex.current) return;
    reportedIndex.current = index;
    // The cast hides that handlers get nothing but nativeEvent.
    const nativeEvent = { index, position, detent: detents[index] ?? 0 };
    onDetentChange?.({ nativeEvent } as DetentChangeEvent);
  };

  return (
    <ClosingScope onClose={() => sheet.current?.close()}>
      <BottomSheet
        ref={sheet}
        index={initialDetentIndex}
        snapPoints={detents.map((fraction) => `${fraction * 100}%`)}
        enableDynamicSizing={false}
        enablePanDownToClose
        handleComponent={null}
        backdropComponent={Backdrop}
        backgroundStyle={{ borderRadius: cornerRadius }}
        {...notAnElement}
        onAnimate={(_from, to) => setVisibleIndex((visible) => Math.max(visible, to))}
        onChange={change}
        onClose={() => onDidDismiss?.({ nativeEvent: null } as DidDismissEvent)}
      >
        <View
          className="overflow-hidden"
          style={{
            height: window.height * (detents[visibleIndex] ?? 1),
            borderTopLeftRadius: cornerRadius,
            borderTopRightRadius: cornerRadius,
          }}
        >
          {children}
        </View>
      </BottomSheet>
    </ClosingScope>
  );
}
