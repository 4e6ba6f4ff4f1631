/*
 * Shows a user's soldiers as a sideways carousel, one page each, with a page for adding another at
 * the end while the limit allows it. SoldierList reads the masked data, lets getPagedSoldiers turn
 * it into the list of pages, and hands that list to the congratulations, the widget and the
 * carousel alike. Carousel follows the pager in two ways: scrollX changes while the list moves and
 * drives the dots, and settledPage changes when it comes to rest and reaches the tooltip and,
 * through SoldierPageContext, the pages. Without soldiers, neither the carousel nor the providers
 * around it are mounted.
 */
import { useRef, useState } from 'react';
import { Animated, type FlatList, View } from 'react-native';

import { Pager } from '@/design/scroll/pager';
import { SlidingDot } from '@/design/sliding-dot';
import { useWindowSize } from '@/design/window-size';
import { type FragmentOf, graphql, readFragment, type ResultOf } from '@/frame/data/graphql';
import { later } from '@/frame/start/later';
import { ProfileImageUploadActionContextProvider } from '@/soldiers/photo/profile-image-upload-action-context';
import { scheduleCongratsFragment } from '@/soldiers/calculator/notifications/plan-congrats';
import { useScheduleCongrats } from '@/soldiers/calculator/notifications/use-schedule-congrats';
import { MAX_SOLDIERS_PER_USER } from '@/soldiers/records/max-soldiers';
import {
  soldierListWidgetFragment,
  useSetSoldierListWidgetData,
} from '@/soldiers/records/soldier-list-widget';
import { FocusStatusProvider } from '@/soldiers/status/focus-status';
import { getPagedSoldiers } from '@/soldiers/status/paged-soldiers';

import { DOTS_HEIGHT, PADDING_HORIZONTAL, useCarouselOffset } from '../carousel-sizes';

import { SoldierDashboardContainer, SoldierListItemItemContainer } from './containers';
import { DischargeTrackerTooltip } from './discharge-tracker-tooltip';
import { EmptySoldierListItem } from './empty-soldier-list-item';
import { SoldierPageContext } from './page-context';
import { SoldierBottomSheetProviders } from './sheets/soldier-bottom-sheet-providers';
import { SoldierListItem, soldierListItemInDashboardFragment } from './soldier-list-item';
import { SoldierProvider, soldierProviderInDashboardFragment } from './soldier-provider';

/**
 * Rendered once beside the carousel, not once for each page, and inside the same providers as the
 * pages.
 */
const SoldierBottomSheets = later((parts) => parts.SoldierBottomSheets);

/**
 * A fragment that is spread here must also stand in the array below, where its definition and type
 * are taken from.
 */
export const soldierListInDashboardFragment = graphql(
  `
    fragment SoldierListInDashboardFragment on SoldierV2 {
      id
      isDeleted
      userSoldier {
        id
        order
      }
      ...SoldierListItemInDashboardFragment
      ...SoldierProviderInDashboardFragment
      ...SoldierListWidgetFragment
      ...ScheduleCongratsFragment
    }
  `,
  [
    soldierListItemInDashboardFragment,
    soldierProviderInDashboardFragment,
    soldierListWidgetFragment,
    scheduleCongratsFragment,
  ],
);

/**
 * A soldier with this fragment read: its id and order are plain fields, while the spread fragments
 * stay masked for the components that own them.
 */
type ListedSoldier = ResultOf<typeof soldierListInDashboardFragment>;

interface SoldierListProps {
  data: readonly FragmentOf<typeof soldierListInDashboardFragment>[];
}

export function SoldierList({ data }: SoldierListProps) {
  const soldiers = getPagedSoldiers(readFragment(soldierListInDashboardFragment, data));
  // Both hooks stand above the early return, because hooks must run in the same order on each
  // render. They therefore also receive the empty list.
  useScheduleCongrats(soldiers);
  useSetSoldierListWidgetData(soldiers);

  if (soldiers.length === 0) {
    return (
      <SoldierDashboardContainer>
        <EmptySoldierListItem isEmpty />
      </SoldierDashboardContainer>
    );
  }
  return (
    <FocusStatusProvider>
      <SoldierBottomSheetProviders>
        <ProfileImageUploadActionContextProvider>
          <Carousel soldiers={soldiers} />
          <SoldierBottomSheets />
        </ProfileImageUploadActionContextProvider>
      </SoldierBottomSheetProviders>
    </FocusStatusProvider>
  );
}

