import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../ui/theme/THEME';

/** Width of each entry in the row, in pixels. */
export const ENTRY_WIDTH = Math.round(SCREEN_WIDTH / 4);
/** Diameter of the entry in the middle of the row, in pixels. */
export const ICON_SIZE = ENTRY_WIDTH * 0.9;
/**
 * Height of the row, in pixels. The row is 70 pixels higher than an entry, because the entries are arranged on an arc.
 */
export const ROW_HEIGHT = ENTRY_WIDTH + 70;
/** Space above the row of entries, in pixels. Small phones have no space there. */
export const SPACE_ABOVE_ROW = Math.min(Math.max((SCREEN_HEIGHT - 640) / 3, 0), 60);
