import { useFocusEffect } from 'expo-router';
import { type PropsWithChildren, useCallback, useEffect, useRef, useState } from 'react';
import { createStore } from 'zustand';

import { watchForeground } from '@/device/foreground';
import type { CareerSoldier } from '@/service-calendar/career-soldier';
import type { ClsCode } from '@/service-calendar/codes';
import { GeneralSoldier } from '@/service-calendar/general-soldier';

import { useFocusStatusContext } from './focus-status';
import { getKoreaStartOfDay, useKoreaMidnightInterval } from './korea-midnight';
import { createStoreContext } from './store-context';

interface SoldierStatus {
  isInMilitaryService: boolean | undefined;
  isBeforeEnlistment: boolean | undefined;
  /** Of conscripts only, like the pay step. */
  nextClsCode: ClsCode | undefined;
  nextSalary: number | null | undefined;
  /** The Korean day of the last refresh. Always a new object: its readers draw at every refresh. */
  midnightTimestamp: Date | undefined;
  actions: {
    setIsInMilitaryService: (value: boolean) => void;
    setIsBeforeEnlistment: (value: boolean) => void;
    setNextClsCode: (value: ClsCode) => void;
    setNextSalary: (value: number | null) => void;
    updateMidnightTimestamp: () => void;
  };
}

type InitialFlags = Partial<Pick<SoldierStatus, 'isInMilitaryService' | 'isBeforeEnlistment'>>;

const createStatusStore = ({ isInMilitaryService, isBeforeEnlistment }: InitialFlags) =>
  createStore<SoldierStatus>((set) => ({
    isInMilitaryService,
    isBeforeEnlistment,
    nextClsCode: undefined,
    nextSalary: undefined,
    midnightTimestamp: undefined,
    actions: {
      setIsInMilitaryService: (value) => set({ isInMilitaryService: value }),
      setIsBeforeEnlistment: (value) => set({ isBeforeEnlistment: value }),
      setNextClsCode: (value) => set({ nextClsCode: value }),
      setNextSalary: (value) => set({ nextSalary: value }),
      updateMidnightTimestamp: () => set({ midnightTimestamp: getKoreaStartOfDay() }),
    },
  }));

const { StoreContext, useStoreContext } = createStoreContext<SoldierStatus>('SoldierStatusStoreProvider');

interface SoldierStatusStoreProviderProps extends PropsWithChildren {
  initialIsInMilitaryService?: boolean;
  initialIsBeforeEnlistment?: boolean;
}

/** Holds what changes with the day about one soldier. */
export function SoldierStatusStoreProvider({
  children,
  initialIsInMilitaryService,
  initialIsBeforeEnlistment,
}: SoldierStatusStoreProviderProps) {
  const [store] = useState(() =>
    createStatusStore({
      isInMilitaryService: initialIsInMilitaryService,
      isBeforeEnlistment: initialIsBeforeEnlistment,
    }),
  );
  return <StoreContext value={store}>{children}</StoreContext>;
}

export const useIsInMilitaryService = () => useStoreContext((state) => state.isInMilitaryService ?? false);
export const useIsBeforeEnlistment = () => useStoreContext((state) => state.isBeforeEnlistment ?? false);
export const useNextClsCode = () => useStoreContext((state) => state.nextClsCode);
export const useNextSalary = () => useStoreContext((state) => state.nextSalary);
export const useMidnightTimestamp = () => useStoreContext((state) => state.midnightTimestamp);
export const useSoldierStatusActions = () => useStoreContext((state) => state.actions);

// A soldier answers by the clock, but the React compiler takes the same soldier for the same answer.
// So figures are asked for in these hooks, which it leaves alone.

/** A figure of the day: worked out again at every refresh. */
export function useDayFigure<Figure>(figure: () => Figure) {
  'use no memo';
  useMidnightTimestamp();
  return figure();
}

/** A figure of the rank: worked out again when the next rank is another. */
export function useRankFigure<Figure>(figure: () => Figure) {
  'use no memo';
  useNextClsCode();
  return figure();
}

/** A figure of the pay step: worked out again when the next step is another. */
export function usePayStepFigure<Figure>(figure: () => Figure) {
  'use no memo';
  useNextSalary();
  return figure();
}

interface SoldierPosition {
  soldier: GeneralSoldier | CareerSoldier;
  index: number;
  /** The page in view. */
  page: number;
}

/** Keeps the soldier in view right: over midnight, back on the screen, back in the app. */
export function useSoldierStatusSubscription({ soldier, index, page }: SoldierPosition) {
  const { isFocused } = useFocusStatusContext();
  const actions = useSoldierStatusActions();
  const shownDay = useRef(getKoreaStartOfDay().getTime());

  // The focus effect runs anew whenever it gets another function: it must change with these values alone.
  const refresh = useCallback(() => {
    const today = getKoreaStartOfDay().getTime();
    // Only the page in view does the work. Its neighbours follow the day, or a swipe would show yesterday's figures.
    if (!isFocused || (page !== index && shownDay.current === today)) return;
    shownDay.current = today;
    actions.setIsInMilitaryService(soldier.isInMilitaryService());
    actions.setIsBeforeEnlistment(getKoreaStartOfDay() < soldier.startDate());
    if (soldier instanceof GeneralSoldier) {
      actions.setNextClsCode(soldier.getNextCls());
      actions.setNextSalary(soldier.getNextSalary().salary);
    }
    actions.updateMidnightTimestamp();
  }, [actions, index, isFocused, page, soldier]);

  useKoreaMidnightInterval(refresh);
  useFocusEffect(refresh);
  useEffect(() => watchForeground({ onReturn: refresh }), [refresh]);
}
