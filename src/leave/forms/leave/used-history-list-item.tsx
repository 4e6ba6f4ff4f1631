/*
 * Shows which trips used days of a leave. A row in the edit form opens a sheet that lists the
 * trips it was given, each with the number of days used. It neither fetches nor changes anything,
 * and the caller decides whether the row appears.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import { Keyboard, Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/design/icon';
import {
  BottomSheet,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { Text } from '@/design/text/text';
import type { ResultOf } from '@/frame/data/graphql';
import { VacationScheduleListItem } from '@/leave/day-sheet/vacation-schedule-list-item';
import { getUsedDays } from '@/leave/records/balances';
import type { usedHistoryBottomSheetFragment } from '@/leave/records/trip-fragments';

interface UsedHistoryProps {
  /** The trips that draw from the leave. */
  data: readonly ResultOf<typeof usedHistoryBottomSheetFragment>[];
}

export function UsedHistoryListItem({ data }: UsedHistoryProps) {
  const sheetRef = useBottomSheetRef();
  // The name field of the same form may have the keyboard open, so it is dismissed before the
  // sheet is presented.
  const open = () => {
    Keyboard.dismiss();
    sheetRef.current?.present();
  };
  return (
    <>
      <Pressable
        role="button"
        className="mx-4 mt-6 h-[72px] flex-row items-center justify-between rounded-xl bg-semantic-fill-interactive-quaternary px-4 active:bg-semantic-fill-interactive-quaternary-pressed"
        onPress={open}
      >
        <Text className="font-semibold text-semantic-text-neutral">휴가 사용 히스토리</Text>
        <Icon as={ChevronRightIcon} className="size-5 text-semantic-icon-alternative" />
      </Pressable>
      <UsedHistoryBottomSheet ref={sheetRef} data={data} />
    </>
  );
}

/**
 * Has no text for an empty list, so the caller mounts the row just for a leave with trips.
 */
function UsedHistoryBottomSheet({
  ref,
  data,
}: UsedHistoryProps & { ref: ReturnType<typeof useBottomSheetRef> }) {
  const { bottom } = useSafeAreaInsets();
  // The height is fixed at 48% of the container instead of following the content, so a long
  // history scrolls inside the sheet. The list ends with at least 32 of padding. Without a bottom
  // inset, a blurred strip of the same height covers the lower edge, and the padding lets the last
  // trip scroll clear of it. The strip ignores touches, so rows beneath it can still be pressed.
  return (
    <BottomSheet ref={ref} enableDynamicSizing={false} snapPoints={['48%']}>
      <BottomSheetHeader>
        <BottomSheetHeaderText>휴가 사용 히스토리</BottomSheetHeaderText>
        <BottomSheetHeaderCloseButton />
      </BottomSheetHeader>
      <BottomSheetScrollView contentContainerStyle={{ paddingBottom: Math.max(bottom, 32) }}>
        {data.map((trip) => (
          <VacationScheduleListItem key={trip.id} data={trip}>
            <Text className="font-semibold">{`${getUsedDays(trip)}일 사용`}</Text>
          </VacationScheduleListItem>
        ))}
      </BottomSheetScrollView>
      {bottom === 0 && (
        <View
          pointerEvents="none"
          className="absolute bottom-0 left-0 right-0 h-8 bg-semantic-static-white opacity-70"
          style={{ filter: 'blur(4px)' }}
        />
      )}
    </BottomSheet>
  );
}
