/*
 * Explains the delivery of a letter with three icons and three numbered sentences in a bottom
 * sheet. It holds no state: whoever owns the ref opens it. Icons and sentences go through the same
 * stages in the same order, so a change to one usually needs a change to the other.
 */
import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MarkedList, numberCounterRenderer } from '@/design/list-bullets';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetHeader,
  BottomSheetHeaderCloseButton,
  BottomSheetHeaderText,
  type useBottomSheetRef,
} from '@/design/sheet/bottom-sheet';
import { Text, TextClassContext } from '@/design/text/text';

import { CalendarCheckColorIcon, DocumentColorIcon, TruckColorIcon } from './delivery-icons';

/** Tells how a letter travels. */
export function GuideBottomSheet({ ref }: { ref: ReturnType<typeof useBottomSheetRef> }) {
  // The bottom inset is added to a fixed 32, so the last line stays clear of the system's home
  // indicator. An inset of 34 gives a padding of 66.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet ref={ref}>
      <BottomSheetView>
        <BottomSheetHeader titlePosition="center">
          <BottomSheetHeaderText>편지 배송 절차 안내</BottomSheetHeaderText>
          <BottomSheetHeaderCloseButton />
        </BottomSheetHeader>
        <BottomSheetBody className="gap-6 px-4 pt-5" style={{ paddingBottom: bottom + 32 }}>
          <Steps />
          <TextClassContext value="text-label1 text-semantic-text-neutral">
            <MarkedList counterRenderer={numberCounterRenderer} className="gap-2">
              <Sentence from="발송한 편지는 " emphasis="브람벨트 우체국으로 접수" to="돼요." />
              <Sentence from="접수된 편지는 " emphasis="다음날 오후 5시 30분부터 배송" to="이 시작해요." />
              <Sentence from="배송이 시작된 편지는 " emphasis="오후 6~8시 사이에 도착" to="해요." />
            </MarkedList>
          </TextClassContext>
          <Text className="text-caption1 text-semantic-text-alternative">
            *실물 편지가 배송되지 않습니다.
          </Text>
        </BottomSheetBody>
      </BottomSheetView>
    </BottomSheet>
  );
}

/**
 * The connecting line comes first so that the circles are painted over it. With a spacing unit of
 * 4 pixels the circles are 48 wide and 40 apart, which makes 176 from the first centre to the
 * last, just the width of the line.
 */
function Steps() {
  return (
    <View className="flex-row justify-center gap-10">
      <View className="absolute top-[23px] h-[1.5px] w-44 bg-semantic-line-strong" />
      <Step icon={DocumentColorIcon} label="접수" />
      <Step icon={TruckColorIcon} label="배송중" />
      <Step icon={CalendarCheckColorIcon} label="도착" />
    </View>
  );
}

/**
 * The prop is renamed with a capital because JSX takes a lowercase tag for a built-in element, not
 * for a variable.
 */
function Step({ icon: Icon, label }: { icon: ComponentType; label: string }) {
  return (
    <View className="w-12 items-center gap-1.5">
      <View className="size-12 items-center justify-center rounded-full bg-semantic-fill-primary-subtle">
        <Icon />
      </View>
      <Text className="font-semibold text-label2 text-semantic-text-neutral">{label}</Text>
    </View>
  );
}

/**
 * The pieces are joined without added spaces. The space before the emphasis has to be part of
 * "from", while "to" holds a Korean ending that attaches directly to the emphasized words. Nesting
 * the texts lets them wrap as one sentence.
 */
function Sentence({ from, emphasis, to }: { from: string; emphasis: string; to: string }) {
  return (
    <Text>
      {from}
      <Text className="font-semibold">{emphasis}</Text>
      {to}
    </Text>
  );
}
