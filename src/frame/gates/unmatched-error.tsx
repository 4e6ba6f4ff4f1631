import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { hideSplashScreen } from '@/device/splash-screen';
import { XBear } from '@/design/art/bear';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { FullScreenCentered } from '@/design/full-screen-centered';
import { Text, TextClassContext } from '@/design/text/text';

import { openAppStorePage } from './store-page';

/** The screen of an address that leads nowhere: a newer version may know it. */
export function UnmatchedError() {
  const { t } = useTranslation();
  return (
    <TextClassContext value="text-title1 text-semantic-text-neutral">
      <FullScreenCentered
        className="z-0 gap-3 bg-semantic-background-normal px-4"
        // A link can open the app here, outside the layouts that hide the splash screen.
        onLayout={hideSplashScreen}
      >
        <XBear />
        <Text className="text-center text-label2 text-semantic-text-alternative">
          {t('충성! 긴급 상황 보고입니다! 🫡')}
        </Text>
        <Text className="text-center font-semibold">{t('지금 위치 확인이 안돼요')}</Text>
        <Text className="text-center text-semantic-text-alternative">
          {t('신버전을 받으러 가시겠습니까?')}
        </Text>
        <View className="mt-3 flex-row gap-3">
          <SolidButton variant="tertiary" className="min-w-[120px]" onPress={() => router.replace('/')}>
            <SolidButtonText>{t('취소')}</SolidButtonText>
          </SolidButton>
          <SolidButton className="min-w-[120px]" onPress={openAppStorePage}>
            <SolidButtonText>{t('다운로드')}</SolidButtonText>
          </SolidButton>
        </View>
      </FullScreenCentered>
    </TextClassContext>
  );
}
