import type { Graphics } from './graphics';

/** In a wide browser window the app stands in a column as wide as a phone. */
const WIDEST = 480;

export const graphics: Graphics = {
  windowSize: () => ({ width: Math.min(window.innerWidth, WIDEST), height: window.innerHeight }),
  nativeDriver: false,
  swapsFonts: true,
  reducesMotion: () => matchMedia('(prefers-reduced-motion: reduce)').matches,
};
