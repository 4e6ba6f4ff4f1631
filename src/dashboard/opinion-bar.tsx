import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';

import { Text } from '@/design/text/text';
import { openBrowser } from '@/frame/browser/open-browser';

const HOME_OPINION_URL =
  process.env.EXPO_PUBLIC_HOME_OPINION_URL ?? 'https://www.bramvelt.example/home-opinion';

/** Leads to a survey about the home screen. */
export function OpinionBar() {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      onPress={() => void openBrowser({ url: HOME_OPINION_URL })}
      className="mx-4 mb-2 h-20 flex-row items-center justify-between overflow-hidden rounded-[10px] bg-semantic-fill-interactive-tertiary px-4 active:opacity-80"
    >
      <View className="shrink gap-1">
        <Text numberOfLines={1} className="font-semibold text-title2">
          {t('새로운 홈 어떠셨나요?')}
        </Text>
        <Text numberOfLines={1} className="text-label2 text-semantic-text-alternative">
          {t('여러분의 의견이 궁금해요.')}
        </Text>
      </View>
    </Pressable>
  );
}
