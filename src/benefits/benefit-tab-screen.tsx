/*
 * Notes that the benefit tab was seen, from an effect once it is mounted, and shows the not-ready
 * screen there.
 */
import { useEffect } from 'react';

import { NotReadyScreen } from '@/frame/routing/not-ready-screen';
import { useLastBenefitTabSeenAtActions } from '@/frame/tabs/last-benefit-tab-seen-at';

export function BenefitTabScreen() {
  const { updateLastBenefitTabSeenAt } = useLastBenefitTabSeenAtActions();
  useEffect(updateLastBenefitTabSeenAt, [updateLastBenefitTabSeenAt]);
  return <NotReadyScreen isTab title="혜택" />;
}
