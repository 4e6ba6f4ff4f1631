/*
 * Shows the benefit catalogue as a tab and calls the update of its last-seen time after mounting,
 * not on each render.
 */
import { useEffect } from 'react';

import { useLastBenefitTabSeenAtActions } from '@/frame/tabs/last-benefit-tab-seen-at';

import { BenefitHome } from './benefit-home';
import { BenefitList } from './benefit-list';

export function BenefitHomeTabScreen() {
  const { updateLastBenefitTabSeenAt } = useLastBenefitTabSeenAtActions();
  useEffect(updateLastBenefitTabSeenAt, [updateLastBenefitTabSeenAt]);
  return <BenefitHome list={BenefitList.Root} />;
}
