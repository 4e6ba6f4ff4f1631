import { useEffect, useSyncExternalStore } from 'react';

import {
  useLastWrittenCheerMessage,
  useLastWrittenCheerMessageActions,
} from '@/cheer/last-written-cheer-message';
import { watchClock } from '@/frame/clock/watch-clock';
import { useCurrentUserId } from '@/frame/session/auth-token-store';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const COOLDOWN = 60 * MINUTE;

const getTimeLeft = (writtenAt: string) => Date.parse(writtenAt) + COOLDOWN - Date.now();

/** Counted in minutes, and in seconds during the last one. */
const unitOf = (timeLeft: number) => (timeLeft > MINUTE ? MINUTE : SECOND);

/** Rounded up to the unit it is counted in, so that it changes only when the number shown does. */
function getShownTimeLeft(writtenAt: string) {
  const timeLeft = getTimeLeft(writtenAt);
  const unit = unitOf(timeLeft);
  return Math.max(Math.ceil(timeLeft / unit) * unit, 0);
}

const watchCooldown = (writtenAt: string) =>
  watchClock(() => {
    const timeLeft = getTimeLeft(writtenAt);
    const unit = unitOf(timeLeft);
    return Date.now() + (timeLeft > 0 ? timeLeft % unit || unit : unit);
  });

const watchNothing = () => () => undefined;

/** How long the user must wait until the next message to a celebrity. 0 is not at all. */
export function useGetCheerMessageRemainingTime({ celebrityId }: { celebrityId: string }) {
  const userId = useCurrentUserId();
  const { removeLastWrittenCheerMessage } = useLastWrittenCheerMessageActions();
  const writtenAt = useLastWrittenCheerMessage()
    .get(userId ?? '')
    ?.get(celebrityId);
  const timeLeft = useSyncExternalStore(
    writtenAt === undefined ? watchNothing : watchCooldown(writtenAt),
    () => (writtenAt === undefined ? 0 : getShownTimeLeft(writtenAt)),
  );

  const isOver = writtenAt !== undefined && timeLeft === 0;
  useEffect(() => {
    if (isOver && userId !== null) removeLastWrittenCheerMessage(userId, celebrityId);
  }, [isOver, userId, celebrityId, removeLastWrittenCheerMessage]);

  const unit = unitOf(timeLeft);
  return { remainingTime: timeLeft / unit, timeUnit: unit === MINUTE ? ('분' as const) : ('초' as const) };
}

export type TimeUnit = ReturnType<typeof useGetCheerMessageRemainingTime>['timeUnit'];

/** The unit as the interface's language writes it. */
export function getTimeUnitLabel(timeUnit: TimeUnit, language: string) {
  if (language === 'ko') return timeUnit;
  return timeUnit === '분' ? 'm' : 's';
}
