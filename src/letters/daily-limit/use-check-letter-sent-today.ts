import { useCurrentUser } from '@/frame/session/current-user';
import { formatDay, TIMEZONE_KOREA } from '@/service-calendar/zone';

import { useLastSentLetter } from '../records/last-sent-letter';

/** Whether the date lies on the day that it is now in Korea, wherever the phone is. */
export function checkTodayInKST(date: Date | string) {
  const dayOf = (time: Date | string) => formatDay(new Date(time).getTime(), TIMEZONE_KOREA);
  return dayOf(date) === dayOf(new Date());
}

interface MailboxAddress {
  mailboxSecureId: string | null | undefined;
}

/** Tells whether this user has already written to the mailbox today, as far as this phone knows. */
export function useCheckLetterSentToday({ mailboxSecureId }: MailboxAddress) {
  const userId = useCurrentUser()?.id;
  const sent = useLastSentLetter().get(String(userId));
  return {
    checkLetterSentToday: () => {
      const createdAt = mailboxSecureId ? sent?.get(mailboxSecureId) : undefined;
      return createdAt !== undefined && checkTodayInKST(createdAt);
    },
  };
}
