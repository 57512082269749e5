import { PixelRatio } from 'react-native';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../theme/THEME';

// Screens that are drawn on a frame of 375 × 834 keep its proportions in any window.
const widthFactor = SCREEN_WIDTH / 375;
const heightFactor = SCREEN_HEIGHT / 834;

export function normalize(size: number, based: 'width' | 'height' = 'width'): number {
  return PixelRatio.roundToNearestPixel(size * (based === 'height' ? heightFactor : widthFactor));
}

export const widthPixel = (size: number) => normalize(size, 'width');
export const heightPixel = (size: number) => normalize(size, 'height');

/** Takes on only a part of the window's width. */
export const moderatePixel = (size: number, factor = 0.5) => size + (widthPixel(size) - size) * factor;
