import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { MainAppBar, MainAppBarTitle, MainAppBarTitleText } from '@/design/app-bar/main-app-bar';
import { DotsBear } from '@/design/art/bear';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Text } from '@/design/text/text';

import { PushedAppBar } from './pushed-app-bar';

/** Holds the place of a feature that this version doesn't have. */
export function NotReadyScreen({ title, isTab = false }: { title: string; isTab?: boolean }) {
  const { t } = useTranslation();

  return (
    <SafeAreaViewFixed edges={['top']} className="bg-semantic-background-normal">
      {isTab ? (
        <MainAppBar>
          <MainAppBarTitle>
            <MainAppBarTitleText>{t(title)}</MainAppBarTitleText>
          </MainAppBarTitle>
        </MainAppBar>
      ) : (
        <PushedAppBar title={t(title)} />
      )}
      <View className="flex-1 items-center justify-center gap-4 px-8">
        <DotsBear />
        <View className="gap-1">
          <Text className="text-center font-semibold text-title2">{t('아직 준비 중이에요')}</Text>
          <Text className="text-center text-body2 text-semantic-text-alternative">
            {t('다음 업데이트에서 만나요.')}
          </Text>
        </View>
      </View>
    </SafeAreaViewFixed>
  );
}
