/*
 * Lays out the home screen as a list of slots, each drawn by a card that decides for itself
 * whether it shows. The soldier card and the banner are imported directly, while the other cards
 * come through a deferred component with a placeholder. What the list reports about visible items
 * is shared with the cards through a context.
 */
import { CustomFlatList } from '@/design/scroll/custom-flat-list';
import { DashboardHomeBannerAd } from '@/frame/ads/dashboard-banner-ads';
import { later } from '@/frame/start/later';

import { BenefitVisibilityContext, useWatchBenefits } from './benefit-visibility';
import { LowerCardPlaceholder } from './lower-card-placeholder';
import { type Slot, SLOTS, useIsSlotShown } from './slots';
import { SoldierDashboardListItem } from './soldier-card/soldier-dashboard-list-item';

/**
 * Made once for the module: a component created during render would be a new type each time and
 * lose its state.
 */
const LowerCard = later((parts) => parts.LowerDashboardCard, LowerCardPlaceholder);

function Card({ slot }: { slot: Slot }) {
  const isShown = useIsSlotShown(slot);
  // A hidden slot remains an item of the list and just draws nothing.
  if (!isShown) return null;
  if (slot === 'BANNER_AD') return <DashboardHomeBannerAd />;
  if (slot === 'SOLDIER') return <SoldierDashboardListItem />;
  return <LowerCard slot={slot} />;
}

/** The cards of the home screen. Each has data of its own, so that none waits for another. */
export function DashboardList() {
  const { visibility, viewabilityConfigCallbackPairs } = useWatchBenefits();
  return (
    <BenefitVisibilityContext value={visibility}>
      <CustomFlatList<Slot>
        data={SLOTS}
        keyExtractor={(slot) => slot}
        renderItem={({ item }) => <Card slot={item} />}
        // What the first picture shows.
        initialNumToRender={4}
        contentContainerClassName="pb-8"
        viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
      />
    </BenefitVisibilityContext>
  );
}
