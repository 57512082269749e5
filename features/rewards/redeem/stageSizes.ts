import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../ui/theme/THEME';

/** The room of one entry in the row. */
export const CELL = Math.round(SCREEN_WIDTH / 4);
/** An entry, as large as it is in the middle. */
export const FACE = CELL * 0.9;
/** The row's height: the arc rises 40 units to its sides. */
export const ROW = CELL + 70;
/** What a tall phone has to spare above it. */
export const TOP = Math.min(Math.max((SCREEN_HEIGHT - 640) / 3, 0), 60);
