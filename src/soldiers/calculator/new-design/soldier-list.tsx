/*
 * Shows the soldiers as pages to swipe through, with a strip of dots below when there is more than
 * one. The pager and the dots share one scrollX, which keeps them in step. Whether dots are shown
 * also goes into a context, from which the footers far below set their margin.
 */
import { View } from 'react-native';

import { SlidingDot } from '@/design/sliding-dot';
import type { FragmentOf } from '@/frame/data/graphql';

import { SLIDING_DOT_HEIGHT, SLIDING_DOT_TOP } from '../layout-constants';
import { SoldierPager, usePagerScroll } from '../soldier-pager';

import { CalculatorLayoutContextProvider, IsSlidingDotContext } from './layout-context';
import { SoldierProvider, type soldierProviderInCalculatorPageFragment } from './soldier-context';
import { SoldierListItem, type soldierListItemFragment } from './soldier-list-item';
import { ThemeProvider, type ThemeProviderFragment } from './theme-provider';

/**
 * One object satisfies three masked fragments at once, so theme, soldier and page each open their
 * own part of it; id is the one field readable without unmasking.
 */
type PagedSoldier = { id: number } & FragmentOf<typeof ThemeProviderFragment> &
  FragmentOf<typeof soldierProviderInCalculatorPageFragment> &
  FragmentOf<typeof soldierListItemFragment>;

export function SoldierList({ data }: { data: readonly PagedSoldier[] }) {
  const scrollX = usePagerScroll();
  // Both the context and the strip follow this one value, so the footer's margin and the dots
  // cannot disagree. One soldier or none gives false.
  const isSlidingDot = data.length > 1;

  return (
    <IsSlidingDotContext value={isSlidingDot}>
      <CalculatorLayoutContextProvider>
        <SoldierPager
          data={data}
          scrollX={scrollX}
          renderPage={(soldier, index) => <Page soldier={soldier} index={index} />}
        />
      </CalculatorLayoutContextProvider>
      {isSlidingDot && (
        <View style={{ height: SLIDING_DOT_HEIGHT }}>
          <SlidingDot
            data={data}
            scrollX={scrollX}
            dotSize={6}
            marginHorizontal={2}
            containerStyle={{ top: SLIDING_DOT_TOP, bottom: undefined }}
          />
        </View>
      )}
    </IsSlidingDotContext>
  );
}

// The list asks for its pages again and again: as a component of its own, one that is the same stays as it was.
function Page({ soldier, index }: { soldier: PagedSoldier; index: number }) {
  // SoldierProvider has to enclose SoldierListItem, which reads the soldier and the index in its
  // first hooks.
  return (
    <ThemeProvider data={soldier}>
      <SoldierProvider data={soldier} index={index}>
        <SoldierListItem data={soldier} />
      </SoldierProvider>
    </ThemeProvider>
  );
}
