import { PixelRatio } from 'react-native';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../theme/THEME';

// Sizes are scaled from a design with 375 × 834 points to the window of the phone.
const widthFactor = SCREEN_WIDTH / 375;
const heightFactor = SCREEN_HEIGHT / 834;

export function normalize(size: number, based: 'width' | 'height' = 'width'): number {
  return PixelRatio.roundToNearestPixel(size * (based === 'height' ? heightFactor : widthFactor));
}

export const widthPixel = (size: number) => normalize(size, 'width');
export const heightPixel = (size: number) => normalize(size, 'height');

/**
 * Scales a size only partly to the width of the window. With `factor` 0 the size stays the same, with 1 it is fully
 * scaled.
 */
export const moderatePixel = (size: number, factor = 0.5) => size + (widthPixel(size) - size) * factor;
