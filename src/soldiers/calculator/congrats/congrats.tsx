import { router, useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { CongratsBear } from '@/design/art/bear';
import { Wordmark } from '@/design/art/wordmark';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { TextButton, TextButtonText } from '@/design/button/text-button';
import { cn } from '@/design/cn';
import { ScrollIfLow } from '@/design/scroll/scroll-if-low';
import { useIsLowWindow } from '@/design/scroll/use-is-low-window';
import { BottomSheetFooter } from '@/design/sheet/bottom-sheet';
import { Text } from '@/design/text/text';
import { useOneAtATime } from '@/design/use-one-at-a-time';
import { windowSize } from '@/design/window-size';
import { useLoadNativeAd } from '@/frame/ads/primary-native-ad-store';
import { PrimaryUnitIds } from '@/frame/ads/unit-ids';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { useTimeOfRefresh } from '@/frame/clock/day-refresh';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { createSoldierInstance, createSoldierInstanceFragment } from '@/soldiers/records/soldier-instance';

import { ConfettiFall } from '@/design/confetti-fall';
import { shareView } from '@/frame/sharing/share-view';
import { useCongratsDismissedDatesActions } from './dismissed-dates-store';
import { getServiceMilestoneMessage, type ServiceMilestone } from './service-milestone';

export const congratsFragment = graphql(
  `
    fragment CongratsFragment on SoldierV2 {
      id
      name
      ...CreateSoldierInstanceFragment
    }
  `,
  [createSoldierInstanceFragment],
);

const BEAR_WIDTH = Math.min(windowSize.width, 390);
const BEAR_HEIGHT = BEAR_WIDTH * 0.9067;
/** Where the board begins that the bear holds up. */
const BOARD_TOP = 112;

const unitIds = {
  promotion: PrimaryUnitIds.native.promotionCongratsEnd,
  remaining: PrimaryUnitIds.native.dDayCongratsEnd,
  discharge: PrimaryUnitIds.native.dischargeCongratsEnd,
};

export function Congrats({ data }: { data: FragmentOf<typeof congratsFragment> }) {
  // The milestone goes by the clock: remembered for the same soldier, it would outlive its day.
  'use no memo';
  // Only to draw anew when another day has begun.
  useTimeOfRefresh();
  const { t } = useTranslation();
  const soldier = readFragment(congratsFragment, data);
  const today = getServiceMilestoneMessage(createSoldierInstance(soldier), soldier.name);
  // Left open overnight, it stays as it was: the next day may have nothing to celebrate.
  const [latest, setLatest] = useState(today);
  if (today && today.label !== latest?.label) setLatest(today);
  const milestone = today ?? latest;
  const picture = useRef<View>(null);
  const isFocused = useIsFocused();
  const isLow = useIsLowWindow();
  const { dismissCongratsForOneDay } = useCongratsDismissedDatesActions();
  useAdAtLeaving(milestone);

  const { run } = useOneAtATime();
  const share = async () => {
    void logEvent(LogEvent.cl.congratShare);
    if (await shareView(picture, t)) void logEvent(LogEvent.cl.congratShareComplete);
  };
  const leaveScreen = useLeaveScreen();
  const closeForToday = () => {
    dismissCongratsForOneDay(String(soldier.id));
    leaveScreen();
    void logEvent(LogEvent.cl.congratCloseForever);
  };

  return (
    <>
      <ScrollIfLow isLow={isLow}>
        <View ref={picture} collapsable={false} className="flex-1 bg-semantic-static-white">
          <CongratsLogo />
          <View className="flex-1 items-center justify-center">
            <Text className="mb-1 text-center font-bold text-headline2 text-theme-brand-secondary-40">
              {soldier.name}님
            </Text>
            <Text
              role="heading"
              className="mb-1 text-center font-bold text-[36px] leading-[42px] text-semantic-text-normal"
            >
              {milestone?.title}
            </Text>
            <Text className="text-center text-title3 text-semantic-text-neutral">
              {milestone?.description}
            </Text>
            <View>
              <CongratsBear width={BEAR_WIDTH} height={BEAR_HEIGHT} />
              <View
                className="absolute inset-x-0 bottom-0 items-center justify-center"
                style={{ top: BOARD_TOP }}
              >
                <Text className="font-bold text-display text-semantic-text-primary">{milestone?.label}</Text>
              </View>
            </View>
          </View>
        </View>
        <BottomSheetFooter className={cn(!isLow && 'absolute inset-x-0 bottom-0')}>
          <SolidButton size="xl" onPress={() => void run(share)}>
            <SolidButtonText>{t('지인에게 공유하기')}</SolidButtonText>
          </SolidButton>
          <TextButton variant="tertiary" onPress={closeForToday}>
            <TextButtonText>{t('다시 보지 않기')}</TextButtonText>
          </TextButton>
        </BottomSheetFooter>
      </ScrollIfLow>
      {isFocused && <ConfettiFall />}
    </>
  );
}

export function CongratsLogo() {
  return (
    <View className="h-14 justify-center pl-4">
      <Wordmark />
    </View>
  );
}

/** Prepares an ad for the kind of milestone and shows it once the screen is gone. */
function useAdAtLeaving(milestone: ServiceMilestone | undefined) {
  const unitId = unitIds[milestone?.category ?? 'remaining'];
  const { isAdLoaded } = useLoadNativeAd(unitId);
  const isReady = milestone !== undefined && isAdLoaded;
  const navigation = useNavigation();

  useEffect(() => {
    if (!isReady) return;
    return navigation.addListener('beforeRemove', () => {
      // The removal itself has to come first.
      setTimeout(() => router.push({ pathname: '/ads/inter-ad/[unitId]', params: { unitId } }));
    });
  }, [isReady, navigation, unitId]);
}
