/*
 * Finds the component for a dashboard slot below the soldiers and draws it. The cards get no props
 * from here, so each has to obtain its own data.
 */
import type { ComponentType } from 'react';

import { BenefitDashboardListItem } from '@/benefits/dashboard/benefit-dashboard-list-item';
import { DashboardHomeCpaBannerAd } from '@/frame/ads/dashboard-banner-ads';
import { VacationDashboardDataFetcher } from '@/leave/week-card/vacation-dashboard';

import { useBenefitVisibility } from './benefit-visibility';
import { CheerDashboardListItem } from './cheer-card/cheer-dashboard-list-item';
import { CommunityDashboardListItem } from './community-card/community-dashboard-list-item';
import { DeliveryDashboardListItem } from './delivery-card/delivery-dashboard-list-item';
import { MailboxDashboardListItem } from './mailbox-card/mailbox-dashboard-list-item';
import { FoodDashboardListItem } from './meal-card/food-dashboard-list-item';
import { OpinionBar } from './opinion-bar';
import type { Slot } from './slots';

export type LowerSlot = Exclude<Slot, 'BANNER_AD' | 'SOLDIER'>;

/**
 * The Record type demands an entry for each LowerSlot: a slot newly added to Slot doesn't compile
 * until it has a card here or is excluded above.
 */
const cards: Record<LowerSlot, ComponentType> = {
  VACATION: VacationDashboardDataFetcher,
  FOOD: FoodDashboardListItem,
  CHEER: CheerDashboardListItem,
  COMMUNITY: CommunityDashboardListItem,
  CPA_BANNER_AD: DashboardHomeCpaBannerAd,
  MAILBOX: MailboxDashboardListItem,
  DELIVERY: DeliveryDashboardListItem,
  // A component of its own, so the hook runs just when this card is drawn.
  BENEFIT: () => <BenefitDashboardListItem {...useBenefitVisibility()} />,
  OPINION: OpinionBar,
};

/** The cards below the soldiers, which a start can do without. */
export function LowerCard({ slot }: { slot: LowerSlot }) {
  // The capital letter matters, since JSX takes a lower-case name for a built-in element.
  const Card = cards[slot];
  return <Card />;
}
