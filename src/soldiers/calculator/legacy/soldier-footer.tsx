/*
 * Shows the service-day figures of the page's soldier as labelled rows in a scroll view, followed
 * by small print. The soldier instance computes the figures inside a useDayFigure callback, and
 * the rows are then drawn with thin dividers between them. SoldierFooter has to be rendered below
 * the provider that useSoldierContext reads.
 */
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { CustomScrollView } from '@/design/scroll/custom-scroll-view';
import { Text } from '@/design/text/text';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { TIMEZONE_KOREA, TIMEZONE_LOCAL } from '@/service-calendar/zone';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import { LegacyColor } from '@/soldiers/records/themes';
import { useDayFigure } from '@/soldiers/status/soldier-status-store';

export function SoldierFooter() {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  // The callback returns untranslated labels, and t() is applied while rendering. `as const` keeps
  // the labels as literal types, and they double as React keys, so no two rows may share one. Only
  // a GeneralSoldier has a next promotion day: it gets four rows, any other soldier three.
  const rows = useDayFigure(
    () =>
      [
        { label: '전체 복무일', days: soldier.totalServiceDay() },
        { label: '현재 복무일', days: soldier.currentServiceDay() },
        { label: '남은 복무일', days: soldier.remainingServiceDay() },
        ...(soldier instanceof GeneralSoldier
          ? [{ label: '다음 진급일' as const, days: soldier.remainingNextClsPromotionDay() }]
          : []),
      ] as const,
  );

  return (
    <View className="flex-[32]">
      <CustomScrollView contentContainerClassName="px-[18px] pb-8 pt-2.5">
        {rows.map(({ label, days }, index) => (
          <Fragment key={label}>
            {index > 0 && (
              <View className="h-px opacity-10" style={{ backgroundColor: LegacyColor.LightBrown }} />
            )}
            <View className="flex-row justify-between py-2">
              <Text className="font-bold text-[14px] leading-4 text-calculator-text1">{t(label)}</Text>
              <Text className="font-medium text-[14px] leading-4 tracking-[0.9px] text-calculator-text1">
                {days}
              </Text>
            </View>
          </Fragment>
        ))}
        <View className="items-center gap-0.5">
          <Note text={t('위 계산결과는 행정효력이 없습니다.')} />
          {TIMEZONE_LOCAL !== TIMEZONE_KOREA && <Note text={t('한국 시간 기준입니다.')} />}
        </View>
      </CustomScrollView>
    </View>
  );
}

/**
 * The caller passes text that is already translated; only the asterisk is added here.
 */
function Note({ text }: { text: string }) {
  return <Text className="text-[10px] leading-3 text-calculator-text1">* {text}</Text>;
}
