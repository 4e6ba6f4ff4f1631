/*
 * Assembles one soldier's page from header, body and footer, and starts the effects that belong to
 * it. The congratulation, the status subscription and the confetti each receive the page's index
 * together with the screen's page context. The layout context then decides the heights: equal
 * shares on a tall screen, fixed heights on others, with ScrollIfLow around all three parts.
 * Soldier and index come from the providers that the list puts around each page.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { ScrollIfLow } from '@/design/scroll/scroll-if-low';
import { useWindowSize } from '@/design/window-size';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import { useSoldierPageIndex } from '@/soldiers/status/soldier-page';
import { useSoldierStatusSubscription } from '@/soldiers/status/soldier-status-store';

import { useConfetti } from '../confetti';
import { usePresentCongrats, usePresentCongratsFragment } from '../congrats/use-present-congrats';
import { WITHOUT_SLIDING_DOT_SPACING } from '../layout-constants';
import { useCalculatorScreenPageContext } from '../page-context';
import { PercentStatusStoreProvider } from '../percent-status-store';

import { useCalculatorLayoutContext, useIsSlidingDotContext } from './layout-context';
import { SoldierBody, soldierBodyFragment } from './soldier-body';
import { SoldierFooter, soldierFooterFragment } from './soldier-footer';
import { SoldierHeader, soldierHeaderFragment } from './soldier-header';

export const soldierListItemFragment = graphql(
  `
    fragment SoldierListItemFragment on SoldierV2 {
      id
      ...UsePresentCongratsFragment
      ...SoldierHeaderFragment
      ...SoldierBodyFragment
      ...SoldierFooterFragment
    }
  `,
  [usePresentCongratsFragment, soldierHeaderFragment, soldierBodyFragment, soldierFooterFragment],
);

/** One soldier's page. */
export function SoldierListItem({ data }: { data: FragmentOf<typeof soldierListItemFragment> }) {
  // The opened object still carries the masked fragments of the three parts, so it is passed to
  // each of them whole.
  const soldierData = readFragment(soldierListItemFragment, data);
  const { page } = useCalculatorScreenPageContext();
  const { soldier } = useSoldierContext();
  const index = useSoldierPageIndex();
  usePresentCongrats({ soldier, soldierData, index, page });
  useSoldierStatusSubscription({ soldier, index, page });
  useConfetti({ index, page });

  const layout = useCalculatorLayoutContext();
  // A tall screen is not treated as low, whatever the layout says, because its parts use flex and
  // have no fixed heights to add up.
  const isLow = !layout.isTallDeviceHeight && layout.isLow;
  // The sum must cover the same three heights that the containers below set, or the scrolled
  // content would be cut or leave a gap. Parts of 200, 180 and 220 give 600; when the page is not
  // low the value is 0.
  const height = isLow ? layout.part1Height + layout.part2Height + layout.part3Height : 0;

  // Each page is as wide as the window.
  return (
    <View className="flex-1" style={{ width: useWindowSize().width }}>
      <ScrollIfLow isLow={isLow} height={height}>
        <SoldierHeaderContainer>
          <SoldierHeader data={soldierData} />
        </SoldierHeaderContainer>
        <SoldierBodyContainer>
          <PercentStatusStoreProvider soldier={soldier}>
            <SoldierBody data={soldierData} />
          </PercentStatusStoreProvider>
        </SoldierBodyContainer>
        <SoldierFooterContainer>
          <SoldierFooter data={soldierData} />
        </SoldierFooterContainer>
      </ScrollIfLow>
    </View>
  );
}

// On a tall screen the three parts share the page; on others each has its height, and what is left stays free below.

function SoldierHeaderContainer({ children }: PropsWithChildren) {
  const layout = useCalculatorLayoutContext();
  return (
    <View style={layout.isTallDeviceHeight ? { flex: 1 } : { height: layout.part1Height }}>{children}</View>
  );
}

function SoldierBodyContainer({ children }: PropsWithChildren) {
  // Same rule as the header's container, with part2Height. PercentStatusStoreProvider sits inside
  // it and encloses the body alone, so header and footer cannot read that store.
  const layout = useCalculatorLayoutContext();
  return (
    <View style={layout.isTallDeviceHeight ? { flex: 1 } : { height: layout.part2Height }}>{children}</View>
  );
}

function SoldierFooterContainer({ children }: PropsWithChildren) {
  const layout = useCalculatorLayoutContext();
  // With a single soldier the list draws no strip of dots under the pager, and on a tall screen
  // this margin stands in for it. With dots the margin is 0. On other screens the fixed height
  // applies and no margin is set.
  const isSlidingDot = useIsSlidingDotContext();
  return (
    <View
      style={
        layout.isTallDeviceHeight
          ? { flex: 1, marginBottom: isSlidingDot ? 0 : WITHOUT_SLIDING_DOT_SPACING }
          : { height: layout.part3Height }
      }
    >
      {children}
    </View>
  );
}
