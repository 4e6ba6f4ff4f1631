/*
 * Draws the legend below the calendar: a row of four day states, then leave on a line of its own
 * with a note. The swatches take their colours from getDayColor, as the squares of the months do,
 * so a changed token shows in both.
 */
import { View } from 'react-native';

import { Text } from '@/design/text/text';

import { type DayState, getDayColor } from './day-state';

/**
 * The labels also serve as React keys, so no two may be the same.
 */
const CALENDAR_GUIDE_ITEMS: [label: string, state: DayState][] = [
  ['일과', 'normal'],
  ['휴일', 'weekendAndHoliday'],
  ['오늘', 'today'],
  ['전역', 'discharge'],
];

/** What the colours mean. */
export function CalendarGuide() {
  return (
    <View className="gap-3 px-8 pb-8 pt-10">
      <View className="flex-row gap-4">
        {CALENDAR_GUIDE_ITEMS.map(([label, state]) => (
          <GuideItem key={label} label={label} state={state} />
        ))}
      </View>
      <GuideItem label="휴가" state="vacation" />
      <Text className="text-caption1 text-semantic-text-alternative">
        * 휴가 캘린더에 등록되지 않은 휴가는 표시되지 않습니다.
      </Text>
    </View>
  );
}

function GuideItem({ label, state }: { label: string; state: DayState }) {
  return (
    <View className="flex-row items-center gap-1.5">
      <View className="size-4 rounded-sm" style={{ backgroundColor: getDayColor(state) }} />
      <Text className="text-label2 text-semantic-text-neutral">{label}</Text>
    </View>
  );
}
