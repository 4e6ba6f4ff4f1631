import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef } from 'react';

/** The handle of a bottom sheet. In a file of its own: a screen needs it before it needs the sheet's code. */
export const useBottomSheetRef = () => useRef<BottomSheetModal>(null);