/** The page after the last soldier. */
const ADD_PAGE = 'add';

function Carousel({ soldiers }: { soldiers: readonly ListedSoldier[] }) {
  // Three soldiers below the limit make four pages, and lastPage is 3; at the limit the soldiers
  // are the pages. The cast keeps the literal type, which would widen to string inside the array
  // and break the comparisons with ADD_PAGE.
  const pages =
    soldiers.length < MAX_SOLDIERS_PER_USER ? [...soldiers, ADD_PAGE as typeof ADD_PAGE] : soldiers;
  // Not below 0, since SoldierList mounts the carousel with at least one soldier.
  const lastPage = pages.length - 1;
  const pageWidth = useCarouselOffset();
  const listRef = useRef<FlatList<ListedSoldier | typeof ADD_PAGE>>(null);
  // The initializer runs once, so the same value lives through all renders and keeps the offset.
  // In a window of 390 with pages of 350, an offset of 700 becomes 780 below: two pages, two
  // windows.
  const [scrollX] = useState(() => new Animated.Value(0));
  // The dots count in windows.
  const scrollInWindows = Animated.multiply(scrollX, useWindowSize().width / pageWidth);
  // May point past the end for a while after a removal, so rendering uses the clamped page below
  // instead.
  const [settledPage, setSettledPage] = useState(0);
  // Soldiers may have been removed since.
  const page = Math.min(settledPage, lastPage);

  return (
    <SoldierPageContext value={{ page }}>
      <View style={{ paddingBottom: DOTS_HEIGHT }}>
        <DischargeTrackerTooltip soldierListLength={soldiers.length} page={page}>
          <Pager<ListedSoldier | typeof ADD_PAGE>
            ref={listRef}
            testID="soldier-carousel"
            data={pages}
            keyExtractor={(soldier) => (soldier === ADD_PAGE ? ADD_PAGE : String(soldier.id))}
            pageWidth={pageWidth}
            initialPage={0}
            contentContainerStyle={{ paddingHorizontal: PADDING_HORIZONTAL }}
            onMomentumScrollEnd={({ nativeEvent }) =>
              setSettledPage(Math.round(nativeEvent.contentOffset.x / pageWidth))
            }
            onContentSizeChange={() => {
              // Brings the list back when its last pages have gone: with settledPage 3 and
              // lastPage now 2, it scrolls to twice the page width and stores 2. Without storing
              // it, a page added later would make the old index valid again, and page would jump
              // to it.
              if (settledPage <= lastPage) return;
              listRef.current?.scrollToOffset({ offset: lastPage * pageWidth });
              setSettledPage(lastPage);
            }}
            onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
              useNativeDriver: false,
            })}
            renderPage={(soldier, index) =>
              soldier === ADD_PAGE ? <AddPage /> : <SoldierPage soldier={soldier} index={index} />
            }
          />
        </DischargeTrackerTooltip>
        <SlidingDot
          data={pages}
          scrollX={scrollInWindows}
          dotSize={8}
          marginHorizontal={4}
          dotOpacity={1}
          slidingColor="#474747"
          containerStyle={{ bottom: 0 }}
        />
      </View>
    </SoldierPageContext>
  );
}

/**
 * Passes isEmpty as false, unlike the empty dashboard, because here soldiers stand before it.
 */
const AddPage = () => (
  <SoldierListItemItemContainer>
    <EmptySoldierListItem isEmpty={false} />
  </SoldierListItemItemContainer>
);

// The list asks for its pages again and again: as a component of its own, one that is the same stays as it was.
function SoldierPage({ soldier, index }: { soldier: ListedSoldier; index: number }) {
  // The same soldier goes to both components, and each declares a fragment of its own for what it
  // needs.
  return (
    <SoldierProvider data={soldier} index={index}>
      <SoldierListItem data={soldier} />
    </SoldierProvider>
  );
}
