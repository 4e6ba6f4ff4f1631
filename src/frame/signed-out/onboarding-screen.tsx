import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  OnboardingCalculator,
  OnboardingCongrats,
  OnboardingLeave,
  OnboardingMeals,
  OnboardingThemes,
} from '@/design/art/onboarding';
import { OutlineButton, OutlineButtonText } from '@/design/button/outline-button';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { SlidingDot } from '@/design/sliding-dot';
import { Text } from '@/design/text/text';
import { useWindowSize } from '@/design/window-size';

import { LogEvent, logEvent } from '../analytics/log-event';
import { usePageView } from '../analytics/use-page-view';
import { useOpenScreen } from '../routing/use-open-screen';

const pages = [
  { Picture: OnboardingCalculator, description: '내 군생활을 한눈에!', title: '전역일계산기' },
  { Picture: OnboardingMeals, description: '오늘 메뉴는?', title: '식단표' },
  { Picture: OnboardingLeave, description: '언제 나갈까?', title: '휴가관리' },
  { Picture: OnboardingThemes, description: '내 취향에 맞는', title: '다양한 테마' },
  { Picture: OnboardingCongrats, description: '브람벨트가 군생활을 응원해요!', title: '축하 알림' },
] as const;

export function OnboardingScreen() {
  usePageView(LogEvent.pv.onboarding);
  return (
    <SafeAreaViewFixed edges={['bottom']} className="bg-semantic-background-normal">
      <OnboardingPagerView />
      <StartButton />
      <LanguageButton />
    </SafeAreaViewFixed>
  );
}

/** What the texts, the dots and the button need. */
const BELOW_PICTURE = 190;

function OnboardingPagerView() {
  const { t } = useTranslation();
  const [scrollX] = useState(() => new Animated.Value(0));
  const { width, height } = useWindowSize();
  const pictureHeight = Math.min((height * 2) / 3, height - BELOW_PICTURE);
  // The first screen shows one picture. The others follow one by one when it stands.
  const [pictures, setPictures] = useState(1);
  useEffect(() => {
    if (pictures === pages.length) return;
    const timer = setTimeout(() => setPictures(pictures + 1));
    return () => clearTimeout(timer);
  }, [pictures]);

  return (
    <View className="flex-1">
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
          useNativeDriver: false,
        })}
      >
        {pages.map(({ Picture, description, title }, index) => (
          <View key={title} style={{ width }}>
            <View style={{ height: pictureHeight }}>
              {index < pictures && <Picture width={width} height={pictureHeight} />}
            </View>
            <View className="flex-1 items-center justify-center">
              <Text className="text-center text-semantic-text-neutral text-title3">{t(description)}</Text>
              <Text role="heading" className="text-center font-bold text-headline1">
                {t(title)}
              </Text>
            </View>
          </View>
        ))}
      </Animated.ScrollView>
      <SlidingDot
        data={pages}
        scrollX={scrollX}
        dotSize={8}
        marginHorizontal={3}
        containerStyle={{ position: 'relative', bottom: 0, marginVertical: 16 }}
      />
    </View>
  );
}

function LanguageButton() {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const openScreen = useOpenScreen();
  return (
    <OutlineButton
      size="sm"
      variant="tertiary"
      className="absolute right-4 z-10 bg-semantic-static-white"
      pressedClassName="bg-theme-neutral-99"
      style={{ top: top + 8 }}
      onPress={() => openScreen('/(unauthenticated)/language')}
    >
      <OutlineButtonText>🌐 {t('언어')}</OutlineButtonText>
    </OutlineButton>
  );
}

function StartButton() {
  const { t } = useTranslation();
  const openScreen = useOpenScreen();
  const start = () => {
    void logEvent(LogEvent.cl.onboardingStart);
    openScreen('/login');
  };
  return (
    <SolidButton size="xl" className="mx-4 mb-4" onPress={start}>
      <SolidButtonText>{t('시작하기')}</SolidButtonText>
    </SolidButton>
  );
}
