/*
 * Keeps the day that the day sheet shows and the ref that opens the sheet, each under a provider
 * of its own. useShowDay joins the two, so it has to be used below both.
 */
import type { PropsWithChildren } from 'react';

import { useBottomSheetRef } from '@/design/sheet/bottom-sheet';
import { createProvidedContext, createProvidedStore } from '@/frame/storage/provided';

/**
 * The day is null until one is first chosen. The action accepts no null, so the last day stays
 * after the sheet has closed.
 */
interface SelectedDay {
  /** "yyyy-MM-dd" */
  dateString: string | null;
  actions: { setSelectedDay: (selected: { dateString: string }) => void };
}

/**
 * The action is the store's own set, so the object { dateString } passed to it is the update
 * itself.
 */
const { Provider, useSelect } = createProvidedStore<SelectedDay>(
  'Missing dayDetailBottomSheetStoreProvider',
  () => (set) => ({ dateString: null, actions: { setSelectedDay: set } }),
);

export const DayDetailBottomSheetStoreProvider = Provider;
export const useSelectedDateString = () => useSelect(({ dateString }) => dateString);
export const useDayDetailBottomSheetActions = () => useSelect(({ actions }) => actions);

interface SheetRef {
  dayDetailBottomSheetRef: ReturnType<typeof useBottomSheetRef>;
}

const [SheetRefContext, useSheetRefContext] = createProvidedContext<SheetRef>(
  'Missing DayDetailBottomSheetRefContextProvider',
);

export const useDayDetailBottomSheetRefContext = useSheetRefContext;

export function DayDetailBottomSheetRefProvider({ children }: PropsWithChildren) {
  const dayDetailBottomSheetRef = useBottomSheetRef();
  return <SheetRefContext value={{ dayDetailBottomSheetRef }}>{children}</SheetRefContext>;
}

/** Opens the sheet on a day. */
export function useShowDay() {
  const { setSelectedDay } = useDayDetailBottomSheetActions();
  const { dayDetailBottomSheetRef } = useDayDetailBottomSheetRefContext();
  return (dateString: string) => {
    // The day is stored before the sheet is presented, so that it doesn't come up for the day
    // before.
    setSelectedDay({ dateString });
    // While no sheet is mounted the ref is empty, and only the day is stored.
    dayDetailBottomSheetRef.current?.present();
  };
}
