import { josa } from 'es-hangul';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { DotsBear } from '@/design/art/bear';
import { SolidButton, SolidButtonText } from '@/design/button/solid-button';
import { Text } from '@/design/text/text';
import { Language } from '@/frame/languages/languages';
import { useLanguage } from '@/frame/languages/use-language';

import { useCategoryRouteContext } from './category-route-context';
import { useRequestCelebrity } from './use-request-celebrity';

export function RouteEmpty() {
  const { t } = useTranslation();
  const isKorean = useLanguage().activeLanguage === Language.KO;
  const { categoryId, categoryName } = useCategoryRouteContext();
  const { requestCelebrity, sheets } = useRequestCelebrity(categoryId);
  const lines = isKorean
    ? [
        `현재 등록된 ${josa(categoryName, '이/가')} 없어요.`,
        `응원하고 싶은 ${josa(categoryName, '을/를')} 등록해 볼까요?`,
      ]
    : [
        t('현재 등록된 {{categoryName}}가 없어요.', { categoryName }),
        t('응원하고 싶은 {{categoryName}}를 등록해 볼까요?', { categoryName }),
      ];
  return (
    <View className="flex-1 items-center justify-center gap-5 px-4">
      <DotsBear />
      <View className="gap-1">
        {lines.map((line) => (
          <Text key={line} className="text-center text-title3 text-semantic-text-alternative">
            {line}
          </Text>
        ))}
      </View>
      <SolidButton size="lg" className="min-w-40" onPress={requestCelebrity}>
        <SolidButtonText>{t('등록하기')}</SolidButtonText>
      </SolidButton>
      {sheets}
    </View>
  );
}
