/*
 * Holds the percents of one soldier in a zustand store that lives as long as its provider. The
 * store starts with values from getInitialPercents; after that usePercentStatus writes new ones
 * through the actions at each tick of the loop. Components read a percent through a hook with a
 * reading function, or as running digits through LivePercentDigits. All of them need the provider
 * above them, and the loop's hook also needs the page and focus contexts.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { createStore } from 'zustand';

import { LiveText } from '@/design/text/live-text';
import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { CareerSoldier } from '@/service-calendar/career-soldier';
import { GeneralSoldier } from '@/service-calendar/general-soldier';

import { useFocusStatusContext } from '../focus-status';
import { useCalculatorScreenPageContext } from '../page-context';
import { createStoreContext } from '../store-context';

import { getPercentText } from './get-percent-text';
import { useIsPercentMovementEnabled } from './percent-movement';
import { useThrottleRafLoop } from './use-throttle-raf-loop';

interface PercentStatus {
  mainPercent: number;
  nextSalaryPercent: number;
  nextClsPercent: number;
  /**
   * The setters sit inside the state but are never replaced, so selecting them gives the same
   * object at every tick.
   */
  actions: {
    setMainPercent: (mainPercent: number) => void;
    setNextSalaryPercent: (nextSalaryPercent: number) => void;
    setNextClsPercent: (nextClsPercent: number) => void;
  };
}

type PageSoldier = GeneralSoldier | CareerSoldier;

/**
 * A career soldier has no percent for the next class, and 0 stands in its place.
 */
export function getInitialPercents({ soldier }: { soldier: PageSoldier }) {
  return {
    initialMainPercent: soldier.percent(),
    initialNextSalaryPercent: soldier.getNextSalaryPercent(),
    initialNextClsPercent: soldier instanceof GeneralSoldier ? soldier.getNextClsPercent() : 0,
  };
}

function createPercentStore(soldier: PageSoldier) {
  const { initialMainPercent, initialNextSalaryPercent, initialNextClsPercent } = getInitialPercents({
    soldier,
  });
  return createStore<PercentStatus>((set) => ({
    mainPercent: initialMainPercent,
    nextSalaryPercent: initialNextSalaryPercent,
    nextClsPercent: initialNextClsPercent,
    actions: {
      // zustand merges the given part into the state, so the other percents and the actions stay.
      setMainPercent: (mainPercent) => set({ mainPercent }),
      setNextSalaryPercent: (nextSalaryPercent) => set({ nextSalaryPercent }),
      setNextClsPercent: (nextClsPercent) => set({ nextClsPercent }),
    },
  }));
}

const { StoreContext, useStoreApi, useStoreContext } = createStoreContext<PercentStatus>(
  'SoldierPercentStatusStoreProvider',
);

export function PercentStatusStoreProvider({
  soldier,
  children,
}: PropsWithChildren<{ soldier: PageSoldier }>) {
  // Made once per mount: another soldier passed later doesn't refill this store, and its percents
  // come in only with the loop's next tick.
  const [store] = useState(() => createPercentStore(soldier));
  return <StoreContext value={store}>{children}</StoreContext>;
}

/**
 * With asLength, 42.37 and 42.39 both become 42.35, so a bar reading through it has no reason to
 * draw between them.
 */
type Reading<Value> = (percent: number) => Value;

// The percents move at every tick; their readers draw only when what they make of them changes.
export const useMainPercent = <Value,>(read: Reading<Value>) =>
  useStoreContext((state) => read(state.mainPercent));
export const useNextSalaryPercent = <Value,>(read: Reading<Value>) =>
  useStoreContext((state) => read(state.nextSalaryPercent));
export const useNextClsPercent = <Value,>(read: Reading<Value>) =>
  useStoreContext((state) => read(state.nextClsPercent));
export const usePercentStatusActions = () => useStoreContext((state) => state.actions);

/** Reads a percent as the length of its bar, in steps too small to be seen. */
export const asLength: Reading<number> = (percent) => Math.floor(percent * 20) / 20;

interface LivePercentDigitsProps {
  /**
   * Spelled out because the keys of PercentStatus also include actions, which is no number.
   */
  of: 'mainPercent' | 'nextSalaryPercent' | 'nextClsPercent';
  fractionDigits: number;
}

/** The running text of a percent, to stand inside a `Text`. */
export function LivePercentDigits({ of, fractionDigits }: LivePercentDigitsProps) {
  // Takes the store itself instead of a selected percent; the reader below fetches the latest
  // state whenever it is called.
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
  const isHidden = userSoldier?.hidePercentage ?? false;
  const { page } = useCalculatorScreenPageContext();
  const { isFocused } = useFocusStatusContext();
  const isEnabled = useIsPercentMovementEnabled();
  // Selects only the actions, since selecting a percent would draw the caller again at every tick.
  const { setMainPercent, setNextClsPercent, setNextSalaryPercent } = usePercentStatusActions();

  // Each setter notifies the subscribers by itself, so for a moment within a tick a new main
  // percent stands beside the older other two.
  const [stop, start] = useThrottleRafLoop((stopLoop) => {
    const mainPercent = soldier.percent();
    setMainPercent(mainPercent);
    if (soldier instanceof GeneralSoldier) setNextClsPercent(soldier.getNextClsPercent());
    setNextSalaryPercent(soldier.getNextSalaryPercent());
    // Comes last so that the final values of all three are stored. The loop sets its next timeout
    // before it calls back, and stopping from here clears it.
    if (mainPercent === 100) stopLoop();
  });

  const isMoving = page === index && isEnabled && !isHidden && isFocused;
  // Both functions belong to a loop that is made once, so this runs again only when isMoving
  // flips. After a pause longer than the interval, the first frame already refreshes the percents.
  // Stopping on unmount is left to useThrottleRafLoop.
  useEffect(() => (isMoving ? start() : stop()), [isMoving, start, stop]);
}
