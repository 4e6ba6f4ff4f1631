/*
 * Draws the bar that tells how much of the service is over, in one of three states. The still one
 * shows a figure of the day, while the running one keeps a small store of its own, fed by a
 * throttled animation-frame loop that turns only for the page in view. Bar and digits listen to
 * that store separately, so the digits can run on without rendering the component each time.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { createStore, useStore } from 'zustand';

import { LiveText } from '@/design/text/live-text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useSoldierContext } from '@/soldiers/records/soldier-context';
import { useFocusStatusContext } from '@/soldiers/status/focus-status';
import {
  PercentBar,
  PercentBarWrapper,
  PercentHiddenText,
  PercentLabel,
} from '@/soldiers/status/percent/percent-bar';
import { useIsPercentMovementEnabled } from '@/soldiers/status/percent/percent-movement';
import { useThrottleRafLoop } from '@/soldiers/status/percent/use-throttle-raf-loop';
import { useSoldierPageIndex } from '@/soldiers/status/soldier-page';
import { useDayFigure } from '@/soldiers/status/soldier-status-store';

import { cutPercent } from './cut-percent';
import { useSoldierPageContext } from './page-context';

export const mainPercentFragment = graphql(`
  fragment MainPercentFragment on SoldierV2 {
    id
    userSoldier {
      id
      hidePercentage
    }
  }
`);

const FILL = 'bg-dashboardCalculator-point';
const TEXT = 'font-medium text-body1 text-dashboardCalculator-text';

/** How much of the service is over, in the state that the user chose: hidden, running or still. */
export function MainPercent({ data }: { data: FragmentOf<typeof mainPercentFragment> }) {
  const { t } = useTranslation();
  const { userSoldier } = readFragment(mainPercentFragment, data);
  const isMoving = useIsPercentMovementEnabled();

  // Hiding goes before movement: neither of the two bars is mounted then, so no loop runs for a
  // hidden percentage.
  if (userSoldier?.hidePercentage) {
    return (
      <PercentBarWrapper className="h-[34px] bg-dashboardCalculator-hiddenTrack">
        <PercentHiddenText
          title={t('퍼센트 숨김')}
          className="font-medium text-body1 text-[rgba(255,255,255,0.50)]"
        />
      </PercentBarWrapper>
    );
  }
  return (
    <PercentBarWrapper className="h-[34px] bg-dashboardCalculator-track">
      {isMoving ? <LivePercent /> : <StillPercent />}
    </PercentBarWrapper>
  );
}

function StillPercent() {
  const { soldier } = useSoldierContext();
  // The two decimals are cut and not rounded: 99.999 reads as 99.99%, and 100.00% appears only
  // when the figure has reached 100.
  const percent = useDayFigure(() => soldier.percent());
  return (
    <>
      <PercentBar percent={percent} className={FILL} />
      <PercentLabel className={TEXT}>{cutPercent(percent, 2)}</PercentLabel>
    </>
  );
}

function LivePercent() {
  const { soldier } = useSoldierContext();
  const index = useSoldierPageIndex();
  const { page } = useSoldierPageContext();
  const { isFocused } = useFocusStatusContext();
  // Made once per mounted page. The state is a bare number, which zustand's `setState` replaces
  // outright, where an object would be merged.
  const [store] = useState(() => createStore(() => soldier.percent()));
  const [stop, start] = useThrottleRafLoop((stopLoop) => {
    const percent = soldier.percent();
    store.setState(percent);
    // Nothing is left to count at 100, so the loop ends itself.
    if (percent === 100) stopLoop();
  });

  // A page that rests still has to follow a change of the soldier's dates.
  useEffect(() => store.setState(soldier.percent()), [soldier, store]);
  const isRunning = page === index && isFocused;
  // `soldier` is listed though the effect doesn't read it: a loop that ended itself at 100 has to
  // start again when the soldier changes.
  useEffect(() => (isRunning ? start() : stop()), [isRunning, soldier, start, stop]);

  // In steps too small to be seen: only these draw the bar again.
  const length = useStore(store, (percent) => Math.floor(percent * 20) / 20);
  // The bar moves in steps of 1/20, or 0.05: for 12.3456789 it gets floor(246.91) / 20 = 12.3 and
  // is drawn again only from 12.35 on. The label meanwhile reads the full figure from the store
  // and shows seven decimals.
  return (
    <>
      <PercentBar percent={length} className={FILL} />
      <PercentLabel className={TEXT}>
        <LiveText subscribe={store.subscribe} read={() => cutPercent(store.getState(), 7)} />
      </PercentLabel>
    </>
  );
}
