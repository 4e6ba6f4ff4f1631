/*
 * Gives the sheets for a post or a reply a common frame, with an empty header and rows of an icon,
 * a title and a chevron. The sheet is as high as its rows, and opening and closing are left to the
 * owner of the ref.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { Glyph } from '@/design/icon';
import {
  List,
  ListBody,
  ListDivider,
  ListLeftIcon,
  ListRightChevronIcon,
  ListTitle,
} from '@/design/list/list';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetHeader,
  type BottomSheetProps,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';

/**
 * Taken from the hook that makes the ref, so the two types can't drift apart.
 */
export type SheetHandle = ReturnType<typeof useBottomSheetRef>;

interface ItemBottomSheetProps extends PropsWithChildren, Pick<BottomSheetProps, 'onDismiss'> {
  ref: SheetHandle;
}

/** What can be done to a post or a reply, row by row. */
export function ItemBottomSheet({ children, ...props }: ItemBottomSheetProps) {
  // Added to the padding so the last row stays clear of the system's bottom edge: an inset of 34
  // gives 66.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet enableDynamicSizing {...props}>
      <BottomSheetView>
        <BottomSheetHeader />
        <BottomSheetBody style={{ paddingBottom: bottom + 32 }}>{children}</BottomSheetBody>
      </BottomSheetView>
    </BottomSheet>
  );
}

export function ItemAction({ icon, title, onPress }: { icon: Glyph; title: string; onPress: () => void }) {
  return (
    <List onPress={onPress}>
      <ListLeftIcon as={icon} />
      <ListBody>
        <ListTitle>{title}</ListTitle>
      </ListBody>
      <ListRightChevronIcon />
      <ListDivider />
    </List>
  );
}
