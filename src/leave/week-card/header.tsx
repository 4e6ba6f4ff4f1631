/*
 * Shows the title row of the week card, with the month, a button back to today and a button that
 * opens the registration sheet. One header reads the month and date from the week store and wires
 * both buttons; the other has no store to rely on and shows the current month with both buttons
 * disabled. Both pass plain values to one shared row, so they look the same.
 */
import PlusIcon from 'lucide-react-native/icons/plus';
import UndoIcon from 'lucide-react-native/icons/undo-2';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import { cn } from '@/design/cn';
import { Icon } from '@/design/icon';
import {
  SectionHeader,
  SectionHeaderLeft,
  SectionHeaderRight,
  SectionHeaderTitle,
} from '@/design/section-header';
import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { SlopPressable } from '@/design/slop-pressable';
import { Text } from '@/design/text/text';
import { useToday } from '@/frame/clock/use-today';

import { formatMonth } from '../calendar/day-texts';

import { VacationDashboardBottomSheet } from './vacation-dashboard-bottom-sheet';
import { useCurrentDate, useCurrentMonth, useWeekCalendarActions } from './week-calendar-store';

/**
 * The store hooks are called right inside the props. They run on each render in the same order,
 * and must not be moved behind a condition.
 */
export function Header() {
  // The same ref goes to the sheet below and to the plus button, which presents the sheet through
  // it; before the sheet is mounted a press does nothing.
  const sheetRef = useBottomSheetRef();
  const today = useToday();
  const { setCurrentDate } = useWeekCalendarActions();
  return (
    <>
      <HeaderRow
        month={useCurrentMonth()}
        todayText="오늘"
        isTodayDisabled={useCurrentDate() === today}
        onTodayPress={() => setCurrentDate(today)}
        onPlusPress={() => sheetRef.current?.present()}
      />
      <VacationDashboardBottomSheet ref={sheetRef} />
    </>
  );
}

/** The same header while there is no week to move. */
export function FallbackHeader() {
  // Reads no store, so it can be shown before there is a week. Leaving out onPlusPress is what
  // disables the plus button.
  const { t } = useTranslation();
  return <HeaderRow month={formatMonth(useToday())} todayText={t('오늘')} isTodayDisabled />;
}

interface HeaderRowProps {
  month: string;
  todayText: string;
  /**
   * Governs the press and the colours of the today button; a missing onTodayPress alone would not
   * grey it out.
   */
  isTodayDisabled: boolean;
  onTodayPress?: () => void;
  /**
   * Its absence disables the plus button and dims its icon.
   */
  onPlusPress?: () => void;
}

function HeaderRow({ month, todayText, isTodayDisabled, onTodayPress, onPlusPress }: HeaderRowProps) {
  const { t } = useTranslation();
  return (
    <SectionHeader>
      <SectionHeaderLeft className="flex-row items-center gap-2">
        <SectionHeaderTitle>{t('휴가')}</SectionHeaderTitle>
        <View className="h-6 justify-center rounded-full bg-semantic-fill-primary-subtle px-2.5">
          <Text className="font-semibold text-caption1 text-semantic-text-primary-strong">{month}</Text>
        </View>
      </SectionHeaderLeft>
      <SectionHeaderRight className="flex-row items-center gap-3">
        <SlopPressable
          role="button"
          disabled={isTodayDisabled}
          hitSlop={6}
          className="h-7 flex-row items-center gap-1 rounded-md border border-semantic-line-strong px-2 active:bg-semantic-fill-interactive-quaternary"
          onPress={onTodayPress}
        >
          <Icon
            as={UndoIcon}
            className={cn(
              'size-3.5',
              isTodayDisabled ? 'text-semantic-icon-disable' : 'text-semantic-icon-neutral',
            )}
          />
          <Text
            className={cn(
              'font-medium text-caption1',
              isTodayDisabled ? 'text-semantic-text-disable' : 'text-semantic-text-neutral',
            )}
          >
            {todayText}
          </Text>
        </SlopPressable>
        <SlopPressable
          role="button"
          aria-label="휴가 등록"
          disabled={!onPlusPress}
          hitSlop={4}
          onPress={onPlusPress}
        >
          <Icon as={PlusIcon} className={onPlusPress ? undefined : 'text-semantic-icon-disable'} />
        </SlopPressable>
      </SectionHeaderRight>
    </SectionHeader>
  );
}
