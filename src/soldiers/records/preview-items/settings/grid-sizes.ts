/*
 * Derives the size of a grid cell from the window's width and holds the measures that the lists
 * share.
 */
import { useWindowSize } from '@/design/window-size';

const GRID_PADDING_HORIZONTAL = 34.5;
export const GRID_ITEM_COLUMNS = 3;
export const GRID_ITEM_GAP = 24;

export function useGridItemSize() {
  const room = useWindowSize().width - 2 * GRID_PADDING_HORIZONTAL - (GRID_ITEM_COLUMNS - 1) * GRID_ITEM_GAP;
  // A window 390 wide leaves 273 for three cells, so each is 91 wide.
  const width = Math.min(107, Math.max(74, room / GRID_ITEM_COLUMNS));
  return { width, height: (width * 74) / 86 };
}

export const ADDABLE_PREVIEW_LIST_ITEM_HEIGHT = 52;
