/*
 * Offers two ways to register leave as rows of a bottom sheet, one for a new leave and one for a
 * trip that uses it. The parent owns the ref and presents the sheet; pressing a row opens its
 * screen and dismisses the sheet through that same ref.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Href } from 'expo-router';
import { Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BottomSheet, HANDLE_INDICATOR_HEIGHT, type useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { Text } from '@/design/text/text';
import { useOpenScreen } from '@/frame/routing/use-open-screen';

/**
 * Titles serve as React keys, so each must be unique. A further row needs only an entry here.
 */
const ROWS: { title: string; description: string; href: Href }[] = [
  {
    title: '휴가 등록',
    description: '포상, 위로 휴가등 새로운 휴가를 등록해요.',
    href: '/vacation/management/create',
  },
  {
    title: '일정 등록',
    description: '등록한 휴가를 소비하여 일정을 등록해요.',
    href: '/vacation/schedule/create',
  },
];

/** The two ways to register leave. */
export function VacationDashboardBottomSheet({ ref }: { ref: ReturnType<typeof useBottomSheetRef> }) {
  // The inset is added to a fixed 12, so an inset of 34 gives a padding of 46 and the last row
  // stays clear of the screen's edge.
  const { bottom } = useSafeAreaInsets();
  const openScreen = useOpenScreen();
  return (
    <BottomSheet ref={ref}>
      <BottomSheetView style={{ paddingBottom: bottom + 12 }}>
        <View className="items-center justify-center" style={{ height: HANDLE_INDICATOR_HEIGHT }}>
          <View className="h-1 w-8 rounded-full bg-semantic-line-strong" />
        </View>
        {ROWS.map(({ title, description, href }) => (
          <Pressable
            key={title}
            role="button"
            className="h-[72px] flex-row items-center justify-between gap-3 border-b border-semantic-line-normal px-4 active:bg-semantic-fill-interactive-quaternary"
            onPress={() => {
              openScreen(href);
              // The sheet belongs to the header, not to the opened screen, so it is dismissed
              // explicitly.
              ref.current?.dismiss();
            }}
          >
            <Text className="font-semibold text-title3">{title}</Text>
            <Text className="shrink text-label2 text-semantic-text-alternative">{description}</Text>
          </Pressable>
        ))}
      </BottomSheetView>
    </BottomSheet>
  );
}
