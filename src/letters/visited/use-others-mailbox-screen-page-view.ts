/*
 * Sends a page view once the mailbox has finished loading, and sends it again if the visitor, the
 * mailbox or the way here changes afterwards.
 */
import { useEffect } from 'react';

import { useLinkingAddress } from '@/device/linking-address';
import { LogEvent, logEvent } from '@/frame/analytics/log-event';
import { useInboundFrom } from '@/frame/analytics/use-inbound-from';
import { useCurrentUser } from '@/frame/session/current-user';

interface OthersMailboxView {
  secureId: string;
  /** Nothing when there is no such mailbox. */
  mailboxId: number | undefined;
  isLoading: boolean;
}

/** Reports the visit, and whether a shared link led here. */
export function useOthersMailboxScreenPageView({ secureId, mailboxId, isLoading }: OthersMailboxView) {
  const userId = useCurrentUser()?.id;
  const previousRoute = useInboundFrom();
  const link = useLinkingAddress();
  // A link without this secureId tells nothing about how this mailbox was reached, so the previous
  // route is reported then, as it is when there is no link.
  const inboundFrom = link?.includes(secureId) ? link : previousRoute;
  useEffect(() => {
    if (isLoading) return;
    void logEvent(LogEvent.pv.mailboxYours, {
      inbound_from: inboundFrom,
      visitor_id: userId,
      mailbox_id: mailboxId,
    });
  }, [isLoading, inboundFrom, userId, mailboxId, secureId]);
}
