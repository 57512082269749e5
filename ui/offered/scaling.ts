import { PixelRatio } from 'react-native';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../theme/THEME';

// The functions below scale sizes from a design for a screen of 375 × 834 points to the phone's screen.
const widthFactor = SCREEN_WIDTH / 375;
const heightFactor = SCREEN_HEIGHT / 834;

export function normalize(size: number, based: 'width' | 'height' = 'width'): number {
  return PixelRatio.roundToNearestPixel(size * (based === 'height' ? heightFactor : widthFactor));
}

export const widthPixel = (size: number) => normalize(size, 'width');
export const heightPixel = (size: number) => normalize(size, 'height');

/** Scales a size only partly. `factor` 0 returns the size unchanged, 1 scales it fully to the width of the screen. */
export const moderatePixel = (size: number, factor = 0.5) => size + (widthPixel(size) - size) * factor;
