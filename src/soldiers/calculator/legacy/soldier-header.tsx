/*
 * Draws the top part of a legacy page: the photo on the left, and rank, name, enlistment and
 * discharge dates and the time left on the right. The name comes from the GraphQL record, while
 * rank and dates come from the soldier instance, so both contexts must be present above it.
 * Figures that depend on the current day are read through useDayFigure, while the two fixed dates
 * are read directly.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { formatyyyyMMddWithDotsInTimezone } from '@/design/date/formats';
import { tabularDigits } from '@/design/text/tabular-digits';
import { Text, TextClassContext } from '@/design/text/text';
import { getClsLabel } from '@/service-calendar/vocabulary';
import { TIMEZONE_KOREA } from '@/service-calendar/zone';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import { LegacyColor } from '@/soldiers/records/themes';
import { useDayFigure, useIsInMilitaryService } from '@/soldiers/status/soldier-status-store';

import { ProfileImage } from './profile-image';
import { getRemainingDate } from './remaining-date';
import { useSoldierRecord } from './soldier-context';

export function SoldierHeader() {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  return (
    <View className="flex-[26] flex-row">
      <View className="flex-1 items-center justify-center">
        <ProfileImage />
      </View>
      <TextClassContext value="font-medium text-[14px] leading-4 text-calculator-text1">
        <View className="flex-1 items-center justify-center">
          <RankAndName />
          <View className="mt-[15px]">
            <DateRow label={t('입대')} date={soldier.startDate()} />
            <DateRow label={t('전역')} date={soldier.endDate()} />
          </View>
          <RemainingDate />
        </View>
      </TextClassContext>
    </View>
  );
}

/**
 * Label and name are nested in one Text, so numberOfLines cuts them as a single line and a long
 * name cannot wrap into the dates below.
 */
function RankAndName() {
  const { t } = useTranslation();
  const { name } = useSoldierRecord();
  const { soldier } = useSoldierContext();
  const clsCode = useDayFigure(() => soldier.getClsCode());
  return (
    <Text numberOfLines={1} className="font-regular text-[24px] leading-7">
      {getClsLabel(t, clsCode, soldier.soldierType)}{' '}
      <Text className="font-bold text-[24px] leading-7">{name}</Text>
    </Text>
  );
}

/**
 * Dates are formatted in Korean time whatever zone the device is in. Midnight in Seoul is 15:00 of
 * the previous day in UTC, so formatting in local time could show a date one day early.
 */
function DateRow({ label, date }: { label: string; date: Date }) {
  return (
    <View className="flex-row items-center">
      <Text className="mr-1 text-[10px] leading-3">{label}</Text>
      <View className="h-[17px] w-px opacity-10" style={{ backgroundColor: LegacyColor.LightBrown }} />
      <Text className="ml-1.5" style={tabularDigits}>
        {formatyyyyMMddWithDotsInTimezone(date, TIMEZONE_KOREA)}
      </Text>
    </View>
  );
}

function RemainingDate() {
  const { t } = useTranslation();
  const { soldier } = useSoldierContext();
  const isInMilitaryService = useIsInMilitaryService();
  const text = useDayFigure(() =>
    getRemainingDate({ nowDate: soldier.now(), endDate: soldier.endDate(), t }),
  );
  // This return has to stay below the hooks, since React needs the same hooks to run on every
  // render.
  if (!isInMilitaryService) return null;
  return <Text className="mt-1 text-[10px] leading-3 tracking-[0.1px]">{text}</Text>;
}
