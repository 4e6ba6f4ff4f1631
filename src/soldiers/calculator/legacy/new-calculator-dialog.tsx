/*
 * Asks whether to switch to the new calculator design and stores the answer. State alone drives
 * the dialog: it keeps no open flag of its own, and either button closes it by recording a choice.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { ConfirmDialog } from '@/design/confirm-dialog';
import { DialogBodyText } from '@/design/dialog';
import { Text } from '@/design/text/text';
import { useIsNewCalculator, useNewCalculatorActions } from '@/frame/ads/calculator-choice';
import { useFocusStatusContext } from '@/soldiers/status/focus-status';

/** Offers the new design until the user has decided for or against it. */
export function NewCalculatorDialog() {
  const { t } = useTranslation();
  // Only undefined means undecided. False is a choice too, so a plain truthiness test would keep
  // asking those who declined.
  const isUndecided = useIsNewCalculator() === undefined;
  // A dialog stands above every screen: it waits while congratulations cover the calculator.
  const { isFocused } = useFocusStatusContext();
  const { setInitial } = useNewCalculatorActions();

  // Cancelling stores false instead of merely hiding the dialog; otherwise the question would
  // still be open at the next focus.
  return (
    <ConfirmDialog
      open={isUndecided && isFocused}
      title={t('신규 디자인이 출시됐어요!')}
      body={
        <View className="gap-2">
          <DialogBodyText>
            {t('더 편리해진 전역일계산기를 사용해 보세요.')}
            {'\n'}
            <Text className="font-semibold text-semantic-text-neutral underline">
              {t('{{name}} 설정 > 신규 디자인 적용', { name: t('전역일계산기') })}
            </Text>
            {t('을 통해 언제든 기존 버전으로 변경할 수 있어요.')}
          </DialogBodyText>
          <DialogBodyText className="text-caption1 text-semantic-text-alternative">
            *{t('기존 전역일계산기는 업데이트와 호환되지 않아요.')}
          </DialogBodyText>
        </View>
      }
      onCancel={() => setInitial(false)}
      action={t('적용하기')}
      onAction={() => setInitial(true)}
    />
  );
}
