import { SCREEN_WIDTH } from '../../../ui/theme/THEME';

export const ENTRY_WIDTH = Math.round(SCREEN_WIDTH / 4);
/** Size of the middle icon on the page where customers pay with points. The icons to its left and right are smaller. */
export const ICON_SIZE = ENTRY_WIDTH * 0.9;
/**
 * Height of the row of icons, in density-independent pixels. The row is 70 pixels higher than an icon, because the icons
 * are arranged on an arc.
 */
export const ROW_HEIGHT = ENTRY_WIDTH + 70;
