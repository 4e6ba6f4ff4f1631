/*
 * Shows two hints: that a long press lets the figures be reordered, and that more can be added
 * from the list of addable ones. `GuideLine` shows its text as given, so the translation happens
 * before.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Text } from '@/design/text/text';

export function Guide() {
  const { t } = useTranslation();
  return (
    <View className="gap-1.5 bg-semantic-background-neutral px-4 py-2">
      <GuideLine text={t('꾹 눌러 정보 순서를 변경할 수 있어요.')} />
      <GuideLine text={t('항목 추가에서 원하는 정보를 추가할 수 있어요.')} />
    </View>
  );
}

function GuideLine({ text }: { text: string }) {
  return (
    <View className="flex-row items-center gap-1.5">
      <View className="size-1 rounded-full bg-semantic-icon-neutral" />
      <Text className="shrink text-label2 text-semantic-text-neutral">{text}</Text>
    </View>
  );
}
