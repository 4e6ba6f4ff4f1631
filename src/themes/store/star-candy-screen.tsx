/*
 * Tells the visitor that the place to buy star candy is still being built, and offers a button
 * that leads back. It loads nothing and keeps no state, so all it shows is fixed, translated text.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { DotsBear } from '@/design/art/bear';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { SafeAreaViewFixed } from '@/design/safe-area-view-fixed';
import { Text } from '@/design/text/text';
import { PushedAppBar } from '@/frame/routing/pushed-app-bar';
import { useLeaveScreen } from '@/frame/routing/use-leave-screen';

/** Will sell star candy one day. */
export function StarCandyScreen() {
  const { t } = useTranslation();
  // The hook's function reports whether the screen was left, which the profile editor's save
  // relies on; here the result is not used.
  const leaveScreen = useLeaveScreen();
  return (
    <SafeAreaViewFixed className="bg-semantic-background-normal">
      <PushedAppBar title={t('별사탕')} />
      <View className="flex-1 items-center justify-center gap-6 px-4">
        <DotsBear />
        <Text className="text-center text-title3 text-semantic-text-neutral">
          {t('{{product}}을 구매하는 화면이에요.\n{{name}}가 열심히 개발하고 있어요!', {
            product: t('별사탕'),
            name: t('브람벨트'),
          })}
        </Text>
        <SolidButton size="lg" onPress={leaveScreen}>
          <SolidButtonText>{t('스토어로 돌아가기')}</SolidButtonText>
        </SolidButton>
      </View>
    </SafeAreaViewFixed>
  );
}
