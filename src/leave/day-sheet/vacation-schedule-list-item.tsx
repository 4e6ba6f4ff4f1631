/*
 * Draws a trip as a row of a list, with its name, its dates and a badge for each leave that it
 * draws days from. The badges are a component of their own and need only the usages, so they can
 * also stand outside a row.
 */
import ChevronRightIcon from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Badge, BadgeText } from '@/design/badge';
import { Icon } from '@/design/icon';
import { Text } from '@/design/text/text';
import { useWindowSize } from '@/design/window-size';
import type { ResultOf } from '@/frame/data/graphql';
import { VacationTypeLabelMap } from '@/service-calendar/leave';

import type { vacationScheduleListItemFragment } from '../records/trip-fragments';
import { formatDateRange } from '../records/trips';

interface VacationScheduleListItemProps {
  /**
   * The fragment's usages are replaced by the smaller shape that the badges read, so a caller can
   * pass usages that hold just those fields.
   */
  data: Omit<ResultOf<typeof vacationScheduleListItemFragment>, 'userVacationUsages'> & {
    userVacationUsages: VacationUsageBadgesProps['data'];
  };
  /** What stands at the right; a chevron without it. */
  children?: ReactNode;
}

/** A trip with what it draws. It doesn't react to presses; its users wrap it. */
export function VacationScheduleListItem({ data, children }: VacationScheduleListItemProps) {
  const { name, startDate, endDate, userVacationUsages } = data;
  // The texts take at most 80% of the window, 320 of 400, so a long name is cut off before it
  // pushes out what stands at the right. Null as children also gives the chevron.
  return (
    <View className="flex-row items-center justify-between border-b border-semantic-line-normal px-4 py-4">
      <View className="gap-1" style={{ maxWidth: useWindowSize().width * 0.8 }}>
        <Text numberOfLines={1} className="font-semibold text-title3">
          {name}
        </Text>
        <Text numberOfLines={1} className="text-label2 text-semantic-text-alternative">
          {formatDateRange(startDate, endDate)}
        </Text>
        <VacationUsageBadges data={userVacationUsages} />
      </View>
      {children ?? <Icon as={ChevronRightIcon} className="size-5 text-semantic-icon-alternative" />}
    </View>
  );
}

interface VacationUsageBadgesProps {
  data: readonly {
    id: number;
    amount: number;
    /**
     * Null when the usage names no leave; its badge then reads "휴가" and the amount.
     */
    userVacation: { type: keyof typeof VacationTypeLabelMap } | null;
  }[];
}

/** "연가 3", "포상 2": the days that a trip draws from each leave. */
export function VacationUsageBadges({ data }: VacationUsageBadgesProps) {
  // Usages of zero days get no badge: amounts of 3, 0 and 2 give two badges.
  const drawn = data.filter(({ amount }) => amount !== 0);
  // Without this an empty row would still add its top margin.
  if (drawn.length === 0) return null;
  // A leave's label is cut to its first two characters to keep the badges short.
  return (
    <View className="mt-1 flex-row flex-wrap gap-1">
      {drawn.map(({ id, amount, userVacation }) => (
        <Badge key={id} variant="solid">
          <BadgeText>
            {userVacation ? VacationTypeLabelMap[userVacation.type].slice(0, 2) : '휴가'} {amount}
          </BadgeText>
        </Badge>
      ))}
    </View>
  );
}
