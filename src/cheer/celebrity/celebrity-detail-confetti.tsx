/*
 * Lets confetti fall while today is the birthday or the discharge day by the device's calendar,
 * and removes it after one burst. The hourly clock lets a day that begins while the screen is open
 * count too.
 */
import { useEffect, useState } from 'react';

import { CONFETTI_BURST_DURATION, ConfettiFall } from '@/design/confetti-fall';
import { useThisHour } from '@/frame/clock/use-this-hour';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { dayOnDevice } from '@/service-calendar/day-keys';

import { getTodayBirthday } from '../celebrity-labels';

export const celebrityDetailConfettiContainerFragment = graphql(`
  fragment CelebrityDetailConfettiContainerFragment on CelebrityRanking {
    celebrity {
      id
      birthDate
      endDate
    }
  }
`);

/**
 * Compares the full date, year included, whereas a birthday goes by month and day. Without an end
 * date it is false.
 */
const getTodayDischarge = (endDate: string | null, now: number) =>
  endDate !== null && dayOnDevice(endDate) === dayOnDevice(now);

interface CelebrityDetailConfettiContainerProps {
  data: FragmentOf<typeof celebrityDetailConfettiContainerFragment>;
}

/** Celebrates the birthday and the discharge, once for each visit. */
export function CelebrityDetailConfettiContainer({ data }: CelebrityDetailConfettiContainerProps) {
  const { birthDate, endDate } = readFragment(celebrityDetailConfettiContainerFragment, data).celebrity;
  const now = useThisHour();
  return getTodayBirthday(birthDate, now) || getTodayDischarge(endDate, now) ? <ConfettiBurst /> : null;
}

function ConfettiBurst() {
  // Kept for as long as the burst is mounted, so a new hour on the same day does not start it
  // again.
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), CONFETTI_BURST_DURATION);
    // Stops the timer if the screen closes before the burst is over.
    return () => clearTimeout(timer);
  }, []);
  return isOver ? null : <ConfettiFall scale={1.2} isEndless={false} />;
}
