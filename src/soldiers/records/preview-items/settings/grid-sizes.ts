import { windowSize } from '@/design/window-size';

export const GRID_PADDING_HORIZONTAL = 34.5;
export const GRID_ITEM_COLUMNS = 3;
export const GRID_ITEM_GAP = 24;

const room = windowSize.width - 2 * GRID_PADDING_HORIZONTAL - (GRID_ITEM_COLUMNS - 1) * GRID_ITEM_GAP;
export const GRID_ITEM_WIDTH = Math.min(107, Math.max(74, room / GRID_ITEM_COLUMNS));
export const GRID_ITEM_HEIGHT = (GRID_ITEM_WIDTH * 74) / 86;
/** Always two rows, so that nothing below moves when cards come and go. */
export const GRID_HEIGHT = 2 * GRID_ITEM_HEIGHT + GRID_ITEM_GAP;

export const ADDABLE_PREVIEW_LIST_ITEM_HEIGHT = 52;
