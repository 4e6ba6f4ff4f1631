/*
 * Two small notes under the figures, that they have no official force and that they follow Korean
 * time; the text style is set once for both through the context.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { Text, TextClassContext } from '@/design/text/text';

export function DisclaimerTexts() {
  const { t } = useTranslation();
  return (
    <TextClassContext value="text-caption1 text-semantic-text-alternative">
      <View className="gap-1">
        <Text>* {t('위 계산결과는 행정효력이 없습니다.')}</Text>
        <Text>* {t('정보는 한국시간 기준으로 설정됐습니다.')}</Text>
      </View>
    </TextClassContext>
  );
}
