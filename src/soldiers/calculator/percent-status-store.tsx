/*
 * Keeps the three running percents of one soldier in a store and refreshes them from a timed loop.
 * The provider fills the store through readPercents, and usePercentStatus later writes over it
 * with the same function, so first and later values are worked out alike. Bars read it through
 * usePercentLength and digits through LivePercentDigits. The loop's hook has to run below this
 * provider and those of the page and the focus.
 */
import { useEffect } from 'react';

import { LiveText } from '@/design/text/live-text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { createProvidedStore } from '@/frame/storage/provided';
import type { CareerSoldier } from '@/service-calendar/career-soldier';
import { GeneralSoldier } from '@/service-calendar/general-soldier';
import { useFocusStatusContext } from '@/soldiers/status/focus-status';
import { getPercentText } from '@/soldiers/status/percent/get-percent-text';
import { useIsPercentMovementEnabled } from '@/soldiers/status/percent/percent-movement';
import { useThrottleRafLoop } from '@/soldiers/status/percent/use-throttle-raf-loop';

import { useCalculatorScreenPageContext } from './page-context';

interface PercentStatus {
  mainPercent: number;
  nextSalaryPercent: number;
  nextClsPercent: number;
}

/**
 * The two share no tag here, so readPercents tells them apart with instanceof; a career soldier
 * gets 0 for nextClsPercent.
 */
type PageSoldier = GeneralSoldier | CareerSoldier;

/** The percents of this moment. */
export const readPercents = (soldier: PageSoldier): PercentStatus => ({
  mainPercent: soldier.percent(),
  nextSalaryPercent: soldier.getNextSalaryPercent(),
  nextClsPercent: soldier instanceof GeneralSoldier ? soldier.getNextClsPercent() : 0,
});

/**
 * The state holds no setters: the loop writes through setState of the store's API.
 */
const { Provider, useSelect, useStoreApi } = createProvidedStore<PercentStatus, { soldier: PageSoldier }>(
  'Missing SoldierPercentStatusStoreProvider',
  ({ soldier }) =>
    () =>
      readPercents(soldier),
);

export const PercentStatusStoreProvider = Provider;

/** Which percent of the soldier's. */
export type PercentName = keyof PercentStatus;

/** The length of a percent's bar, in steps too small to be seen: only these draw it again. */
export const usePercentLength = (of: PercentName) => useSelect((state) => Math.floor(state[of] * 20) / 20);

interface LivePercentDigitsProps {
  of: PercentName;
  fractionDigits: number;
}

/** The running text of a percent, to stand inside a `Text`. */
export function LivePercentDigits({ of, fractionDigits }: LivePercentDigitsProps) {
  const { getState, subscribe } = useStoreApi();
  return (
    <LiveText
      subscribe={subscribe}
      read={() => getPercentText({ percent: getState()[of], fractionDigits })}
    />
  );
}

export const percentStatusFragment = graphql(`
  fragment PercentStatusFragment on SoldierV2 {
    id
    userSoldier {
      id
      hidePercentage
    }
  }
`);

interface PercentStatusOptions {
  soldier: PageSoldier;
  index: number;
  data: FragmentOf<typeof percentStatusFragment>;
}

/** Moves the percents of the page in view. Its caller doesn't draw again. */
export function usePercentStatus({ soldier, index, data }: PercentStatusOptions) {
  const { userSoldier } = readFragment(percentStatusFragment, data);
  // Without userSoldier the percents count as shown.
  const isHidden = userSoldier?.hidePercentage ?? false;
  const { page } = useCalculatorScreenPageContext();
  const { isFocused } = useFocusStatusContext();
  const isEnabled = useIsPercentMovementEnabled();
  const { setState } = useStoreApi();

  const [stop, start] = useThrottleRafLoop((stopLoop) => {
    const percents = readPercents(soldier);
    // All three go in with one call, so no reader meets a mix of two ticks. A move from 42.37 to
    // 42.39 leaves usePercentLength at 42.35, and the bar stays as it is.
    setState(percents);
    // The check follows the write, so the full 100 is in the store before the loop ends.
    if (percents.mainPercent === 100) stopLoop();
  });

  // Each page brings its own index, and a page out of view keeps its last percents.
  const isMoving = page === index && isEnabled && !isHidden && isFocused;
  useEffect(() => (isMoving ? start() : stop()), [isMoving, start, stop]);
}
