import { router } from 'expo-router';
import { useEffect } from 'react';

import { type FragmentOf, graphql, readFragment } from '@/frame/data/graphql';
import { useEditedSoldierId } from '@/soldiers/records/edit/edited-soldier';
import { presentedCongratsMap } from '@/soldiers/records/presented-congrats';
import type { SoldierInstance } from '@/soldiers/records/soldier-context';
import { useFocusStatusContext } from '@/soldiers/status/focus-status';
import { useMidnightTimestamp } from '@/soldiers/status/soldier-status-store';

import {
  isCongratsDismissed,
  useCongratsDismissedDates,
  useHasCongratsDismissedDatesStoreHydrated,
} from './dismissed-dates-store';
import { getServiceMilestoneMessage } from './service-milestone';

export const usePresentCongratsFragment = graphql(`
  fragment UsePresentCongratsFragment on SoldierV2 {
    id
    name
  }
`);

interface PresentCongratsOptions {
  soldier: SoldierInstance;
  soldierData: FragmentOf<typeof usePresentCongratsFragment>;
  index: number;
  /** The page in view. */
  page: number;
}

/** Opens the soldier's congratulations over the calculator, once in a run of the app. */
export function usePresentCongrats({ soldier, soldierData, index, page }: PresentCongratsOptions) {
  const { id, name } = readFragment(usePresentCongratsFragment, soldierData);
  const dismissedDates = useCongratsDismissedDates();
  const hasHydrated = useHasCongratsDismissedDatesStoreHydrated();
  const midnightTimestamp = useMidnightTimestamp();
  // Whoever has just edited the soldier wants to see the calculator.
  const isEdited = useEditedSoldierId() === id;
  // Below another screen the calculator waits: its soldier may be changing up there.
  const { isFocused } = useFocusStatusContext();

  useEffect(() => {
    if (!isFocused || isEdited || !hasHydrated || page !== index || presentedCongratsMap.get(id)) return;
    if (isCongratsDismissed(dismissedDates, id) || !getServiceMilestoneMessage(soldier, name)) return;
    // The screen records it too, but this effect may run again before that has opened.
    presentedCongratsMap.set(id, true);
    router.push({ pathname: '/soldiers/[id]/congrats', params: { id } });
    // The stamp stands for the day, which the milestone depends on.
  }, [isFocused, isEdited, hasHydrated, page, index, id, dismissedDates, soldier, name, midnightTimestamp]);
}
