/*
 * Switches one sheet between two views, the amounts of a trip and the adding of leaves. A single
 * flag picks both the view and the height, 74% or 85%.
 */
import { useState } from 'react';

import { BottomSheet, type useBottomSheetRef } from '@/design/sheet/bottom-sheet';

import { AmountField } from './amount-field';
import { VacationAddField } from './vacation-add-field';
import type { EditedTrip } from './offered-leaves';

interface AmountFieldBottomSheetProps {
  ref: ReturnType<typeof useBottomSheetRef>;
  /** The trip that is being changed. */
  trip?: EditedTrip | undefined;
}

/** Puts a trip together: how many days of which leaves. */
export function AmountFieldBottomSheet({ ref, trip }: AmountFieldBottomSheetProps) {
  const [isAdding, setIsAdding] = useState(false);
  // Also runs when the sheet is dismissed, so it opens on the amounts the next time.
  const endAdding = () => setIsAdding(false);
  return (
    <BottomSheet
      ref={ref}
      enableDynamicSizing={false}
      snapPoints={[isAdding ? '85%' : '74%']}
      onDismiss={endAdding}
    >
      {isAdding ? (
        <VacationAddField trip={trip} onPrevButtonPress={endAdding} />
      ) : (
        <AmountField onVacationAddButtonPress={() => setIsAdding(true)} />
      )}
    </BottomSheet>
  );
}
