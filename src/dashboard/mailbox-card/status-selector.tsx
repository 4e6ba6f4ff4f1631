/*
 * Chooses one of three cards for the user's letters: a letter on its way comes first, then an
 * arrived one still to be read, then an invitation to write. The three differ in texts, picture
 * and button action, and share one layout. Two effects tell the parent through onOutdated that the
 * loaded data no longer fits: one when the arrived letter has stopped waiting, the other when the
 * shipping time has run out. The parent is expected to answer with new data, which then leads to
 * another choice here.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { Text } from '@/design/text/text';
import { useThisMinute } from '@/frame/clock/use-this-minute';
import { useOpenScreen } from '@/frame/routing/use-open-screen';
import { VisitedMailboxListBottomSheet } from '@/letters/visited-list/visited-mailbox-list-bottom-sheet';

import type { ReceivedLetters } from './documents';
import { ArrivedPicture, DefaultPicture, ShippingPicture } from './pictures';

interface StatusSelectorProps {
  data: ReceivedLetters;
  /** The letters have changed since they were loaded. */
  onOutdated: () => void;
}

export function StatusSelector({ data, onOutdated }: StatusSelectorProps) {
  // The first letter of a list decides, and further ones are ignored. An empty list gives
  // undefined, which the checks below take as no letter.
  const [shipped] = data.receivedShippingLetterList.letterList;
  const [arrived] = data.receivedArrivedLetterList.letterList;
  // The letter may have been read or deleted on another screen since it was loaded.
  const isWaiting = arrived?.status === 'ARRIVED' && !arrived.isDeletedByReceiver;

  // Lets the effect call the latest onOutdated without depending on it. As a dependency, a new
  // function from each render of the parent would run the effect again.
  const reportOutdated = useEffectEvent(onOutdated);
  const arrivedId = arrived?.id;
  // Reports once for each change: when the letter is read elsewhere, isWaiting turns from true to
  // false and the effect runs. If new data brings another letter that isn't waiting either, its
  // different id makes the effect run again. Without an arrived letter there is nothing to report.
  useEffect(() => {
    if (arrivedId !== undefined && !isWaiting) reportOutdated();
  }, [arrivedId, isWaiting]);

  if (shipped) return <Shipping data={shipped} onOutdated={onOutdated} />;
  return isWaiting ? <Arrived /> : <Default />;
}

interface CardProps {
  line1Text: string;
  line2Text: ReactNode;
  picture: ReactNode;
  buttonText: string;
  onPress: () => void;
}

function Card({ line1Text, line2Text, picture, buttonText, onPress }: CardProps) {
  return (
    <>
      <View className="gap-1">
        <Text className="font-semibold text-title1">{line1Text}</Text>
        <Text className="font-semibold text-title1">{line2Text}</Text>
      </View>
      <View className="items-center">{picture}</View>
      <SolidButton onPress={onPress}>
        <SolidButtonText>{buttonText}</SolidButtonText>
      </SolidButton>
    </>
  );
}

/**
 * Both times are in milliseconds, so 90,000 ms left make 1.5 minutes, rounded up to 2.
 */
const MINUTE = 60_000;

/** The minutes that are left, the begun one included. */
export const getShippingMinutesDiff = (scheduledArrivalAt: string, now: number) =>
  Math.ceil((Date.parse(scheduledArrivalAt) - now) / MINUTE);

interface ShippingProps {
  data: ReceivedLetters['receivedShippingLetterList']['letterList'][number];
  onOutdated: () => void;
}

function Shipping({ data: { id, scheduledArrivalAt }, onOutdated }: ShippingProps) {
  const openScreen = useOpenScreen();
  const now = useThisMinute();
  const minutes = getShippingMinutesDiff(scheduledArrivalAt, now);

  const reportOutdated = useEffectEvent(onOutdated);
  const isDue = minutes <= 0;
  // Once for each minute: an answer that still has the letter on its way must not ask again by itself.
  useEffect(() => {
    if (isDue) reportOutdated();
  }, [id, isDue, now]);

  // A due letter stays on screen until new data comes. With 0 or fewer minutes left, the text
  // still says 1.
  return (
    <Card
      line1Text="편지를 배송하고 있어요"
      line2Text={
        <>
          <Text className="font-semibold text-title1 text-semantic-text-primary">
            {Math.max(minutes, 1)}분{' '}
          </Text>
          후면 편지가 도착해요!
        </>
      }
      picture={<ShippingPicture />}
      buttonText="내 편지함 이동하기"
      onPress={() => openScreen('/mailbox')}
    />
  );
}

function Arrived() {
  const openScreen = useOpenScreen();
  return (
    <Card
      line1Text="도착한 편지가 있어요"
      line2Text="소중한 마음을 확인해 보세요!"
      picture={<ArrivedPicture />}
      buttonText="편지 확인하기"
      // Going back leads to one's own mailbox.
      onPress={() => openScreen('/mailbox/list', { withAnchor: true })}
    />
  );
}

/**
 * Opens a sheet on top of the dashboard instead of another screen, so the sheet is drawn next to
 * the card and reached through the ref.
 */
function Default() {
  const ref = useBottomSheetRef();
  return (
    <>
      <Card
        line1Text="편지를 주고 받으며"
        line2Text="소중한 추억을 쌓아보세요!"
        picture={<DefaultPicture />}
        buttonText="편지함 이동하기"
        onPress={() => ref.current?.present()}
      />
      <VisitedMailboxListBottomSheet ref={ref} type="DASHBOARD" />
    </>
  );
}
