/*
 * Draws the bar at the bottom of the reader: the reply button, the switch between the two sides of
 * the sheet, and the button that opens the list. The switch shares its flip state with the sheet
 * through the context: a press changes the count, and isFlipped comes back to mark the selected
 * side. The list button writes to the reader store instead, so the bar needs both providers above
 * it.
 */
import MenuIcon from 'lucide-react-native/icons/menu';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SegmentedControl } from '@/design/segmented-control';

import { isBackShown } from '../papers/flip-count';
import { useFlipStateContext } from '../papers/read/flip-state';

import { FOOTER_HEIGHT } from './bar-heights';
import { FooterButton } from './footer-button';
import { FooterReplyButton } from './footer-reply-button';
import { useReaderActions } from './reader-store';
import { ShownWithNav } from './shown-with-nav';

/**
 * The order counts: index 0 is the front and 1 the back, both in turnTo and in selectedIndex.
 */
const SIDES = ['앞면', '뒷면'];

export function Footer(props: ComponentProps<typeof FooterReplyButton>) {
  const paddingBottom = useSafeAreaInsets().bottom;
  return (
    <ShownWithNav
      className="absolute inset-x-0 bottom-0 z-10 bg-semantic-static-white"
      style={{ paddingBottom }}
    >
      <View className="flex-row items-center justify-between px-6" style={{ height: FOOTER_HEIGHT }}>
        <FooterReplyButton {...props} />
        <SideControl />
        <FooterListButton />
      </View>
    </ShownWithNav>
  );
}

function SideControl() {
  const { flipCountSv, isFlipped } = useFlipStateContext();
  const turnTo = (side: number) => {
    // The selected side follows a moment later: a second quick press must not turn the sheet back.
    if (Number(isBackShown(flipCountSv.get())) === side) return;
    // Turning to the back takes one off and turning to the front adds one, so a turn there and
    // back goes from 4 to 3 to 4.
    flipCountSv.set(flipCountSv.get() + (side === 0 ? 1 : -1));
  };
  return (
    <SegmentedControl
      className="w-[152px]"
      values={SIDES}
      selectedIndex={isFlipped ? 1 : 0}
      onChange={({ nativeEvent }) => turnTo(nativeEvent.selectedSegmentIndex)}
      tintClassName="bg-semantic-static-white"
      fontClassName="font-regular"
      activeFontClassName="font-medium text-semantic-text-normal"
    />
  );
}

function FooterListButton() {
  const { setIsListOpen } = useReaderActions();
  return <FooterButton icon={MenuIcon} label="목록" onPress={() => setIsListOpen(true)} />;
}
