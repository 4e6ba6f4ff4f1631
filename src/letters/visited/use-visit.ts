import { useEffect, useEffectEvent } from 'react';

import { useLeaveScreen } from '@/frame/routing/use-leave-screen';
import { useCurrentUser } from '@/frame/session/current-user';

import { useLastVisitedMailboxActions } from '../records/last-visited-mailbox';

interface VisitedMailbox {
  secureId: string;
  userId: number;
}

/** Remembers the visit to another's mailbox. Whoever comes to their own is sent back: then it answers true. */
export function useVisit({ secureId, userId: ownerId }: VisitedMailbox) {
  const userId = useCurrentUser()?.id;
  const leaveScreen = useLeaveScreen();
  const { updateLastVisitedMailbox } = useLastVisitedMailboxActions();
  const isOwn = userId === ownerId;
  const visit = useEffectEvent(() => {
    if (userId === undefined) return;
    if (isOwn) leaveScreen();
    else updateLastVisitedMailbox(String(userId), secureId);
  });
  useEffect(() => visit(), [userId, ownerId, secureId]);
  return isOwn;
}
