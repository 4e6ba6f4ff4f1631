/*
 * Shows a button at the letter's foot while the person writes, and in its place a sheet with front
 * and back papers while they decorate. The sheet's tabs and the side of the letter that is up
 * share one flip state, so turning either brings the other along.
 */
import BottomSheet from '@gorhom/bottom-sheet';
import { View } from 'react-native';

import { HANDLE_INDICATOR_HEIGHT } from '@/design/sheet/bottom-sheet';
import { notAnElement } from '@/design/sheet/sheet-scope';
import { Tab } from '@/design/tab/tab';
import { TAB_BAR_ITEM_MD_HEIGHT } from '@/design/tab/tab-bar';

import { useFlipCountSharedValue, useFlipStateActions, useIsFlipped } from '../flip-state-store';
import { useMode } from '../mode-store';

import { BackPapers } from './back-papers';
import { DecorateLetterButton } from './decorate-letter-button';
import { FrontPapers } from './front-papers';
import { PAPERS_HEIGHT } from './paper-tile';
import { useDecorateLetterBottomSheetRefContext } from './sheet-ref';

const COLLAPSED_HEIGHT = TAB_BAR_ITEM_MD_HEIGHT + HANDLE_INDICATOR_HEIGHT;
/**
 * Lowered, the sheet shows its handle and tabs; raised, it is taller by exactly the row of papers.
 * It opens raised, at index 1.
 */
const SNAP_POINTS = [COLLAPSED_HEIGHT, COLLAPSED_HEIGHT + PAPERS_HEIGHT];

/**
 * The order matters: index 1 is taken for the back both when the tab is read and when it is set.
 */
const routes = [
  { key: 'front', title: '앞면' },
  { key: 'back', title: '뒷면' },
];

const renderScene = ({ route }: { route: { key: string } }) =>
  route.key === 'front' ? <FrontPapers /> : <BackPapers />;

export const DecorateLetterBottomSheetContainer = () =>
  useMode() === 'decorate' ? <DecorateLetterBottomSheet /> : <DecorateLetterButton />;

/** The papers to choose from, on the side of the sheet that is up. */
function DecorateLetterBottomSheet() {
  const ref = useDecorateLetterBottomSheetRefContext();
  const flipCount = useFlipCountSharedValue();
  const isFlipped = useIsFlipped();
  const { setIsFlipped } = useFlipStateActions();

  const turnTo = (index: number) => {
    const isBack = index === 1;
    // The tabs follow the sheet, and report that too.
    if (isBack === isFlipped) return;
    // The count steps down for the back and up for the front: 0, then -1, then 0 again. Without
    // the check above, the tabs' echo of a turn made elsewhere would step it a second time.
    flipCount.set(flipCount.get() + (isBack ? -1 : 1));
    setIsFlipped(isBack);
  };
  // Pressing a tab also raises a lowered sheet, even if the tab is the current one and nothing
  // turns.
  return (
    <>
      {/* Keeps the letter clear of the lowered sheet. */}
      <View style={{ height: COLLAPSED_HEIGHT }} />
      <BottomSheet
        ref={ref}
        index={1}
        snapPoints={SNAP_POINTS}
        enableDynamicSizing={false}
        // A sideways drag belongs to the row of papers.
        activeOffsetY={[-8, 8]}
        failOffsetX={[-8, 8]}
        {...notAnElement}
      >
        <Tab
          navigationState={{ index: isFlipped ? 1 : 0, routes }}
          renderScene={renderScene}
          onIndexChange={turnTo}
          onTabBarItemPress={() => ref.current?.expand()}
          swipeEnabled={false}
        />
      </BottomSheet>
    </>
  );
}
