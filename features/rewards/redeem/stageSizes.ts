import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../ui/theme/THEME';

/** Width of one entry in the row, in pixels. */
export const CELL = Math.round(SCREEN_WIDTH / 4);
/** Size of the entry in the middle, in pixels. */
export const FACE = CELL * 0.9;
/** Height of the row. The arc is 40 pixels higher at its sides. */
export const ROW = CELL + 70;
/** Additional space above the row on tall phones, in pixels. */
export const TOP = Math.min(Math.max((SCREEN_HEIGHT - 640) / 3, 0), 60);
