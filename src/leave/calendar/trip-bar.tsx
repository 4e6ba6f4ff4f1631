import { View } from 'react-native';

import { cn } from '@/design/cn';

import type { DayMark } from '../records/trips';

/** The part of a trip's bar that crosses one day. Without a trip it only keeps the place. */
export function TripBar({ marking }: { marking: DayMark | undefined }) {
  return (
    <View
      className={cn(
        'h-2 w-full',
        marking?.marked && 'bg-[#FFF5C2]',
        marking?.startingDay && 'rounded-l-[10px]',
        marking?.endingDay && 'rounded-r-[10px]',
      )}
    />
  );
}
