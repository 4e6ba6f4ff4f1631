import { useCurrentUser } from '@/frame/session/current-user';
import { useTimeOfRefresh } from '@/frame/clock/day-refresh';
import { formatDay, TIMEZONE_KOREA } from '@/service-calendar/zone';

import { useLastSentLetter } from '../records/last-sent-letter';

/** Whether the date lies on the day that it is now in Korea, wherever the phone is. */
export function checkTodayInKST(date: Date | string, now = new Date()) {
  const dayOf = (time: Date | string) => formatDay(new Date(time).getTime(), TIMEZONE_KOREA);
  return dayOf(date) === dayOf(now);
}

interface MailboxAddress {
  mailboxSecureId: string | null | undefined;
}

/** Tells whether this user has already written to the mailbox today, as far as this phone knows. */
export function useCheckLetterSentToday({ mailboxSecureId }: MailboxAddress) {
  // At midnight the answer changes.
  const now = useTimeOfRefresh();
  const userId = useCurrentUser()?.id;
  const sent = useLastSentLetter().get(String(userId));
  return {
    checkLetterSentToday: () => {
      const createdAt = mailboxSecureId ? sent?.get(mailboxSecureId) : undefined;
      return createdAt !== undefined && checkTodayInKST(createdAt, now);
    },
  };
}
