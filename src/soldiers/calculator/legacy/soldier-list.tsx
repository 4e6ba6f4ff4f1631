/*
 * Lays out the legacy calculator as a horizontal pager with one page for each soldier. SoldierList
 * wraps every page in its SoldierProvider, and SoldierListItem reads the contexts from there,
 * starts the page's congratulation, status and confetti hooks and stacks header, body and footer.
 * The pager and the dots share one scrollX, which lets the dots follow the swipe.
 */
import { View } from 'react-native';

import { SlidingDot } from '@/design/sliding-dot';
import { ScrollIfLow } from '@/design/scroll/scroll-if-low';
import { useFrameHeight, useWindowSize } from '@/design/window-size';
import type { FragmentOf } from '@/frame/data/graphql';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import { useSoldierPageIndex } from '@/soldiers/status/soldier-page';
import { useSoldierStatusSubscription } from '@/soldiers/status/soldier-status-store';

import { useConfetti } from '../confetti';
import { usePresentCongrats } from '../congrats/use-present-congrats';
import { HEADER_HEIGHT } from '../layout-constants';
import { useCalculatorScreenPageContext } from '../page-context';
import { SoldierPager, usePagerScroll } from '../soldier-pager';

import { SoldierBody } from './soldier-body';
import { SoldierProvider, type soldierProviderFragment, useSoldierRecord } from './soldier-context';
import { SoldierFooter } from './soldier-footer';
import { SoldierHeader } from './soldier-header';

/**
 * A masked fragment reference exposes no fields, so `id` is declared beside it.
 */
interface SoldierListProps {
  data: readonly (FragmentOf<typeof soldierProviderFragment> & { id: number })[];
}

export function SoldierList({ data }: SoldierListProps) {
  const scrollX = usePagerScroll();
  return (
    <>
      <SoldierPager
        data={data}
        scrollX={scrollX}
        renderPage={(soldier, index) => (
          <SoldierProvider data={soldier} index={index}>
            <SoldierListItem />
          </SoldierProvider>
        )}
      />
      {data.length > 1 && (
        <SlidingDot
          data={data}
          scrollX={scrollX}
          dotSize={8}
          marginHorizontal={3}
          containerStyle={{ bottom: 16, zIndex: 0 }}
        />
      )}
    </>
  );
}

/** A phone's usual proportions, in which the parts share the page. */
const PARTS_HEIGHT = 500;
/**
 * The comparison is strict: a frame 559 high counts as low, one of 560 does not.
 */
const LOW_WINDOW = 560;

/**
 * A component of its own because its hooks read contexts that SoldierProvider supplies, which
 * SoldierList itself sits above. The three effect hooks get both this page's `index` and the
 * currently selected `page`, so they can tell whether this page is the one in view.
 */
function SoldierListItem() {
  const { page } = useCalculatorScreenPageContext();
  const soldierData = useSoldierRecord();
  const { soldier } = useSoldierContext();
  const index = useSoldierPageIndex();
  usePresentCongrats({ soldier, soldierData, index, page });
  useSoldierStatusSubscription({ soldier, index, page });
  useConfetti({ index, page });

  // Each page is as wide as the window. The empty View keeps HEADER_HEIGHT free above the parts.
  return (
    <View className="flex-1 bg-semantic-static-white" style={{ width: useWindowSize().width }}>
      <View style={{ height: HEADER_HEIGHT }} />
      <ScrollIfLow isLow={useFrameHeight() < LOW_WINDOW} height={PARTS_HEIGHT}>
        <SoldierHeader />
        <SoldierBody />
        <SoldierFooter />
      </ScrollIfLow>
    </View>
  );
}
